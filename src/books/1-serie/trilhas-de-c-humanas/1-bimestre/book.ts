/*
 * Assembles the term's book from five topics, the mascot's phrases and the options. Each topic
 * becomes a section with an id of its own, and that id also picks the section's symbols. Skills
 * are entered by code, with a helper writing the label and tag from the number.
 */
import { book, chapter, lookOf, steps, type Topic } from '#book/write.ts';
import fontes from './01-fontes-e-metodos.ts';
import democracia from './02-democracia.ts';
import colonialidade from './03-colonialidade.ts';
import estado from './04-estado-e-politica.ts';
import sintese from './05-sintese.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';

/**
 * The id comes after the spread, so it replaces one that chapter may have set. The page test finds
 * sections by these ids, such as bloco2.
 */
const block = (id: string, topic: Topic, about: string) => ({ ...chapter(topic, about), id });

/**
 * The number goes into both label and tag: 1 gives CHSOA1C1. The key in skills is typed by hand,
 * so it must be kept equal to the label.
 */
const skill = (n: number, desc: string) => ({
  label: `CHSOA1C${n}`,
  tag: `Habilidade ${n} · Trilhas de Ciências Humanas · 1ª Série`,
  desc,
});

/**
 * A sixth block would need its id in both sections and sectionSymbols. The symbol strings are
 * split at each single space, so a doubled space would put an empty entry in the list.
 */
export default book({
  finished: true,
  options,
  look: lookOf('humanities', 'meander'),
  title: 'Trilhas de Ciências Humanas',
  subtitle: 'Quem conta a história e quem decide: da ágora ao ramal',
  grade: '1ª série',
  bimester: '1º bimestre',
  presentation: [
    'Quem decidiu o preço da passagem? Por que a rua tem nome de coronel? Como saber se aquela história é verdade? Este livro ensina a investigar perguntas assim. A trilha passa por um arquivo, por uma praça da Grécia e por uma usina de castanha, e termina na reunião da sua escola.',
    steps(
      'Em cada bloco, leia os dois tópicos da aba **Conteúdo**.',
      'Treine na aba **Atividades**: os jogos podem ser repetidos à vontade.',
      'Feche com o **Quiz**, que é respondido uma vez só.',
    ),
  ],
  sections: [
    block('bloco1', fontes, 'Como se descobre o que aconteceu'),
    block('bloco2', democracia, 'Quem entra na assembleia e quem fica na porta'),
    block('bloco3', colonialidade, 'O que sobra da colônia depois da independência'),
    block('bloco4', estado, 'Quem produz, quem manda e quem paga a passagem'),
    block('bloco5', sintese, 'O bimestre inteiro a serviço de uma boa causa'),
  ],
  skills: {
    CHSOA1C1: skill(
      1,
      'Investigar a sociedade com fontes e métodos variados, conferindo de onde vem cada informação.',
    ),
    CHSOA1C2: skill(
      2,
      'Comparar formas de organizar o poder e o trabalho em diferentes épocas e lugares.',
    ),
    CHSOA1C3: skill(
      3,
      'Reconhecer as heranças da colonização e ouvir os saberes que ela deixou de lado.',
    ),
    CHSOA1C4: skill(
      4,
      'Argumentar com evidências e tomar parte nas decisões da escola e da comunidade.',
    ),
  },
  phrases,
  symbols: '🏛️ 🏺 ⚖️ 📜 🦉 🗳️ 🌿 🔍 🌍 🧭 🎭 ⚱️ 🔱 🍇 ⛵'.split(' '),
  sectionSymbols: {
    bloco1: '📜 🔍 📷 ✉️ 📚 🏺 📊 🗝️'.split(' '),
    bloco2: '🏛️ 🗳️ ⚖️ 🦉 🏺 ✋ 🌿 📣'.split(' '),
    bloco3: '⛓ 🌍 📜 🗺 🌿 💡 ⚖ 🔓'.split(' '),
    bloco4: '⚖ 🏭 💰 📜 🗳 ⚡ 🏛 🔧'.split(' '),
    bloco5: '📜 🗳 🧭 💬 📊 🏛 🔍 🧩'.split(' '),
  },
  explanations: { right: 'Correto!', wrong: 'Errado.' },
});
