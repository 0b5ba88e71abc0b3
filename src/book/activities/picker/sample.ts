/*
 * Two pickers as samples, one of cards and one of slides, and a player that chooses each card
 * once. The first covers a preview, a heading and a table as detail; the second has another picker
 * inside a detail.
 */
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
      {
        emoji: '✉️',
        title: 'Carta aberta',
        preview: 'Prezado senhor prefeito…',
        text: 'Fala a uma pessoa, para que todos leiam.',
      },
      {
        emoji: '🍲',
        title: 'Receita',
        text: [table(['Parte', 'Traz'], ['Ingredientes', 'uma lista'], ['Preparo', 'ordens'])],
      },
    ],
  }),
  picker('artistas', {
    title: 'Três artistas do rio',
    form: 'slides',
    items: [
      {
        title: 'A tecelã',
        text: [
          'A trama tem nome. Qual deles?',
          picker('tramas', {
            title: 'Dentro da trama',
            items: [
              { title: 'Jiboia', text: 'Linhas que ondulam.' },
              { title: 'Espinha de peixe', text: 'Linhas que se encontram.' },
            ],
          }),
        ],
      },
      { title: 'A ceramista', text: 'O barro vem da beira, e o forno é um buraco no chão.' },
      { title: 'O cantador', text: 'Improvisa versos com o nome de quem passa de canoa.' },
    ],
  }),
];

export const solve: Solve<Picker> = async (card, _record, { press }) => {
  // The child combinators leave out the cards of a picker nested in a detail, which don't count
  // for this one and can't be pressed while their detail is hidden. `all()` doesn't wait, so the
  // cards must be on the page already.
  for (const item of await card.locator(':scope > .picker-cards > .act-option').all())
    await press(item);
};
