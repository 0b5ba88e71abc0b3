import { callout, figure, heading, list, picker, table, topic } from '#book/write.ts';
import { ask } from './games.ts';

export default topic({
  id: 't01',
  title: 'Texto e discurso',
  skills: ['EM13LP03'],

  reading: [
    'Na beira do ramal, alguém pregou uma tábua numa estaca e pintou duas palavras: “Tem açaí”. Você entende na hora que ali se vende açaí, que está pronto e que pode bater palmas no portão. Duas palavras bastaram. Já uma página cheia de frases sorteadas ao acaso não diria nada.',
    'O que faz um **texto** não é o tamanho. É formar uma unidade de sentido numa situação de comunicação. Ele pode ser falado, escrito, desenhado ou misturar tudo isso.',
    heading('O que segura um texto'),
    list(
      '**Coesão**: a ligação entre as partes, feita por palavras como *ele*, *isso*, *porque*, *mas*.',
      '**Coerência**: as ideias combinam entre si, sem que uma desminta a outra.',
      '**Contexto**: a situação em volta. Dentro de um caderno, “Tem açaí” não chamaria freguês.',
      '**Gênero**: o formato que todos reconhecem, como placa, receita, bilhete ou notícia.',
    ),
    heading('Quatro perguntas'),
    'Ninguém escreve no vazio. As circunstâncias em que um texto nasce são as suas **condições de produção**, e quatro perguntas ajudam a encontrá-las.',
    figure('01-placa.svg', {
      alt: 'Uma placa de madeira com as palavras Tem açaí. Em volta, quatro perguntas: quem diz, para quem, para quê e onde.',
      caption: 'Até a menor placa responde às quatro perguntas.',
    }),
    table(
      ['Pergunta', 'Nome', 'Na placa'],
      ['Quem diz?', '**locutor**', 'a dona da casa'],
      ['Para quem?', '**interlocutor**', 'quem passa no ramal'],
      ['Para quê?', '**finalidade**', 'vender'],
      ['Onde está escrito?', '**suporte**', 'uma tábua'],
    ),
    'Mude uma resposta e o texto muda junto. A finalidade, por exemplo, pode ser **informar** um fato, **convencer** alguém de uma ideia, **instruir** sobre como fazer algo, **homenagear** uma pessoa ou **divertir**. Uma mesma chuva rende um boletim, um pedido de bueiro novo, um passo a passo contra goteiras, um agradecimento aos bombeiros e uma piada.',
    heading('Por trás das palavras'),
    'Diante da mesma castanheira, um comerciante fala em safra e preço; uma bióloga, em espécie e polinização; um advogado, em proibição de corte; uma avó, na sombra em que brincou. Cada um fala de um lugar, com seus valores. Esse modo de ver o mundo que aparece no texto é o **discurso**. Temos aí um discurso econômico, um científico, um jurídico e um afetivo.',
    'Em 1500, Pero Vaz de Caminha escreveu ao rei de Portugal contando a chegada a esta terra. As folhas, com suas frases, são o texto. A ideia de que a terra deveria servir ao rei e de que seus habitantes deveriam virar cristãos é o discurso. O texto terminou na assinatura; o discurso durou séculos.',
    callout(
      'No Acre',
      'Por décadas, o rádio levou recados aos seringais: “Avisa à família que chego sábado, e que me esperem na margem”. Eram curtos e traziam nome e lugar, porque um vizinho podia ouvir e passar adiante. As condições de produção moldavam cada frase.',
    ),
  ],

  activities: [
    picker('generos', {
      title: 'Uma cheia, quatro gêneros',
      instruction:
        'O fato é o mesmo, e os textos são inventados. Escolha um gênero e veja o que muda.',
      items: [
        {
          emoji: '📰',
          title: 'Notícia',
          text: [
            '*Rio transborda e fecha a rua do mercado.*',
            'Um jornal fala a muitos leitores, para informar. Quem escreve quase não aparece.',
          ],
        },
        {
          emoji: '💬',
          title: 'Mensagem',
          text: [
            '*Mãe, a água chegou no mercado! Vou pela rua de cima.*',
            'Um filho fala a uma pessoa só. Nem precisa dizer que água é essa.',
          ],
        },
        {
          emoji: '📢',
          title: 'Aviso',
          text: [
            '*Desligue a energia e guarde os documentos em lugar alto.*',
            'A Defesa Civil fala aos moradores, para instruir. Os verbos dão ordens.',
          ],
        },
        {
          emoji: '✉️',
          title: 'Carta aberta',
          text: [
            '*Senhor prefeito, até quando perderemos nossas bancas?*',
            'Os feirantes se dirigem a um, mas querem ser lidos por todos. A finalidade é convencer.',
          ],
        },
      ],
    }),
    ask('e-texto', {
      title: 'É ou não é?',
      items: [
        {
          text: 'Na porta do hospital há só o desenho de um rosto com o dedo sobre os lábios. Isso é um texto?',
          options: [
            'Sim, porque traz uma figura humana.',
            'Não, porque faltam as palavras.',
            'Sim, porque faz sentido ali.',
            'Não, porque falta a assinatura.',
          ],
          answer: 2,
          why: 'Naquele lugar, o desenho diz “faça silêncio”. Há quem diga, para quem e para quê: isso basta.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Você vai faltar à aula porque o ramal alagou. Escreva dois avisos: um para sua melhor amiga, outro para a direção. O que mudou?',
      hint: 'Escreva primeiro o que sair mais fácil. Depois compare o começo, a despedida e a quantidade de explicação de cada um. O que a amiga já sabe e a direção precisa que você conte?',
    },
  ],

  curiosities: [
    '“Texto” e “tecido” são parentes: vêm do verbo latino que quer dizer tecer. Por isso a gente perde o fio da história.',
    'Um grito de “Fogo!” é um texto completo. Num quartel, numa cozinha e numa roda de fogueira, ele pede três coisas diferentes.',
    'No fim da carta ao rei, Caminha aproveita para pedir um favor para o genro. Até documento histórico tem segunda finalidade.',
  ],

  quiz: {
    id: 'quiz01',
    key: 'BDACA',
    questions: [
      {
        q: 'A enfermeira fez dois cartazes para convidar à vacinação. Num escreveu “Venha, é só uma picadinha!”; no outro, “Atualize a caderneta de seu filho”. Que condição de produção mudou?',
        right: ['O interlocutor', 'Um cartaz fala com a criança; o outro, com quem cuida dela.'],
        wrong: [
          ['O locutor', 'Locutor é quem diz, e a enfermeira escreveu os dois.'],
          ['A finalidade', 'Ambos existem para levar gente à vacinação.'],
          ['O suporte', 'Suporte é onde o texto aparece: nos dois casos, um cartaz.'],
        ],
      },
      {
        q: 'De longe, sem conseguir ler uma palavra, Rita vê na folha um título, uma lista curta e passos numerados. “É uma receita”, diz. O que ela reconheceu?',
        right: ['O gênero', 'O formato de uma receita é tão estável que se nota antes da leitura.'],
        wrong: [
          ['A coesão', 'Para ver os pronomes e conectivos, ela teria de ler as frases.'],
          ['A coerência', 'Só lendo se descobre se as ideias combinam entre si.'],
          ['O contexto', 'Contexto é a situação em volta, e a pista estava na própria folha.'],
        ],
      },
      {
        q: 'Ouve-se no rádio: “A balsa ficou parada das seis às nove de hoje. A travessia já voltou ao normal”. Qual é a finalidade desse texto?',
        right: ['Informar', 'O locutor conta um fato, sem opinar nem pedir nada.'],
        wrong: [
          ['Convencer', 'Faltaria uma ideia a defender, como a de construir uma ponte.'],
          ['Instruir', 'Um texto que instrui diria como embarcar, passo a passo.'],
          ['Divertir', 'Não há graça nem jogo de palavras nesse boletim.'],
        ],
      },
      {
        q: '“Cada quilômetro de rio parado é carga que não gira e freguês que se perde”, diz um morador sobre a seca. Que discurso aparece nessa fala?',
        right: ['O econômico', 'Carga e freguês mostram o rio visto como caminho de negócios.'],
        wrong: [
          ['O científico', 'A ciência falaria em volume de chuva e em causas da seca.'],
          ['O jurídico', 'Nenhuma lei, direito ou dever entra na frase.'],
          ['O afetivo', 'Lembranças e apego ao rio ficaram fora do que ele disse.'],
        ],
      },
      {
        q: 'Um ofício ao secretário de Educação diz: “E aí, chefia? O telhado caiu, por isso a gente tá sem aula. Dá um jeito nele, valeu?”. Qual é o problema do texto?',
        right: ['O tom destoa do gênero', 'Um ofício a uma autoridade pede linguagem formal.'],
        wrong: [
          ['Um pronome fica sem dono', 'Entende-se bem que “nele” retoma o telhado.'],
          ['As frases vêm sem conectivo', '“Por isso” liga a causa à consequência.'],
          ['Uma ideia desmente a outra', 'Telhado caído e falta de aula combinam: há coerência.'],
        ],
      },
    ],
  },
});
