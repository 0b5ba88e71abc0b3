/**
 * Holds what the mascot says, in two exports: phrases, grouped by occasion and shared by the whole
 * book, and phrasesIn, grouped by section id. The two fit together as a short exchange: a
 * newContent line offers gossip, noGossip answers a refusal, and the gossip itself comes from the
 * current block's entry. Small helpers add the wording that repeats, so each line is written
 * without it. This array is stored under both angry and acid, as one and the same array, so an
 * edit here changes both moods at once.
 */
const angry = [
  'Ei! Quem espeta aqui são os alfinetes! Vá espetar uma questão! 😠',
  'Assim eu descosturo! Leia com calma, que o texto não foge! 🧵',
  'Chega de chute! Isto é uma oficina de costura, não um campo de futebol! ⚽',
];

/**
 * Takes any number of lines and returns a new array in the same order, each ending with the same
 * question, so every newContent phrase closes with an offer that the yes and no answers in the
 * options can reply to. For example, 'Essa eu ouvi atrás da tábua de passar. Vem quentinha! ♨️'
 * becomes that text, a space and 'Quer uma fofoca sobre esse tema?'. A line passed in should
 * therefore end as a full sentence and not ask the question itself, or the reader would see it
 * twice. With no arguments the result is an empty array.
 */
const offering = (...lines: string[]) =>
  lines.map((line) => `${line} Quer uma fofoca sobre esse tema?`);
/**
 * Works as offering does, but puts the whisper sign and a space in front instead of adding text
 * behind. The sign is the one shown on the accepting answer in the options, so the gossip visibly
 * follows from that choice. Each of the seven blocks passes three lines through it, so the gossip
 * lines are written without the sign; typing it by hand would show it twice. Keys in phrasesIn
 * must stay equal to the section ids in the book, from bloco1 to bloco7.
 */
const whispered = (...lines: string[]) => lines.map((line) => `🤫 ${line}`);

/** What Prof. Velmo says. In this book his jacket is being mended, and he goes about in one sleeve. */
export const phrases = {
  welcome: [
    'Entre, mas olhe onde pisa: caiu um alfinete. Sou o Prof. Velmo, e este é meio paletó. 🧥',
    'Sete blocos, quinze tópicos e uma tesoura que some toda noite. Se achar, me avise! ✂️',
    'Boa noite, turma! Pode ser de manhã aí. O cursinho é noturno, e eu também. 🌙',
    'Chegou na hora da prova! Calma: é a do paletó. A outra fica para depois. 📏',
    'Sente-se a uma das máquinas. Não pise no pedal, ou a redação sai pespontada. 🧵',
  ],
  newContent: offering(
    'Bloco novo, linha nova! Tenho uma história no bolso. No único que me deixaram. 🧥',
    'Você virou a página, e eu lembrei uma coisa. Juro que é verdade. 🤓',
    'Pausa para o café? Ainda não. Pausa para uma curiosidade, sim. ☕',
    'Essa eu ouvi atrás da tábua de passar. Vem quentinha! ♨️',
    'Antes de cortar o assunto, deixe-me tirar um fiapo dele. 🧶',
  ),
  noGossip: ['🙄 Ta bem, ta bem... Voce que sabe. Vai la estudar entao!'],
  correct: [
    'Caiu como uma luva! E olhe que luva tem cinco chances de errar. 🧤',
    'Acertou! Dona Eugênia levantou os olhos do ferro. Isso é uma medalha. 🏅',
    'Perfeito! Nem a Banca torceu o nariz. Ela não tem nariz, mas vale. 😌',
    'Isso! Você puxou o fio certo, e o texto veio inteiro. 🧵',
    'Na medida! Pode anotar no caderno dos acertos. Todo mundo esquece esse. 📒',
    'Muito bem! Se eu tivesse as duas mangas, batia palmas. 👏',
  ],
  wrong: [
    'Ih, essa ficou curta na manga. Leia a explicação e solte a bainha. 🪡',
    'Não foi desta vez. Ponto errado se desmancha, e o pano continua bom. 🧶',
    'Quase! A resposta que você escolheu servia para o texto do vizinho. 👔',
    'Errou, e em boa companhia: eu já abotoei a camisa na cadeira. 🪑',
    'Opa, o botão entrou na casa ao lado. Volte ao texto e conte de novo. 🔘',
  ],
  click: [
    'Cuidado, estou cheio de alfinetes! Cada um é uma vírgula que o Romualdo achou. 📌',
    'Emprestei o paletó à Banca. Ficou melhor nela, e ela nem tem cabeça. 🧥',
    'Fui corrigido hoje. Escrevi “foi comido o bolo”, e perguntaram por quem. 🍰',
    'O Esdras acordou, disse “vocativo” e dormiu de novo. Era aula de crase. 😴',
    'Sabe a diferença entre rascunho e lixo? Uns três dias. 📝',
    'Treinei um discurso para o manequim. Ele ficou imóvel de emoção. 🎤',
    'Quer um conselho? Leia a pergunta antes do texto, e o texto antes da resposta. 👓',
    'A Stela escreveu seis páginas sobre concisão. Estou na quarta. 📄',
  ],
  angry,
  acid: angry,
};

/** The gossip that he offers in each block. */
export const phrasesIn = {
  bloco1: {
    gossip: whispered(
      'Em português, ninguém chove. O verbo não tem sujeito nem quando a chuva escolhe justo você. ☔',
      '“Talvez” era “tal vez”. Duas palavras em dúvida resolveram morar juntas. 💍',
      '“Dever” vem do latim e queria dizer ter consigo o que é de outro. Obrigação e dívida nasceram gêmeas. 💸',
    ),
  },
  bloco2: {
    gossip: whispered(
      'Em 1863, em Gettysburg, Edward Everett discursou por duas horas. Depois, Lincoln falou uns dois minutos. Adivinhe qual dos dois se decora até hoje. 🎩',
      'O ator Laurence Olivier já era famosíssimo quando passou anos com pavor do palco. O medo não lê currículo. 🎭',
      'Nos tribunais de Atenas, o tempo de falar escorria de um pote. Acabava a água, acabava o argumento. 🏺',
    ),
  },
  bloco3: {
    gossip: whispered(
      '“Slogan” vem do gaélico: era o grito de guerra dos clãs da Escócia. Continua barulhento. 📣',
      'No Carnaval de 1951, uma marchinha mandava pôr de volta na parede o retrato do presidente eleito. As repartições obedeceram. 🖼️',
      '“Comício” vem do lugar em que os romanos se reuniam para votar. O palanque desmontável veio depois. 🏛️',
    ),
  },
  bloco4: {
    gossip: whispered(
      'Luis Fernando Verissimo tocava saxofone no Jazz 6. O sexteto tinha cinco músicos. 🎷',
      'Carolina Maria de Jesus também gravou um disco, em 1961. As músicas eram dela. 🎶',
      'O romance “Ponciá Vicêncio”, de Conceição Evaristo, passou anos numa gaveta antes de sair, em 2003. Abra as suas! 🗄️',
    ),
  },
  bloco5: {
    gossip: whispered(
      'No Enem de 2012, um candidato pôs no meio da redação uma receita de macarrão instantâneo. Desde o ano seguinte, isso dá zero. 🍜',
      '“Parágrafo” era, em grego, um risquinho ao lado do texto. Avisava ao leitor que ali mudava alguma coisa. ✒️',
      'Duas pessoas corrigem a sua redação do Enem, e nenhuma sabe a nota que a outra deu. Nem adianta cochichar. 🤐',
    ),
  },
  bloco6: {
    gossip: whispered(
      '“Propaganda” vem do nome de um órgão da Igreja, criado em 1622 para espalhar a fé. A palavra gostou de viajar. ⛪',
      'Muito antes do computador, quem caía em desgraça com Stálin sumia das fotografias. Faziam isso com tesoura e tinta. 📷',
      'Em 1897, quiseram saber de Mark Twain se ele estava morrendo. Ele escreveu que a notícia da sua morte era um exagero. 🗞️',
    ),
  },
  bloco7: {
    gossip: whispered(
      '“Portfólio” vem do italiano: é o que carrega folhas. As minhas viajam no forro do paletó. 📁',
      'Leonardo da Vinci enchia cadernos da direita para a esquerda. Para ler, use um espelho. E saiba italiano. 🪞',
      'Balzac mudava tanto os livros já na gráfica que pagava a conta das correções. Revise antes, que é de graça. 💰',
    ),
  },
};
