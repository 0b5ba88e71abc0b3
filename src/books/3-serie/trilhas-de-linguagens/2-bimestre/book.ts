/*
 * Assembles the whole book: it imports five topic modules, pairs each with a chapter line written
 * here, and passes them with the shared skills, phrases, options and look to one book call. The
 * topics are complete values by the time this module runs, so lesson content is changed in their
 * own modules, while order, chapter lines and symbols are changed here.
 */
import { book, chapter, lookOf } from '#book/write.ts';
import memes from './01-memes-e-preconceito.ts';
import telas from './02-tempo-de-tela.ts';
import corpo from './03-corpo-mente-e-regras.ts';
import acessibilidade from './04-acessibilidade.ts';
import ativismo from './05-arte-e-ativismo.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * Chapters are listed in the same order as the numbered topic modules, and the presentation tells
 * the reader there are five, so adding or removing one means editing that sentence too. The
 * sectionSymbols keys must follow the topic ids, as c05 does for the last chapter. Each symbol
 * string is split on single spaces into 12 entries; a doubled space would add an empty one.
 */
export default book({
  finished: true,
  options,
  look: lookOf('languages', 'sun'),
  title: 'Trilhas de Linguagens',
  subtitle: 'Entre a tela e a rua',
  grade: '3ª série',
  bimester: '2º bimestre',
  presentation: [
    'Uma tela é uma janela, um espelho e uma vitrine ao mesmo tempo. Por ela se ri, se briga, se aprende, se vende e se protesta. Este livro olha para o vidro, para quem o fez e para quem ficou do lado de fora.',
    'São cinco tópicos. Em cada um há um texto, coisas para fazer, questões para o caderno e um quiz que se responde uma vez só. Alguns assuntos doem. Se um deles for o seu, pare quando quiser e converse com alguém de confiança.',
  ],
  sections: [
    chapter(memes, 'Rir de quê? O que uma piada deixa por dizer'),
    chapter(telas, 'Só vou ver a hora: quem desenhou a tela, e para quê'),
    chapter(corpo, 'Como saberíamos? Saúde, provas e duas leis de 2025'),
    chapter(acessibilidade, 'A página que não entra: barreiras, e quem as desfaz'),
    chapter(ativismo, 'A parede acesa: quando a arte quer mudar alguma coisa'),
  ],
  skills,
  phrases,
  symbols: [
    '📱',
    '💬',
    '📸',
    '🎬',
    '🎮',
    '🤖',
    '📊',
    '🔒',
    '🎵',
    '🎨',
    '🏳️‍🌈',
    '📡',
    '🎙️',
    '🔔',
    '💡',
    '👁️',
    '🖐️',
    '📢',
    '🧵',
    '🌐',
  ],
  sectionSymbols: {
    c01: '😂 💬 🎭 📸 🙊 🤡 🎯 📻 ⚖️ 🤝 🗯️ 🪞'.split(' '),
    c02: '⏰ 📱 🔴 🔔 👆 🧠 ⏳ 🎰 👀 📺 🔄 🕰️'.split(' '),
    c03: '👁️ 🌙 🪑 💤 🩺 📊 🌳 🏃 ⚖️ 🍦 🫂 ❓'.split(' '),
    c04: '♿ 🔊 🦯 🤟 ⌨️ 🧏 🖱️ 🚪 📡 🔍 🧩 🌐'.split(' '),
    c05: '🎨 🐍 🧵 🖍️ 📢 🏙️ 💡 ✊ 🌉 🎈 🖼️ 🌙'.split(' '),
  },
  explanations: { right: '', wrong: '' },
});
