/*
 * Puts the whole book together: its title and presentation, ten topics in five sections, and what
 * the mascot says around them. The topics come from their own files, and the texts, options and
 * skills from the files beside this one. The section ids `b1` to `b5` tie the parts together,
 * since the curiosities, the gossip, the symbols and the reading dots are all filed under them.
 */
import { book, lookOf } from '#book/write.ts';
import posModerna from './01-arte-pos-moderna.ts';
import vanguardas from './02-vanguardas.ts';
import readyMade from './03-ready-made.ts';
import direitos from './04-arte-e-direitos.ts';
import ambiental from './05-teatro-ambiental.ts';
import oprimido from './06-teatro-do-oprimido.ts';
import performance from './07-performance.ts';
import dancas from './08-dancas-do-acre.ts';
import criacao from './09-criacao-engajada.ts';
import revisao from './10-revisao-do-bimestre.ts';
import { curiosities, phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * A section that is added or renamed needs its id in `curiosities`, `phrasesIn` and
 * `sectionSymbols` here, and in `readingDots` in the options. Topics are listed in the order of
 * their file numbers, three, one, three, one and two to a section. The symbols are split at single
 * spaces and not into characters, because one symbol may be made of several code points: the fist
 * with a skin tone or the flag would fall apart. Two spaces in a row would yield an empty symbol.
 */
export default book({
  finished: true,
  options,
  look: lookOf('arts', 'meander'),
  title: 'Artes',
  subtitle: 'Um teatro visto pela porta dos fundos, onde tudo ainda pode mudar',
  grade: '3ª série',
  bimester: '2º bimestre',
  presentation: [
    'Em Assis Brasil, um armazém de castanha virou teatro. Ninguém tirou a placa da porta, e por isso ele se chama Depósito: **“DEPÓSITO. PROIBIDA A ENTRADA”**. O público entra por baixo dela. O teatro foi inventado para este livro, com a placa e com a goteira.',
    'Aqui você não se senta na plateia. Entra pelos fundos, onde estão as cordas, as caixas e as pessoas que ninguém aplaude: Zuila, que cuida dos objetos de cena, Gervásio, da luz, Florisbela, do som, Dalvina, das costuras. Em cada tópico se abre uma porta.',
    'É um livro de **oficina**. Há papéis para rasgar, um cubo para girar, um poema para sortear, uma mesa de som, uma planta de palco, um tambor. Mexa em tudo: nada quebra. Depois vêm seis perguntas para o caderno e um **quiz** de dez, que se responde uma vez. Metade da resposta mora no texto da pergunta, então leia sem pressa.',
  ],
  sections: [
    {
      id: 'b1',
      title: 'Rupturas da Arte',
      about: 'Quem rasgou o quadro, e o que fez com os pedaços',
      curiosities: curiosities.b1,
      topics: [posModerna, vanguardas, readyMade],
    },
    {
      id: 'b2',
      title: 'Arte e Direitos',
      about: 'Quem está na parede, e quem só tira o pó da moldura',
      curiosities: curiosities.b2,
      topics: [direitos],
    },
    {
      id: 'b3',
      title: 'O Espaço é o Palco',
      about: 'Um rio, uma plateia de pé e um corpo parado',
      curiosities: curiosities.b3,
      topics: [ambiental, oprimido, performance],
    },
    {
      id: 'b4',
      title: 'Dança e Identidade',
      about: 'O que os pés do Acre trouxeram de longe',
      curiosities: curiosities.b4,
      topics: [dancas],
    },
    {
      id: 'b5',
      title: 'Ateliê Final',
      about: 'A sua obra, do rabisco ao aplauso',
      curiosities: curiosities.b5,
      topics: [criacao, revisao],
    },
  ],
  skills,
  phrases,
  phrasesIn,
  symbols: '🎭 🎪 🎬 🎨 ✊ 🖼️ 💃 🕺 🎤 📢 ⭐ 🎟️ 🖌️ 🃏 🗣️ 🔥 💥 🎼 🪩 👁️'.split(' '),
  sectionSymbols: {
    b1: '🎨 ✂️ 🖼️ 🧩 💭 🪑 📰 🌀 😏 ♻️'.split(' '),
    b2: '✊ ✊🏾 ♀️ 🏹 🌳 🖼️ 📢 🕊️ ⚖️ 🎭'.split(' '),
    b3: '🏛️ 🎭 📍 🌊 🔔 🕯️ 🏚️ 🎚️ 📐 🇧🇷'.split(' '),
    b4: '🥁 ⚓ 🪶 🌳 🎻 💃 🛶 🎭 🪕 🔥'.split(' '),
    b5: '🎨 📓 ✂️ 🪧 🎭 💃 🧠 ✊ 🌳 📋'.split(' '),
  },
  explanations: { right: 'Correto!', wrong: 'Errado.' },
});
