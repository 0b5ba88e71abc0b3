/** How Prof. Velmo behaves in a book. What is left out he doesn't do. Times are milliseconds. */
export interface MascotOptions {
  /** Greets the reader; without `for` the greeting stays until it is closed. */
  welcome?: { after: number; for?: number };
  /** How long a line stays, and longer when it takes longer to read; without it until it is closed. */
  plain?: number;
  /**
   * Offers a curiosity when the reader reaches a new section, but never while she is at a quiz or an
   * activity. Where a section has no line that offers, he only tells its `remark`.
   */
  offer?: {
    /** From reaching the section to the offer. */
    after: number;
    /** How long; without it the offer stays until she answers or reads on, and a remark like any line. */
    for?: number;
    /** The share of the screen that the section must have reached. */
    share: number;
    /** The sections where he does it, when not in all: `sumario` and `apresentacao` count too. */
    in?: readonly string[];
    /** In each section only once, or until she has heard its curiosity. */
    until?: 'offered' | 'heard';
    /** He makes no other offer while one is unanswered. */
    waitsForAnswer?: boolean;
    /** How often, from 0 to 1, he only says one of `remark` and offers nothing. */
    remarks?: number;
    /** What she can answer, when not "Sim! 👍" or "Não 👎". */
    answers?: readonly [yes: string, no: string];
  };
  /** Taps and curiosities go through their lists in order: each offer can name its curiosity. */
  inTurn?: boolean;
  /** At a tap, one line of `gossip`, drawn then, is among those that he may say. */
  tapGossip?: boolean;
  /** At a tap, and when she accepts an offer, he tells a curiosity of the topic on screen. */
  ofTopic?: boolean;
  /**
   * Quick taps on him that are too many, how long he says so, and how quick (600 ms apart). `lasts`: each
   * further quick tap angers him again.
   */
  anger?: { taps: number; for?: number; within?: number; lasts?: boolean };
  /** Comments each answer; `sharp`: less kindly when most of them are wrong. */
  reacts?: { sharp?: boolean; for?: number };
  /** Repeats a finished quiz's result. */
  saysResult?: boolean;
  /** The topics' curiosities as boxes in the text; often the form says it all. */
  box?: BoxForm | BoxOptions;
}

/** `offer` asks first, `next` shows one more at each tap, `bubble` says them in his bubble. */
type BoxForm = 'offer' | 'next' | 'bubble';

export interface BoxOptions {
  form: BoxForm;
  /** The next one is any other, not the one that follows. */
  random?: boolean;
  /** Over the topic's tabs, and not at the end of its text. */
  above?: boolean;
  /** What closing the box does to it. */
  closes?: 'hides' | 'shrinks';
  /** Its wording. */
  icon?: string;
  label?: string;
  more?: string;
}

export const boxOf = ({ box }: MascotOptions): BoxOptions | undefined =>
  typeof box === 'string' ? { form: box } : box;

/** Over a topic's tabs, always with one thing more to say. */
export const velmoSays: BoxOptions = {
  form: 'next',
  above: true,
  closes: 'shrinks',
  icon: '',
  label: '👨🏾‍🏫 Prof. Velmo diz:',
  more: 'Clique para mais curiosidades 👆',
};
