// The quiz plays itself; the activity around it passes on how far it is.
import { progressOf } from '../../crown/progress.ts';
import { wake } from '../wake.ts';

wake('quiz', (card, _record, host) => {
  const quiz = card.querySelector<HTMLElement>('.quiz-section')!;
  const report = () => host.progress(progressOf(quiz.dataset));
  document.addEventListener('klv-activity-progress', (event) => {
    if ((event as CustomEvent<{ quiz?: string }>).detail.quiz === quiz.id) report();
  });
  report();
});
