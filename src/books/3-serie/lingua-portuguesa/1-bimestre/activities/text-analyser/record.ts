import { defineActivity, type Common } from '#book/activities/activity.ts';

/** She writes or pastes any text, and a machine guesses its conditions of production. Nothing is kept. */
export interface TextAnalyser extends Common {
  /** Texts that she can try in place of her own. */
  samples?: readonly { title: string; text: string }[];
}

export const textAnalyser = defineActivity<TextAnalyser>({ type: 'text-analyser' });
