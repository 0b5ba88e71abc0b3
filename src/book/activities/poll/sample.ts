import type { Solve } from '../solving.ts';
import { poll, type Poll } from './record.ts';

export const samples = [
  poll('conflito', {
    title: 'O que você acha?',
    question: 'Dois vizinhos disputam uma cerca. Por onde começar?',
    options: ['Por uma conversa entre os dois', 'Por um mediador da comunidade', 'Pela Justiça'],
    says: 'Você votou! Interessante perspectiva.',
  }),
];

export const solve: Solve<Poll> = (card, _record, { press }) =>
  press(card.locator('.vote-opt').first());
