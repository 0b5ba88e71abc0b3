/*
 * Assembles a ten-topic languages book and exports it as the single value returned by book(). Each
 * imported topic passes through lesson, which lets chapter() build the entry from the topic, its
 * one-line description and an optional group heading, then lays the badge on top. Settings, skill
 * descriptions and mascot lines come ready-made from the sibling modules and are handed over
 * unchanged. The keys c01 to c10 tie the parts together: sectionSymbols here and phrasesIn in
 * mascot.ts use the same ten, so a topic added or removed has to be followed in both.
 */
import { book, chapter, lookOf, type Topic } from '#book/write.ts';
import investigar from './01-investigar-textos.ts';
import suporte from './02-suporte-e-formato.ts';
import diversidade from './03-diversidade-nas-redes.ts';
import argumento from './04-arte-como-argumento.ts';
import memes from './05-memes-e-viralizacao.ts';
import privacidade from './06-privacidade-e-algoritmos.ts';
import linguagem from './07-linguagem-responsavel.ts';
import participacao from './08-cultura-participativa.ts';
import memoria from './09-resistencia-e-memoria.ts';
import projeto from './10-projeto-autoral.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/** The badge tells what kind of work the topic is. */
const lesson = (topic: Topic, badge: string, about: string, group?: string) => ({
  ...chapter(topic, about, group),
  badge,
});

/**
 * The order of sections is the reading order, not the import order, although the two agree now. A
 * group heading is passed just with the first topic of its group: topic 3 carries “Tópicos 3–5”,
 * while 4 and 5 leave the argument out and chapter() receives undefined. Those ranges are plain
 * text, so moving a topic means rewriting them by hand. Each sectionSymbols string is cut at
 * single spaces, which gives c01 twelve entries; a doubled space would add an empty one. Splitting
 * on spaces also keeps an emoji made of several code points, such as 🕵️, in one piece.
 */
export default book({
  finished: true,
  options,
  look: lookOf('languages', 'waves'),
  title: 'Trilhas de Linguagens',
  subtitle: 'O grupo da turma 301',
  grade: '3ª série',
  bimester: '1º bimestre',
  presentation: [
    'Uma turma de Acrelândia tem um grupo de mensagens. Por ele passam vídeos, brigas, memes, pedidos de cola e um pão em forma de capivara. Este livro abre esse grupo e pergunta, a cada tópico, como funciona o que todos nós lemos, escrevemos e repassamos.',
    'Turma, mensagens e confusões são inventadas. As perguntas, não.',
  ],
  sections: [
    lesson(investigar, 'Leitura', 'De quem é o jaleco?', '🔬 Ler e escolher · Tópicos 1–2'),
    lesson(suporte, 'Prod.', 'O mesmo aviso na parede, no vídeo e no alto-falante'),
    lesson(
      diversidade,
      'Social',
      'O que aparece na página quatro da busca',
      '🌿 Imagens e ideias · Tópicos 3–5',
    ),
    lesson(argumento, 'Arte', 'O que uma foto diz sem dizer “portanto”'),
    lesson(memes, 'Social', 'A capivara de pão e o empurrão da máquina'),
    lesson(
      privacidade,
      'Ética',
      'Como dados pessoais influenciam decisões e comportamentos',
      '🔐 Ética e Sociedade · Tópicos 6–7',
    ),
    lesson(linguagem, 'Ética', 'Como nos comunicamos nas redes e o que isso revela'),
    lesson(
      participacao,
      'Social',
      'Fandoms, remix, produção colaborativa e co-criação',
      '🤝 Cultura, Arte e Resistência · Tópicos 8–9',
    ),
    lesson(memoria, 'Arte', 'Identidade amazônica e afro-brasileira na arte digital'),
    lesson(
      projeto,
      'Prod.',
      'Projeto autoral de registro da jornada criativa e intelectual',
      '⭐ Projeto Autoral · Tópico 10',
    ),
  ],
  skills,
  phrases,
  phrasesIn,
  symbols: [
    '📱',
    '💬',
    '📸',
    '🎬',
    '🎮',
    '📊',
    '🔒',
    '🎵',
    '🎨',
    '📡',
    '🎙️',
    '🔔',
    '💡',
    '👁️',
    '📢',
    '🌐',
    '🔍',
    '✊',
    '🌿',
    '🤝',
    '🧐',
    '⭐',
  ],
  sectionSymbols: {
    c01: '🔬 🔍 🥼 ❓ 📝 🧐 🎭 💊 📢 🧃 🚀 🕵️'.split(' '),
    c02: '📱 📻 📌 📢 🎬 📑 ⏱️ 👕 🧱 📸 🎙️ 🗞️'.split(' '),
    c03: '🌿 🎥 🥁 🍲 🪶 🌽 🎣 🗺️ 🤟 🌵 ⚽ 🛶'.split(' '),
    c04: '🎨 📷 🖼️ 🎮 🏙️ 🎭 👁️ ✂️ 💡 🖌️ 🧩 🎞️'.split(' '),
    c05: '🔥 😂 🥖 🎩 🕶️ 🔁 📈 🧬 💬 🥐 ⚡ 👀'.split(' '),
    c06: '🔐 👣 🔍 📍 🧭 👟 🔦 ☕ 📊 🪟 🤖 💳'.split(' '),
    c07: '💬 👌 ✍️ 🤐 🙂 📖 🔤 ❗ 🍲 📨 🤝 💭'.split(' '),
    c08: '🤝 🧵 🎸 🖊️ 🎮 🎧 🧶 📚 🌟 🪡 🎬 🎤'.split(' '),
    c09: '✊ 🖼️ 🥁 🚀 🌅 🛸 📼 🏺 🪘 🌊 📷 💾'.split(' '),
    c10: '⭐ 📁 📓 🎙️ ✂️ 🖍️ 🚪 📎 🧭 🏁 🗂️ 💡'.split(' '),
  },
  explanations: { right: '', wrong: '' },
});
