/*
 * Brings up the teacher's console in stages; missing settings or a teacher who isn't admitted end
 * it early. After admission the roster loads while the sections are prepared, and the roster view
 * and the optional feed hear of its end through onRosterLoad. Typefaces, presence, the notices'
 * section and push registration wait until that load is over, well or badly. Menu entries close
 * the drawer before they open their panel, and signing out leads back to the index page.
 */
import { tell } from '../frame/dialog.ts';
import { rememberIntro } from '../frame/intro-seen.ts';
import { bringTypefaces } from '../frame/late-typefaces.ts';
import { showOver } from '../frame/overlay.ts';
import { part } from '../frame/parts.ts';
import { signOut } from '../frame/sign-out.ts';
import { cachedRoleKey } from '../people/reader.ts';
import { registerForPush } from '../platform/push-registration.ts';
import { backendConfigured, settings } from '../platform/settings.ts';
import { local } from '../platform/store.ts';
import type { Tables } from '../platform/supabase.ts';
import { tables } from '../platform/tables.ts';
import { compareTexts } from '../school/wording.ts';
import { admitTeacher } from './access.ts';
import { openExtraActivityPanel, prepareActivities } from './activities/activities.ts';
import { openDashboard, prepareDashboard } from './dashboard/dashboard.ts';
import { prepareEditing } from './editing/editing.ts';
import type { InfractionsFeed } from './infractions-feed.ts';
import { loadMagoSection, prepareNotices } from './notices/notices.ts';
import { onClick } from './page.ts';
import { followPresence } from './roster/portrait.ts';
import { allStudents, loadStudents, onRosterLoad, readAhead } from './roster/students.ts';
import { prepareRoster, showRosterFailure, showRosterState } from './roster/view.ts';

const withoutRole =
  'Esta conta ainda não tem o papel "admin" na tabela profiles. Sem ele, os resultados dos alunos ' +
  'não aparecem e nada pode ser alterado. Peça o ajuste a quem cuida do banco de dados.';

export async function startConsole(startFeed?: (client: Tables) => InfractionsFeed): Promise<void> {
  onClick('logout-btn', doLogout);
  onClick('menu-btn', () => showOver(drawer()));
  onClick('roster-retry', () => location.reload());
  // Until the teacher is known nothing can be published, and a form must not reload the page.
  document.addEventListener('submit', (event) => event.preventDefault());

  if (!backendConfigured()) return showRosterState('Supabase nao configurado.');
  // Whoever was the teacher last time needn't wait for one answer after the other.
  if (local.readText(cachedRoleKey) === 'admin') readAhead(tables);
  // The lists' order takes the browser a while to learn: now is the time, before they are here.
  compareTexts('', '');
  // Three outcomes: false when the request failed, another falsy value when there is no teacher to
  // go on with, or the teacher. The first shows the failure line with its retry button; the second
  // ends the start without a message from here.
  const teacher = await admitTeacher(tables, settings.adminEmail).catch(() => false as const);
  if (teacher === false) return showRosterFailure();
  if (!teacher) return;
  if (teacher.lacksRole) void tell(withoutRole);

  // Started before the listeners are registered, which works because loadStudents awaits its reads
  // before it calls them. An await put between here and the last onRosterLoad could let a quick
  // load end unheard.
  const loading = loadStudents(tables);
  const feed = startFeed?.(tables);
  prepareRoster(openDashboard);
  prepareDashboard(tables, teacher.id, feed);
  prepareEditing(tables);
  prepareNotices(tables);
  prepareActivities(tables);
  offerInMenu('menu-activities', openExtraActivityPanel);
  if (feed) {
    offerInMenu('menu-guard', () => feed.openGuardPanel());
    onClick('guard-bell-btn', () => feed.openGuardPanel());
    onRosterLoad(() => feed.setStudents(allStudents));
  }
  // Failed reads become null inside loadStudents instead of rejecting, so the steps below run
  // without a fresh roster too.
  await loading;

  void bringTypefaces();
  followPresence();
  void loadMagoSection();
  const nome_completo = teacher.name || 'Administrador';
  void registerForPush({ id: teacher.id, role: 'admin', nome_completo }, 'admin');
}

const drawer = () => part<HTMLDialogElement>('ea-drawer');

function offerInMenu(id: string, open: () => void): void {
  part(id).hidden = false;
  onClick(id, () => {
    drawer().close();
    open();
  });
}

async function doLogout(): Promise<void> {
  await signOut();
  // This tab has no need of the intro film.
  rememberIntro();
  location.assign('../index.html');
}
