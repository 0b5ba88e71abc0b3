import { html, nothing } from 'lit-html';
import { draw, fill, rich, toneOf, verdict } from '../draw.ts';
import { shuffle } from '../shuffle.ts';
import { wake } from '../wake.ts';
import type { Gaps } from './record.ts';
import { fits } from './rules.ts';

const takeBackMs = 900;

wake<Gaps>('gaps', (card, { form = 'chips', items, ...record }, host) => {
  const words = { right: '✅ Correto! {why}', wrong: '❌ Tente outra opção', ...record.words };
  const rows = items.map((gap) => ({
    gap,
    offered: shuffle([gap.answer, ...(gap.wrong ?? [])]),
    tried: '',
    tries: 0,
    solved: false,
  }));
  type Row = (typeof rows)[number];

  function report() {
    const solved = rows.filter((row) => row.solved);
    const score = solved.filter(({ tries }) => tries === 1).length;
    host.progress({ done: solved.length === rows.length, score, total: rows.length });
    show();
  }

  function attempt(row: Row, word: string) {
    if (row.solved || !word.trim()) return;
    const tries = ++row.tries;
    row.tried = word;
    row.solved = fits(row.gap, word, form === 'typed');
    host.answer(row.solved);
    report();
    if (row.solved || form !== 'chips') return;
    host.after(takeBackMs, () => {
      if (row.tries !== tries) return;
      row.tried = '';
      show();
    });
  }

  function slot({ offered, tried, solved }: Row, at: number) {
    const label = `Lacuna ${at + 1}`;
    if (form === 'chips' || solved)
      return html`<span class="act-gap ${tried && toneOf(solved)}"
        >${tried || html`&nbsp;<span class="sr-only">${label}</span>`}</span
      >`;
    if (form === 'typed')
      return html`<input
        class="act-field"
        name="word"
        size="12"
        aria-label=${label}
        autocomplete="off"
        autocapitalize="none"
        spellcheck="false"
      />`;
    return html`<select class="act-field" name="word" aria-label=${label}>
      <option value="">escolha…</option>
      ${offered.map((word) => html`<option value=${word}>${word}</option>`)}
    </select>`;
  }

  const chips = (row: Row) =>
    row.offered.map(
      (word) =>
        html`<button
          type="button"
          class="act-option ${word === row.tried ? toneOf(row.solved) : ''}"
          aria-disabled=${row.solved}
          @click=${() => attempt(row, word)}
        >
          ${word}
        </button>`,
    );

  function sentence(row: Row, at: number) {
    const [before, after] = row.gap.text.split('___');
    const tone = toneOf(row.solved);
    const submit = (event: Event) => {
      event.preventDefault();
      attempt(row, String(new FormData(event.target as HTMLFormElement).get('word') ?? ''));
    };
    const check = html`<button
      class="act-action"
      ?data-next=${row === rows.find(({ solved }) => !solved)}
    >
      Verificar
    </button>`;
    return html`<form class="act-item" @submit=${submit}>
      <p>${rich(before!)}${slot(row, at)}${rich(after!)}</p>
      <div class="act-row" ?hidden=${form !== 'chips' && row.solved}>
        ${form === 'chips' ? chips(row) : row.solved ? nothing : check}
      </div>
      ${verdict(row.tried !== '' && { tone, text: fill(words[tone], { why: row.gap.why ?? '' }) })}
    </form>`;
  }

  const show = () => draw(card, rows.map(sentence));
  report();
});
