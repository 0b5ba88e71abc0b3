// The seven worlds of the climb, one for every thousand points.

export interface Stage {
  name: string;
  /** On the start screen. */
  line: string;
  epitaph: string;
  /** Top, middle, bottom. */
  sky: [string, string, string];
  platform: string;
  /**
   * Also the colour of the points and sparks when the sphere bounces on an unbroken platform.
   */
  accent: string;
  /** The five notes of its tune, in Hz. */
  scale: number[];
}

/**
 * The order matters: `stageIndex` finds a stage by its place here. The thresholds in `line` are
 * only text, so a change of order or of the thousand-point step must be made there too.
 */
export const stages: Stage[] = [
  {
    name: 'Subsolo',
    line: '0: Subsolo com fosseis, cristais e ruinas enterradas.',
    epitaph: 'A terra o devolveu aos fosseis, que agora fingem nao conhecer sua tecnica.',
    sky: ['#0d0908', '#251811', '#080605'],
    platform: '#7c5b3c',
    accent: '#d7b16b',
    scale: [110, 130.81, 146.83, 164.81, 196],
  },
  {
    name: 'Nivel do mar',
    line: '1000: Nivel do mar com ondas, peixes e aves passando.',
    epitaph: 'O mar viu sua coragem boiar por alguns segundos antes de seguir viagem.',
    sky: ['#16324d', '#276b79', '#07182a'],
    platform: '#8d7b5e',
    accent: '#7ee6ff',
    scale: [146.83, 174.61, 220, 261.63, 329.63],
  },
  {
    name: 'Ceu medieval',
    line: '2000: Ceu medieval, nuvens, castelos distantes e dragoes.',
    epitaph: 'Os dragoes anotaram sua queda como entretenimento leve.',
    sky: ['#2c4f88', '#78a7d9', '#24385e'],
    platform: '#74849c',
    accent: '#ffffff',
    scale: [196, 246.94, 293.66, 392, 440],
  },
  {
    name: 'Alta atmosfera',
    line: '3000: Alta atmosfera com luas, cometas e vento frio.',
    epitaph: 'A atmosfera ficou fina; sua sorte, mais fina ainda.',
    sky: ['#101b3d', '#4c6198', '#050815'],
    platform: '#6b7ca1',
    accent: '#b9d8ff',
    scale: [220, 277.18, 329.63, 440, 554.37],
  },
  {
    name: 'Entre planetas',
    line: '4000: Espaco entre planetas e galaxias.',
    epitaph: 'Entre planetas, ate a gravidade achou voce ousado demais.',
    sky: ['#060716', '#151b45', '#02030b'],
    platform: '#48517d',
    accent: '#ffcf7a',
    scale: [164.81, 246.94, 329.63, 493.88, 659.25],
  },
  {
    name: 'Portoes celestes',
    line: '5000: Portoes celestes e luz dourada.',
    epitaph: 'Os portoes celestes abriram so para assistir melhor.',
    sky: ['#38280e', '#d6a955', '#fff0b8'],
    platform: '#d8b875',
    accent: '#fff8d1',
    scale: [261.63, 329.63, 392, 523.25, 659.25],
  },
  {
    name: 'Paraiso divino',
    line: '6000: Paraiso divino. Deus aguarda no topo, mas tudo fica brutal.',
    epitaph: 'Diante de Deus, faltou pouco. O paraiso aplaudiu, mas as plataformas nao perdoaram.',
    sky: ['#fff7cb', '#8fc9ff', '#f9ffff'],
    platform: '#ffffff',
    accent: '#ffd76d',
    scale: [392, 493.88, 587.33, 783.99, 987.77],
  },
];

/**
 * The place of the last stage in the list. It caps `stageIndex`, and the spawning, drifting and
 * music rules compare against it, so a stage added at the end must move it.
 */
export const paradise = 6;

/**
 * 999 gives 0, 1000 gives 1 and 2750 gives 2. From 6000 on it stays at 6, however high the score
 * climbs.
 */
export const stageIndex = (score: number): number => Math.min(paradise, Math.floor(score / 1000));

/**
 * The `!` holds for scores from 0 up. A negative score or NaN would find no stage.
 */
export const stageOf = (score: number): Stage => stages[stageIndex(score)]!;

/**
 * Grows evenly from 1 at score 0 to 2 at 2600, then leaps on entering the last stage: about 3.31
 * at 5999, 5.11 at 6000 and 6.57 at 7200. It has no upper limit, so formulas that use it bring
 * their own floor or cap.
 */
export const difficulty = (score: number): number =>
  1 + score / 2600 + (stageIndex(score) === paradise ? 1.8 + (score - 6000) / 1200 : 0);
