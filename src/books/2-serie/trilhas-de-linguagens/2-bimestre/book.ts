/*
 * Puts the second-term languages book together: seven topics, each written in its own module, are
 * dealt into five blocks, and the settings, skills and mascot lines are passed along with them.
 * The block ids b1 to b5 tie the parts together, since the mascot's curiosities and the symbols of
 * each block are keyed by the same ids. The order of the sections, and of the topics inside them,
 * follows the numbers of the topic modules.
 */
import { book, lookOf } from '#book/write.ts';
import redes from './01-redes-e-saude-mental.ts';
import sustentabilidade from './02-sustentabilidade-digital.ts';
import patrimonio from './03-patrimonio-imaterial.ts';
import corpo from './04-corpo-conectado.ts';
import postura from './05-rpg-e-saude-digital.ts';
import campanha from './06-campanha-e-debate.ts';
import festival from './07-festival.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * A block that is added, removed or renamed touches several places: its entry in `sections`, its
 * key in `sectionSymbols` and in `phrasesIn`, and the count given to `numbered('b', 5)` in the
 * options. Some prose counts too: the presentation and a welcome line of the mascot both say five
 * blocks. The "Seis temas" of b5 are the topics before the festival, two in b1, two in b2, one in
 * b3 and one in b4, so moving a topic between blocks leaves that number true, while adding one
 * does not.
 */
export default book({
  finished: true,
  options,
  look: lookOf('languages', 'vine'),
  title: 'Trilhas de Linguagens',
  subtitle: 'O corpo, a tela e a festa',
  grade: '2ª série',
  bimester: '2º bimestre',
  presentation: [
    'Uma turma de Capixaba vai fazer um festival. Para isso, terá de pensar em fotografias e em pilhas gastas, em danças, relógios, pescoços e cartazes. O que ela descobrir no caminho está nestes cinco blocos.',
    'No fim, o festival é seu. Ele cabe em um pátio, em uma sala ou embaixo de uma mangueira.',
  ],
  sections: [
    {
      id: 'b1',
      title: 'Telas e mundo',
      about: 'A vitrine das redes e a mina no bolso',
      topics: [redes, sustentabilidade],
    },
    {
      id: 'b2',
      title: 'Corpo e cultura',
      about: 'O que só existe enquanto alguém faz',
      topics: [patrimonio, corpo],
    },
    {
      id: 'b3',
      title: 'Corpo e cuidado',
      about: 'A melhor posição é a próxima',
      topics: [postura],
    },
    {
      id: 'b4',
      title: 'Voz e ação',
      about: 'Um problema, um gesto, uma quinta-feira',
      topics: [campanha],
    },
    {
      id: 'b5',
      title: 'A festa',
      about: 'Seis temas, quatro estações e um júri',
      topics: [festival],
    },
  ],
  skills,
  phrases,
  phrasesIn,
  symbols: [
    '📱',
    '💻',
    '🎵',
    '🌿',
    '🏃',
    '🎭',
    '🌍',
    '✊',
    '💬',
    '🎨',
    '🌀',
    '⚡',
    '🦋',
    '🎯',
    '🔥',
    '💡',
    '🌈',
    '🎪',
    '🏝️',
    '🎤',
  ],
  sectionSymbols: {
    b1: ['📱', '😰', '❤️', '💻', '🧠', '🔁', '😔', '💡', '📊', '🔍'],
    b2: ['🌿', '💃', '🌍', '🎭', '🏹', '🌊', '🥋', '🔥', '🌺', '🎵'],
    b3: ['💪', '🦴', '🧘', '⏰', '📵', '🏃', '👁️', '💊', '🌿', '⚕️'],
    b4: ['🎨', '📱', '🏆', '⚽', '🎭', '🗣️', '📋', '🎬', '🌿', '🏹'],
    b5: ['🎪', '💃', '🥁', '🌿', '⚖️', '🎭', '🏆', '✨', '🌈', '🎤'],
  },
  explanations: { right: 'Correto!', wrong: 'Errado.' },
});
