/** What Prof. Velmo says. In this book he travels between two studios, mostly as cargo. */
const welcome = [
  'Boas-vindas ao ateliê! Não encoste na parede. Nem na mesa. Melhor: fique de pé no meio. 🎨',
  'Sou o Prof. Velmo. Vim dentro de um caixote, com a etiqueta “frágil”. Achei carinhoso. 📦',
  'Este bimestre planta, dança, costura e programa. Eu trouxe um lanche para cada coisa. 🌿',
  'Dez tópicos, e em todos se faz alguma coisa com as mãos. As minhas já estão sujas. 🖌️',
  'Pegue um lápis de qualquer tamanho. O meu tem três centímetros e muita experiência. ✏️',
];

/**
 * These six lines are kept apart from the welcomes because they suit only a pupil who has just
 * touched the mascot. The exported click list puts them first and then adds the five welcomes,
 * eleven lines in all, so nothing written here can turn up among the greetings.
 */
const click = [
  'Oi! Eu estava medindo o silêncio. Deu dois palmos. 📏',
  'Desenhei um logo para mim: um V. Aí vi que servia também para seta, pássaro e decote. 🔤',
  'Remendei a minha camisa com tanto capricho que agora uso o remendo, e a camisa caiu. 🧵',
  'Dancei frevo ontem. O guarda-chuva está bem, obrigado. ☂️',
  'Pedi a um computador que me desenhasse. Saí com onze dedos e muito talento para o piano. 🤖',
  'Estou há meia hora em cena. Ninguém notou que era cena. 🎭',
];

/**
 * The welcome array is shared: it is exported as it stands and also spread into click, so a
 * greeting edited above changes in both lists and must still make sense in the middle of a visit.
 * The newContent lines ask whether the pupil wants a curiosity, gossip holds the curiosities, and
 * noGossip answers a refusal, so a new line has to fit its step of that exchange. One angry line
 * says “Três toques”, which matches anger.taps, 3, in options.ts. The correct and wrong lines name
 * no topic, so they fit any question, but several wrong ones send the pupil to the explanation.
 */
export const phrases = {
  welcome,
  click: [...click, ...welcome],
  angry: [
    'Ei! Tinta fresca! E o professor também! 😡',
    'Três toques? Isso aí já é percussão! 🥁',
    'Pare! Você está desalinhando a minha composição! 😤',
    'Mais um e eu volto para o caixote! 📦',
  ],
  newContent: [
    'Opa, tópico novo! Tenho uma história de ateliê na ponta da língua. Quer ouvir? 🎨',
    'Antes de sujar as mãos: aceita uma curiosidade limpinha? 🧼',
    'Cheguei aqui antes de você e mexi em tudo. Conto o que descobri? 🔍',
    'Psiu! O texto não conta esta. Posso contar eu? 🤫',
    'Enquanto a tinta seca, cabe uma curiosidade. Que tal? 🖌️',
  ],
  gossip: [
    'O lápis de grafite não tem chumbo nenhum. O nome antigo enganou meio mundo, e alguns dicionários. ✏️',
    'A tinta púrpura dos antigos vinha de caramujos. Eram milhares deles para tingir um manto só. Coitados, e que fedor. 🐚',
    'A borracha de apagar é de 1770. Antes dela, apagava-se com miolo de pão. O rascunho dava fome. 🍞',
    'Na festa do Círio, em Belém, vendem-se brinquedos de miriti, uma palmeira tão leve que parece isopor. Já tentei morar num. 🚤',
    'O azul ultramarino vinha de uma pedra do Afeganistão, o lápis-lazúli. O nome quer dizer “de além-mar”, e o preço também. 💎',
    'O tubo de tinta de metal foi inventado em 1841. Sem ele, pintar ao ar livre era coisa de quem tinha carregador. 🎨',
    'A sanfona e o órgão são parentes: nos dois, o ar passa e alguma coisa vibra. Só que um deles não cabe no forró. 🪗',
    'Há violinos Stradivarius com mais de trezentos anos que ainda ensaiam. Eu tenho menos e já reclamo do joelho. 🎻',
    'As cores de um arco-íris não têm divisa. Fomos nós que decidimos que eram sete. 🌈',
    'O papel nasceu na China, há uns dois mil anos, de casca de árvore e trapo velho. Reciclagem é a avó do caderno. 📜',
  ],
  noGossip: [
    'Tudo bem. Guardo no caixote, entre a palha e o meu orgulho. 📦',
    'Não? Então conto ao gato do ateliê. Ele finge muito bem que escuta. 🐈',
    'Sem problema. Curiosidade boa é como tinta: fechada, dura anos. 🎨',
    'Respeito. Vou cochichar com a máquina de costura. 🧵',
  ],
  correct: [
    'Isso! Traço firme! ✏️',
    'Acertou! Pode assinar embaixo. 🖋️',
    'Boa! Você leu até o fim, e o fim agradece. 🌟',
    'Certinho! Vou pendurar essa na parede. 🖼️',
    'É isso mesmo! Até o gato do ateliê levantou a cabeça. 🐈',
  ],
  wrong: [
    'Quase! Rascunho também é trabalho. Veja a explicação. 📝',
    'Não foi essa. A opção era bem desenhada, por isso enganou. 🎭',
    'Opa! Volte ao texto e procure onde ele muda de direção. 🔍',
    'Ainda não. Todo ateliê tem uma gaveta de tentativas. 🗄️',
    'Essa escorregou. A explicação segura a sua mão. 🖐️',
  ],
};
