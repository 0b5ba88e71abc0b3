/** A topic's points, and the answers that have brought them: each pays once. */
export interface Points {
  xp: number;
  keys: Readonly<Record<string, 1>>;
}

/** By what she answered, its name without the topic's: the name of the key, and the points. */
const awards: Readonly<Record<string, readonly [key: string, xp: number]>> = {
  'sentence-lab': ['duo', 10],
  memory: ['mem', 4],
  quiz: ['quiz', 6],
  'choice-lacunas': ['fill', 6],
  'choice-vf': ['vf', 5],
  'choice-ouvir': ['lst', 10],
};

export const topicOf = (activity: string) => /\bt\d+\b/.exec(activity)?.[0];

/** The points after a right answer, or nothing when it brings none. */
export function award({ xp, keys }: Points, activity: string, item: number): Points | undefined {
  const [name, worth] = awards[activity.replace(/-t\d+/, '')] ?? [];
  const key = `${name}${item}`;
  return worth === undefined || key in keys
    ? undefined
    : { xp: xp + worth, keys: { ...keys, [key]: 1 } };
}

export const levelOf = (xp: number) => Math.floor(xp / 20) + 1;
