/*
 * Assembles one complete book by passing a single object to `book` as the module's default export.
 * Ten chapter modules arrive as imports and are wrapped by `chapter` in reading order, while the
 * skill texts, the mascot's phrases and the options are merged in alongside them. The presentation
 * text makes promises that the other fields must keep: ten missions, split into a first five and a
 * second five, and no quiz. Adding, removing or moving a chapter therefore touches the section
 * list, the symbols keyed by chapter and that wording together.
 */
import { book, chapter, lookOf } from '#book/write.ts';
import conflito from './01-conflito.ts';
import sul from './02-sul-global.ts';
import escuta from './03-escuta.ts';
import mediacao from './04-mediacao.ts';
import diplomacia from './05-diplomacia.ts';
import desigualdades from './06-desigualdades.ts';
import minorias from './07-minorias.ts';
import saberes from './08-saberes.ts';
import movimentos from './09-movimentos.ts';
import antirracismo from './10-antirracismo.ts';
import { click, phrases } from './mascot.ts';
import { options } from './options.ts';

/**
 * Each code is written once here, as a key, and the call below turns the plain text into an object
 * that repeats the code as its label: `CHSOA2C1: 'Analisar…'` becomes `CHSOA2C1: { label:
 * 'CHSOA2C1', desc: 'Analisar…' }`. Key and label thus can't drift apart when a code is edited.
 * The codes aren't integer-like keys, so `Object.entries` and `Object.fromEntries` keep them in
 * the order written here, and moving an entry moves it in the result too.
 */
const skills = {
  CHSOA2C1:
    'Analisar um conflito, perto de casa ou entre países, pela história e pela cultura de quem briga e pelas disputas de riqueza e de poder que há por trás, com atenção ao que a colonização deixou nos países do Sul Global.',
  CHSOA2C2:
    'Conhecer as próprias reações numa discussão, escutar com empatia quem pensa de outro modo e defender ideias com bons argumentos, em busca de acordos que todos possam aceitar, mesmo que ninguém consiga tudo o que queria.',
  CHSOA2C3:
    'Ajudar duas partes em conflito a construir a própria saída, sem decidir por elas, e resolver problemas da escola e da comunidade em projetos de grupo que aprendem com a mediação e com a diplomacia entre os países.',
  CHSOA2C4:
    'Avaliar o que uma decisão negociada, num bairro ou num tratado entre países, muda na vida de cada grupo, perguntando quem ganhou, quem pagou a conta e quem foi atingido sem ter sido chamado para negociar.',
  CHSOA3C1:
    'Explicar como a escravidão, a divisão das terras e outras decisões do passado formaram as desigualdades de hoje, e como elas ainda fecham portas para mulheres, pessoas negras, indígenas e outras minorias.',
  CHSOA3C2:
    'Reconhecer o valor dos conhecimentos de indígenas, quilombolas, extrativistas e ribeirinhos, entender como cada saber depende do território e respeitar o direito dessas comunidades sobre o que descobriram.',
  CHSOA3C3:
    'Identificar o que os movimentos sociais e os grupos marginalizados conquistaram para toda a sociedade, como leis, direitos e serviços públicos, e comparar as formas de agir que cada um escolheu para ser ouvido.',
  CHSOA3C4:
    'Agir contra o racismo e a favor dos direitos humanos e da diversidade cultural, a começar pela própria escola: pelo que se ensina, por quem aparece nos livros e pelo modo como as pessoas são tratadas ali.',
};

/**
 * Order matters in `sections`: the third argument appears on the first and sixth chapters, exactly
 * where the presentation's two groups of five begin, so it has to move if the split moves. `click`
 * is spread in last and would replace a `click` already in `phrases`. Symbol lists are split on
 * one space, which keeps an emoji made of several code points, such as `✊🏿`, in one piece; a
 * doubled space would add an empty entry. The `sectionSymbols` keys run from `c01` to `c10`, one
 * for each chapter.
 */
export default book({
  finished: true,
  options,
  look: lookOf('humanities', 'vine'),
  title: 'Trilhas de Ciências Humanas',
  subtitle: 'Missão liberdade: conflitos, acordos e direitos',
  grade: '1ª série',
  bimester: '2º bimestre',
  presentation: [
    'O Prof. Velmo se promoveu a oficial e convocou você para dez missões de paz. Nas cinco primeiras, você aprende a entender uma briga e a ajudar a resolvê-la, seja entre vizinhos, seja entre países. Nas outras cinco, descobre por que nem todos chegam à mesa com a mesma força, e o que já se fez para mudar isso.',
    'Este livro não tem quiz. Cada missão traz casos para pensar, uma enquete para discutir com a turma e uma tarefa para o caderno. As barras da enquete são sorteadas: para saber o que a turma pensa, contem as mãos levantadas. A última missão termina com um plano seu para a escola.',
  ],
  sections: [
    chapter(conflito, 'Um igarapé, dois vizinhos e três violências', 'Conflitos e mediação'),
    chapter(sul, 'O que há por trás das guerras do noticiário'),
    chapter(escuta, 'Como discordar sem perder o amigo'),
    chapter(mediacao, 'Ajudar sem decidir pelos outros'),
    chapter(diplomacia, 'Do Tratado de Petrópolis à ONU'),
    chapter(
      desigualdades,
      'Por que a largada não é a mesma para todos',
      'Desigualdades e direitos',
    ),
    chapter(minorias, 'O que nenhuma maioria pode tirar'),
    chapter(saberes, 'A tecnologia que mora na casa de farinha'),
    chapter(movimentos, 'Dos empates às leis'),
    chapter(antirracismo, 'Quem aparece no livro, e o que fazer a respeito'),
  ],
  skills: Object.fromEntries(
    Object.entries(skills).map(([label, desc]) => [label, { label, desc }]),
  ),
  phrases: { ...phrases, click },
  symbols: '🕊️ ⚖️ 🤝 🌍 ✊ 📜 🗳️ 🏛️ 🌿 📣 🎖️ 🧭 🔓 💬 🌳 📚 🛶 ⭐'.split(' '),
  sectionSymbols: {
    c01: '⚡ 💧 🐟 🕊️ 🏡 🌳 🔥 🤝'.split(' '),
    c02: '🌍 🗺️ ⛏️ 🧭 🛢️ 🚢 📰 💎'.split(' '),
    c03: '👂 💬 🦒 💭 🤫 💛 🌬️ 🤝'.split(' '),
    c04: '🤝 ⚖️ 🌱 📝 ☕ 🔑 🧩 🌉'.split(' '),
    c05: '📜 🌐 🖋️ 🚂 🕊️ 🛶 🗺️ 📨'.split(' '),
    c06: '📊 ⚖️ 📦 🏠 🎒 🍞 👟 📉'.split(' '),
    c07: '♿ 🌈 📜 🔓 🗳️ 🕯️ 🤟 ✊'.split(' '),
    c08: '🌿 🛶 🌰 🥁 🏹 🐢 🍃 🔥'.split(' '),
    c09: '✊ 🌳 📣 🌼 👥 📻 🌱 📜'.split(' '),
    c10: '📚 ✊🏿 🏫 ✏️ 🎶 👑 🥁 🌍'.split(' '),
  },
  explanations: { right: '', wrong: '' },
});
