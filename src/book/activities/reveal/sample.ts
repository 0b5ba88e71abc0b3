/*
 * Five samples of things to open and a player that opens each item once. Among them they cover
 * panels that close one another, kept progress with a counting line, a timeline, cards with
 * several sides and cards read aloud.
 */
import { list } from '../../reading/blocks.ts';
import type { Solve } from '../solving.ts';
import { reveal, type Reveal } from './record.ts';

/**
 * The three hints of `cartas` go with its front and two texts. Flip cards keep to plain strings,
 * as the record demands, while the panel in `paineis` can hold a list.
 */
export const samples = [
  reveal('paineis', {
    title: 'Dois tipos de cantiga',
    single: true,
    items: [
      { title: 'Cantiga de amor', text: 'Um homem sofre por uma dama distante.' },
      {
        title: 'Cantiga de amigo',
        text: ['Uma moça espera o namorado.', list('refrão', 'paralelismo')],
      },
    ],
  }),
  reveal('trilha', {
    title: 'Trilha de revisão',
    keep: true,
    words: { count: '{seen} de {total} temas revisados', done: '🏁 Tudo revisado!' },
    items: [
      { title: 'O voto', text: 'Quem pôde votar em 1891? Quem não pôde?' },
      { title: 'Os partidos', text: 'Por que uma democracia precisa de mais de um?' },
    ],
  }),
  reveal('linha', {
    title: 'O Acre no tempo',
    form: 'timeline',
    items: [
      { label: '1903', title: 'Tratado de Petrópolis', text: 'A região passa ao Brasil.' },
      {
        label: '1962',
        title: 'De território a estado',
        text: 'O Acre passa a eleger seu governo.',
      },
    ],
  }),
  reveal('cartas', {
    title: 'Uma palavra, dois sentidos',
    form: 'flip',
    hints: ['Toque para revelar', 'Toque novamente', 'Toque para reiniciar'],
    items: [
      {
        title: 'Cobra',
        text: ['📚 **Denotação:** réptil sem patas.', '✨ **Conotação:** pessoa falsa.'],
      },
      {
        title: 'Ouro',
        text: ['📚 **Denotação:** metal amarelo.', '✨ **Conotação:** o que há de melhor.'],
      },
    ],
  }),
  reveal('vocabulario', {
    title: 'Descubra o vocabulário',
    form: 'flip',
    voiceLang: 'en-US',
    words: { count: '🌟 {seen} de {total} palavras descobertas', done: '🏆 Todas descobertas!' },
    items: [
      { title: 'river', text: 'rio' },
      { title: 'forest', text: 'floresta' },
    ],
  }),
];

export const solve: Solve<Reveal> = async (card, _record, { press }) => {
  // A panel is opened by its summary, while a card is itself the button.
  const items = card.locator(':scope > .reveal > details > summary, :scope > .reveal > button');
  // One press is enough even for a card with three sides, since it counts from its first turn.
  // Panels that `single` closes again still count.
  for (const item of await items.all()) await press(item);
};
