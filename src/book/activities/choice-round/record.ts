/** One item at a time, a few answers to choose from, the reason after each answer. */
export interface ChoiceRound {
  type: 'choice-round';
  /** Ends the ids of the game's elements on the page, for example `vmCardWrapB1`. */
  name: string;
  title: string;
  choices: readonly string[];
  items: readonly ChoiceItem[];
}

export interface ChoiceItem {
  text: string;
  /** Position of the right answer in `choices`. */
  answer: number;
  why: string;
}

type Statement = readonly [statement: string, why: string];

/** True or false. The reasons get their opening words ("Verdade!", "Falso!") here. */
export function trueFalse(
  name: string,
  game: { title: string; true: readonly Statement[]; false: readonly Statement[] },
): ChoiceRound {
  const items = (statements: readonly Statement[], answer: number, opening: string) =>
    statements.map(([text, why]) => ({ text, answer, why: why && `${opening} ${why}` }));
  return {
    type: 'choice-round',
    name,
    title: game.title,
    choices: ['✅ Verdadeiro', '❌ Falso'],
    items: [...items(game.true, 0, 'Verdade!'), ...items(game.false, 1, 'Falso!')],
  };
}
