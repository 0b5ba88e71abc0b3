import { html } from 'lit-html';
import { last } from '../../../platform/lists.ts';
import { draw, rich } from '../draw.ts';
import { wake } from '../wake.ts';
import type { Gauge } from './record.ts';

wake<Gauge>('gauge', (card, { ends, readings, start = 0 }, host) => {
  function move({ target }: Event) {
    show((target as HTMLInputElement).valueAsNumber);
    host.progress({ done: true, score: 0, total: 0 });
  }

  const show = (value: number) =>
    draw(
      card,
      html`<input
          type="range"
          class="gauge-slider"
          value=${start}
          aria-label="De ${ends[0]} a ${ends[1]}"
          @input=${move}
        />
        <div class="act-row apart act-note"><span>${ends[0]}</span><span>${ends[1]}</span></div>
        <p class="gauge-reading" role="status">
          ${rich(last(readings.filter(({ from }) => from <= value))!.text)}
        </p>`,
    );

  show(start);
});
