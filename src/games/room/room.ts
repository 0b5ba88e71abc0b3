// Wakes the room: its buttons, the player's name, the lists of best scores.
import { html, nothing, render } from 'lit-html';
import { avatar } from '../../frame/avatar.ts';
import { part } from '../../frame/parts.ts';
import { enrichSessionIdentity, readLocalIdentity } from '../../people/reader.ts';
import { readStoredAlunoSession } from '../../people/student.ts';
import { backendConfigured } from '../../platform/settings.ts';
import { unreachedText } from '../../platform/unreached.ts';
import { wordsOf } from '../../school/wording.ts';
import { maySeeNames, readBestScores, type Standing } from '../scores.ts';
import { GAMES, type GameEntry } from './catalogue.ts';
import { openGameUrl } from './open.ts';

/**
 * Indexed by place, counted from zero, as is `metals`: place 0 gets 🥇 and "gold-row", while place
 * 3 finds neither and shows the number 4.
 */
const medals = ['🥇', '🥈', '🥉'];
const metals = ['gold-row', 'silver-row', 'bronze-row'];

/**
 * Greets with the first word of the name alone, in both places at once. It may run again when a
 * better name is known, as it replaces the text.
 */
function setGamePlayerDisplay(name: string): void {
  for (const place of document.querySelectorAll('#games-status-name, #games-hero-name'))
    place.textContent = wordsOf(name)[0] ?? 'Visitante';
}

/**
 * For a reader who may not see names the row holds a score without `profiles`. Spreading that is
 * harmless, the name becomes "???" and the class is left out.
 */
function row({ score, profiles }: Standing, place: number) {
  const face = { ...profiles, nome_completo: wordsOf(profiles?.nome_completo)[0] };
  return html`<li class="score-row ${metals[place] ?? ''}">
    <span class="score-place">${medals[place] ?? place + 1}</span>
    <span class="score-face">${avatar(face)}</span>
    <span>
      <strong>${profiles?.nome_completo || '???'}</strong>
      ${profiles?.serie ? html`<small>${profiles.serie}</small>` : nothing}
    </span>
    <span class="score-points">${score.toLocaleString('pt-BR')}</span>
  </li>`;
}

/**
 * Null and an empty list differ here: null means that the scores couldn't be read, an empty list
 * that nobody has one yet. The hint to sign in stands only under a list that has rows.
 */
async function ranking({ id, icon, name }: GameEntry) {
  const standings = await readBestScores(id, 10);
  const nameless = html`<p class="games-soft">
    <a href="/auth/login.html">Entre</a> para ver os nomes.
  </p>`;
  return html`<div class="games-panel">
    <h2>${icon} Ranking — ${name}</h2>
    ${
      standings?.length
        ? html`<ol>
              ${standings.map(row)}
            </ol>
            ${maySeeNames() ? nothing : nameless}`
        : html`<p class="games-soft">
            ${standings ? 'Nenhum aventureiro registrado ainda' : unreachedText}
          </p>`
    }
  </div>`;
}

// One listener serves all cards, and `closest` climbs from an icon or text inside a button to the
// button itself. A click elsewhere finds no id, hence no game, and `openGameUrl` returns at once.
part('games-grid').addEventListener('click', ({ target }) => {
  const control = (target as Element).closest<HTMLElement>('[data-open-game-id]');
  void openGameUrl(GAMES.find(({ id }) => id === control?.dataset.openGameId));
});

const name = readStoredAlunoSession()?.nome_completo ?? '';
setGamePlayerDisplay(name);
if (backendConfigured()) {
  // `name` comes last so that the stored student's name wins over the one in the local identity.
  void enrichSessionIdentity({ ...readLocalIdentity(), name }).then((reader) =>
    setGamePlayerDisplay(reader.name),
  );
  // `Promise.all` keeps the catalogue's order, whichever answer comes first, and the blocks are
  // drawn together.
  void Promise.all(GAMES.filter((game) => game.ranking !== false).map(ranking)).then((blocks) =>
    render(blocks, part('rankings-section')),
  );
}
