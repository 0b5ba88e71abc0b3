/*
 * Builds a lesson on reading statistics critically and exports it as the module's default value.
 * It moves from sampling to charts, percentages and definitions, then has the reader practise the
 * sums and judge invented cases in the quiz. The nested builder calls run before the outer one and
 * feed it their results, with the figures of the chart section nested one level deeper, inside the
 * picker's items. Much of the content is arithmetic spread over prose, image descriptions and
 * answers, so a number changed in one place usually has to be recalculated in others.
 */
import { callout, figure, gaps, heading, picker, source, topic } from '#book/write.ts';

/**
 * The id 'c18' appears again as the first argument of the picker and of the gap exercise, and the
 * figure files start with the same number, so these move together if the topic is renumbered. The
 * 1936 poll that opens the reading is used again in the quiz: explanations for the water survey
 * and for the graduates' speech refer back to its address lists and its missing replies. Cutting
 * or shortening that story would leave those explanations without their basis.
 */
export default topic({
  id: 'c18',
  title: 'Estatísticas com olhar crítico',
  skills: ['EM13CHS101', 'EM13CHS202'],

  reading: [
    'Estados Unidos, 1936. A revista *Literary Digest* manda dez milhões de cédulas pelo correio e recebe de volta mais de dois milhões. Nunca se tinha ouvido tanta gente. O resultado parece certo: o presidente Franklin Roosevelt vai perder, e de longe. Veio a eleição, e ele ganhou em 46 dos 48 estados.',
    'Um concorrente, George Gallup, tinha apontado o vencedor com umas cinquenta mil entrevistas. Como uma colher sabe mais que um caldeirão?',

    heading('Mexa antes de provar'),
    'Quem prova a sopa não toma a panela inteira. Mexe bem e toma uma colher: é a **amostra**. A revista não mexeu. Tirou os endereços de listas de telefone e de registros de automóveis, no meio de uma crise em que muita gente não tinha nem uma coisa nem outra. Depois, ouviu apenas quem quis responder. O erro que empurra sempre para o mesmo lado é o **viés**, e ele não diminui quando a amostra cresce.',
    'Mesmo bem mexida, a colher varia um pouco. Essa variação é a **margem de erro**. Com margem de dois pontos, quem tem 41% e quem tem 39% podem estar empatados.',

    heading('Um número, quatro desenhos'),
    'A biblioteca de Ribeira Alta, cidade que inventamos, emprestou 500 livros em 2022 e 550 em 2024. Nenhum dos gráficos a seguir mente.',
    picker('c18', {
      title: 'Qual você poria no jornal?',
      instruction:
        'Antes de ler cada explicação, diga em voz alta o que o desenho faz você sentir.',
      items: [
        {
          emoji: '📏',
          title: 'Desde o zero',
          text: [
            figure('18-do-zero.svg', {
              alt: 'Duas barras, num eixo de 0 a 600: 500 em 2022 e 550 em 2024. A segunda é um pouco mais alta.',
            }),
            'O tamanho das barras acompanha o tamanho dos números. Houve um aumento de 10%.',
          ],
        },
        {
          emoji: '✂️',
          title: 'Eixo cortado',
          text: [
            figure('18-cortado.svg', {
              alt: 'As mesmas duas barras, num eixo que começa em 480. A de 2024 parece mais de três vezes maior que a de 2022.',
            }),
            'Que salto! Procure o número ao pé do **eixo**: a régua começou em 480, e só a ponta das barras entrou no desenho.',
          ],
        },
        {
          emoji: '🔭',
          title: 'Mais anos',
          text: [
            figure('18-oito-anos.svg', {
              alt: 'Cinco barras: 900 em 2016, 740 em 2018, 600 em 2020, 500 em 2022 e 550 em 2024.',
            }),
            'A festa vira preocupação. Quem escolhe o primeiro ano do gráfico escolhe boa parte da história. Isso é o **recorte**.',
          ],
        },
        {
          emoji: '👥',
          title: 'Por mil habitantes',
          text: [
            figure('18-por-mil.svg', {
              alt: 'Duas barras, de livros por mil habitantes: 50 em 2022 e 44 em 2024. A segunda é mais baixa.',
            }),
            'A cidade cresceu mais depressa que os empréstimos. A **taxa** divide o total pela população, e permite comparar lugares de tamanhos diferentes.',
          ],
        },
      ],
    }),

    heading('Por cento de quê?'),
    'Um imposto passa de 10% para 15%. Ele subiu cinco **pontos percentuais**. Subiu também 50%, porque cinco é a metade de dez. As duas frases estão certas. Adivinhe qual delas o governo escolhe, e qual a oposição.',
    'Você já sabe que **correlação** não é causa. Mas, se duas coisas andam juntas, por quê? A primeira pode provocar a segunda, ou a segunda, a primeira. Um terceiro fator pode mexer com as duas: onde há mais bombeiros, o prejuízo é maior, e quem manda nos dois é o tamanho do incêndio. Ou foi só acaso.',

    heading('Ser contado'),
    'Antes da conta vem a **definição**. Para o IBGE, desempregado é quem está sem trabalho e procura um. Quem desistiu de procurar passa para outra lista, a dos desalentados, e o desemprego cai sem que ninguém tenha sido contratado. Contar é também um poder: só em 2022 o Censo contou os quilombolas, e o país descobriu que eram mais de um milhão.',
    callout(
      'Cinco perguntas para um número',
      'O que foi contado? Quem ficou de fora? Comparado com quando? Por cento de quantos? Quem fez a conta, e como? Se houver resposta, acredite sem culpa. Desconfiar de todos os números dá tão pouco trabalho quanto engolir todos.',
    ),
  ],

  activities: [
    gaps('c18', {
      title: 'A calculadora é você',
      instruction: 'Escreva o número que falta. Rascunho vale.',
      form: 'typed',
      items: [
        {
          text: 'A presença nas reuniões foi de 20% para 30%: subiu ___ pontos percentuais.',
          answer: '10',
          also: ['dez'],
          why: 'Para achar os pontos, basta subtrair.',
        },
        {
          text: 'No mesmo caso, a presença cresceu ___%.',
          answer: '50',
          also: ['cinquenta'],
          why: 'Dez é a metade dos vinte de onde se partiu.',
        },
        {
          text: 'Uma rede de R$ 100 sobe 10% e, no mês seguinte, cai 10%. Agora ela custa R$ ___.',
          answer: '99',
          also: ['99,00', 'noventa e nove'],
          why: 'Os segundos 10% foram tirados de R$ 110, e não de R$ 100.',
        },
        {
          text: 'Um povoado de 500 pessoas teve 10 casos de gripe: são ___ casos por mil habitantes.',
          answer: '20',
          also: ['vinte'],
          why: 'Mil é o dobro de quinhentos. A taxa dobra o número de casos para poder comparar.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Durante cinco minutos, conte alguma coisa que aconteça perto de você. Desenhe dois gráficos do resultado: um honesto e um que exagere a diferença sem mudar nenhum número. Desafie alguém a achar o truque.',
      hint: 'Com 8 cachorros e 10 gatos na rua, um eixo que começasse em 7 faria os gatos parecerem o triplo. Conte coisas, bichos ou sons, e deixe as pessoas em paz.',
    },
    {
      ask: 'Você só pode fazer vinte perguntas para descobrir se a merenda de uma escola de quatrocentos alunos agrada. Como escolhe os vinte?',
      hint: 'Para saber se o povo gosta da feira, seria um erro perguntar apenas na fila do pastel. Pense em quem some da sua colher: quem estuda à noite, quem traz comida de casa, quem come depressa e sai.',
    },
    {
      ask: '“Os números não mentem.” E as pessoas que os escolhem? Responda com um exemplo inventado.',
      hint: 'Uma fotografia também não mente, e mesmo assim alguém decidiu para onde apontar a câmera. Procure um número verdadeiro que dê uma impressão falsa. Uma nota 10 serve, se a prova valia 100.',
    },
  ],

  curiosities: [
    'Estatística é parente de Estado: a palavra nasceu para o que os governos queriam contar, como gente, soldados e impostos.',
    'Em 1858, a enfermeira Florence Nightingale desenhou um gráfico que lembra uma flor. Ele mostrava que as doenças matavam mais soldados britânicos do que as batalhas.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          figure('18-moradores.svg', {
            alt: 'Gráfico de linha com o número de moradores: 100 em 2000, 200 em 2010, 300 em 2020, 310 em 2021, 320 em 2022 e 330 em 2023. Os seis anos estão à mesma distância um do outro, e a linha, que subia muito, fica quase deitada a partir de 2020.',
          }),
          source('Moradores de uma vila inventada.'),
        ],
        q: 'Um jornal publicou o gráfico com o título “Depois de 2020, a vila quase parou de crescer”. O desenho leva a esse engano porque',
        right: [
          'trata intervalos diferentes como se fossem iguais.',
          'Entre os três primeiros pontos há dez anos; entre os últimos, um. A vila ganha dez moradores por ano desde 2000, e nada mudou em 2020, a não ser a régua.',
        ],
        wrong: [
          [
            'começa a contagem num número longe do zero.',
            'É o truque do eixo cortado. Neste desenho, o zero está no lugar.',
          ],
          [
            'escolhe um período curto demais para a comparação.',
            'São 23 anos, tempo de sobra para ver a vila crescer.',
          ],
          [
            'mostra a taxa em vez do total de moradores.',
            'Taxa seria, por exemplo, nascimentos por mil habitantes. O gráfico traz o total.',
          ],
          [
            'junta números contados de maneiras diferentes.',
            'Isso estraga muitas comparações, mas nada indica que a contagem tenha mudado.',
          ],
        ],
      },
      {
        text: [
          '**Água da cidade é aprovada por 92%**',
          'A prefeitura de Ribeira Alta divulgou ontem a maior pesquisa da sua história. Foram sorteadas 800 casas entre as que recebem a conta da companhia, e os entrevistadores voltaram até três vezes a cada porta. A pergunta era uma só: “Que nota você dá à água da sua torneira?” O prefeito comemorou. No alto do morro, Isaltina soube da notícia pelo rádio, enquanto esperava o caminhão-pipa.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Os 92% não representam a opinião da cidade porque a pesquisa',
        right: [
          'sorteou as casas numa lista incompleta.',
          'Só foi sorteado quem recebe a conta, isto é, quem tem torneira. Isaltina, que depende do caminhão, não tinha como entrar na amostra. É o mesmo viés das listas de telefone de 1936.',
        ],
        wrong: [
          [
            'ouviu poucas pessoas para uma cidade inteira.',
            'Oitocentas casas bem escolhidas bastariam. O defeito está em onde elas foram procuradas.',
          ],
          [
            'dependeu de quem tinha vontade de responder.',
            'Foi um dos erros da revista americana. Voltar três vezes à mesma porta serve para diminuí-lo.',
          ],
          [
            'sugeriu a resposta na própria pergunta.',
            'Pedir uma nota não empurra ninguém. “Você também gosta da nossa água?” empurraria.',
          ],
          [
            'foi paga por quem ganharia com o resultado.',
            'A prefeitura tem interesse, e isso pede atenção. Ainda assim, o que distorce o número é a lista usada no sorteio.',
          ],
        ],
      },
      {
        text: [
          'A mesma doença apareceu em duas cidades de tamanhos diferentes. Uma médica quer saber em qual delas o doente corre mais risco de precisar de internação.',
        ],
        q: 'Que número a médica deve comparar?',
        right: [
          'A parcela dos doentes que acabou internada',
          'A pergunta é sobre quem já adoeceu. Por isso, a conta é quantos foram internados em cada cem doentes.',
        ],
        wrong: [
          [
            'O total de internações em cada cidade',
            'A cidade maior tende a ganhar sempre, por ter mais gente. O total serve para planejar os leitos.',
          ],
          [
            'As internações por mil habitantes',
            'É uma taxa, e das boas, mas mede o risco de um morador qualquer, doente ou não.',
          ],
          [
            'O número de doentes por mil habitantes',
            'Assim se descobre onde é mais fácil adoecer, sem saber se o caso é grave.',
          ],
          [
            'O aumento de doentes desde o mês anterior',
            'Esse número mostra a velocidade com que a doença se espalha.',
          ],
        ],
      },
      {
        text: [
          'Umbelina, a diretora, quase fechou a biblioteca. Um levantamento em cinquenta escolas mostrava que, quanto mais livros na estante, mais joelhos ralados no recreio. “Leem andando”, disse um conselheiro. “Nada disso: machucam-se e vão ler sentados”, disse outro. Olegário, o porteiro, pediu a tabela emprestada. Copiou as dez escolas do alto e escreveu ao lado: 1.400 alunos, 1.350, 1.300… Copiou as dez de baixo: 90, 85, 60. Devolveu o papel sem comentários e foi abrir o portão.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A anotação de Olegário sugere que livros e machucados andam juntos porque',
        right: [
          'escola com mais alunos tem mais dos dois.',
          'Escola grande compra mais livros e vê cair mais gente: um terceiro fator mexe com os dois números. Para comparar com justiça, seria preciso calcular os acidentes por mil alunos.',
        ],
        wrong: [
          [
            'quem lê andando tropeça mais no recreio.',
            'Essa é a teoria de quem imagina alunos lendo enquanto andam.',
          ],
          [
            'quem se machuca passa o recreio lendo.',
            'O outro conselheiro inverteu a seta, e continuou olhando só para duas colunas.',
          ],
          [
            'escola com mais livros anota melhor os tombos.',
            'Também seria um terceiro fator, e bem possível. Mas a coluna que ele escreveu não fala de anotações: conta alunos.',
          ],
          [
            'estante grande deixa pouco espaço para correr.',
            'É outro modo de dizer que os livros causam os tombos. A coluna nova aponta para o tamanho das escolas.',
          ],
        ],
      },
      {
        text: [
          '“Boa tarde, Barra do Ingá! A escola técnica formava 40 jovens por ano quando cheguei. No ano passado, formou 160, e 152 deles já estão trabalhando. Noventa e cinco por cento! E não sou eu quem diz: foi a universidade, que visitou um por um.”',
          'Na terceira fila, Gaudêncio bateu palmas. Era um dos 152. Na semana da visita, tinha ganhado vinte reais para carregar uma caixa de som.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Que pergunta da plateia atingiria o ponto fraco do discurso?',
        right: [
          '“O que conta como estar trabalhando?”',
          'Gaudêncio entrou na lista por um bico de vinte reais. A conta está certa e a definição é larga demais: quem ouve “trabalhando” imagina um emprego.',
        ],
        wrong: [
          [
            '“Quantos se formavam antes do senhor?”',
            'O orador compara o ano passado com o de sua chegada. Daria para pedir mais anos, mas não é daí que vêm os 95%.',
          ],
          [
            '“Noventa e cinco por cento de quantos?”',
            'De 160. Divida 152 por esse total e confira.',
          ],
          [
            '“Quem fez as visitas aos formados?”',
            'A universidade, que não depende do orador. É um ponto forte do discurso.',
          ],
          [
            '“E os formados que não foram achados?”',
            'Todos os formados receberam visita. A pergunta seria ótima para a revista de 1936.',
          ],
        ],
      },
    ],
  },
});
