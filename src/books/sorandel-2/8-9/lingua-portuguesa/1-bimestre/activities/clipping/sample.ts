/*
 * Two sample pages, one with each optional field filled in and one with only a headline and a
 * paragraph, and the solver that opens their notes.
 */
import type { Solve } from '#book/activities/solving.ts';
import { clipping, photo, type Clipping } from './record.ts';

export const samples = [
  clipping('amostra', {
    title: 'A página de sexta',
    paper: 'O Ouriço',
    edition: 'Rio Branco, sexta-feira · nº 2',
    kicker: 'Bairro Quinze',
    headline: 'Ônibus sem rodas ganha campainha nova',
    deck: 'Passageiros não vão a lugar nenhum, mas agora podem pedir parada',
    byline: 'Por Rudá',
    pictures: [
      photo('capa.svg', {
        alt: 'O emblema do jornal.',
        caption: 'A campainha, minutos depois da estreia.',
        credit: 'Foto: Zeca',
      }),
    ],
    text: [
      'Uma campainha foi instalada ontem no ônibus que serve de redação a este jornal.',
      'Ela veio de uma bicicleta.',
      'A bicicleta não foi localizada.',
    ],
    notes: {
      headline: 'A **manchete** diz o principal.',
      picture: 'A **foto** também informa.',
      lead: 'O **lide** responde às primeiras perguntas.',
      text: 'O resto pode esperar.',
    },
  }),
  clipping('recorte', {
    title: 'Um recorte',
    headline: 'Perdeu-se um guarda-chuva',
    text: ['Era verde.'],
    notes: { headline: 'Quem perdeu? A **manchete** não diz.' },
  }),
];

/**
 * Each pin is pressed just once, because a second press would close its note again. The play code
 * reports done at the last part not yet seen: the fourth press for `amostra`, the first for
 * `recorte`.
 */
export const solve: Solve<Clipping> = async (card, _record, { press }) => {
  for (const pin of await card.locator('.clip-pin').all()) await press(pin);
};
