// Signs that are gilded on covers, shields and seals; their middle is 0,0, about 150 wide.
export const emblems = {
  /** The guild's open book under its star. */
  guild:
    'M-4 50V4Q-28-14-70-6V40Q-30 32-4 50zM4 50V4Q28-14 70-6V40Q30 32 4 50zM0-86L11-56L42-46L11-36L0-6L-11-36L-42-46L-11-56z',
  /** The second school's swallow over its waves. */
  swallow:
    'M-10-4C-24-18-34-44-74-62C-56-32-48-8-20 12L-62 30L-26 24L-56 48L-8 22C10 26 22 18 34 6L52 2L34-5C24-16 6-14-10-4zM4-10C8-34 28-56 62-70C50-44 46-20 26-4zM-50 58q12-11 25 0t25 0t25 0t25 0v9q-12 11-25 0t-25 0t-25 0t-25 0z',
};
export type Emblem = keyof typeof emblems;
