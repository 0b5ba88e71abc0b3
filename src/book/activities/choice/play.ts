import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { action, bar, draw, fill, rich, toneOf, verdict, type Verdict } from '../draw.ts';
import { shuffle } from '../shuffle.ts';
import { wake } from '../wake.ts';
import { optionsOf, type Choice, type ChoiceWords } from './record.ts';
import { bandOf, pauseAfter, reasonFor, tally } from './rules.ts';

wake<Choice>('choice', (card, record, host) => {
  const inSteps = record.form === 'steps';
  const several = record.items.length > 1;
  const words: ChoiceWords = {
    label: several ? '{n} de {total}' : '',
    right: '✅ Correto! {why}',
    wrong: '❌ Não é isso. {why}',
    score: several ? 'Acertos: {correct}/{total}' : '',
    end: '{correct}/{total} acertos',
    again: '🔄 Jogar novamente',
    ...record.words,
  };
  let items = record.items;
  let answers: (number | undefined)[] = [];
  let step = 0;
  const say = (wording: string, more = {}) => fill(wording, { ...tally(items, answers), ...more });

  function start() {
    host.restart();
    items = record.shuffle ? shuffle(record.items) : record.items;
    answers = [];
    step = 0;
    report();
  }

  function report() {
    const { correct, answered, total } = tally(items, answers);
    host.progress({ done: answered === total, score: correct, total });
    show();
  }

  function choose(at: number, option: number) {
    if (answers[at] !== undefined) return;
    answers[at] = option;
    host.answer(option === items[at]!.answer);
    report();
    if (!inSteps) return;
    card.querySelector<HTMLElement>('.act-action')!.focus({ preventScroll: true });
    host.after(pauseAfter(verdictOn(at)!.text, record.pause), () => leave(at));
  }

  function leave(at: number) {
    if (step !== at) return;
    step += 1;
    show();
  }

  function verdictOn(at: number): Verdict | null {
    const [item, chosen] = [items[at]!, answers[at]];
    if (chosen === undefined) return null;
    const tone = toneOf(chosen === item.answer);
    const answer = optionsOf(item, record)[item.answer];
    return { tone, text: say(words[tone], { why: reasonFor(item, chosen), answer }) };
  }

  function question(at: number) {
    const [item, chosen] = [items[at]!, answers[at]];
    const options = optionsOf(item, record);
    const answered = chosen !== undefined;
    const [before, ...after] = item.text.split('___');
    const gap = answered
      ? html`<span class="act-gap right">${rich(options[item.answer]!)}</span>`
      : html`<span class="act-gap" role="img" aria-label="lacuna">&nbsp;</span>`;
    const mark = (option: number) => {
      if (option === chosen) return toneOf(option === item.answer);
      return answered && option === item.answer && record.showRight !== false ? 'right' : '';
    };
    const short = !record.letters && options.every(({ length }) => length <= 18);
    return html`<div class="act-item" data-item=${record.items.indexOf(item)}>
      <div tabindex="-1" ?data-next=${inSteps}>
        ${words.label ? html`<p class="act-note">${say(words.label, { n: at + 1 })}</p>` : nothing}
        <p class="choice-text">
          ${rich(before!)}${after.length ? [gap, rich(after.join('___'))] : nothing}
        </p>
        ${item.hint ? html`<p class="act-note">${rich(item.hint)}</p>` : nothing}
      </div>
      <div class="choice-options ${short ? 'short' : ''}">
        ${options.map(
          (text, option) =>
            html`<button
              type="button"
              class="act-option ${mark(option)}"
              aria-disabled=${answered}
              @click=${() => choose(at, option)}
            >
              ${record.letters ? `${'ABCDEF'[option]}) ` : ''}${rich(text)}
            </button>`,
        )}
      </div>
      ${verdict(verdictOn(at))}
    </div>`;
  }

  function end() {
    const { emoji, text } = bandOf(tally(items, answers).points, record.bands);
    return html`<div class="choice-end" tabindex="-1" data-next>
      <span aria-hidden="true">${emoji}</span>
      <b>${say(words.end)}</b>
      ${text ? html`<p>${say(text)}</p>` : nothing} ${action(words.again, start)}
    </div>`;
  }

  function show() {
    const score = words.score
      ? html`<p class="act-note choice-score">${say(words.score)}</p>`
      : nothing;
    if (!inSteps) return draw(card, [items.map((_, at) => question(at)), score]);
    const at = step;
    draw(
      card,
      html`${bar(at / items.length)} ${at < items.length ? keyed(at, question(at)) : end()}
        <div class="act-row apart">
          ${score}
          ${answers[at] === undefined ? nothing : action('Continuar →', () => leave(at), true)}
        </div>`,
    );
  }

  start();
});
