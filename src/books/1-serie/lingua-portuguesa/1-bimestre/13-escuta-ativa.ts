/*
 * Puts together the lesson on active listening and exports the value topic makes from it. One
 * invented conversation, told in two versions side by side in a table, supplies the examples that
 * later paragraphs refer back to, so the table has to stay ahead of them. From there the reading
 * names four tools, four habits that get in the way and four ways to take up what someone said.
 * The activities practise the tools, with turn asking for a choice of reply and fourPairs for a
 * match, and the quiz then tests tools, question types, habits and replies through short scenes.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { fourPairs, turn } from './games.ts';

/**
 * The second entry of each fourPairs pair repeats a bold tool name from the reading's list, so
 * Perguntar, Parafrasear, Acolher and Sintetizar have to be renamed in both places together. The
 * reading also sends the student back to the “primeira versão”, which ties that sentence to the
 * table's first column. Some explanations count details of their passage: in the scene with the
 * father, the daughter's lines break off at “um homem…”, “Ele me disse que…” and “Ele perguntou se
 * eu…”, which makes the three interruptions the answer mentions. No explanation cites an
 * alternative by letter, so the wording survives a change of key, here ACDBC for five questions.
 */
export default topic({
  id: 't13',
  title: 'Escuta ativa',
  skills: ['EM13LP25'],

  reading: [
    'Leia duas versões de uma conversa que inventamos. Nas duas, Raí começa dizendo: “Acho que vou sair do time”.',
    table(
      ['Primeira versão', 'Segunda versão'],
      ['Ilma: Eu também já quis sair, foi assim…', 'Ilma: O que aconteceu?'],
      ['Raí: É que o treino…', 'Raí: O treino acaba tarde, e eu perco o barco.'],
      ['Ilma: Você tem é que ter garra!', 'Ilma: Então o problema é o horário, não o time?'],
      ['Raí: Deixa pra lá.', 'Raí: Isso! Do time eu gosto.'],
    ),
    'Na primeira, Ilma ouviu o som e esperou a vez de falar. Na segunda, trabalhou para entender. Esse trabalho é a **escuta ativa**, e pode ser aprendido como se aprende um drible.',
    heading('Quatro ferramentas'),
    list(
      '**Perguntar**: pedir o que falta para compreender. A pergunta **aberta** (“Como foi?”) convida a contar. A **fechada** (“Foi ontem?”) confere um dado. A **de alternativa** oferece opções (“Hoje ou amanhã?”). Evite a **indutora**, que já traz a resposta (“Você não acha um absurdo?”).',
      '**Parafrasear**: devolver uma ideia com suas palavras, para ver se entendeu.',
      '**Acolher**: reconhecer o sentimento. “Imagino que tenha sido chato.”',
      '**Sintetizar**: juntar, no fim, os pontos principais de uma conversa longa.',
    ),
    heading('O que tapa os ouvidos'),
    'Quatro hábitos atrapalham muito. **Interromper** corta a frase do outro. **Julgar** dá a sentença antes de conhecer o caso. **Aconselhar cedo demais** resolve um problema que talvez nem seja aquele. **Puxar o assunto para si** troca o protagonista da história. Volte à primeira versão e veja quantos Ilma conseguiu juntar em duas falas.',
    'O corpo também participa. O olhar, a postura voltada para quem fala, o aceno de cabeça e o silêncio na hora certa mostram atenção. Mas esses sinais variam: há pessoas e culturas que escutam melhor sem olhar nos olhos. Numa conversa em Libras, a escuta inteira passa pela visão.',
    heading('Escutar não é concordar'),
    'No debate, quem escuta bem responde ao que foi realmente dito. Ao retomar a fala de alguém, você pode **endossá-la** (“Assino embaixo”), **complementá-la** (“E há mais um motivo”), **restringi-la** (“Isso vale só para a manhã”) ou **contestá-la** (“Não foi o que aconteceu”). Para não se perder, anote palavras-chave, em vez de frases inteiras.',
    callout(
      'Experimente em dupla',
      'Escolham um assunto em que discordam. Cada um só pode responder depois de repetir a ideia do outro e ouvir dele: “Foi isso mesmo que eu disse”. Às vezes a briga acaba antes de começar, por falta de desacordo.',
    ),
  ],

  activities: [
    turn('escutar', {
      title: 'Escute antes de responder',
      items: [
        {
          text: 'Na assembleia, um colega diz apenas: “Desse jeito, o passeio não é para todo mundo”. Você não sabe a que ele se refere. Qual é a sua fala?',
          options: [
            '“O que deixaria alguém de fora?”',
            '“Podemos fazer uma rifa para ajudar.”',
            '“Então você é contra o passeio.”',
          ],
          answer: 0,
          why: [
            'A pergunta aberta revela se o problema é o preço, o horário ou o acesso.',
            'Você resolveu o preço, mas ele podia estar pensando na colega que usa cadeira de rodas.',
            'Parece paráfrase, mas põe na boca dele o que ele não disse.',
          ],
        },
      ],
    }),
    fourPairs('ferramentas', {
      title: 'Cada frase, uma ferramenta',
      pairs: [
        ['E depois, o que houve?', 'Perguntar'],
        ['Ou seja, você não foi avisada.', 'Parafrasear'],
        ['Deve ter dado medo.', 'Acolher'],
        ['Em resumo, são duas propostas.', 'Sintetizar'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escute alguém de casa por três minutos, só perguntando e parafraseando. O que você descobriu, e o que foi mais difícil?',
      hint: 'Comece com uma pergunta que não aceite sim ou não, como a de um dia marcante no trabalho. Quando der vontade de contar um caso seu, conte até três em silêncio e repare no que a pessoa acrescenta.',
    },
  ],

  curiosities: [
    '“Escutar” vem do latim “auscultare”. É o mesmo verbo do médico que ausculta o peito: ouvir procurando alguma coisa.',
    'Um dito atribuído a filósofos gregos lembra que temos dois ouvidos e uma boca só. Eu mesmo vivo errando essa conta.',
    'Dica de mago: depois de perguntar, espere três segundos. A melhor parte da resposta costuma chegar atrasada.',
  ],

  quiz: {
    id: 'quiz13',
    key: 'ACDBC',
    questions: [
      {
        text: [
          'O irmão chegou do campeonato com a chuteira na mão e falou sem parar. O ônibus atrasou, o juiz era primo do goleiro, e ele passou o jogo no banco. Salomé tinha três perguntas e um ótimo conselho sobre ônibus. Baixou o fogo da panela, sentou-se no degrau e disse:',
          '— Ficar olhando de fora deve ter doído.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Na escuta ativa, quem ouve trabalha para entender o outro. Com a sua frase, Salomé',
        right: [
          'reconhece o que o irmão está sentindo',
          'Ela o acolhe. De tudo o que ouviu, escolheu a parte que machucou.',
        ],
        wrong: [
          [
            'resume os pontos principais da conversa',
            'O ônibus e o juiz ficaram de fora. Uma síntese juntaria tudo.',
          ],
          ['convida o irmão a contar mais detalhes', 'Ela tinha perguntas e resolveu guardá-las.'],
          [
            'oferece ao irmão uma solução para o caso',
            'O conselho estava pronto, mas Salomé não o deu.',
          ],
        ],
      },
      {
        q: 'Entrevistando a merendeira, um aluno diz: “A senhora começou a trabalhar aqui em 2019?”. Ele só quer conferir a data. Que tipo de pergunta fez?',
        right: ['Fechada', 'Um sim ou um não basta para confirmar o dado.'],
        wrong: [
          ['Aberta', 'Aberta seria “Como foi o seu começo aqui?”.'],
          ['De alternativa', 'Ele não põe duas opções lado a lado.'],
          ['Indutora', 'Ele não empurra uma opinião, como faria com “não é um absurdo?”.'],
        ],
      },
      {
        text: [
          '— Pai, hoje na feira um homem…',
          '— Comprou a farinha?',
          '— Comprei. Ele me disse que…',
          '— Está boa, essa. Bem torrada.',
          '— Está. Ele perguntou se eu…',
          '— Põe na lata, senão amolece. No meu tempo, a gente comia na folha.',
          'Ela pôs na lata. O homem era o dono da padaria e tinha uma vaga de aprendiz.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O pai não fica sabendo da vaga porque tem o hábito de',
        right: [
          'cortar a frase do outro no meio',
          'As reticências mostram: três vezes ela começa, e três vezes ele entra antes do fim.',
        ],
        wrong: [
          [
            'dar conselhos antes de conhecer o caso',
            'O conselho que ele dá é sobre a farinha, e não sobre o que a filha queria contar.',
          ],
          [
            'levar a conversa para a própria vida',
            'Ele faz isso uma vez, no fim, quando a notícia já tinha se perdido.',
          ],
          [
            'condenar a atitude de quem está falando',
            'Ele não critica a filha. Até elogia a compra.',
          ],
        ],
      },
      {
        text: [
          'Cleuza defendeu que a biblioteca feche às sextas, porque nesse dia quase ninguém a usa. O vigia pediu a palavra. Disse que respeita muito a colega, que também acha a sexta um dia comprido e que gostaria de chegar cedo em casa. Depois abriu o caderno de empréstimos: é na sexta que saem mais livros, para o fim de semana.',
          source('Ata de reunião, escrita para este livro.'),
        ],
        q: 'Quem escuta bem responde ao que foi dito. Diante da proposta de Cleuza, a fala do vigia serve sobretudo para',
        right: [
          'contestar a afirmação que a sustenta',
          'Ela disse que quase ninguém usa a biblioteca às sextas, e o caderno diz o contrário.',
        ],
        wrong: [
          [
            'acrescentar mais uma razão a favor dela',
            'Chegar cedo em casa seria uma razão, mas ele a menciona por gentileza e segue adiante.',
          ],
          [
            'limitar a validade dela a certos meses',
            'Restringir seria dizer que isso vale nas férias, por exemplo.',
          ],
          ['confirmar o acerto dela com um registro', 'O registro existe, e desmente a colega.'],
        ],
      },
      {
        q: 'Depois de quarenta minutos de reunião, com muitas falas, o mediador quer sintetizar. Qual destas frases começa a fazer isso?',
        right: [
          '“Temos, então, três pontos.”',
          'A síntese junta o essencial de uma conversa longa.',
        ],
        wrong: [
          ['“Conte mais sobre esse caso.”', 'Esse convite abre a conversa, em vez de amarrá-la.'],
          ['“Imagino como foi difícil.”', 'Aqui se acolhe o sentimento de uma pessoa.'],
          ['“Você quis dizer amanhã?”', 'A pergunta confere um único dado.'],
        ],
      },
    ],
  },
});
