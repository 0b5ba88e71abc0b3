import { table } from '../../reading/blocks.ts';
import type { Solve } from '../solving.ts';
import { picker, type Picker } from './record.ts';

export const samples = [
  picker('generos', {
    title: 'Escolha um gênero',
    items: [
      {
        emoji: '📰',
        title: 'Notícia',
        heading: '📰 A notícia conta:',
        text: 'Conta um **fato recente**, sem opinar.',
      },
      { emoji: '✉️', title: 'Carta aberta', text: 'Fala a uma pessoa, para que todos leiam.' },
      {
        emoji: '🍲',
        title: 'Receita',
        text: [table(['Parte', 'Traz'], ['Ingredientes', 'uma lista'], ['Preparo', 'ordens'])],
      },
    ],
  }),
];

export const solve: Solve<Picker> = async (card, _record, { press }) => {
  for (const item of await card.locator(':scope > .picker-cards > button').all()) await press(item);
};
