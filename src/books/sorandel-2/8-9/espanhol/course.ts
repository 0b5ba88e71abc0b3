// What the books of this course have in common: how they behave, and the games of every topic.
import type { Activity, Common } from '#book/activities/activity.ts';
import type { LanguageRound } from '#book/activities/sentence-lab/record.ts';
import { bookOptions, memory, sentenceLab, trueFalse } from '#book/write.ts';

export const course = bookOptions({
  shell: { cover: 'cover', theme: { on: 'root', plain: 'light' } },
  effects: { cover: { burst: 16, every: 2400 } },
  extras: { spokenWords: { lang: 'es-ES', rate: 0.82 } },
});

/** The translation's words, without their punctuation, become the chips. `extra`: "mas, de dia". */
export const sentence = (
  source: string,
  translation: string,
  extra: string,
  [label, title, text, ...examples]: readonly [tag: string, title: string, ...string[]],
): LanguageRound => ({
  source,
  translation,
  answer: translation.replace(/[.,!?:;]/g, '').split(' '),
  distractors: extra.split(', '),
  explain: [{ label, title, text, examples }],
});

export const lab = (name: string, ...rounds: LanguageRound[]): Activity =>
  sentenceLab(name, {
    title: '🧩 Laboratório de tradução',
    instruction: 'Ouça a frase e monte a tradução. Algumas palavras vão sobrar.',
    voiceLang: 'es-ES',
    speaksByItself: true,
    anyCase: true,
    words: {
      round: '🎙️ Exercício',
      answer: 'Sua tradução:',
      empty: 'Toque nas palavras abaixo...',
      verify: 'VERIFICAR',
      right: '✓ Boa!',
      praise: '',
      wrong: '✗ Quase lá!',
      expected: 'Certo:',
      explain: '💡 Explicação gramatical',
      next: 'CONTINUAR',
      last: 'CONTINUAR',
      score: '**{score}/{total}**',
      combo: '',
    },
    bands: [
      [83, '', '¡Excelente! Você dominou as frases!'],
      [50, '', '¡Bien! Continue praticando!'],
      [0, '', 'Revise e tente novamente!'],
    ],
    rounds,
  });

/** Each Spanish word with its partner. */
export const pairs = (
  name: string,
  game: Partial<Common> & Pick<Parameters<typeof memory>[1], 'symbol' | 'turnBack' | 'words'>,
  words: Readonly<Record<string, string>>,
): Activity =>
  memory(name, {
    title: '🃏 Jogo da memória',
    instruction: 'Vire duas cartas e junte cada palavra em espanhol ao seu par.',
    voiceLang: 'es-ES',
    turnBack: 900,
    ...game,
    pairs: Object.entries(words),
  });

type Statement = readonly [statement: string, isTrue: boolean, why: string];

/** The verdict is on her answer; after a miss it is `wrong`. */
export const trueOrFalse = (name: string, wrong: string, items: readonly Statement[]): Activity =>
  trueFalse(name, {
    title: '⚖️ Verdadeiro ou falso?',
    crown: false,
    shuffle: 'items',
    words: { right: '✅ Correto! {why}', wrong: `❌ ${wrong} {why}`, score: '' },
    items,
  });

/** Here the reason goes on with the verdict on the statement. */
export const statements = (name: string, ...items: Statement[]): Activity =>
  trueOrFalse(
    name,
    'Errado!',
    items.map(([text, isTrue, why]) => [
      text,
      isTrue,
      `${isTrue ? 'Verdadeiro' : 'Falso'}! ${why}`,
    ]),
  );
