/*
 * Runs questions either as a list or in steps, from one set of state: `items` in their present
 * order, `orders` and `answers` parallel to it, and `step`. `start` builds these from the record
 * and from what the host has kept. `choose` stores an answer and reports it, and `show` draws
 * everything anew from the state. In steps, `leave` then moves on, by button or by timer, until
 * `step` equals the number of items and the end is drawn.
 */
import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { bandOf } from '../closing.ts';
import {
  action,
  draw,
  fill,
  marks,
  rich,
  toneOf,
  verdict,
  withGaps,
  type Verdict,
} from '../draw.ts';
import { shuffle } from '../shuffle.ts';
import { voiceIn } from '../voice.ts';
import { wake } from '../wake.ts';
import { optionsOf, type Choice, type ChoiceItem, type ChoiceWords } from './record.ts';
import { medals, pauseAfter, reasonFor, tally } from './rules.ts';

wake<Choice>('choice', (card, record, host) => {
  const inSteps = record.form === 'steps';
  const several = record.items.length > 1;
  // One item with an `answer` is enough for a score, but a lone question shows none.
  const isScored = several && record.items.some(({ answer }) => answer !== undefined);
  const words: ChoiceWords = {
    label: several ? '{n} de {total}' : '',
    right: '✅ Correto! {why}',
    wrong: '❌ Não é isso. {why}',
    score: isScored ? 'Acertos: {correct}/{total}' : '',
    end: '{correct}/{total} acertos',
    ...record.words,
  };
  const speak = voiceIn(record.voiceLang);
  const mixes = (what: 'items' | 'options') => record.shuffle === what || record.shuffle === 'both';

  let items: readonly ChoiceItem[] = [];
  let orders: number[][] = [];
  let answers: (number | undefined)[] = [];
  let step = 0;
  // Positions in the record don't change when items are shuffled, so memory and `data-item` use
  // them, while `items`, `orders` and `answers` are read by the place on screen.
  const placeOf = (item: ChoiceItem) => record.items.indexOf(item);
  const say = (wording: string, more = {}) => fill(wording, { ...tally(items, answers), ...more });

  function start() {
    host.restart();
    items = mixes('items') ? shuffle(record.items) : record.items;
    // Each order lists positions in the item's own options. With `[2, 0, 1]` the first button
    // stands for option 2, so a choice can be compared with `answer` however they are mixed.
    orders = items.map((item) => {
      const positions = optionsOf(item, record).map((_, option) => option);
      return mixes('options') ? shuffle(positions) : positions;
    });
    answers = items.map((item) => {
      const kept = host.kept.read(placeOf(item));
      // A kept position must still exist: if 2 was kept and the item now has two options, the
      // question is open again.
      return typeof kept === 'number' && kept in optionsOf(item, record) ? kept : undefined;
    });
    step = inSteps ? answers.findIndex((answer) => answer === undefined) : 0;
    // `findIndex` gives -1 when nothing is open, and a finished game goes straight to its end.
    if (step < 0) step = items.length;
    report();
  }

  function startAgain() {
    // The memory has to be emptied first, since `start` would read the old answers back.
    for (const at of record.items.keys()) host.kept.write(at, undefined);
    start();
  }

  function report() {
    const { correct, answered, judged, total } = tally(items, answers);
    // Items without a right answer count for being done but not for the score: of 3 items with one
    // such, all 3 must be answered and the score is out of 2.
    host.progress({ done: answered === total, score: correct, total: judged });
    show();
  }

  function choose(at: number, option: number) {
    const item = items[at]!;
    const isJudged = item.answer !== undefined;
    // Answered options are only `aria-disabled` and can still be clicked, so this line is what
    // keeps it to one try. Items without a right answer let her choose again.
    if (isJudged && answers[at] !== undefined) return;
    answers[at] = option;
    const right = option === item.answer;
    host.kept.write(placeOf(item), option, right);
    if (isJudged) host.answer(right, placeOf(item));
    report();
    if (!inSteps) return;
    // `report` has drawn by now, and with this item answered the button to go on exists.
    card.querySelector<HTMLElement>('.apart > .act-action')!.focus({ preventScroll: true });
    if (isJudged && record.pause !== false)
      host.after(pauseAfter(verdictOn(at)!.text, record.pause), () => leave(at));
  }

  function leave(at: number) {
    // The button and the timer can both ask to leave the same item. If she went on from item 2
    // herself, `step` is 3 and the late call for 2 does nothing.
    if (step !== at) return;
    step += 1;
    show();
  }

  function verdictOn(at: number): Verdict | null {
    const [item, chosen] = [items[at]!, answers[at]];
    if (chosen === undefined) return null;
    const why = reasonFor(item, chosen);
    // Nothing to judge: the reason stands alone, without the wording for right or wrong.
    if (item.answer === undefined) return { tone: 'warning', text: why };
    const tone = toneOf(chosen === item.answer);
    const answer = optionsOf(item, record)[item.answer]!;
    return { tone, text: say(words[tone], { why, answer }) };
  }

  const listen = (text: string) =>
    html`<button type="button" class="act-action" @click=${() => speak(text)}>🔊 Ouvir</button>`;

  function question(at: number) {
    const [item, chosen] = [items[at]!, answers[at]];
    const options = optionsOf(item, record);
    const isJudged = item.answer !== undefined;
    const isOver = isJudged && chosen !== undefined;
    const gap = isOver
      ? html`<span class="act-gap right">${rich(options[item.answer!]!)}</span>`
      : html`<span class="act-gap" role="img" aria-label="lacuna">&nbsp;</span>`;
    // Before the answer no option is marked. After it the chosen one gets its tone, and after a
    // miss the right one is marked too, unless `showRight` is `false`.
    const mark = (option: number) => {
      if (!isOver) return '';
      if (option === chosen) return toneOf(option === item.answer);
      return option === item.answer && record.showRight !== false ? 'right' : '';
    };
    /** "❌ Falso ✓" would contradict itself. */
    const labelOf = (option: number) =>
      isOver ? options[option]!.replace(/^[✅❌] /u, '') : options[option]!;
    /** Two fit beside each other on a phone. */
    const short =
      !record.letters && options.every((text) => text.length <= 18 && !/\S{14}/.test(text));
    return html`<div class="act-item" data-item=${placeOf(item)}>
      <div tabindex="-1" ?data-next=${inSteps}>
        ${words.label ? html`<p class="act-note">${say(words.label, { n: at + 1 })}</p>` : nothing}
        <p class="choice-text">${withGaps(item.text, () => gap)}</p>
        ${item.hint ? html`<p class="act-note">${rich(item.hint)}</p>` : nothing}
        ${item.spoken ? listen(item.spoken) : nothing}
      </div>
      <div class="choice-options ${short ? 'short' : ''}">
        ${orders[at]!.map(
          (option, place) =>
            html`<button
              type="button"
              class="act-option ${mark(option)}"
              data-option=${option}
              aria-pressed=${isJudged ? nothing : option === chosen}
              aria-disabled=${isOver}
              @click=${() => choose(at, option)}
            >
              ${record.letters ? `${'ABCDEF'[place]}) ` : ''}${rich(labelOf(option))}
            </button>`,
        )}
      </div>
      ${verdict(verdictOn(at))}
    </div>`;
  }

  function end() {
    const [, emoji, text] = bandOf(record.bands ?? medals, tally(items, answers).percent);
    return html`<div class="choice-end" tabindex="-1" data-next>
      <span aria-hidden="true">${emoji}</span>
      <b>${say(words.end)}</b>
      ${text ? html`<p>${say(text)}</p>` : nothing} ${action('🔄 Jogar novamente', startAgain)}
    </div>`;
  }

  // An item without a right answer keeps the mark `now` once answered, as it has no tone to show.
  const markOf = ({ answer }: ChoiceItem, at: number) => {
    if (answers[at] === undefined) return at === step ? 'now' : '';
    return answer === undefined ? 'now' : toneOf(answers[at] === answer);
  };

  function show() {
    const score = words.score
      ? html`<p class="act-note choice-score">${say(words.score)}</p>`
      : nothing;
    if (!inSteps) return draw(card, [items.map((_, at) => question(at)), score]);
    // Fixed for this drawing, so its button leaves the item that it was drawn for. At the end
    // `answers[at]` is undefined, which also removes that button.
    const at = step;
    // `keyed` builds new elements for each step instead of reusing those of the question before.
    draw(
      card,
      html`${marks(items.map(markOf))} ${at < items.length ? keyed(at, question(at)) : end()}
        <div class="act-row apart">
          ${score}
          ${answers[at] === undefined ? nothing : action('Continuar →', () => leave(at), true)}
        </div>`,
    );
  }

  start();
});
