/*
 * Teaches what makes a text a text and how discourse differs from it, then checks both ideas. The
 * module builds a single topic as data: the reading introduces the terms, the activities let the
 * student try them on small cases, an open question asks for writing, and the quiz tests the terms
 * again on new passages. The parts are tied by vocabulary rather than by code, so a term renamed
 * or dropped in the reading leaves activities and quiz explanations talking about something the
 * student never met.
 */
import { callout, figure, heading, list, picker, source, table, topic } from '#book/write.ts';
import { ask } from './games.ts';

/**
 * The quiz draws its options from the reading. Question 1 offers the four names in the table,
 * question 2 the four bold terms of the first list, question 3 four of the five purposes, leaving
 * out "divertir", and question 4 the four discourses found around the chestnut tree. In the
 * "e-texto" game the answer counts from zero: 2 is the third option, "Sim, porque faz sentido
 * ali.", as its explanation confirms. The key has five letters for five questions, within A to D,
 * since each has one right and three wrong options. Questions 3 to 5 end mid-sentence, so their
 * options start in lower case and must complete it.
 */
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
    'A dona da casa não sabe quem vai passar. Imagina alguém com vontade de açaí e escreve para essa pessoa: é o **leitor previsto**.',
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
      title: 'Um apagão, quatro gêneros',
      instruction:
        'O fato é o mesmo, e os textos são inventados. Escolha um gênero e veja o que muda.',
      items: [
        {
          emoji: '📰',
          title: 'Notícia',
          text: [
            '*Falta de energia fecha o mercado por seis horas.*',
            'Um jornal fala a muitos leitores, para informar. Quem escreve quase não aparece.',
          ],
        },
        {
          emoji: '💬',
          title: 'Mensagem',
          text: [
            '*Mãe, apagou tudo aqui! Bota o peixe no gelo.*',
            'Um filho fala a uma pessoa só. Nem precisa dizer onde é “aqui”.',
          ],
        },
        {
          emoji: '📢',
          title: 'Aviso',
          text: [
            '*Tire os aparelhos da tomada e evite abrir a geladeira.*',
            'A companhia de luz fala aos moradores, para instruir. Os verbos dão ordens.',
          ],
        },
        {
          emoji: '✉️',
          title: 'Carta aberta',
          text: [
            '*Senhor diretor, quem paga o peixe que estragou?*',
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
      ask: 'Você vai faltar à aula porque vai acompanhar seu avô ao dentista. Escreva dois avisos: um para sua melhor amiga, outro para a direção. O que mudou?',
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
        text: [
          'Bom dia a quem nos ouve na beira do rio. A lancha de linha, que há doze anos seu Eliseu conduz sem um arranhão, passa a sair às seis, e não mais às sete, a partir de segunda-feira: as águas baixaram, e a viagem ficou mais longa. Os estudantes tinham pedido um segundo horário, à tarde, e a associação ainda discute o assunto. Quem leva bicicleta deve amarrá-la na proa, como de costume.',
          source('Recado de rádio escrito para este livro.'),
        ],
        q: 'Considerando sua organização, esse texto tem como finalidade principal',
        right: [
          'informar os passageiros de uma mudança no serviço',
          'O novo horário é o que faltava saber; o resto vem de companhia.',
        ],
        wrong: [
          [
            'convencer os passageiros a apoiar um pedido',
            'O pedido dos estudantes é citado, sem que o locutor tome partido.',
          ],
          [
            'instruir os passageiros sobre como proceder a bordo',
            'Há uma instrução, a da bicicleta, mas ela só relembra um costume.',
          ],
          [
            'homenagear quem conduz os passageiros há anos',
            'O elogio a seu Eliseu passa em meia frase e não volta.',
          ],
        ],
      },
      {
        text: [
          'Minha mãe me ensinou a nadar naquele poço, e é de lá que tiro o peixe que vendo aos sábados. Agora o dono do sítio de cima esticou uma cerca de margem a margem. Ora, água não entra em escritura. Ele pode passar, e nós também; ele não pode sujar, e nós tampouco. O mandi, que sobe para desovar, nunca apresentou documento. Peço que a ata registre isto e que a cerca saia.',
          source('Fala em reunião de moradores, escrita para este livro.'),
        ],
        q: 'Discurso é o modo de ver o mundo que aparece num texto. Nessa fala, o rio é visto sobretudo como',
        right: [
          'bem comum cercado de direitos e deveres',
          'O que cada um pode e não pode fazer sustenta o pedido: é um discurso jurídico.',
        ],
        wrong: [
          [
            'caminho por onde circulam mercadoria e renda',
            'A venda do peixe mostra um olhar econômico, que fica na primeira frase.',
          ],
          [
            'ambiente em que uma espécie depende da outra',
            'A desova do mandi interessaria a uma bióloga; aqui, o peixe entra para zombar da cerca.',
          ],
          [
            'lugar que guarda as lembranças de uma família',
            'O poço da infância abre a fala com afeto, mas não é o que se pede em ata.',
          ],
        ],
      },
      {
        text: [
          'Senhor Secretário,',
          'Solicitamos o conserto do telhado da escola, que cedeu na semana passada. Como a sala ficou descoberta, as aulas foram para o refeitório; por isso a merenda, veja o senhor, é servida no pátio. Não pedimos reforma nem pintura: bastam as telhas. Embora estejamos acostumados a improvisar, a chuva não está acostumada a esperar.',
          'Respeitosamente,',
          'Os estudantes daqui',
          source('Ofício escrito para este livro.'),
        ],
        q: 'O que impede o ofício de funcionar na situação em que será lido é',
        right: [
          'a falta de um dado que o leitor ignora',
          'Uma secretaria cuida de muitas escolas, e o ofício não diz qual delas é a “daqui”.',
        ],
        wrong: [
          [
            'a informalidade diante de uma autoridade',
            '“Veja o senhor” soa a conversa, mas o tratamento é respeitoso do começo ao fim.',
          ],
          [
            'a falta de ligação entre as frases',
            '“Como”, “por isso” e “embora” amarram bem as ideias: há coesão.',
          ],
          [
            'a contradição entre as ideias expostas',
            'Merenda no pátio parece estranho, mas o começo da frase explica o motivo.',
          ],
        ],
      },
    ],
  },
});
