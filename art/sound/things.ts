// The library itself, played like an instrument: its pages, its wood, its hinges.
import { chance } from '../toolkit/svg.ts';
import { apply, bandpass, colour, highpass, lowpass } from './filter.ts';
import type { Instrument } from './instrument.ts';
import { ring } from './ringing.ts';
import { ease, noise, RATE, silence } from './signal.ts';

/** A leaf of parchment turns: it slides, swings over and lies down. */
export const page: Instrument = {
  sound: ({ lasts, force, seed }) => {
    const luck = chance(seed);
    const sound = noise(lasts, luck);
    let [crackle, towards] = [0.5, 0.5];
    for (let i = 0; i < sound.length; i++) {
      const share = i / sound.length;
      if (i % Math.round(0.006 * RATE) === 0) towards = luck() ** 2;
      crackle += 0.006 * (towards - crackle);
      const swing = ease(share / 0.6) * (1 - ease((share - 0.62) / 0.38));
      sound[i]! *= force * swing * (0.25 + 1.5 * crackle);
    }
    return apply(sound, [highpass(500), bandpass(1500, 0.5), lowpass(4200)]);
  },
  body: [],
};

/** A knuckle or a latch on oak; the written pitch is that of the board. */
export const wood: Instrument = {
  sound: ({ frequency, force }) =>
    ring(
      [
        { frequency, level: 1, fades: 0.2 },
        { frequency: 2.42 * frequency, level: 0.5, fades: 0.11 },
        { frequency: 4.1 * frequency, level: 0.3 * force, fades: 0.06 },
        { frequency: 6.3 * frequency, level: 0.25 * force, fades: 0.035 },
      ],
      0.3,
      0.0015,
    ),
  body: [],
};

/** A heavy hinge: the iron sticks and slips, the door it carries sings along. */
export const hinge: Instrument = {
  sound: ({ frequency, lasts, force, seed }) => {
    const luck = chance(seed);
    const sound = silence(lasts);
    for (let time = 0; time < lasts;) {
      const share = time / lasts;
      const pull = Math.sin(Math.PI * share) ** 0.7;
      sound[Math.floor(time * RATE)] = force * pull * luck(0.5, 1);
      time += luck(0.86, 1.16) / (frequency * (0.7 + 0.5 * pull));
    }
    return apply(sound, [lowpass(1400), lowpass(2400)]);
  },
  body: [colour(170, 5, 14), colour(310, 9, 15), colour(540, 12, 12), colour(880, 12, 8)],
};
