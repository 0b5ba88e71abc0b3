/*
 * Runs a sorting game on a printed card: the items lie shuffled in a pool, a tap picks one up and
 * a tap in a zone puts it down. The state lives in the closure, mostly as fields of the items; the
 * handlers change it and then have `show` draw the whole card anew. `check` decides when a
 * placement is judged: at once in `place`, or in `judge` when it is `end`. Results reach the host
 * through `answer` and `report`.
 */
import { html, nothing } from 'lit-html';
import { last } from '../../../platform/lists.ts';
import { closing } from '../closing.ts';
import { action, draw, fill, rich, toneOf, verdict, type Verdict } from '../draw.ts';
import { shuffle } from '../shuffle.ts';
import { wake } from '../wake.ts';
import type { Sort, Zone } from './record.ts';

/**
 * `home` and `placed` hold the zone objects themselves and are compared by identity, so a copied
 * zone would match nothing. Without `placed` the item is in the pool.
 */
interface Item {
  text: string;
  home: Zone;
  placed?: Zone;
  judged?: boolean;
  /** It was put into a wrong zone and came back. */
  missed?: boolean;
}

wake<Sort>('sort', (card, { zones, check = 'each', ...record }, host) => {
  const says = record.says ?? { right: 'fica em: {zone}', wrong: 'fica em: {zone}' };
  const words = {
    empty: '⚠️ Mova pelo menos um item antes de verificar!',
    open: '',
    picked: '',
    right: '✅ Perfeito! Todos os {total} itens classificados corretamente!',
    wrong: '❌ {correct} de {placed} corretos. Itens em vermelho estão na categoria errada!',
    ...record.words,
  };
  let items: Item[] = [];
  let selected: Item | undefined;
  /** A zone was below the screen when she picked. */
  let zonesAreAway = false;
  let said: Verdict | undefined;

  /** An item that is a quotation has its marks already. */
  const quoted = ({ text }: Item) => (/^[“"]/.test(text) ? text : `"${text}"`);

  // An item that was once sent back no longer counts as correct: of 4 items with one missed, a
  // finished game scores 3 and is no win for the host.
  const tally = () => ({
    correct: items.filter(({ home, placed, missed }) => home === placed && !missed).length,
    placed: items.filter(({ placed }) => placed).length,
    missing: items.filter(({ placed }) => !placed).length,
    total: items.length,
  });

  function start() {
    host.restart();
    items = shuffle(zones.flatMap((home) => home.items.map((text) => ({ text, home }))));
    selected = said = undefined;
    report(false);
  }

  function report(done: boolean) {
    host.progress({ done, score: tally().correct, total: items.length });
    show();
  }

  function select(item: Item) {
    selected = item === selected ? undefined : item;
    if (words.picked) said = selected && { tone: 'warning', text: words.picked };
    const { bottom } = last(card.querySelectorAll('.sort-label'))!.getBoundingClientRect();
    // In a window 800 high, a last label ending below 680 counts as away. Changing to another item
    // keeps the flag; putting the item down clears it.
    zonesAreAway = Boolean(selected) && (zonesAreAway || bottom > innerHeight * 0.85);
    show();
  }

  function place(zone: Zone) {
    const item = selected;
    if (!item) return;
    selected = undefined;
    zonesAreAway = false;
    const right = item.home === zone;
    // The item was never given a `placed`, so the next drawing shows it in the pool again.
    if (check === 'again' && !right) return sendBack(item);
    item.placed = zone;
    if (check === 'end') return show();
    const ending = fill(says[toneOf(right)], { zone: item.home.label });
    item.judged = true;
    // Read from `record.words`, since the default `right` in `words` speaks of totals. `placed` is
    // set by now, so the last item finds nothing missing and gets `right`.
    const again = tally().missing ? record.words?.placed : record.words?.right;
    const own = check === 'again' ? again : item.home.says?.[toneOf(right)];
    said = {
      tone: toneOf(right),
      text: own
        ? fill(own, { item: item.text })
        : `${right ? '✅ Correto!' : '❌ Quase lá!'} ${quoted(item)} ${ending}.`,
    };
    // Comes before `report`: the host's line for a win uses the count that `answer` raises.
    host.answer(right);
    report(tally().placed === items.length);
  }

  function sendBack(item: Item) {
    item.missed = true;
    const text = record.words?.wrong ?? `❌ ${quoted(item)} não fica aí. Tente outro grupo.`;
    said = { tone: 'wrong', text };
    host.answer(false);
    show();
  }

  /** With an item in her hand, a tap anywhere in a zone means the zone. */
  function takeBack(item: Item) {
    if (selected || check !== 'end') return;
    item.placed = item.judged = undefined;
    show();
  }

  function judge() {
    const counts = tally();
    const won = counts.correct === counts.total;
    const { bands } = record;
    for (const item of items) item.judged = Boolean(item.placed);
    // While all that she placed is right, a line about the placed items would speak of red ones.
    const soFar =
      !bands && counts.correct === counts.placed && words.wrong.includes('{placed}')
        ? '✅ {correct} de {placed} corretos até aqui. Continue!'
        : '';
    // With 2 of 4 placed and both right, `soFar` speaks unless the record has its own `open`. With
    // one of them wrong `soFar` is empty, and `closing` takes over.
    const asks = counts.missing > 0 && (words.open || (counts.placed ? soFar : words.empty));
    said = asks ? { tone: 'warning', text: fill(asks, counts) } : closing({ bands, words }, counts);
    if (won) host.answer(true);
    report(won);
  }

  const inPool = (item: Item) =>
    html`<button
      type="button"
      class="act-option"
      data-home=${zones.indexOf(item.home)}
      aria-pressed=${item === selected}
      @click=${() => select(item)}
    >
      ${rich(item.text)}
    </button>`;

  // It is `aria-disabled`, not `disabled`, because the tap must still bubble to the zone, where
  // `place` puts down the item she holds.
  const inZone = (item: Item) =>
    html`<button
      type="button"
      class="act-option ${item.judged ? toneOf(item.home === item.placed) : ''}"
      aria-disabled=${check !== 'end'}
      @click=${() => takeBack(item)}
    >
      ${rich(item.text)}
    </button>`;

  function show() {
    const pool = items.filter(({ placed }) => !placed);
    draw(
      card,
      html`<div class="sort-field">
          <div class="act-row sort-pool" ?hidden=${pool.length === 0}>${pool.map(inPool)}</div>
          <div class="sort-zones ${selected ? 'ready' : ''} ${zonesAreAway ? 'away' : ''}">
            ${zones.map(
              (zone) =>
                html`<div class="sort-zone" @click=${() => place(zone)}>
                  <button type="button" class="sort-label">${zone.emoji} ${zone.label}</button>
                  ${items.filter(({ placed }) => placed === zone).map(inZone)}
                </div>`,
            )}
          </div>
        </div>
        ${verdict(said)}
        <div class="act-row">
          ${check === 'end' ? action('Verificar', judge, true) : nothing}
          ${action('🔄 Reiniciar', start)}
        </div>`,
    );
  }

  start();
});
