/*
 * Leads through timed phases by redrawing the circle at each one and leaving the growth to a CSS
 * transition as long as the phase. `run` books its own next step with the host's timer until
 * `finish` shows the start button again.
 */
import { html, nothing } from 'lit-html';
import { action, draw } from '../draw.ts';
import { wake } from '../wake.ts';
import type { Phase, Timer } from './record.ts';

wake<Timer>('timer', (card, { phases, cycles = 1, ...record }, host) => {
  const words = {
    start: '▶️ Iniciar',
    end: 'Concluído!',
    done: '',
    ...record.words,
  };

  const count = (finished: number) => (cycles > 1 ? `Ciclo ${finished} de ${cycles}` : '');

  // `step` runs on through all cycles: with 2 phases and 2 cycles, step 3 is the second phase with
  // 1 cycle finished, and step 4 ends it.
  function run(step: number) {
    const phase = phases[step % phases.length]!;
    const finished = Math.floor(step / phases.length);
    if (finished === cycles) return finish();
    show(phase, count(finished), true);
    host.after(phase.ms, () => run(step + 1));
  }

  function finish() {
    show({ text: words.end, ms: 0 }, words.done);
    host.answer(true);
    // 0 of 0 counts as a win for the host.
    host.progress({ done: true, score: 0, total: 0 });
  }

  function show({ text, ms, size = 1 }: Phase, line: string, running = false) {
    draw(
      card,
      // The words hold the keyboard while the button is away.
      html`<div class="timer-stage">
          <div
            class="timer-circle"
            style="transform:scale(${size});transition-duration:${ms}ms"
          ></div>
          <b role="status" tabindex="-1" ?data-next=${running}>${text}</b>
        </div>
        <p class="act-note timer-line">${line}</p>
        <div class="act-row timer-start">
          ${running ? nothing : action(words.start, () => run(0), true)}
        </div>`,
    );
  }

  show({ text: phases[0]!.text, ms: 0 }, count(0));
});
