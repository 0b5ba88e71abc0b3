/*
 * Explains the posts in a debate by first showing what goes wrong when they stand empty, then
 * describing them, then asking the reader to recognise them in short scenes. The lesson is plain
 * data put together in one pass at import: the helpers' results go into the reading, activities
 * and quiz passages, and topic turns the object into the default export. The same six posts run
 * through the figure's alt text, the callout's count and the picker's cards, so adding or removing
 * one touches all three. The opening story matters later too, since it ties Querubina, Iuri's hen
 * and Custódia to their jobs.
 */
import { callout, checklist, figure, heading, picker, source, topic } from '#book/write.ts';

/**
 * The checklist messages carry {ticked}, {total} and {percent} as literal text, since these are
 * ordinary quoted strings that JavaScript does not interpolate; the names must survive any
 * rewording. Four of the eight items ticked would be 50 percent. Several quiz answers work by
 * elimination: Teodora's message shows turns kept, the hen ringing and a justified score, which
 * leaves only the missing record. The jury question offers the four criteria listed in the
 * reading; side A fails on clarity, replies and time yet wins, so evidence must have decided.
 * Removing one of those clues would make a wrong option defensible.
 */
export default topic({
  id: 'c05',
  title: 'Quem faz o quê no debate',
  skills: ['EM13LP27'],

  reading: [
    'Na última quinta de abril, quase todo o clube estava gripado. O debate aconteceu assim mesmo: “O terceiro banco vai para o conserto ou fica como está?”. Custódia, de cachecol, anotou os estragos.',
    'Sem Iuri e sua galinha, Gaspar falou dezenove minutos. Sem Querubina, os últimos cinco foram sobre sopa. Não havia banca, e ganhou o lado que trouxe bolo. E, quando a febre pegou também Custódia, ninguém escreveu o resto. Na quinta seguinte, o clube debateu tudo outra vez, de banco na mão.',
    'Só se percebe para que serve um posto quando ele fica vazio.',

    heading('A sala vista de cima'),
    figure('05-sala.svg', {
      alt: 'Planta de uma sala de debate. No alto, a mesa da mediação, com um sino, e a do tempo, com a galinha. No meio, dois lados frente a frente. À direita deles, a relatoria. À esquerda, a banca. Embaixo, as fileiras da plateia.',
      caption: 'De que lugares se enxerga a galinha?',
    }),
    'A **mediação** e os dois lados você já conhece. A sala tem mais gente. A **relatoria** escuta os dois lados e resume o que cada um disse, para que a conversa continue dali na próxima vez. A **banca** julga, e julga por **critérios** combinados antes: clareza, provas, resposta ao adversário, respeito ao tempo. Quem só gostou do bolo se senta na plateia.',

    heading('Duas portas para interromper'),
    'Interromper é feio, salvo de dois modos. O **aparte** é uma palavra rápida no meio da fala do outro, e só acontece se ele deixar: “Concede um aparte?”. A **questão de ordem** vai para a mediação e não discute o tema. Ela avisa que uma regra foi esquecida: “O tempo dele acabou”.',
    callout(
      'Para quem perde o sono antes de falar',
      'Há seis trabalhos nessa sala, e a maioria se faz quase em silêncio. Comece pelo relógio. De lá se aprende muito sobre a arte de terminar uma frase.',
    ),
  ],

  activities: [
    picker('c05-papeis', {
      title: 'Escolha um posto',
      instruction: 'Toque num cartão para ver o que se espera de quem está ali.',
      firstOpen: false,
      items: [
        {
          emoji: '🔔',
          title: 'Mediação',
          label: 'Responde pela conversa',
          text: 'Abre, dá a palavra, traz de volta quem se perdeu e fecha. O que pensa do tema, guarda no bolso até o fim.',
        },
        {
          emoji: '🐔',
          title: 'Tempo',
          label: 'Responde pela igualdade',
          text: 'Dois minutos são dois minutos, para o amigo também. Avisa quando faltam trinta segundos e não discute com a galinha.',
        },
        {
          emoji: '🗣️',
          title: 'Debatedores',
          label: 'Respondem pelas razões',
          text: 'Defendem o lado que lhes coube, às vezes o contrário do que pensam. Por isso se ataca o argumento: a pessoa está emprestada.',
        },
        {
          emoji: '✍️',
          title: 'Relatoria',
          label: 'Responde pela memória',
          text: 'Escreve o que os dois lados disseram, de um modo que ambos assinariam. Adjetivos ficam em casa.',
        },
        {
          emoji: '📋',
          title: 'Banca',
          label: 'Responde pelos critérios',
          text: 'Dá a nota e diz por quê. Se a razão não está na lista combinada, ela não vale.',
        },
        {
          emoji: '👂',
          title: 'Plateia',
          label: 'Responde pela pergunta que faltou',
          text: 'Escuta calada e pergunta na hora certa. Uma boa pergunta da última fila já mudou muito resultado.',
        },
      ],
    }),
    checklist('debate-checklist', {
      title: 'Checklist do debate',
      instruction: 'Marque o que já está pronto, antes de a galinha começar a andar.',
      items: [
        'A pergunta do debate cabe numa linha, e dá para responder sim ou não.',
        'Os lados foram sorteados.',
        'Tenho duas razões, e para cada uma um dado ou um exemplo.',
        'Sei o melhor argumento do outro lado.',
        'Ensaiei em voz alta, com relógio.',
        'A banca escreveu os critérios onde todos os leem.',
        'Alguém cuida do tempo, e outra pessoa, da relatoria.',
        'Há água na mesa, e ninguém apoia a caneca na ata.',
      ],
      words: {
        count: 'Progresso: {ticked}/{total} itens ({percent}%)',
        done: 'Progresso: {ticked}/{total} itens ({percent}%) ✅ Preparado(a) para debater!',
      },
    }),
  ],

  questions: [
    {
      ask: 'Que posto do debate já existe na sua família, na hora do jantar? Descreva quem o ocupa.',
      hint: 'Procure alguém que sempre faz a mesma coisa. Numa casa inventada, a tia Bené tira o prato de quem fala demais: é o tempo. Em que momento essa pessoa aparece, e o que aconteceria se ela viajasse? Pode trocar os nomes.',
    },
    {
      ask: 'Escreva três critérios para julgar quem conta melhor uma história.',
      hint: 'Um critério precisa servir para todos e deixar pouca margem para a amizade. “Ser engraçada” é difícil de medir. “Fazer alguém rir antes do fim” já dá para conferir. Teste os seus em duas histórias que você conhece: o resultado lhe parece justo?',
    },
  ],

  quiz: {
    id: 'quiz-c05-1',
    questions: [
      {
        text: [
          'Gente, ontem foi lindo. Todo mundo falou na sua vez, e a galinha só tocou quando devia. Ganhamos por dois votos, com nota e justificativa. Hoje a diretora quis saber que cor escolhemos para o armário, e por quê. Respondi que azul. Breno respondeu que era outro armário. *Teodora*',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'De que trabalho se sente falta nessa mensagem?',
        right: [
          'Da relatoria',
          'Um dia depois, dois participantes já não sabem o que foi dito. Ninguém guardou a conversa.',
        ],
        wrong: [
          ['Da mediação', 'Todos falaram na sua vez: alguém deu a palavra.'],
          ['Do controle do tempo', 'A galinha tocou quando devia.'],
          ['Da banca', 'Houve votos, nota e justificativa.'],
        ],
      },
      {
        text: [
          '— … e digo mais, para concluir a minha introdução…',
          '— Querubina, desculpe. Ele está no terceiro minuto, e combinamos dois.',
          '— Mas eu ia concordar com você, Milena!',
          source('Debate escrito para este livro.'),
        ],
        q: 'A intervenção de Milena é',
        right: [
          'uma questão de ordem',
          'Ela fala com a mediadora e lembra uma regra. Do tema, não diz nada.',
        ],
        wrong: [
          [
            'um aparte',
            'O aparte se pede a quem está falando, e entra no assunto dele. Ela se dirige à mediadora.',
          ],
          ['uma réplica', 'A réplica responde aos argumentos. Ela não tocou em nenhum.'],
          ['uma pergunta da plateia', 'Não há pergunta, e a hora da plateia ainda não chegou.'],
        ],
      },
      {
        text: [
          '“Silas já nos contou que o primo tem três tartarugas. Valter, que morre de medo delas. Respeito as duas coisas. Faltam quatro minutos. Quem quer falar do muro?”',
          source('Fala de uma mediadora, escrita para este livro.'),
        ],
        q: 'Com essa fala, a mediadora pretende',
        right: [
          'trazer o debate de volta ao tema',
          'O tema é o muro. As tartarugas tinham entrado por uma fresta.',
        ],
        wrong: [
          [
            'resumir os argumentos dos dois lados',
            'Ela resume o que ouviu, e nada daquilo era argumento sobre o muro.',
          ],
          [
            'avisar que o tempo se esgotou',
            'Quatro minutos ainda dão para muita coisa. Ela os oferece.',
          ],
          [
            'acalmar uma briga entre colegas',
            'Silas e Valter contaram casos. Ninguém se ofendeu, nem as tartarugas.',
          ],
        ],
      },
      {
        text: [
          'O lado B falou com voz de rádio, respondeu a cada pergunta e terminou no segundo exato. O lado A tropeçou nas palavras, fugiu de duas perguntas e passou da hora. Trouxe, porém, a foto do teto, a nota do pedreiro e o balde, com a goteira dentro. Vitória do lado A.',
          source('Parecer de uma banca, escrito para este livro.'),
        ],
        q: 'Que critério pesou mais na decisão da banca?',
        right: ['As provas', 'A foto, a nota e o balde compensaram o resto.'],
        wrong: [
          ['A clareza', 'A voz de rádio era do lado B.'],
          ['A resposta ao adversário', 'O lado A fugiu de duas perguntas, e ganhou assim mesmo.'],
          ['O respeito ao tempo', 'Quem terminou no segundo exato perdeu.'],
        ],
      },
      {
        text: [
          'Uiara anotou tudo o que o outro lado dizia e olhou o relógio duas vezes. Com um toque no braço, passou a palavra a Kauê, que falou da horta. Depois leu as próprias notas em voz alta e mostrou, uma por uma, onde as contas deles não fechavam. Sentou-se vermelha.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Nessa cena, Uiara ocupa o posto de',
        right: [
          'debatedora',
          'Ela tem um lado, um parceiro e uma refutação. As notas eram munição.',
        ],
        wrong: [
          [
            'relatora',
            'A relatora anota os dois lados e não contesta nenhum. Uiara anotou para responder.',
          ],
          [
            'mediadora',
            'Passar a palavra ao parceiro de equipe não é o mesmo que distribuí-la na sala.',
          ],
          ['jurada', 'Achar erros nas contas é parte da refutação. Nota, ela não deu.'],
        ],
      },
    ],
  },

  curiosities: [
    'No Parlamento britânico, duas linhas no chão separam governo e oposição. Diz a tradição que a distância é de duas espadas e um pouco mais. ⚔️',
    'Treine o posto de que você menos gosta. Quem já cuidou do relógio num debate nunca mais promete que vai “só concluir”. ⏰',
    'Na Grécia antiga, quem falava em público também estudava como decorar. Um truque era guardar cada ideia num cômodo de uma casa imaginada. 🏠',
  ],
});
