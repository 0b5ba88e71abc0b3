/*
 * Assembles the whole book from its parts and exports it. The units arrive as default exports and
 * take their reading order from the sections array, not from the imports, while options, skills
 * and mascot phrases come from their own modules and are passed through as they are.
 */
import { book, lookOf } from '#book/write.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';
import t01 from './unit-01.ts';
import t03 from './unit-03.ts';
import t05 from './unit-05.ts';
import t07 from './unit-07.ts';
import t09 from './unit-09.ts';
import t11 from './unit-11.ts';
import t13 from './unit-13.ts';
import t15 from './unit-15.ts';
import t16 from './unit-16.ts';
import t17 from './unit-17.ts';
import t18 from './unit-18.ts';
import t19 from './unit-19.ts';
import t21 from './unit-21.ts';
import t24 from './unit-24.ts';
import t26 from './unit-26.ts';
import t28 from './unit-28.ts';

/**
 * The presentation's “dezesseis unidades” is plain text, so it must be changed by hand if the
 * sections array, now 16 long, grows or shrinks. Symbol lists are split on one space; a doubled
 * space would add an empty symbol. The sectionSymbols keys are unit ids, such as t01.
 */
export default book({
  finished: true,
  options,
  look: lookOf('portuguese', 'diamond'),
  title: 'Língua Portuguesa',
  subtitle: 'Do verso que se diz em pé ao conto que se lê sentado',
  grade: '2ª série',
  bimester: '2º bimestre',
  presentation: [
    'No último sábado do mês, uma antiga fábrica de gelo de Tarauacá se enche de cadeiras. É noite do **Slam da Coroa**, um campeonato de poesia que inventamos para este livro. Quem ganha leva para casa um abacaxi do tamanho de um bebê. Quem perde ajuda a comer.',
    'Este livro fica na plateia. É dali que se ouve a frase por dentro, se repara no gesto, se desconfia da opinião e se descobre que alguém, em 1902, já tinha dito aquilo. Na terceira fila há uma moça com um poema no bolso. Ela ainda não se levantou.',
    'São 29 lições em dezesseis unidades. Cada unidade termina com um **quiz** de dez questões, que se respondem uma vez só. Quase todas trazem um texto. Leia-o como quem ouve: até o fim, antes de dar a nota.',
  ],
  sections: [t01, t03, t05, t07, t09, t11, t13, t15, t16, t17, t18, t19, t21, t24, t26, t28],
  skills,
  phrases,
  symbols: '🇧🇷 🎤 ✍️ 📖 🎵 🎨 📚 💬 🗣️ ✊ 🎭 🎶 📜 🌿 🥁 🖊️ 📱 🎬 🌈 🔤'.split(' '),
  sectionSymbols: {
    t01: '⚙️ 🔤 📝 ✍️ 📐 🧩 📏 💡'.split(' '),
    t05: '🎤 🗣️ 🎙️ 🎵 👂 💬 🎧 🎭'.split(' '),
    t09: '📱 💻 🖥️ 📲 🤳 ✨ 🎬 🌐'.split(' '),
    t11: '🎨 🎵 ✊ 🎭 🖊️ 🌈 🥁 🎶'.split(' '),
    t15: '🗳️ 💬 ✊ 📢 🤝 📜 ⚖️ 🌍'.split(' '),
    t19: '📜 🖋️ 📚 🌿 ✍️ 🎭 🌙 🔮'.split(' '),
  },
  explanations: { right: 'Correto!', wrong: 'Errado.' },
});
