// The forms that several topics of this book share, with what they say.
import { match, memory, picker, poll } from '#book/write.ts';

type Item = Parameters<typeof picker>[1]['items'][number];

/** One artist a slide. */
export const slider = (name: string, title: string, items: readonly Item[]) =>
  picker(name, { title, form: 'slides', items });

/** One panel a region. */
export const regions = (name: string, title: string, items: readonly Item[]) =>
  picker(name, { title, instruction: 'Escolha uma região.', items });

/** Six cards, each of them twice. */
export const deck = (name: string, title: string, cards: readonly string[]) =>
  memory(name, {
    title,
    instruction: 'Cada carta tem uma irmã gêmea. Vire duas de cada vez.',
    symbol: '🌿',
    pairs: cards.map((card) => [card, card]),
    bands: [
      [75, '', 'Parabéns! {attempts} tentativas. Incrível! 🏆'],
      [54, '', 'Parabéns! {attempts} tentativas. Muito bem! 🎉'],
      [0, '', 'Parabéns! {attempts} tentativas. Continue praticando! 💪'],
    ],
    turnBack: 900,
    mascot: {
      right: 'Par encontrado! {correct}/{total} 🌿',
      wrong: 'Quase! Tenta de novo 🤔',
      done: [
        [75, 'Você encontrou todos os pares! Jogador incrível! 🏆'],
        [0, 'Você encontrou todos os pares! Bem jogado! 🌿'],
      ],
    },
  });

/** Four pairs. */
export const pairs = (
  name: string,
  title: string,
  four: readonly (readonly [left: string, right: string])[],
) =>
  match(name, {
    title,
    instruction: 'Selecione um item da coluna esquerda e depois o par correto da direita.',
    pairs: four,
    words: { score: '', found: '✅ Par correto! {correct}/{total} pares encontrados.' },
    mascot: {
      right: 'Correto! Par encontrado! {correct}/{total} 🎉',
      wrong: 'Não é esse par... tenta de novo! 🤔',
    },
  });

/** A question of opinion. What it reveals is where each choice leads, and no made-up shares. */
export const vote = (
  name: string,
  question: string,
  choices: readonly (readonly [option: string, result: string])[],
) =>
  poll(name, {
    title: 'Dê o seu voto',
    question,
    options: choices.map(([option]) => option),
    why: choices.map(([, result]) => result),
    mascot: { done: 'Votado! Resultado revelado 🌿' },
  });
