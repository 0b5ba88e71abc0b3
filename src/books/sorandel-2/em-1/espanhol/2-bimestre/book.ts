/*
 * Puts the whole book together: cover texts, presentation, ten lessons in reading order, and the
 * symbols that go with them. Each topic passes through a small helper that turns it into a chapter
 * and attaches its curiosities, and the resulting list goes into a single call whose result is
 * exported. The topic id ties the parts together: the curiosities and the section symbols are both
 * keyed c01 to c10, so an id has to agree in both places.
 */
import { book, callout, chapter, lookOf, steps, type Topic } from '#book/write.ts';
import impactoCultural from './01-impacto-cultural.ts';
import ambientesDigitais from './02-ambientes-digitais.ts';
import culturas from './03-culturas.ts';
import arteLiteratura from './04-arte-literatura.ts';
import historiaNaArte from './05-historia-na-arte.ts';
import pluralidade from './06-pluralidade.ts';
import preterito from './07-preterito.ts';
import gastronomia from './08-gastronomia.ts';
import cozinha from './09-cozinha.ts';
import restaurante from './10-restaurante.ts';
import { curiosities, phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * The curiosities are looked up by topic id, so topic c03 gets the three about flags and tomatoes.
 * The cast only satisfies the type checker: an id with no entry would still compile and leave the
 * field undefined. The field comes after the spread, so it wins over one of the same name in the
 * chapter. The group is optional, and only the first, third, sixth and eighth lessons pass one.
 */
const lesson = (topic: Topic, about: string, group?: string) => ({
  ...chapter(topic, about, group),
  curiosities: curiosities[topic.id as keyof typeof curiosities],
});

/**
 * The order of the sections is the order of the book, and a group name is written on one lesson
 * only, so moving that lesson moves the name with it. In the presentation, double brackets hold
 * the Spanish text, a bar, and its meaning in Portuguese. Symbols are split at single spaces,
 * because splitting by character would break emoji made of more than one code point, such as 🏛️; a
 * doubled space would add an empty entry. Each section has seven symbols, under the same ids as
 * the curiosities.
 */
export default book({
  finished: true,
  options,
  look: lookOf('spanish', 'vine'),
  title: 'Espanhol',
  subtitle: 'O que está escrito debaixo da mesa',
  grade: '1ª série',
  bimester: '2º bimestre',
  presentation: [
    'Em Iñapari, no Peru, do outro lado da ponte de Assis Brasil, há um restaurante fechado desde 2006: o [[comedor Las Tres Orillas|Restaurante As Três Margens.]]. Nele comia quem atravessava o rio de canoa. Três primos querem abri-lo de novo: Yadira é peruana, Wilmer é boliviano, e Keliane é de Assis Brasil.',
    'A dona, tía Hermelinda, tem oitenta anos e vendeu tudo, menos a mesa comprida. Deixou um aviso: [[No vendan la mesa. Mírenla bien.|Não vendam a mesa. Olhem bem para ela.]] Eles olharam. Então a viraram de pernas para o ar, e acharam quarenta anos de recados dos hóspedes. Cada aula traz um.',
    steps(
      '**Leia** a aula. Não conhece uma palavra pontilhada? Toque nela, ouça e veja o sentido.',
      '**Pratique** em Atividades quantas vezes quiser. Ali, errar não custa nada.',
      '**Escreva** no caderno as três questões abertas. A dica mostra um jeito de começar.',
      '**Responda** ao quiz. Ele vale uma vez só.',
    ),
    callout(
      'Sem som?',
      'Nada se perde: o que o livro fala está escrito ao lado. Leia alto, e a voz é a sua.',
    ),
  ],
  sections: [
    lesson(impactoCultural, 'O que se disse, e o que se entendeu', 'Entender-se'),
    lesson(ambientesDigitais, 'Quando a mensagem viaja sem a voz'),
    lesson(culturas, 'Cada festa guarda alguma coisa', 'Ver, ler, perguntar'),
    lesson(arteLiteratura, 'De onde se olha, e quem conta'),
    lesson(historiaNaArte, 'Quem mandou fazer, quem fez, e o que ele escondeu ali'),
    lesson(pluralidade, 'Um cardápio que todos entendam', 'Contar'),
    lesson(preterito, 'O dia em que a casa fechou'),
    lesson(gastronomia, 'De onde vem o que está no prato', 'Pôr a mesa'),
    lesson(cozinha, 'Quanto, em quê e com quê'),
    lesson(restaurante, 'A noite da abertura'),
  ],
  skills,
  phrases,
  symbols: '🌍 🎵 💃 🎨 🍴 📖 🌮 🥘 🥤 🎭 🏛️ 🌺 🎸 🦅 🌶️ ⚽ 🎊 🧉'.split(' '),
  sectionSymbols: {
    c01: '🌐 🤝 🗣️ ✈️ 🌍 👋 💬'.split(' '),
    c02: '📱 💻 🎬 📺 🎵 🔍 📚'.split(' '),
    c03: '💃 🎵 🎊 🌮 🥘 ⚽ 🌺'.split(' '),
    c04: '📖 🎨 🖌️ ✍️ 🌟 🎭 📜'.split(' '),
    c05: '⚔️ 🏛️ 🌎 📜 🎨 ✊ 🌺'.split(' '),
    c06: '🌐 🗺️ 🔤 💬 🌍 🗣️ 📖'.split(' '),
    c07: '🔤 📝 ⏰ 📚 ✍️ 🧠 💡'.split(' '),
    c08: '🍴 🌮 🥘 🥤 🌶️ 🍋 🧉'.split(' '),
    c09: '🥦 🍎 🧄 🧅 🌽 🍳 🥄'.split(' '),
    c10: '😍 💬 🍽️ 💖 😋 🤔 🗣️'.split(' '),
  },
  explanations: { right: '', wrong: '' },
});
