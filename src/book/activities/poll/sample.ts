/*
 * Two polls as samples, one with drawn bars and one with a comment for each option, and a player
 * that votes once.
 */
import type { Solve } from '../solving.ts';
import { poll, type Poll } from './record.ts';

export const samples = [
  poll('conflito', {
    title: 'O que você acha?',
    question: 'Dois vizinhos disputam uma cerca. Por onde começar?',
    options: ['Por uma conversa entre os dois', 'Por um mediador da comunidade', 'Pela Justiça'],
    mascot: { done: 'Você votou! Interessante perspectiva.' },
  }),
  poll('debate', {
    title: 'De que lado você fica?',
    options: ['Celular fora da sala', 'Celular na mochila, e sai quando a aula pede'],
    why: [
      'A atenção agradece. Falta combinar o que fazer numa emergência.',
      'Dá liberdade e responsabilidade. Falta combinar quem decide a hora.',
    ],
  }),
];

/**
 * One vote ends a poll and no option is wrong, so `slip` has nothing to change here.
 */
export const solve: Solve<Poll> = (card, _record, { press }) =>
  press(card.locator('.vote-opt').first());
