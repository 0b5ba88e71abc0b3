/**
 * Holds what the mascot says, as three lists of plain strings that `book.ts` passes on to `book`:
 * greetings, answers to a click, and gossip, for which `options.ts` sets `tapGossip`. Only the
 * first greeting gives his name. Each line makes sense without the others, and a new one should
 * too, since nothing here fixes an order between them.
 */
export const phrases = {
  welcome: [
    'Olá! Eu sou o Prof. Velmo, repórter de plantão. 🎙️ Suba no ônibus: a passagem é uma notícia.',
    'Microfone ligado, gravata torta. Está no ar mais uma aula! 📻',
    'Boa tarde, redação! 📰 Hoje sai jornal, nem que eu tenha de dobrar folha por folha.',
    'Última hora: alguém abriu este livro! 📢 Apurei com duas fontes, e as duas eram você.',
    'Entre, o debate começa em instantes. ⚖️ A cadeira que balança é a minha.',
  ],
  click: [
    'Sem comentários! 🎤 Brincadeira, eu sempre tenho um.',
    'Você confirma que me tocou? 📝 Vou precisar de uma segunda fonte.',
    'Estou ao vivo! 📡 Alguém me avise se tiver farinha no bigode.',
    'Réplica de trinta segundos para mim! ⏱️ Usei todos procurando os óculos.',
    'Manchete do dia: professor é cutucado e passa bem. 🗞️',
  ],
  // He tells one of these at a tap, now and then.
  gossip: [
    '🤫 O lide vem do inglês lead, conduzir: é a frase que leva você para dentro da notícia.',
    '🤫 Num estúdio de rádio, a luz vermelha acesa quer dizer: microfone aberto. Espirre antes.',
    '🤫 Demóstenes, orador da Grécia antiga, treinava a fala com pedrinhas na boca. É o que contam. Não tente!',
  ],
};
