/** What Prof. Velmo says, by occasion. In this book he is the festival's most hopeful volunteer. */
export const phrases = {
  welcome: [
    'Bem-vindo ao festival! Eu cuido da fila. Ainda não tem fila. 🎪',
    'Entre, estique os braços e não derrube o cenário!',
    'Neste bimestre o corpo também faz lição. 💃',
    'Trouxe crachá, apito e uma dúvida. Podemos começar!',
    'Cinco blocos, uma festa no fim. A ordem é essa, eu perguntei. 🎉',
  ],
  click: [
    'Oi! Estou no intervalo entre dois ensaios.',
    'Se me procurar de novo, eu danço. É um aviso. 🕺',
    'Já piscou hoje? Pisque comigo!',
    'A melhor posição é a próxima. Mude de cadeira!',
    'Guardei um lugar para você na primeira fila.',
    'Meu alongamento favorito é virar a página. 📖',
  ],
  noGossip: [
    '😔 Tudo bem, conto para o microfone desligado.',
    '🙃 Recusada a curiosidade, segue o ensaio.',
    '🥲 Era curta e tinha uma girafa. Fica para depois.',
  ],
  newContent: ['Chegou numa parte nova! 👀 Quer ouvir uma curiosidade sobre esse tema?'],
};

/**
 * Heard in b1 alone, joined there with the list on waste, so that block has six curiosities to
 * draw from.
 */
const networks = [
  'No século XIX já se retocavam retratos a lápis. A vaidade é anterior à bateria. ✏️',
  'O primeiro “curtir” de muita gente foi um bilhete com duas opções: sim e não.',
  'A palavra “selfie” entrou em um dicionário inglês em 2013. As poses são bem mais velhas. 🤳',
];

/**
 * Goes after the networks in b1, the same order as the two topics of that block.
 */
const waste = [
  'Um quilo de placas de celular pode ter mais ouro que um quilo de minério. Não tente em casa!',
  'As medalhas dos Jogos de Tóquio foram feitas de aparelhos reciclados. 🥇',
  'O primeiro telefone celular de loja pesava uns oitocentos gramas. Alongava o braço, isso é verdade.',
];

/**
 * Used twice, in b2 and again in b5, so a line changed here changes in both blocks. It should make
 * sense beside the festival as well as beside the topic on heritage.
 */
const heritage = [
  'A peteca é um brinquedo indígena, e o nome vem do tupi: bater com a mão aberta.',
  'O frevo vem de “ferver”, dito às pressas por quem já estava fervendo. 🔥',
  'No cabo de guerra, que já foi esporte olímpico, uma equipe ganhou medalha com botas de policial.',
];

/**
 * Shared by b2 and b4; a line that speaks of its own block would be out of place in the other.
 */
const sport = [
  'O apito de juiz entrou no futebol no fim do século XIX. Antes, ele abanava um lenço. 📣',
  'A bola da Copa de 2022 levava um sensor por dentro. Ela sabia quando apanhava.',
  'O hipódromo usa foto na chegada desde muito antes do árbitro de vídeo. 📷',
];

/**
 * The whole supply of b3, which has a single topic and borrows from no other list.
 */
const posture = [
  'A girafa tem sete vértebras no pescoço, como você. Só que ela não olha para baixo à toa. 🦒',
  'Um bocejo estica mais músculos do que parece. É o alongamento dos distraídos.',
  'Monges copistas escreviam queixas nas margens: “três dedos escrevem, o corpo todo trabalha”.',
];

/**
 * Joins the lists in the order given and puts the whisper sign before each line, so the lists
 * themselves are written without it; a line that already had one would show it twice. The lists
 * stay untouched, because `flat` and `map` build new arrays, and that is what lets two blocks
 * share one. For b1, two lists of three become one `gossip` of six.
 */
const whispered = (...lists: string[][]) => ({
  gossip: lists.flat().map((line) => `🤫 ${line}`),
});

/** Each block is offered the curiosities of its own topics, until she has heard one. */
export const phrasesIn = {
  b1: whispered(networks, waste),
  b2: whispered(heritage, sport),
  b3: whispered(posture),
  b4: whispered(sport),
  b5: whispered(heritage),
};
