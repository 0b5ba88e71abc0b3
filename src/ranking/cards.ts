// One student of the ranking: standing in the strip, or as a line of the whole list.
import { html, nothing } from 'lit-html';
import { avatar, levelFrameSrc } from '../frame/avatar.ts';
import { readerOfDevice } from '../people/reader.ts';
import { getNivelInfo, getNivelInk } from '../results/levels.ts';
import { profileAddress, rankedLevel, shortName, type RankingRow } from './rules.ts';

/**
 * The reader is asked for once, when the module loads; each card compares its row's id with this
 * one value to earn `rk-mine`.
 */
const reader = readerOfDevice();

export const status = (text: string) => html`<p class="rk-status">${text}</p>`;

/** A link where the person has a profile. */
export function personCard(row: RankingRow, classes: string, content: unknown) {
  // Null for anybody who isn't registered or has no id, and the card is then a plain block.
  // `rk-pendente` hangs on `cadastrado` alone, so a registered row without an id gets the block
  // but not that class.
  const address = profileAddress(row);
  return address
    ? html`<a class=${classes} href=${address}>${content}</a>`
    : html`<div class="${classes} ${row.cadastrado ? '' : 'rk-pendente'}">${content}</div>`;
}

/**
 * `position` counts from 1, and `full` picks the form for the whole list: the complete name
 * instead of the short one, and the class behind a dot.
 */
export function makeCard(row: RankingRow, position: number, full: boolean) {
  const level = rankedLevel(row);
  const ink = `color: ${getNivelInk(level)}`;
  // Serves both as a class and as the test for first place. Position 1 gives `top1` and the
  // trophy, while position 7 gives the class `pos5` and the text "7º".
  const top = position === 1 ? 'top1' : '';
  const grade = full ? ` · ${row.serie}` : html`<span class="rk-serie">${row.serie}</span>`;
  return personCard(
    row,
    `rk-card ${top} ${row.id === reader ? 'rk-mine' : ''}`,
    html`<span class="rk-num ${top || `pos${Math.min(position, 5)}`}"
        >${top ? '🏆' : `${position}º`}</span
      >
      <span class="rk-avatar-wrap">
        <span class="rk-avatar ${top}" style=${ink}>${avatar(row)}</span>
        ${level > 0 ? html`<img class="rk-frame-img" alt="" src=${levelFrameSrc(level)} />` : nothing}
        ${row.id ? html`<span class="presence-dot" data-uid=${row.id}></span>` : nothing}
      </span>
      <span class="rk-info">
        <span class="rk-name ${top}"
          >${full ? row.nome_completo || '—' : shortName(row.nome_completo)}</span
        >
        <span class="rk-level" style=${ink}
          >${getNivelInfo(level).nome}${row.serie ? grade : nothing}</span
        >
      </span>
      <span class="rk-pts ${top}">${row.pontos ?? 0} pts</span>`,
  );
}
