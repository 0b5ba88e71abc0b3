/**
 * Holds what the mascot says, in two groups. `phrases` has a pool of lines for each occasion that
 * is not tied to a place. `arrivals` is kept short by hand, one remark and perhaps one gossip per
 * section, and is turned once, at load, into `phrasesIn`. The options of the book take the keys of
 * `phrasesIn` as the list of sections, so a section added to `arrivals` reaches them with no
 * second edit.
 */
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
  noGossip: [
    'Vale. Guardo para depois.',
    'Que disciplina! ¡Muy bien!',
    'Está bem, conto para a lhama.',
  ],
};

/** What he says where she arrives. Half of the times he offers the gossip that goes with it. */
const arrivals: Readonly<Record<string, readonly [remark: string, gossip?: string]>> = {
  sumario: ['Nove tópicos e uma ponte só. Por onde você quer entrar?'],
  apresentacao: ['Leia as palavras em voz alta: língua entra pelo ouvido e sai pela boca.'],
  t1: [
    'Daqui até o México, dá para pedir água numa língua só.',
    'em espanhol o galo canta quiquiriquí.',
  ],
  t2: [
    'Língua velha é como barranco: cada povo deixou uma camada.',
    'a palavra azúcar saiu da Índia e passou por persas e árabes antes de chegar à Espanha.',
  ],
  t3: [
    'Sete vizinhos para cumprimentar. Comece pelos dois que moram ao lado.',
    'quem pede um vaso em Cobija recebe um copo.',
  ],
  t4: [
    'O dicionário traduz a palavra. O gesto fica por sua conta.',
    'o dia de azar deles é a terça-feira 13.',
  ],
  t5: [
    'Respire fundo: vamos subir da floresta até onde falta o ar.',
    'cobija quer dizer cobertor. Com aquele calor!',
  ],
  t6: [
    'Música, tinta e cinema. Este tópico faz barulho.',
    'Picasso é o sobrenome da mãe do pintor. O do pai era Ruiz.',
  ],
  t7: [
    'Aqui chove impossível, e ninguém abre o guarda-chuva.',
    'Cervantes perdeu o movimento da mão esquerda numa batalha. Escreveu o Quixote com a outra.',
  ],
  t8: [
    'Um adjetivo fora do lugar, e o grande homem vira um homem grande.',
    'em espanhol, apellido é sobrenome. Apelido é apodo.',
  ],
  t9: [
    'Hora de ver o que ficou. Eu fico aqui, torcendo em duas línguas.',
    'prueba é prova e também “experimente”. Serve para o exame e para a sopa.',
  ],
};

/**
 * Every section gets the same three lists, and a missing gossip gives empty lists rather than
 * missing keys. For `sumario` only `remark` is filled. For `t1` the offer is its remark followed
 * by the question, and the gossip comes after “Então vai lá:”, which is why those texts may start
 * in lower case. Both conditions test the same value, so an offer never stands without the gossip
 * it promises.
 */
export const phrasesIn = Object.fromEntries(
  Object.entries(arrivals).map(([section, [remark, gossip]]) => [
    section,
    {
      remark: [remark],
      newContent: gossip ? [`${remark} Quer saber uma fofoca sobre esse tema?`] : [],
      gossip: gossip ? [`🤫 Então vai lá: ${gossip}`] : [],
    },
  ]),
);
