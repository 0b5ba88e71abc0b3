/*
 * Plays sentences with gaps that are tapped, chosen from a list or typed. Each sentence is a group
 * of its own, or all of them form one group when they are checked together. The slots hold the
 * words and are the state from which everything is drawn: an input changes them, `attempt` has
 * them judged, kept and reported, and `show` draws the whole board anew. Words kept from an
 * earlier visit pass through the same judging before the first drawing.
 */
import { html, nothing } from 'lit-html';
import {
  action,
  draw,
  fill,
  rich,
  showAnswer,
  toneOf,
  verdict,
  withGaps,
  type Verdict,
} from '../draw.ts';
import { shuffle } from '../shuffle.ts';
import { wake } from '../wake.ts';
import { answersOf, type Gap, type Gaps } from './record.ts';
import { fits, isNumber } from './rules.ts';

/**
 * How long wrong chips stay in their gaps before they are taken out again.
 */
const takeBackMs = 900;

/**
 * One gap on the board. Rows and groups hold the same slot objects, so a word set through one is
 * seen through the other.
 */
interface Slot {
  gap: Gap;
  /** Which of the sentence's gaps it is, and which of the activity's. */
  place: number;
  /**
   * Counts through all sentences and is the key of the kept word. Putting a gap in front of others
   * shifts their kept words.
   */
  item: number;
  /**
   * The text as shown, so 21.5 is "21,5" here.
   */
  answer: string;
  word: string;
}

/** Sentences that are checked together. */
interface Group {
  /**
   * `offered` is mixed once, at the start; mixing while drawing would move the words at each tap.
   */
  rows: readonly { gap: Gap; slots: readonly Slot[]; offered: readonly string[] }[];
  slots: readonly Slot[];
  tries: number;
  /** The rows that were right at the first try. */
  score: number;
  said?: Verdict;
  /**
   * Set when all is right or the answer was told. From then on taps do nothing and fields are
   * drawn as plain text.
   */
  over: boolean;
}

wake<Gaps>('gaps', (card, { form = 'chips', check = 'each', items, ...record }, host) => {
  const together = check === 'end';
  const { options = [], within, accents } = record;
  const words = {
    right: together ? '✅ Perfeito! Todas as {total} lacunas estão certas.' : '✅ Correto! {why}',
    wrong: together ? 'Você acertou {correct} de {total}.' : '❌ Tente outra opção',
    eachRight: '',
    eachWrong: '',
    open: '⚠️ Preencha todas as lacunas.',
    told: 'Resposta: **{answer}**',
    choose: 'escolha…',
    allRight: '',
    ...record.words,
  };

  // Runs on across the sentences: two gaps and then one give the items 0 and 1, then 2.
  let count = 0;
  const rows = items.map((gap) => {
    const slots = answersOf(gap).map((answer, place): Slot => {
      const item = count++;
      return { gap, place, item, answer, word: String(host.kept.read(item) ?? '') };
    });
    // The set below drops words that are both an answer and an option: "família", "comunidade" and
    // "escola" as answers beside four options that include them leave four words, not seven.
    const offered = [...slots.map(({ answer }) => answer), ...options, ...(gap.wrong ?? [])];
    return { gap, slots, offered: shuffle([...new Set(offered)]) };
  });
  const groups = (together ? [rows] : rows.map((row) => [row])).map((some): Group => {
    const slots = some.flatMap((row) => row.slots);
    return { rows: some, slots, tries: 0, score: 0, over: false };
  });

  const isRight = ({ gap, place, word }: Slot) =>
    fits(gap, place, word, { typed: form === 'typed', within, accents });
  // Text that is no number, such as "doze" where 60 is due, counts as open: it brings the request
  // to fill the gaps and costs no try.
  const isOpen = ({ gap, word }: Slot) =>
    !word.trim() || (typeof gap.answer === 'number' && !isNumber(word));
  const answerOf = ({ slots }: Group) => slots.map(({ answer }) => answer).join(', ');

  // Changes only the group and neither keeps, reports nor draws, which is why kept words can be
  // judged with it at the start.
  function judge(group: Group) {
    const { slots } = group;
    group.tries += 1;
    // Fixed at the first try. Later tries may end the group but leave its score alone.
    if (group.tries === 1)
      group.score = group.rows.filter((row) => row.slots.every(isRight)).length;
    group.over = slots.every(isRight);
    // Puts the accents back into what was accepted without them. It comes before `typed` is read
    // and before `attempt` keeps the words, so both get the full spelling.
    if (group.over && accents === false) for (const slot of slots) slot.word = slot.answer;
    // A group that is checked alone has exactly one row, so its reason is that of the first.
    const why = together ? '' : (group.rows[0]!.gap.why ?? '');
    const counts = { correct: slots.filter(isRight).length, total: slots.length };
    const typed = slots.map(({ word }) => word.trim()).join(', ');
    const tone = toneOf(group.over);
    const text = fill(words[tone], { ...counts, why, answer: answerOf(group), typed });
    group.said = { tone, text };
  }

  function attempt(group: Group) {
    if (group.slots.some(isOpen)) {
      group.said = { tone: 'warning', text: words.open };
      return show();
    }
    judge(group);
    // Wrong words are kept too. The key here is the number of the gap, while `host.answer` gets
    // the number of the group.
    for (const slot of group.slots) host.kept.write(slot.item, slot.word, isRight(slot));
    host.answer(group.over, groups.indexOf(group));
    report();
    if (group.over || form !== 'chips') return;
    const { said } = group;
    // Each verdict is a new object, so comparing it by identity tells whether this one still
    // stands. A tap within the 900 ms clears or replaces it, and the old timer must not empty the
    // new words.
    host.after(takeBackMs, () => {
      // She may have gone on by herself.
      if (group.said !== said) return;
      takeBack(group);
      show();
    });
  }

  function takeBack({ slots }: Group) {
    for (const slot of slots) if (!isRight(slot)) slot.word = '';
  }

  /** Fills the next gap, or empties the one that has the word; the last one asks for the verdict. */
  function tap(group: Group, word: string) {
    if (group.over) return;
    // Wrong words go first, which frees a gap for the tapped word. Without this all gaps could be
    // full and no next one be found. Right words stay.
    if (group.said) takeBack(group);
    group.said = undefined;
    const taken = group.slots.find((slot) => slot.word === word);
    const next = taken ?? group.slots.find((slot) => !slot.word)!;
    next.word = taken ? '' : word;
    if (group.slots.every((slot) => slot.word)) attempt(group);
    else show();
  }

  /** She asked for it: it earns nothing and isn't kept. */
  function tell(group: Group) {
    // All slots now hold their answers, so the drawing marks them as right; only the tone
    // `warning` tells this end from a found one.
    for (const slot of group.slots) slot.word = slot.answer;
    group.over = true;
    group.said = { tone: 'warning', text: fill(words.told, { answer: answerOf(group) }) };
    report();
  }

  function slotView(slot: Slot, { over, said }: Group) {
    const label = `Lacuna ${slot.item + 1}`;
    // Nothing is marked under a warning, since that means the words were not judged.
    const isJudged = said && said.tone !== 'warning' && slot.word;
    const mark = over ? 'right' : isJudged ? toneOf(isRight(slot)) : '';
    if (form === 'chips' || over)
      return html`<span class="act-gap ${mark}"
        >${slot.word || html`&nbsp;<span class="sr-only">${label}</span>`}</span
      >`;
    if (form === 'typed')
      return html`<input
        class="act-field ${mark}"
        name="word"
        size=${typeof slot.gap.answer === 'number' ? 6 : 12}
        inputmode=${typeof slot.gap.answer === 'number' ? 'decimal' : nothing}
        .value=${slot.word}
        aria-label=${label}
        autocomplete="off"
        autocapitalize="none"
        spellcheck="false"
      />`;
    return html`<select class="act-field ${mark}" name="word" aria-label=${label}>
      <option value="">${words.choose}</option>
      ${rows
        .find(({ gap }) => gap === slot.gap)!
        .offered.map(
          (word) => html`<option value=${word} ?selected=${word === slot.word}>${word}</option>`,
        )}
    </select>`;
  }

  /** What is said of one sentence among those that are checked together. */
  function lineOf({ gap, slots }: Group['rows'][number], { rows, said }: Group) {
    const line = slots.every(isRight) ? words.eachRight : words.eachWrong;
    if (!together || !line || !said || said.tone === 'warning') return nothing;
    // Sentences are numbered from 1 within the group.
    const n = rows.findIndex((row) => row.gap === gap) + 1;
    const answer = answersOf(gap).join(', ');
    return html`<p class="act-note">${rich(fill(line, { n, answer, why: gap.why ?? '' }))}</p>`;
  }

  function sentence(row: Group['rows'][number], group: Group) {
    const { gap, slots, offered } = row;
    const chip = (word: string) => {
      // A chip is coloured only while its word is in a gap and something has been said. Once the
      // wrong words are taken back, their chips are plain again.
      const slot = slots.find((one) => one.word === word);
      return html`<button
        type="button"
        class="act-option ${slot && group.said ? toneOf(isRight(slot)) : ''}"
        aria-disabled=${group.over}
        @click=${() => tap(group, word)}
      >
        ${word}
      </button>`;
    };
    return html`<p class="gaps-text">
        ${withGaps(gap.text, (at) => [slotView(slots[at]!, group), gap.unit ? ` ${gap.unit}` : ''])}
      </p>
      ${gap.hint ? html`<p class="act-note">${rich(gap.hint)}</p>` : nothing} ${lineOf(row, group)}
      ${form === 'chips' ? html`<div class="act-row">${offered.map(chip)}</div>` : nothing}`;
  }

  function groupView(group: Group) {
    const submit = (event: Event) => {
      // Without it the browser would send the form and load the page anew.
      event.preventDefault();
      // The fields come in the order of the page, which is the order of the slots. That is why
      // inputs and lists all share the name "word".
      const typed = new FormData(event.target as HTMLFormElement).getAll('word');
      group.slots.forEach((slot, at) => (slot.word = String(typed[at] ?? '')));
      attempt(group);
      showAnswer(event.target as Element);
    };
    // When a solved group loses its button, `draw` moves the keyboard to the button of the first
    // group still open.
    const isNext = group === groups.find(({ over }) => !over);
    return html`<form class="act-item" @submit=${submit}>
      ${group.rows.map((row) => sentence(row, group))}
      ${
        form === 'chips' || group.over
          ? nothing
          : html`<div class="act-row">
              <button class="act-action" ?data-next=${isNext}>Verificar</button>
              ${group.tries ? action('Ver a resposta', () => tell(group)) : nothing}
            </div>`
      }
      ${verdict(group.said)}
    </form>`;
  }

  function report() {
    const done = groups.every(({ over }) => over);
    // A group's score counts once it is over, so a first try with two of three rows right adds
    // nothing until the rest is settled.
    const score = groups.reduce((sum, group) => sum + (group.over ? group.score : 0), 0);
    host.progress({ done, score, total: items.length });
    show();
  }

  // A told answer leaves the tone `warning`, so one of them is enough to withhold the closing
  // line.
  const isWon = () => groups.every(({ over, said }) => over && said?.tone === 'right');
  const end = () =>
    words.allRight ? verdict(isWon() && { tone: 'right', text: words.allRight }) : nothing;
  const show = () => draw(card, [groups.map(groupView), end()]);

  // Only groups whose gaps are all filled are judged; the others start without a verdict. This has
  // to stay below `show`, a constant that `report` calls and that can't be used before its line
  // has run.
  for (const group of groups) if (!group.slots.some(isOpen)) judge(group);
  report();
});
