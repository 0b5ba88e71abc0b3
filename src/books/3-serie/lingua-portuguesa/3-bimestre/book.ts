/*
 * Assembles one third-year Portuguese book and hands it to `book` as the default export. The ten
 * block modules supply the content, while `options`, `skills` and the mascot's two phrase sets
 * come in from their own modules and pass through unchanged. What is written here is the book's
 * own front matter: titles, presentation, look and symbols. All of it is evaluated once, when the
 * module is first imported.
 */
import { book, lookOf } from '#book/write.ts';
import b1 from './block-1.ts';
import b2 from './block-2.ts';
import b3 from './block-3.ts';
import b4 from './block-4.ts';
import b5 from './block-5.ts';
import b6 from './block-6.ts';
import b7 from './block-7.ts';
import b8 from './block-8.ts';
import b9 from './block-9.ts';
import b10 from './block-10.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * The keys `b1` to `b10` in `sectionSymbols` repeat the names of the imported blocks, so adding or
 * renaming a block means touching both places. The prose counts too: the presentation promises ten
 * blocks, and the subtitle thirty topics. Symbols are typed as one string and cut at each single
 * space, giving twenty for the book and ten for each block; a doubled space would add an empty
 * symbol. Cutting at spaces also keeps an emoji made of several code units, such as 🎞️, in one
 * piece.
 */
export default book({
  finished: true,
  options,
  look: lookOf('portuguese', 'sun'),
  title: 'Língua Portuguesa',
  subtitle: 'Trinta tópicos antes que recolham o lençol',
  grade: '3ª série',
  bimester: '3º bimestre',
  presentation: [
    'Sexta-feira, sete e meia da noite, Porto Walter. Um lençol de casal está pendurado entre duas mangueiras, e nele aparece um navio. É o **Cineclube Lençol das Dez**, que inventamos para este livro, junto com os filmes que ele passa.',
    'O lençol tem dona. Às dez em ponto, dona Porfíria o leva para casa, porque dorme nele. Por isso ninguém do cineclube jamais viu o fim de um filme comprido. Eles aprenderam a reparar no resto: no som, no corte, em quem conta e no que ficou de fora.',
    'É o que você vai fazer aqui, com filmes, com livros de vários países e com a prova do Enem. São dez blocos. Cada um termina com um exercício e um **quiz** de cinco questões, e há dois simulados de dez. Cada questão se responde uma vez só. Leia antes o texto que vem com ela.',
  ],
  sections: [b1, b2, b3, b4, b5, b6, b7, b8, b9, b10],
  skills,
  phrases,
  phrasesIn,
  symbols: '🎬 🎞️ 📷 🎧 🎙️ 📰 📚 🖋️ 🎯 🔎 🎭 🖼️ 🎼 📝 💬 🌍 ✒️ 🎥 📖 🧭'.split(' '),
  sectionSymbols: {
    b1: '🔍 🧭 📰 🗂️ ✅ 🕵️ 📡 🔎 💡 🧩'.split(' '),
    b2: '🎬 📹 🎙️ 🎞️ 📝 🎧 ✂️ 📼 🎚️ 🔦'.split(' '),
    b3: '🎵 🎶 📻 🎤 📀 🎼 📰 ✒️ 💬 🗞️'.split(' '),
    b4: '📝 📚 🔖 💬 ✍️ 📖 🗨️ 🔄 📄 ✒️'.split(' '),
    b5: '🌍 📚 ✊ 🌎 🗺️ 📖 🌐 ✒️ 🏛️ 🌱'.split(' '),
    b6: '🔎 🏛️ 🖋️ 📐 🗣️ 📝 🔬 💭 📊 ✨'.split(' '),
    b7: '🎯 📝 ✍️ 📊 ⏱️ ✅ 📋 🎓 💯 📌'.split(' '),
    b8: '🖋️ 📖 🔗 🌍 📚 ✍️ 💬 🌐 📄 🎨'.split(' '),
    b9: '📰 🗞️ 📸 🎯 ✏️ 📢 🔍 📋 🖊️ 📡'.split(' '),
    b10: '🏁 🎓 📜 ✒️ 🔬 📝 🏆 🎯 📚 ✅'.split(' '),
  },
  explanations: { right: 'Correto!', wrong: '' },
});
