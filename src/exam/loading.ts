// The dialog that passes the time while the server draws an attempt.
import { setBlocking } from '../frame/overlay.ts';
import { part, setTexts } from '../frame/parts.ts';
import { pause } from '../platform/pause.ts';

/**
 * Fills a progress bar on its own timers while a promise is pending: one percent per tick, through
 * rising ceilings with ever shorter ticks. At 92 it waits for the promise to settle, then runs on
 * to 100 by fours, closes the dialog and hands the promise back. A promise that settles early cuts
 * the slow climb short.
 */
const steps = [
  { text: 'Validando aluno e tentativas disponíveis...', ceiling: 18, tick: 70 },
  { text: 'Selecionando banco prioritário para esta prova...', ceiling: 44, tick: 60 },
  { text: 'Sorteando questões e criando ordem exclusiva...', ceiling: 72, tick: 55 },
  { text: 'Protegendo a tentativa e preparando o ambiente seguro...', ceiling: 92, tick: 48 },
];
const success = { text: 'Prova pronta. Finalizando a criação individual...', tick: 15, rest: 450 };
const failure = { text: 'Não foi possível concluir a criação da prova.', tick: 20, rest: 300 };

export async function runLoadingSequence<Result>(work: Promise<Result>): Promise<Result> {
  const dialog = part<HTMLDialogElement>('exam-loading-modal');
  let progress = 0;
  let finished = false;
  // Both endings become plain values, so awaiting this does not throw and the dialog closes after
  // a failure too. The rejection itself reaches the caller through the returned work.
  const outcome = work
    .then(
      () => success,
      () => failure,
    )
    .finally(() => (finished = true));

  function advance(text: string, step: number): void {
    // Steps of four from 50 reach 98; the cap then gives 100, not 102.
    progress = Math.min(100, progress + step);
    setTexts({ 'exam-loading-text': text, 'exam-loading-percent': `${progress}%` });
    part('exam-loading-fill').style.width = `${progress}%`;
  }

  setBlocking(dialog, true);
  for (const { text, ceiling, tick } of steps) {
    while (progress < ceiling && !finished) {
      advance(text, 1);
      await pause(tick);
    }
  }
  const { text, tick, rest } = await outcome;
  while (progress < 100) {
    advance(text, 4);
    await pause(tick);
  }
  await pause(rest);
  setBlocking(dialog, false);
  return work;
}
