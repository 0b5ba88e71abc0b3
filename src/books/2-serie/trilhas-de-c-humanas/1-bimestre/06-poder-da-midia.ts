/*
 * Builds one civics lesson about how media shape opinion and exports it as the module's default
 * value. The helpers run while the object literal is being evaluated, so their results already sit
 * inside the reading, activities and quiz when the outer call receives the whole lesson. Data
 * flows one way, from literals through helpers into that single object, and the module keeps no
 * mutable state. The parts lean on one another by content: the reading introduces agenda-setting,
 * framing and oversight, the sorting activity uses the same three as its zones, and the quiz
 * explanations call on them again.
 */
import { callout, figure, heading, sheet, sortZones, source, table, topic } from '#book/write.ts';

/**
 * The id 'c06' is repeated in both activity calls, so change all three together. Each {name} in
 * the sheet's text matches a key under fields: renaming foto means editing {foto} too. In the
 * quiz, right is one [option, explanation] pair and wrong is a list of four, while key holds five
 * letters for five questions, so adding or removing a question changes both. Explanations quote
 * their own prompts: the crèche table gives 400/1000 = 40% in 2021 and 500/2000 = 25% in 2024, and
 * several answers cite those figures, so editing a cell means recalculating them.
 */
export default topic({
  id: 'c06',
  title: 'O poder da mídia',
  skills: ['EM13CHS101', 'EM13CHS202'],

  reading: [
    'Em 30 de outubro de 1938, uma rádio de Nova York transmitiu *A guerra dos mundos*, peça que imitava um noticiário: marcianos desciam numa fazenda. Nos dias seguintes, os jornais contaram que multidões em pânico tinham tomado as ruas.',
    'A peça existiu, e houve ouvintes que se assustaram. Já as multidões, segundo pesquisadores que voltaram aos documentos, foram um grande exagero. O rádio vinha tirando anunciantes dos jornais, e aquela era uma boa hora para dizer que ele não merecia confiança. O exagero é repetido até hoje.',

    heading('Influenciar sem dar ordens'),
    'A mídia raramente manda alguém pensar isto ou aquilo. Seus poderes são mais discretos:',
    table(
      ['Poder', 'Como funciona'],
      [
        '**Agendamento**',
        'Escolhe os assuntos. O que sai todo dia vira preocupação geral; o que nunca sai parece não existir.',
      ],
      [
        '**Enquadramento**',
        'Escolhe o ângulo. O mesmo fato pode aparecer como festa, como prejuízo ou como culpa de alguém.',
      ],
      [
        '**Fiscalização**',
        'Investiga e cobra quem governa. Por isso a imprensa é apelidada de quarto poder.',
      ],
    ),
    figure('06-enquadramento.svg', {
      alt: 'Uma praça grande. À direita, dez pessoas juntas diante de um palco; à esquerda, só uma árvore, um banco e um cachorro. Uma moldura vermelha recorta o grupo, com a legenda “Lotou!”. Uma moldura azul recorta o espaço vago, com a legenda “Vazio!”.',
      caption: 'Duas fotos verdadeiras da mesma hora. Qual delas vai para a capa?',
    }),

    heading('De quem é a antena?'),
    'Para abrir um jornal de papel, ninguém precisa de licença. Já o rádio e a televisão aberta usam frequências, que são poucas e pertencem a todos. Por isso dependem de **concessão**, uma autorização do poder público com prazo para acabar.',
    'A Constituição proíbe que os meios de comunicação sejam objeto de **monopólio** (um só dono) ou de **oligopólio** (um punhado de donos). Na prática, poucos grupos reúnem boa parte da audiência do país. No outro extremo está o **deserto de notícias**: o município sem nenhum veículo local, onde ninguém pergunta à prefeitura quanto custou a obra.',
    'Nas redes, quem monta a capa é um **algoritmo**, o conjunto de regras que decide o que aparece primeiro. Como a plataforma vive de anúncios, ele costuma dar destaque ao que prende você por mais tempo. Raiva prende bastante.',

    heading('A dúvida como produto'),
    'Na 1ª série, você estudou como um boato é escrito. Falta perguntar quem paga por ele. Nos anos 1950, quando pesquisas ligaram o cigarro ao câncer, fabricantes dos Estados Unidos gastaram fortunas para dizer que a questão continuava em aberto. Não precisavam provar que fumar fazia bem: bastava que o público hesitasse, e que as leis demorassem.',
    'Essa **desinformação** organizada também rende votos, cliques e a ruína de um concorrente. Quem checa toma de volta uma parte do poder. Além da data e da fonte, confira três coisas: quem ganha se eu acreditar? O que ficou fora da moldura? Se isto estiver errado, quem vai corrigir?',
    callout(
      'Quem assina responde',
      'Um veículo sério também erra. A diferença é que ele tem nome e endereço: pode ser cobrado, publicar a correção e ceder espaço a quem foi ofendido. Esse espaço é o **direito de resposta**, garantido pela Constituição.',
    ),
  ],

  activities: [
    sheet('c06', {
      title: 'Você fecha a capa',
      instruction:
        'Na festa de Porto Alvarenga houve show, feira e uma queda de energia de vinte minutos. Monte a capa. Depois troque tudo e monte outra, que cause a impressão contrária sem mentir.',
      fields: {
        manchete: {
          label: 'Manchete',
          options: [
            'Festa reúne a cidade e movimenta a feira',
            'Festa termina no escuro e irrita moradores',
            'Vinte minutos sem luz não param a festa',
          ],
        },
        foto: {
          label: 'Foto',
          options: [
            'crianças dançando diante do palco',
            'uma barraca fechada, iluminada por uma vela',
            'o eletricista no alto do poste',
          ],
        },
        fala: {
          label: 'Quem é ouvido',
          options: [
            'a vendedora que esgotou os bolos',
            'o sorveteiro que perdeu a mercadoria',
            'a empresa de energia',
          ],
        },
        fora: { label: 'O que você deixou de fora?', example: 'a banda da escola', lines: 2 },
      },
      text: ['📰 {manchete}', 'Na foto, {foto}. A reportagem ouviu {fala}.', 'Não coube: {fora}.'],
      words: { make: 'Imprimir a capa' },
    }),
    sortZones('c06', {
      title: 'Que poder é esse?',
      instruction: 'Toque numa situação e, depois, no poder que aparece nela.',
      zones: [
        {
          key: 'agenda',
          emoji: '📋',
          label: 'Agendar',
          items: [
            'A seca abre o noticiário por dez dias',
            'Nenhum programa cita a falta de professores',
          ],
        },
        {
          key: 'angulo',
          emoji: '🖼️',
          label: 'Enquadrar',
          items: [
            'Um título diz “invasão”; o outro, “ocupação”',
            'A foto da marcha mostra só o lixo que ficou',
          ],
        },
        {
          key: 'fiscal',
          emoji: '🔦',
          label: 'Fiscalizar',
          items: [
            'A repórter compara o preço da obra com a nota fiscal',
            'O jornal volta à escola prometida e encontra mato',
          ],
        },
      ],
      says: { right: 'mostra o poder de {zone}', wrong: 'mostra o poder de {zone}' },
    }),
  ],

  questions: [
    {
      ask: 'Que assunto do lugar onde você mora nunca virou notícia? Escreva-a em cinco linhas, como se fosse sair amanhã.',
      hint: 'Um exemplo de outro lugar: “A balsa de Vila Jatobá do Sul parou pela terceira vez este mês.” A primeira frase já diz o quê, onde e quando. Depois viriam quem é afetado, quem deveria resolver e o que essa pessoa respondeu.',
    },
    {
      ask: 'Um governo deveria ter o poder de decidir quais notícias são falsas? Escreva a melhor razão a favor, a melhor contra e a sua posição.',
      hint: 'Teste a regra com uma troca. Imagine-a primeiro nas mãos de alguém em quem você confia e, em seguida, nas mãos de quem você menos gostaria de ver no cargo. Outra saída é pensar em quem mais poderia julgar: juízes, agências, leitores.',
    },
    {
      ask: 'Ouça um noticiário de rádio ou de televisão do começo ao fim. Quem falou, e quem foi apenas assunto?',
      hint: 'Faça duas colunas: “tem voz” e “só é citado”. Numa notícia sobre pesca, por exemplo, o ministro pode falar por um minuto, e os pescadores aparecerem de longe, num barco, sem dizer nada. Sem aparelho por perto, use um jornal velho ou o mural da escola.',
    },
  ],

  curiosities: [
    'Entre os programas do rádio, um dos mais ouvidos na floresta foi o dos recados: “Avisa ao compadre que a canoa sai na quinta.” A notícia de interesse local às vezes tem um leitor só.',
    'Em 1969, um documento interno de uma fabricante de cigarros resumiu a estratégia em poucas palavras: “A dúvida é o nosso produto.” Ele veio a público décadas depois.',
  ],

  quiz: {
    key: 'BBCBB',
    questions: [
      {
        text: [
          'Às seis da manhã, Porto Alvarenga inteira liga o rádio no programa de Ozias. Em maio, o tema foram os cachorros soltos na praça. Ele ouviu quem os alimenta e quem tem medo deles, com o mesmo tempo para cada um. Na padaria não se falava de outra coisa, e a Câmara criou uma comissão dos cachorros. Naquele mês, o posto de saúde ficou vinte e dois dias sem médico. Disso a gente só soube quando adoeceu.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A crônica mostra que a força do programa sobre a cidade está em',
        right: [
          'definir de que problemas as pessoas vão se ocupar.',
          'É o agendamento: o assunto do programa chegou à padaria e à Câmara, enquanto a falta de médico, que ficou fora da pauta, não virou preocupação de ninguém.',
        ],
        wrong: [
          [
            'ouvir com equilíbrio os dois lados de uma disputa.',
            'O equilíbrio de Ozias vale para o assunto escolhido, e não explica o silêncio sobre o posto.',
          ],
          [
            'apresentar os fatos pelo ângulo de quem governa.',
            'Isso seria enquadramento. O texto não mostra o programa defendendo a prefeitura.',
          ],
          [
            'exigir das autoridades uma resposta aos moradores.',
            'A comissão da Câmara parece uma resposta, mas nasceu da conversa geral, sem cobrança do radialista.',
          ],
          [
            'levar notícias a quem não tem outro meio de saber.',
            'O alcance ajuda, e ainda assim quem precisava do médico não soube de nada por ali.',
          ],
        ],
      },
      {
        text: [
          'Jerusa pode imprimir um jornal de bairro sem pedir licença a ninguém. Para abrir uma rádio FM, precisará de uma concessão do poder público.',
        ],
        q: 'A concessão é exigida porque a rádio',
        right: [
          'usa um espaço em que não cabem todos.',
          'As frequências são poucas, e duas emissoras não cabem na mesma. Como esse espaço é público, o Estado autoriza o uso por um prazo determinado.',
        ],
        wrong: [
          [
            'tem o dever de informar e de educar.',
            'A Constituição pede isso das emissoras, mas é tarefa de quem já recebeu a concessão, e não o motivo dela.',
          ],
          [
            'chega até a quem não aprendeu a ler.',
            'Isso explica por que o rádio vai tão longe, e não por que ele precisa de autorização.',
          ],
          [
            'responde na Justiça pelo que divulga.',
            'Essa responsabilidade vale para todo veículo, impresso ou falado.',
          ],
          [
            'pode decidir uma eleição apertada.',
            'Qualquer mídia influente pode. A lei eleitoral cuida disso com outras regras.',
          ],
        ],
      },
      {
        text: [
          '“Nunca houve tantas vagas de creche em Vila Jatobá do Sul!” A frase do secretário virou cartaz, e uma agência de checagem foi atrás dos registros:',
          table(
            ['Ano', 'Vagas', 'Crianças até 3 anos'],
            ['2021', '400', '1.000'],
            ['2024', '500', '2.000'],
          ),
          source('Exemplo inventado para este livro.'),
        ],
        q: 'A agência não chamou a frase de falsa: chamou-a de enganosa. A tabela justifica essa etiqueta porque, no período,',
        right: [
          'as crianças aumentaram mais do que as vagas.',
          'O recorde de vagas é real, mas em 2021 havia lugar para 40% das crianças e, em 2024, para 25%. O cartaz usa um número certo para dar uma impressão errada.',
        ],
        wrong: [
          [
            'as crianças aumentaram, e as vagas diminuíram.',
            'As vagas passaram de 400 para 500. Se tivessem diminuído, a frase seria simplesmente falsa.',
          ],
          [
            'as vagas aumentaram mais do que as crianças.',
            'Assim a frase seria até modesta. As vagas passaram de 400 para 500, enquanto as crianças dobraram.',
          ],
          [
            'as vagas aumentaram menos do que se prometeu.',
            'Promessa não cumprida é um problema comum, mas a tabela só traz registros, e nenhuma promessa.',
          ],
          [
            'as crianças e as vagas aumentaram por igual.',
            'Nesse caso, a chance de conseguir lugar seria a mesma. Ela caiu de 40% para 25%.',
          ],
        ],
      },
      {
        text: [
          '**Diário da Serra:** “Greve fecha a ponte e faz ambulância voltar do caminho. Passagem ficou interrompida por três horas.”',
          '**Folha do Vale:** “Calote fecha a ponte e faz ambulância voltar do caminho. Sem salário há quatro meses, operários interromperam a passagem por três horas.”',
          source('Notícias inventadas para este livro.'),
        ],
        q: 'Os dois jornais noticiam o mesmo fato. O que muda de um para o outro, e pode mudar também a opinião de quem lê, é',
        right: [
          'a causa apontada para o transtorno.',
          'Numa manchete a ponte fecha por obra da greve; na outra, por obra de quem não pagou os salários. Trocar o sujeito da frase é um modo de enquadrar o fato.',
        ],
        wrong: [
          [
            'a gravidade atribuída ao transtorno.',
            'A ambulância que volta do caminho dá o mesmo peso às duas notícias.',
          ],
          ['a duração calculada para o transtorno.', 'Três horas, em ambos os jornais.'],
          [
            'a solução proposta para o transtorno.',
            'Nenhum dos dois diz como o problema deveria ser resolvido.',
          ],
          [
            'a vítima escolhida para o transtorno.',
            'Quem depende da ambulância é a vítima mostrada tanto num como no outro.',
          ],
        ],
      },
      {
        text: [
          'Em agosto, os deputados votam a proibição de um agrotóxico. Em julho, a fabricante paga dezenas de artigos que nem defendem o produto: repetem apenas que “ainda faltam estudos”.',
        ],
        q: 'O que a fabricante espera ganhar com essa desinformação?',
        right: [
          'O adiamento de uma votação',
          'É a receita dos fabricantes de cigarro: se o público e os deputados acharem que a ciência está em dúvida, a votação fica para depois, e as vendas continuam.',
        ],
        wrong: [
          [
            'A ruína de uma concorrente',
            'Para isso, os artigos atacariam o produto de outra empresa.',
          ],
          [
            'A renda de cliques e anúncios',
            'Sites de boatos vivem disso. A fabricante, ao contrário, está gastando.',
          ],
          [
            'A conquista de novos clientes',
            'Quem quer vender elogia, e os artigos não fazem elogio nenhum.',
          ],
          [
            'A vitória de um candidato',
            'Em agosto os deputados votam uma proposta; não há eleição no caso.',
          ],
        ],
      },
    ],
  },
});
