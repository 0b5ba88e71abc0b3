/*
 * Lets a group pick options and tick items, and keeps them on the device. It works in two ways:
 * without `diary` there is one plan, restored at the start and overwritten by each save; with
 * `diary` the form starts empty and each save adds a dated entry to a list. The handlers change
 * `chosen`, `ticked` or `said` and then call `show`, which redraws the card from them. Only `save`
 * writes the pupil's answers to storage.
 */
import { html, nothing } from 'lit-html';
import { action, draw, fill, rich, verdict, type Verdict } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { kept, loadBookData, saveBookData } from '#book/memory.ts';
import type { Choices, Planner, Ticks } from './record.ts';

/**
 * The values are `unknown` because a plan read back from the device may have been written with
 * other options, or be damaged.
 */
type Plan = Record<string, unknown>;

wake<Planner>('planner', (card, { choices, ticks, key, diary, saved }, host) => {
  const names = Object.keys(choices);
  // A name without an entry is a choice still open.
  const chosen: Record<string, string> = {};
  let ticked: readonly string[] = [];
  let said: Verdict | undefined;

  // The diary has a name of its own on the device. Only the book's memory is cleared for the next
  // pupil, so a diary that it doesn't know of is somebody else's.
  if (diary && !loadBookData(key)) kept.remove(key);
  // Must follow the clearing above, or the previous pupil's entries would be read. The newest day
  // comes first.
  let days = diary ? list(kept.read(key)) : [];
  if (!diary) restore(loadBookData<Plan>(key));

  // Takes over only what the record still offers. A stored option or item whose wording has since
  // changed is dropped and shows as not chosen.
  function restore(plan: Plan | null) {
    for (const name of names) {
      const option = choices[name]!.options.find((one) => one === plan?.[name]);
      if (option) chosen[name] = option;
    }
    const before = list(plan?.checklist);
    // Filtering the record's items, and not the stored list, keeps their order and removes
    // duplicates and unknown entries.
    ticked = ticks?.items.filter((item) => before.includes(item)) ?? [];
  }

  function save() {
    // Finds the first open choice in the order of the record, so the warning names one at a time,
    // from the top.
    const open = names.find((name) => !chosen[name]);
    // Only a diary insists on complete choices, since its entries can't be edited here later. A
    // single plan may be saved half filled and finished another day.
    if (diary && open) {
      said = { tone: 'warning', text: `⚠️ Falta escolher: ${choices[open]!.label}.` };
      return show();
    }
    // Both ways answer whether the write succeeded; a full device gives false, and the pupil is
    // told to copy the plan by hand.
    const isKept = diary ? saveDay(diary.last) : saveBookData(key, plan());
    said = isKept
      ? { tone: 'right', text: saved }
      : { tone: 'wrong', text: 'O aparelho está cheio: não deu para salvar. Copie no caderno.' };
    // A failed save reports `done: false`, so progress never claims something that wasn't stored.
    host.progress({ done: isKept, score: 0, total: 0 });
    show();
  }

  // An open choice is stored as an empty string, which `restore` treats as not chosen. `checklist`
  // is left out altogether when the record has no ticks.
  const plan = (): Plan => ({
    ...Object.fromEntries(names.map((name) => [name, chosen[name] ?? ''])),
    ...(ticks && { checklist: ticked }),
  });

  // Puts today's entry in front and cuts the list to `last`: with a limit of 7 and 7 days kept,
  // the oldest falls out. Two saves on one day make two entries.
  function saveDay(last: number): boolean {
    const date = new Date().toLocaleDateString('pt-BR');
    const next = [{ date, ...plan() }, ...days].slice(0, last);
    // The mark in the book's memory goes first, because at the next start a diary without it is
    // taken for somebody else's and removed. If the mark can't be written, the diary isn't
    // touched.
    if (!saveBookData(key, true) || !kept.write(key, next)) return false;
    // Changed only after both writes, so the days on screen are the ones stored.
    days = next;
    return true;
  }

  function choose(name: string, option: string) {
    chosen[name] = option;
    // The last message spoke of the plan before this change, so it must not stay beside the new
    // one.
    said = undefined;
    show();
  }

  function tick(item: string) {
    const { items } = ticks!;
    // Flips one item and leaves the others: `!==` acts as an exclusive or. With items A, B, C and
    // A ticked, ticking C gives A, C; ticking it again gives A. The result follows the order of
    // the items, not that of the clicks.
    ticked = items.filter((one) => ticked.includes(one) !== (one === item));
    said = undefined;
    show();
  }

  // Pressing another option replaces the first, and pressing the same one again changes nothing,
  // so a choice can't be undone, only swapped.
  const choicesView = ([name, { label, options }]: [string, Choices]) =>
    html`<div class="planner-group" role="group" aria-label=${label}>
      <b>${label}</b>
      <div class="act-row">
        ${options.map(
          (option) =>
            html`<button
              type="button"
              class="act-option"
              aria-pressed=${chosen[name] === option}
              @click=${() => choose(name, option)}
            >
              ${option}
            </button>`,
        )}
      </div>
    </div>`;

  const ticksView = ({ label, items, says }: Ticks) => {
    // The first row reached wins, so `says` must go from the highest threshold to the lowest and
    // end with 0, or a low count finds no row and the index throws. With rows 6, 4, 2, 0, three
    // ticks give the row for 2.
    const line = says.find(([from]) => ticked.length >= from)![1];
    return html`<div class="planner-group" role="group" aria-label=${label}>
        <b>${label}</b>
        ${items.map(
          (item) =>
            html`<label class="planner-tick">
              <input
                type="checkbox"
                .checked=${ticked.includes(item)}
                @change=${() => tick(item)}
              />
              <span>${item}</span>
            </label>`,
        )}
      </div>
      <p class="act-note" role="status">
        ${fill(line, { done: ticked.length, total: items.length })}
      </p>`;
  };

  // Each past day fills the same `diary.line`, which can name `date` and any of the choices. The
  // list stays away until there is a first entry.
  const show = () =>
    draw(
      card,
      html`${Object.entries(choices).map(choicesView)} ${ticks ? ticksView(ticks) : nothing}
        <div class="act-row">${action('💾 Salvar', save, true)}</div>
        ${verdict(said)}
        ${
          diary && days.length
            ? html`<div class="planner-days">
                <b>${diary.title}</b>
                ${days.map((day) => html`<p>${rich(fill(diary.line, day as Record<string, string>))}</p>`)}
              </div>`
            : nothing
        }`,
    );

  // Comes last because `show` is a constant, unusable before its definition, and because the
  // stored plan must be restored before the first draw.
  show();
});

/** What lies on a device may be anything. */
function list(value: unknown): unknown[] {
  // Anything but an array counts as empty, and null or empty entries are dropped, so callers can
  // go through the result without checking for gaps.
  return Array.isArray(value) ? value.filter(Boolean) : [];
}
