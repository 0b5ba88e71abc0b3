/*
 * Holds what the mascot says, as plain text: one line of welcome and six for clicks.
 */
import type { Phrases } from '#book/mascot/rules.ts';

/**
 * Each English bit is explained in Portuguese within its own line, so a line can stand alone in
 * whatever order it comes. The one about three lives repeats the number set in the flash game and
 * changes with it.
 */
export const phrases: Phrases = {
  welcome: ['Hello! Minha camiseta diz “Made of feathers”. Feito de penas. É verdade.'],
  click: [
    'Hey! É o nosso “ei”, só que com um h que se ouve.',
    'Toque numa palavra pontilhada. Ela fala, e não cobra nada.',
    'Three lives! Três vidas no jogo. Eu só tenho uma, e está ótima.',
    'Repita em voz alta. O varal não conta a ninguém.',
    'Leu a etiqueta da sua roupa hoje? Deve haver inglês nela.',
    'See you later! Até mais tarde. Eu digo isso e fico.',
  ],
};
