/*
 * Assembles ten imported topics and a few settings into one book object, the default export. A
 * single table of rows drives it: one pass over the table builds the sections, and a second pass
 * builds the symbols belonging to each section. Both passes derive the section id through the same
 * helper, which is what ties a symbol list to its section. The order of the rows is the order in
 * which the sections are handed over.
 */
import { book, chapter, lookOf, type Topic } from '#book/write.ts';
import linguagem from './01-linguagem-e-comunicacao.ts';
import escrita from './02-da-voz-a-escrita.ts';
import identidade from './03-identidade-e-voz.ts';
import movimentos from './04-palavras-que-mobilizam.ts';
import saberes from './05-saberes-e-ciencia.ts';
import hipHop from './06-hip-hop-e-poesia-falada.ts';
import generos from './07-generos-da-internet.ts';
import boatos from './08-informacao-falsa.ts';
import midia from './09-quem-aparece-na-midia.ts';
import reflexao from './10-escrever-para-pensar.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * One row per section, read by position, so a new field must go at the end or both destructurings
 * below shift. The symbols are a single string with exactly one space between entries, since it is
 * later cut with `split(' ')`; a double space would yield an empty symbol. Rows one, four and
 * seven carry a group title, and the others leave it `undefined`.
 */
const chapters: [topic: Topic, about: string, symbols: string, group?: string][] = [
  [
    linguagem,
    'Palavra, gesto, apito e silêncio',
    '💬 👋 🤟 🔔 👀 🎺 🤫 🚦',
    'De onde vem a nossa voz',
  ],
  [escrita, 'Da memória dos narradores ao podcast', '📜 🏺 🔤 📖 🗿 ✒️ 📻 🎙️'],
  [identidade, 'Sotaque, preconceito e lugar de fala', '🗣️ 👣 🧭 🏡 🎤 🌎 💭 👂'],
  [
    movimentos,
    'Dar nome, chamar gente, mudar a lei',
    '📢 ✊ 🌳 📝 📣 ⚖️ 👥 📰',
    'Vozes que resistem',
  ],
  [saberes, 'O que a mata ensina ao laboratório, e vice-versa', '🌿 🔬 🐟 🌱 🍃 🧪 🌧️ 🐢'],
  [hipHop, 'Dos griôs à batalha na praça', '🎤 🎧 🎨 🥁 🎶 💃 🧢 📻'],
  [generos, 'Meme, fio, áudio e seus avós', '📱 😂 🧵 📻 🎙️ 💬 📷 ✉️', 'Vozes na rede e no papel'],
  [boatos, 'Por que caímos em boatos, e como conferir', '🔍 📰 ⚠️ ❓ 📱 🧐 🔗 🕵️'],
  [midia, 'Representação, estereótipo e a câmera na mão', '📺 🎬 📷 ⭐ 🎞️ 📰 🎥 👀'],
  [reflexao, 'Diário, voz autoral e inteligência artificial', '✍️ 📓 💭 💡 🖊️ 📖 🤖 🌙'],
];

/**
 * Turns a topic id such as `t01` into the section id `c01`. With a string pattern, `replace`
 * changes the first `t` alone, and an id without one comes back unchanged, so topic and section
 * would then share an id.
 */
const sectionId = ({ id }: Topic) => id.replace('t', 'c');

/**
 * In `sections` the `id` comes after the spread, so it wins over any id that `chapter` returns;
 * put before it, the section could lose the `c` id that keys `sectionSymbols`. Ids must be unique
 * across topics, because `Object.fromEntries` keeps the last value for a repeated key and one
 * section's symbols would vanish. Splitting on spaces rather than by character keeps an emoji made
 * of several code units, such as `✍️`, in one piece.
 */
export default book({
  finished: true,
  options,
  look: lookOf('languages', 'meander'),
  title: 'Trilhas de Linguagens',
  subtitle: 'Quem fala, quem é ouvido: da pintura na pedra à rima na praça',
  grade: '1ª série',
  bimester: '1º bimestre',
  presentation: [
    'Esta trilha tem dez paradas e uma pergunta: o que as pessoas fazem com a linguagem, e o que ela faz com as pessoas? Em cada parada, leia o **Conteúdo**, responda às **Atividades** no caderno e só então abra o **Quiz**, que vale uma vez.',
  ],
  sections: chapters.map(([topic, about, , group]) => ({
    ...chapter(topic, about, group),
    id: sectionId(topic),
  })),
  skills,
  phrases,
  symbols: '💬 🗣️ ✍️ 📖 🎤 📢 🤟 📜 🔤 🎧 📱 🎨 🌿 📻 🎬 💭'.split(' '),
  sectionSymbols: Object.fromEntries(
    chapters.map(([topic, , symbols]) => [sectionId(topic), symbols.split(' ')]),
  ),
  explanations: { right: 'Correto!', wrong: 'Errado.' },
});
