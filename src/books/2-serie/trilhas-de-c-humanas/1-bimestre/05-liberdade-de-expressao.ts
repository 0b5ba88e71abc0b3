/*
 * Produces a chapter on free speech, its legal limits and censorship, exported as the value
 * returned by topic. The reading separates control before speech from liability after it, names
 * five abuses of speech in a table, and ends with self-censorship. The sorting activity turns that
 * distinction into three outcomes, and the quiz comes back to it through verses, a censor's
 * report, a school notice and a quarrel. Definitions in the table serve as the test for later
 * answers, so their wording and the cases have to be changed together.
 */
import { callout, choice, figure, heading, source, table, topic, verse } from '#book/write.ts';

/**
 * The activity has three options, so answer runs from 0 to 2: the governor pulling an interview is
 * 2, 'Censura', and the publisher returning a novel is 0, matching the magazine example in the
 * reading. Details in the cases decide the outcome. The shopkeeper must know her accusation is
 * false, because the table defines calúnia that way; without that sentence answer 1 would lose its
 * stated reason. Likewise the treasurer's insult states no fact, which rules out difamação and
 * leaves injúria. The key string has five characters for five questions, and its third differs
 * from the rest, so moving or adding a question means revisiting it.
 */
export default topic({
  id: 'c05',
  title: 'Liberdade de expressão, limites e censura',
  skills: ['EM13CHS501', 'EM13CHS602'],

  reading: [
    figure('05-jornal.svg', {
      alt: 'A primeira página de um jornal. Em volta há colunas de notícias; no meio, dentro de um quadro tracejado, o desenho e a receita de um pão de ló.',
      caption: 'O que este bolo está fazendo na primeira página?',
    }),
    'São Paulo, 1973. O censor chega à redação, lê as páginas prontas e risca uma reportagem inteira. Deixar o espaço em branco é proibido: o leitor perceberia. Então o *Jornal da Tarde* passa a pôr receitas no lugar das notícias cortadas. O vizinho *O Estado de S. Paulo* publica versos de Camões, dia após dia. Quem abria o jornal e achava um poema no meio da política acabava entendendo: ali havia uma notícia.',

    heading('Antes e depois'),
    'O que o censor fazia se chama **censura prévia**: uma autoridade decide o que pode ser dito antes que alguém ouça. A Constituição de 1988 acabou com ela. Ninguém precisa de licença para publicar um livro, cantar uma música ou criticar um governador.',
    'Isso não quer dizer que vale tudo. Quem fala responde pelo dano que causar. É a **responsabilização posterior**: primeiro a pessoa fala, depois quem se sentiu ferido pode procurar a Justiça, que ouve os dois lados. Alguns usos da palavra são crime:',
    table(
      ['Nome', 'O que é'],
      ['**Calúnia**', 'Acusar alguém de um crime, sabendo que é mentira.'],
      ['**Difamação**', 'Espalhar um fato que mancha a reputação de alguém.'],
      ['**Injúria**', 'Ofender a dignidade de alguém, como no xingamento.'],
      ['**Ameaça**', 'Prometer a alguém um mal grave.'],
      ['**Discurso de ódio**', 'Atacar um grupo por sua raça, religião ou origem, por exemplo.'],
    ),
    'A lei também proíbe o **anonimato**, para que exista quem responda. Há uma exceção importante: o jornalista assina o que publica, mas pode guardar segredo sobre quem lhe contou. Sem isso, pouca gente denunciaria um chefe corrupto.',

    heading('Nem todo “não” é censura'),
    'Wanda mandou um conto para uma revista, e a revista recusou. Foi censura? Não: ela pode publicar em outro lugar, e a revista é livre para escolher. Discordar, vaiar e deixar de comprar também são formas de se expressar. A censura vem de quem tem poder para calar a pessoa em toda parte, e quase sempre é o governo.',
    'As redes sociais complicaram a conta. São empresas, têm regras e apagam publicações. Só que algumas ficaram tão grandes que sair dali é quase sumir. Quem deve decidir o que fica no ar, e com que controle? Em 2025, o Supremo Tribunal Federal aumentou a responsabilidade das plataformas por conteúdos criminosos. Uns acharam que protege as vítimas; outros temem que elas apaguem demais, por precaução.',

    heading('A tesoura de dentro'),
    'Existe uma censura que não deixa rastro. Otacílio tinha um programa de rádio numa cidade do sertão que inventamos. Falou do lixão e perdeu um anunciante. Falou de novo, e um carro ficou parado uma noite inteira diante de sua casa. Na terceira vez, tocou um forró. Ninguém o proibiu. Foi **autocensura**: ele se calou por medo.',
    'Por isso a liberdade de expressão não é um favor a quem fala. A cidade de Otacílio também perdeu: deixou de saber do lixão.',
    callout(
      'Três perguntas antes do grito de “censura!”',
      'Quem impediu? Foi antes ou depois de a pessoa falar? Ela ainda pode dizer o mesmo em outro lugar?',
    ),
  ],

  activities: [
    choice('censura', {
      title: 'Liberdade, crime ou censura?',
      instruction: 'Os casos são inventados. O que aconteceu em cada um?',
      options: ['Uso da liberdade', 'Possível crime', 'Censura'],
      items: [
        {
          text: 'Um cordel diz que o prefeito “só acorda na véspera da eleição”.',
          answer: 0,
          why: 'A zombaria com quem governa é crítica política. O prefeito pode responder, em verso se quiser.',
        },
        {
          text: 'O governador manda a rádio pública tirar do ar uma entrevista sobre a fila do hospital.',
          answer: 2,
          why: 'Uma autoridade impediu que o público ouvisse.',
        },
        {
          text: 'Uma comerciante escreve no muro que o vizinho roubou a moto dela. Ela sabe que foi outra pessoa.',
          answer: 1,
          why: 'É calúnia: a acusação de um crime que ela sabe ser falsa.',
        },
        {
          text: 'A editora devolve um romance ao autor: “Não combina com a nossa coleção.”',
          answer: 0,
          why: 'Escolher o que publica é direito da editora, e o autor pode procurar outra.',
        },
        {
          text: 'Numa transmissão ao vivo, um homem pede que expulsem da cidade os seguidores de uma religião.',
          answer: 1,
          why: 'Incitar a discriminação de um grupo por sua fé é crime, ao vivo ou por escrito.',
        },
        {
          text: 'Um livro de História só pode ser impresso depois que um ministério aprova cada capítulo.',
          answer: 2,
          why: 'A licença obrigatória é censura prévia, mesmo que o ministério aprove tudo.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma receita que um leitor atento entenda como notícia.',
      hint: 'Escolha primeiro a notícia que não poderia sair. Se fosse uma eleição fraudada, por exemplo, alguém poderia “trocar os ovos da cesta enquanto a massa descansa”.',
    },
    {
      ask: 'O mural da escola vai receber textos de todos. Crie três regras que protejam quem escreve e quem é citado.',
      hint: 'Teste cada regra com dois textos: uma crítica justa à merenda e um boato sobre um colega. Ela deixa passar o primeiro? O que faz com o segundo?',
    },
    {
      ask: 'Uma piada sobre um político e uma piada sobre o sotaque de um colega têm o mesmo peso?',
      hint: 'Compare quem tem mais poder em cada cena, quem pode responder e o que cada um leva para casa depois da risada.',
    },
  ],

  curiosities: [
    'A Suécia aprovou uma lei de liberdade de imprensa em 1766, antes de qualquer outro país.',
    'Em 2015, o Supremo Tribunal Federal decidiu que ninguém precisa da licença do biografado para escrever uma biografia.',
  ],

  quiz: {
    key: 'BBCBB',
    questions: [
      {
        q: 'Como a Constituição de 1988 combina liberdade de expressão e responsabilidade?',
        right: [
          'Cada um diz o que quer, e a cobrança vem depois.',
          'Nenhuma autoridade examina a fala antes. Se ela ferir alguém, a Justiça ouve as duas partes e decide depois.',
        ],
        wrong: [
          [
            'Cada um diz o que quer, e só o público pode julgar.',
            'Calúnia, ameaça e discurso de ódio vão parar na Justiça, tenha a plateia gostado ou não.',
          ],
          [
            'Um juiz lê antes aquilo que poderia ferir alguém.',
            'A intenção parece boa, mas examinar antes é censura prévia, que a Constituição proíbe.',
          ],
          [
            'Quem assina diz o que quer; os demais pedem licença.',
            'Não há licença para ninguém. O anonimato é vedado, e o que o jornalista pode guardar é o nome da sua fonte.',
          ],
          [
            'A opinião é livre, e falar das autoridades tem limite.',
            'Criticar quem governa é permitido, e é justamente o uso da palavra que as ditaduras mais temem.',
          ],
        ],
      },
      {
        text: [
          verse(
            'O doutor Tibúrcio Alves',
            'encomendou seu retrato.',
            'Achou a orelha comprida:',
            'prendeu o artista e o gato.',
            '',
            'O papagaio da praça',
            'gritou: “E a conta, doutor?”',
            'Foi calado por decreto,',
            'com aplauso do assessor.',
            '',
            'Depois processou o espelho',
            'por calúnia ao seu nariz.',
            'Hoje só fala com a sombra,',
            'que repete o que ele diz.',
          ),
          source('Versos de cordel escritos para este livro.'),
        ],
        q: 'O humor dos versos tem como alvo principal',
        right: [
          'o homem que não aguenta se ver como é.',
          'Retrato, papagaio e espelho apenas mostram o que existe, e todos são punidos. Quem tem poder e não suporta crítica acaba na censura e, aqui, sozinho com a própria sombra.',
        ],
        wrong: [
          [
            'o bajulador que aplaude a injustiça.',
            'O assessor aplaude num verso; quase todos os outros tratam do patrão.',
          ],
          [
            'o artista que deforma quem o paga.',
            'Quem achou a orelha comprida foi o doutor, e o poema ri dele.',
          ],
          [
            'o povo que se cala diante da força.',
            'O papagaio faz o contrário: pergunta alto pela conta.',
          ],
          [
            'o político que não paga o que deve.',
            'O papagaio pergunta pela conta, e isso é uma das três coisas que o doutor manda calar.',
          ],
        ],
      },
      {
        text: [
          '**Peça:** *O Pão de Sábado*, em dois atos.',
          'A obra não traz palavra obscena. A cena em que o fiscal perde as calças é de mau gosto, mas o riso faz bem ao público. Os operários falam em parar a fábrica e acabam não parando. Que o autor já tenha respondido a inquérito não vem ao caso. O que não se pode admitir é o cenário: barracos de lata à beira da Avenida do Progresso, inaugurada no mês passado e, segundo o boletim oficial, sem moradias precárias. Proíba-se.',
          source('Parecer inventado para este livro, no estilo dos censores dos anos 1970.'),
        ],
        q: 'Pelo parecer, a peça foi proibida porque',
        right: [
          'mostrava uma pobreza que o governo negava.',
          'O cenário desmentia o boletim oficial. A censura costuma proteger a imagem do governo, e não o público.',
        ],
        wrong: [
          [
            'expunha uma autoridade ao riso da plateia.',
            'O censor desaprova a cena do fiscal e, mesmo assim, a deixaria passar.',
          ],
          [
            'incentivava os trabalhadores a fazer greve.',
            'A conversa dos operários preocupa pouco: a greve nem acontece.',
          ],
          [
            'ofendia os bons costumes com sua linguagem.',
            'Esse era um motivo frequente na época, afastado já na primeira frase.',
          ],
          [
            'vinha de um autor investigado pela polícia.',
            'O inquérito é lembrado, talvez como recado, sem servir de motivo.',
          ],
        ],
      },
      {
        text: [
          'Olá! Gostamos da coragem de “O preço do lanche”. Há um palavrão no segundo parágrafo, que a gente resolve num minuto. Refizemos a conta dos salgados, e você está certo. Chamar a cantina de careira é opinião sua; ao lado, a dona terá espaço para a dela. O que segura a publicação é o canto de baixo da folha, onde não há nada. Passe na sala 4 até sexta. Se houver motivo para proteger você, guardamos segredo dos leitores. Mas alguém aqui precisa saber com quem está falando.',
          source('Bilhete preso no mural de um jornal escolar. Escrito para este livro.'),
        ],
        q: 'O que impede o jornal de publicar o texto?',
        right: [
          'A falta de um autor que responda por ele',
          'O canto vazio é o lugar da assinatura. Sem saber quem escreveu, ninguém poderia ser cobrado, e por isso o anonimato é vedado.',
        ],
        wrong: [
          [
            'A presença de uma palavra grosseira nele',
            'O palavrão se corta num minuto, diz o bilhete.',
          ],
          [
            'A necessidade de ouvir a dona da cantina',
            'Ela já tem espaço reservado ao lado do texto.',
          ],
          ['A dúvida sobre os preços que ele denuncia', 'A conta foi refeita pelo jornal e bateu.'],
          [
            'O receio de que a escola sofra um processo',
            'O bilhete elogia a coragem do autor e não mostra medo da crítica.',
          ],
        ],
      },
      {
        text: [
          'Na reunião da associação, Benvinda avisa que a soma do caixa está errada. O tesoureiro, Gumercindo, refaz a conta, acha o erro e, vermelho, responde diante de todos: “A senhora é uma imprestável!”',
        ],
        q: 'Que nome tem o que o tesoureiro fez?',
        right: [
          'Injúria',
          'Ele não contou fato nenhum sobre Benvinda: atacou a sua dignidade com um xingamento. Se ela quiser, pode procurar a Justiça.',
        ],
        wrong: [
          [
            'Calúnia',
            'Seria calúnia se ele dissesse, sabendo ser mentira, que ela roubou o caixa.',
          ],
          [
            'Difamação',
            'Para difamar, ele teria de espalhar um fato capaz de manchar a reputação dela.',
          ],
          [
            'Autocensura',
            'Essa seria a de Benvinda, se ela se calasse na próxima reunião por medo de ouvir aquilo de novo.',
          ],
          ['Ameaça', 'Faltou a promessa de um mal grave, e o grito sozinho não basta para isso.'],
        ],
      },
    ],
  },
});
