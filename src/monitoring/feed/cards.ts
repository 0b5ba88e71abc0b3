// The feed's cards: a class group's day, a student in it, one of her events.
import { html, nothing } from 'lit-html';
import { live } from 'lit-html/directives/live.js';
import { repeat } from 'lit-html/directives/repeat.js';
import { formatDate, formatSeconds } from '../../school/wording.ts';
import type { Decision } from './decisions.ts';
import { studentsOf, type Pile } from './grouping.ts';
import { classOf, joined, type FeedEvent } from './rows.ts';

/**
 * What a card may ask of the view that draws it. The cards keep no state of their own: a typed
 * remark lives in notes, so it outlasts a redraw and also a row that leaves the list for a while.
 */
export interface Hands {
  /** What she has typed and not yet used, by row. */
  notes: Map<string, string>;
  decideOne(decision: Decision, id: string): void;
  decideBlock(decision: Decision, ids: string[]): void;
}

const button = (label: string, shown: unknown, press: () => void) =>
  shown
    ? html`<button type="button" class="button-plain" @click=${press}>${label}</button>`
    : nothing;

const remark = (label: string, text?: string | null) =>
  text ? html`<p class="remark">${label}: ${text}</p>` : nothing;

/**
 * A row that is both saved and discarded is drawn as saved and gets no field or buttons. With one
 * of the two marks it keeps the button for the other, so a discarded event can still be saved, and
 * a saved one discarded.
 */
function eventRow({ row, time, eventLabel, detail }: FeedEvent, { notes, decideOne }: Hands) {
  const { id, descartado_professor: discarded, registrado_relatorio: saved } = row;
  const state = saved ? 'saved' : discarded ? 'discarded' : 'pending';
  // Typing changes notes without a redraw, so the value lit last wrote falls behind the field.
  // live compares with the field itself; without it, dropping a note after a decision could leave
  // the old text standing there.
  const actions = () =>
    html`<div class="row">
      <input
        maxlength="120"
        placeholder="Observacao opcional"
        aria-label="Observacao opcional"
        .value=${live(notes.get(id) ?? '')}
        @input=${({ target }: Event) => notes.set(id, (target as HTMLInputElement).value)}
      />
      ${button('Salvar no registro', !saved, () => decideOne('save', id))}
      ${button('Descartar', !discarded, () => decideOne('discard', id))}
    </div>`;
  return html`<li class="guard-event ${state}" data-id=${id}>
    <h5>${formatSeconds(time)} · ${eventLabel}</h5>
    <p>${detail}</p>
    ${remark('Obs professor', row.observacao_professor)}
    ${remark('Registro', row.observacao_registro)} ${saved && discarded ? nothing : actions()}
  </li>`;
}

/** Its buttons decide about all of her events that the filters let through, drawn yet or not. */
function studentBlock({ first, events }: Pile, drawn: FeedEvent[], hands: Hands) {
  const offer = (label: string, decision: Decision, done: keyof FeedEvent['row']) => {
    // A null or absent mark counts as not done. Of three events, one saved, one discarded and one
    // untouched, saving takes two and discarding takes two, since each button looks at its own
    // column.
    const ids = events.filter(({ row }) => !row[done]).map(({ row }) => row.id);
    return button(label, ids.length, () => hands.decideBlock(decision, ids));
  };
  return html`<section class="guard-student">
    <header class="row">
      <div>
        <h4>${first.studentName}</h4>
        <small>${classOf(first.row)}</small>
      </div>
      ${offer('Salvar dia no registro', 'save', 'registrado_relatorio')}
      ${offer('Descartar pendentes', 'discard', 'descartado_professor')}
    </header>
    <ul>
      ${repeat(
        drawn,
        ({ row }) => row.id,
        (event) => eventRow(event, hands),
      )}
    </ul>
  </section>`;
}

/** The cards of the first `most` events. */
export function bucketCards(buckets: Pile[], most: number, hands: Hands) {
  // What is left of the limit, shared by the buckets in their order. With 40 allowed and two
  // students of 25 and 30 events, the first is drawn whole and the second gets 15.
  let left = most;
  const cards: { key: string; card: unknown }[] = [];
  for (const bucket of buckets) {
    if (left <= 0) break;
    const { key, first, events } = bucket;
    const students = studentsOf(bucket);
    const blocks = students.flatMap((student) => {
      // A student's events arrive newest first and are shown oldest first, so a cut leaves out her
      // newest. That is why placeOf counts a student whole.
      const drawn = [...student.events].reverse().slice(0, left);
      left -= drawn.length;
      return drawn.length ? [{ key: student.key, block: studentBlock(student, drawn, hands) }] : [];
    });
    // These counts cover the whole bucket, including students and events that the limit has left
    // undrawn.
    const card = html`<article class="guard-bucket panel">
      <h3>${formatDate(first.time)} · ${first.schoolName}</h3>
      <p class="soft">
        ${joined(first.groupName, `${events.length} evento(s)`, `${students.length} aluno(s)`)}
      </p>
      ${repeat(
        blocks,
        ({ key }) => key,
        ({ block }) => block,
      )}
    </article>`;
    cards.push({ key, card });
  }
  return repeat(
    cards,
    ({ key }) => key,
    ({ card }) => card,
  );
}
