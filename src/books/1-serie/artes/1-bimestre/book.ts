/*
 * Assembles the first arts book from its parts: ten topic modules, the presentation, the mascot's
 * lines, the skills and the display options all meet in one call, whose result is the default
 * export. The order of topics comes from the sections array and not from the imports, so a topic
 * that is imported but left out of the sections would not be part of the book. The exam module
 * gives two things, its topic and the farewell sentence, and they end up in different sections.
 */
import { book, lookOf } from '#book/write.ts';
import raizes from './01-raizes-da-arte.ts';
import danca from './02-danca-classica-e-moderna.ts';
import circulacao from './03-circulacao-erudita-e-popular.ts';
import etica from './04-etica-estetica-e-politica.ts';
import producao from './05-producao-e-circulacao.ts';
import profissoes from './06-profissoes-artisticas.ts';
import stopMotion from './07-stop-motion.ts';
import direitos from './08-direitos-autorais.ts';
import teatro from './09-teatro-hibrido.ts';
import prova, { farewell } from './10-prova-bimestral.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { presentation } from './presentation.ts';
import { skills } from './skills.ts';

/**
 * Sections b1 to b5 hold 1, 2, 2, 2 and 3 topics, ten in all, and topic numbers run on across
 * sections, which is why the exam is b5t10 and not b5t3. The five "b" ids also match the count
 * given to numbered('b', 5) in options.ts, so a sixth section needs a change there too. "fim" is
 * unlisted and has a reading but no topics. The presentation argument becomes the fourth and last
 * item of the how-to list. The symbols are split on single spaces, which keeps emoji made of
 * several code units whole; a doubled space would add an empty symbol.
 */
export default book({
  finished: true,
  options,
  look: lookOf('arts', 'vine'),
  title: 'Artes',
  subtitle: 'Das cavernas ao celular: como a arte nasce, circula e muda a gente',
  grade: '1ª série',
  bimester: '1º bimestre',
  presentation: presentation(
    '**Faça o quiz** por último. Cada pergunta aceita uma resposta só, e a explicação aparece na hora.',
  ),
  sections: [
    {
      id: 'b1',
      title: 'Raízes da Arte',
      about: 'De onde vêm a pintura, a música, a dança e o teatro',
      topics: [raizes],
    },
    {
      id: 'b2',
      title: 'Dança e Circulação',
      about: 'Do balé à dança moderna, do teatro à quadra do bairro',
      topics: [danca, circulacao],
    },
    {
      id: 'b3',
      title: 'Arte e Sociedade',
      about: 'A arte que toma posição e o caminho até o público',
      topics: [etica, producao],
    },
    {
      id: 'b4',
      title: 'Fazer Arte',
      about: 'Quem vive de arte e como animar quadro a quadro',
      topics: [profissoes, stopMotion],
    },
    {
      id: 'b5',
      title: 'Autores e Palcos',
      about: 'De quem é uma obra, o teatro que se mistura e a prova do bimestre',
      topics: [direitos, teatro, prova],
    },
    {
      id: 'fim',
      title: 'Antes de fechar o livro',
      about: 'Uma última tarefa',
      unlisted: true,
      reading: [farewell],
      topics: [],
    },
  ],
  skills,
  phrases,
  symbols: '🎨 🎭 🎬 🎵 🎶 🎷 🎸 🎹 🎺 🎻 🥁 🩰 💃 🕺 🎪 🎤 📷 🎞️ 🖌️ 🗿'.split(' '),
  explanations: { right: 'Correto!', wrong: 'Não é isso.' },
});
