export const phrases = {
  welcome: [
    '¡Hola! Hoje eu sou o profesor Velmo, com um s só.',
    '¡Bienvenidos! Toque nas palavras pontilhadas: elas falam.',
    '¿Qué tal? A ponte para o espanhol começa aqui.',
  ],
  click: [
    '¡Ay! Isso faz cosquillas.',
    'Repita em voz alta. Eu prometo não rir.',
    'Poco a poco se va lejos: devagar se vai longe.',
    'Sem som no aparelho? Dá para fazer tudo lendo.',
    'O h é mudo. Eu, nem tanto.',
    'Errou a frase? Abra a explicação, que ela é curta.',
    'Já cumprimentou alguém em espanhol hoje?',
    '¡Vamos! Falta menos que antes.',
  ],
  newContent: [
    'Página nova, palavras novas. Quer saber uma fofoca?',
    'Ouvi uma coisa do outro lado da ponte. Quer saber?',
    'Antes de seguir: aceita um chisme, uma fofoca?',
  ],
  gossip: [
    '🤫 Então vai lá: em espanhol, apellido é sobrenome. Apelido é apodo.',
    '🤫 Então vai lá: quem pede um vaso em Cobija recebe um copo.',
    '🤫 Então vai lá: cobija quer dizer cobertor. Com aquele calor!',
    '🤫 Então vai lá: o dia de azar deles é a terça-feira 13.',
    '🤫 Então vai lá: em espanhol o galo canta quiquiriquí.',
  ],
  noGossip: [
    'Vale. Guardo para depois.',
    'Que disciplina! ¡Muy bien!',
    'Está bem, conto para a lhama.',
  ],
};
