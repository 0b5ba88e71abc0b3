import { heading, list, table, topic } from '#book/write.ts';

export default topic({
  id: 't08',
  title: 'Informação falsa',
  skills: ['EM13LGG702', 'EM13LGG102'],

  reading: [
    '“URGENTE!!! A ponte vai ser fechada hoje! Um engenheiro confirmou! Repasse antes que apaguem!” A mensagem, que nós inventamos, tem tudo o que um boato costuma ter: **alarme**, **fonte vaga**, **data imprecisa**, **pedido de repasse** e **ar de conspiração**. Só não diz qual é a ponte nem quem é o engenheiro.',
    'A expressão *fake news* mistura coisas diferentes. Para separá-las, pergunte se o conteúdo é falso e se há intenção de enganar.',
    table(
      ['Nome', 'O que é'],
      [
        '**Informação equivocada**',
        'É falsa, mas quem passa acredita nela. Em inglês, *misinformation*.',
      ],
      ['**Desinformação**', 'É falsa e espalhada de propósito.'],
      ['**Exposição maliciosa**', 'É verdadeira e privada, divulgada para ferir.'],
      ['**Sátira**', 'Inventa para fazer rir, e deixa isso claro.'],
      ['**Opinião**', 'Avalia os fatos; não é ela mesma um fato.'],
    ),
    'O engano tem várias receitas. O conteúdo **fabricado** é inventado do zero. O **manipulado** altera uma foto ou um som verdadeiros. O **impostor** imita a marca de uma fonte confiável. O **fora de contexto** é autêntico, mas de outro dia ou lugar. E o **caça-cliques** promete no título o que o texto não traz.',
    heading('Por que a gente cai?'),
    'Aceitamos depressa o que combina com o que já pensamos: é o **viés de confirmação**. Tomamos por verdade o que ouvimos muitas vezes: é o **efeito de repetição**. Confiamos em quem tem fama ou jaleco, mesmo fora da sua área: é o **apelo à autoridade**. E, num grupo em que todos concordam e quem discorda sai, cada um só escuta a própria opinião de volta: é a **câmara de eco**. Quando quem faz a seleção é o programa da rede, fala-se em **bolha de filtros**.',
    heading('Como conferir'),
    list(
      '**Ler o texto inteiro**, e não só o título.',
      '**Olhar a data** da publicação.',
      '**Fazer leitura lateral**: sair da página e ver o que outros dizem sobre ela.',
      '**Fazer busca reversa**: entregar a imagem a um buscador, que mostra onde ela já apareceu.',
      '**Ir à fonte primária**: o documento ou o órgão citado. Sem internet, vale perguntar no posto, na escola, na Defesa Civil.',
    ),
    'As **agências de checagem** fazem disso uma profissão. Elas **selecionam** uma afirmação verificável, **apuram** em documentos, **ouvem** o autor, **classificam** a frase com uma etiqueta e, se erram, **corrigem** em público. Mostram o caminho, para que o leitor possa refazê-lo. Gostos e previsões ficam de fora: não há documento que prove o futuro.',
    'Se o boato veio de alguém querido, avise em particular e mostre a fonte. Ninguém muda de ideia passando vergonha no grupo da família.',
  ],

  questions: [
    {
      ask: 'Reescreva a mensagem da ponte como um aviso confiável. O que você precisou acrescentar?',
      hint: 'Invente os dados, já que é um exercício, mas responda: qual ponte, quando, quem informa e onde se confirma.',
    },
    {
      ask: 'Conte um boato que circulou onde você mora. Por que tanta gente acreditou?',
      hint: 'Não cite nomes. Procure o medo ou o desejo que ele tocava e refaça o caminho que percorreu.',
    },
    {
      ask: 'Escreva uma resposta respeitosa a um parente que enviou uma falsa cura.',
      hint: 'Comece pelo que há de bom na intenção dele. Depois ofereça um lugar ou uma pessoa com quem conferir.',
    },
  ],

  curiosities: [
    'Um estudo de 2018, feito numa rede social, viu notícias falsas chegarem a 1.500 pessoas seis vezes mais depressa que as verdadeiras.',
    'Deu raiva ou medo? Respire e conte até dez antes de repassar. O boato depende da sua pressa.',
    'A Justiça Eleitoral mantém um programa de enfrentamento à desinformação, em parceria com agências de checagem.',
  ],

  quiz: {
    id: 'q08',
    label: 'Tópico 08',
    key: 'ABCDEDACEB',
    questions: [
      {
        q: 'Para humilhar um vizinho, um homem publica no grupo do bairro a lista das dívidas dele, que achou numa carta. Todos os valores estão certos. O que ele espalhou?',
        right: [
          'Exposição maliciosa',
          'O conteúdo é verdadeiro, mas privado, e foi divulgado para ferir.',
        ],
        wrong: [
          ['Desinformação', 'Também é de má-fé, só que usa conteúdo falso.'],
          ['Informação equivocada', 'É o erro de quem repassa algo falso acreditando nele.'],
          ['Sátira', 'Inventa para fazer rir e avisa que inventou.'],
          ['Opinião', 'Seria uma avaliação sobre o vizinho; a lista traz fatos.'],
        ],
      },
      {
        q: 'Sozinha, Eva lê pela primeira vez duas pesquisas igualmente sérias. Aceita na hora a que lhe dá razão e passa a tarde procurando defeito na outra. O que age sobre ela?',
        right: ['O viés de confirmação', 'Ela exige menos provas daquilo em que já acreditava.'],
        wrong: [
          ['O efeito de repetição', 'Era a primeira leitura de ambas.'],
          ['O apelo à autoridade', 'A fama dos autores não pesou na escolha.'],
          ['A câmara de eco', 'Não há um grupo repetindo a opinião dela.'],
          ['A bolha de filtros', 'Os dois lados chegaram até Eva.'],
        ],
      },
      {
        q: 'Em plena seca, chega a notícia “Cheia suspende as aulas”. O jornal é confiável, o texto confirma o título, e a busca reversa mostra que a foto foi feita para essa reportagem. O que ainda é preciso conferir?',
        right: [
          'A data da publicação',
          'Notícia verdadeira de outro ano vira boato quando circula como se fosse de hoje.',
        ],
        wrong: [
          ['A origem da imagem', 'É o que a busca reversa revela, e ela já foi feita.'],
          [
            'A reputação do site',
            'A leitura lateral serve para páginas desconhecidas; esse jornal é confiável.',
          ],
          [
            'O restante do texto',
            'Ler tudo desmascara o caça-cliques, mas a leitura já confirmou o título.',
          ],
          [
            'O nome do autor',
            'Saber quem escreveu ajuda, mas não explica uma cheia com o rio seco.',
          ],
        ],
      },
      {
        q: 'Num grupo em que há opiniões de todo tipo, chega pela primeira vez o vídeo de um jogador famoso receitando um chá contra a dengue. Ana, que nunca pensara nisso, acredita: “Se ele falou, é porque funciona”. O que a convenceu?',
        right: [
          'O apelo à autoridade',
          'A fama no futebol tomou o lugar da prova, num assunto de saúde.',
        ],
        wrong: [
          [
            'A bolha de filtros',
            'Na bolha, um programa escolhe o que aparece; o vídeo veio por um grupo.',
          ],
          ['A câmara de eco', 'Ela se forma onde todos concordam, e ali as opiniões variam.'],
          ['O viés de confirmação', 'Favorece o que já pensávamos, e Ana não tinha ideia formada.'],
          ['O efeito de repetição', 'Precisa de muitas vezes, e essa foi a primeira.'],
        ],
      },
      {
        q: 'Uma agência de checagem tem diante de si três falas de um deputado: um gosto, uma previsão e um número sobre escolas construídas. Descarta as duas primeiras e fica com a terceira. Que etapa cumpre?',
        right: ['Selecionar a frase', 'Só entra na checagem o que pode ser verificado.'],
        wrong: [
          [
            'Ouvir o autor',
            'É pedir a quem falou que mostre em que se baseou, e ninguém o procurou ainda.',
          ],
          ['Apurar os dados', 'Virá agora, com a consulta aos documentos das obras.'],
          [
            'Classificar a fala',
            'É dar a etiqueta, como “falso”, e isso só se faz depois de apurar.',
          ],
          ['Corrigir o erro', 'A agência corrige quando ela própria publica algo errado.'],
        ],
      },
      {
        q: 'Uma página copia as cores e o logotipo de um jornal conhecido, trocando uma letra do endereço, para parecer que é ele. Como se chama esse tipo de conteúdo?',
        right: ['Impostor', 'Ele rouba a credibilidade de outra fonte.'],
        wrong: [
          ['Satírico', 'A sátira avisa que é brincadeira.'],
          ['Manipulado', 'Não se trata de foto ou gravação retocada.'],
          ['Fora de contexto', 'Esse é material autêntico, com a data ou o lugar trocados.'],
          ['Caça-cliques', 'O truque está na marca, e não num título exagerado.'],
        ],
      },
      {
        q: 'Na primeira vez, Gil duvidou de um boato anônimo, sobre um assunto que nem lhe importava. Na décima, sem prova nova, já achava que “deve ser verdade”. O que o convenceu?',
        right: ['O efeito de repetição', 'O que fica familiar começa a parecer verdadeiro.'],
        wrong: [
          ['O viés de confirmação', 'Ele não tinha crença anterior a confirmar.'],
          ['O apelo à autoridade', 'O boato não tinha autor.'],
          ['A leitura lateral', 'Gil não foi consultar outras fontes.'],
          ['A consulta à fonte primária', 'Nenhum documento apareceu.'],
        ],
      },
      {
        q: 'Na foto verdadeira de uma reunião de ontem, alguém troca, no computador, a frase escrita numa faixa. A imagem circula com a data e o local corretos. Esse conteúdo é:',
        right: ['Manipulado', 'Um registro autêntico foi alterado para enganar.'],
        wrong: [
          ['Fabricado', 'A foto não foi inventada do zero.'],
          ['Impostor', 'Ninguém imitou a marca de um veículo.'],
          ['Fora de contexto', 'O dia e o lugar informados estão certos.'],
          ['Caça-cliques', 'Não há título prometendo o que o texto não traz.'],
        ],
      },
      {
        q: '“Segundo a diretora Marta Lima, a Escola do Igarapé vai ficar sem aula amanhã.” A mensagem, calma e sem mais nada, circula há semanas. Que sinal de boato ela traz?',
        right: [
          'A data imprecisa',
          '“Amanhã” serve para qualquer dia, e por isso o aviso nunca envelhece.',
        ],
        wrong: [
          ['O tom de alarme', 'Viria com maiúsculas, exclamações e um “urgente”.'],
          ['A fonte vaga', 'Seria “uma funcionária disse”; aqui há nome e cargo para procurar.'],
          ['O pedido de repasse', 'É o “mande para todos”, que a mensagem não tem.'],
          ['O ar de conspiração', 'Aparece quando se acusa alguém de esconder a notícia.'],
        ],
      },
      {
        q: 'Para prejudicar um concorrente, um lojista inventa que a carne dele foi apreendida e publica isso como notícia. O que o lojista produziu?',
        right: ['Desinformação', 'Ele sabe que é falso e quer enganar.'],
        wrong: [
          ['Informação equivocada', 'Equívoco é de quem acredita no que repassa.'],
          ['Exposição maliciosa', 'A má intenção existe, mas a exposição usa fatos verdadeiros.'],
          ['Sátira', 'O texto se apresenta como sério.'],
          ['Opinião', 'Uma apreensão acontece ou não; não é questão de ponto de vista.'],
        ],
      },
    ],
  },
});
