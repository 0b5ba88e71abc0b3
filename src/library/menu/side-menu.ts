// The ledger that slides in from the left, with what each role may open.
import { cachedRoleKey, hasAccountSession } from '../../people/reader.ts';
import { readStoredAlunoSession } from '../../people/student.ts';
import { isVisitor } from '../../people/visitor.ts';
import { local } from '../../platform/store.ts';
import { profileTarget } from '../../frame/bottom-navigation/tabs.ts';
import { openView } from '../../frame/home.ts';
import { frontWindow, putAway, showOver } from '../../frame/overlay.ts';
import { openSettingsPanel } from '../settings/panel.ts';
import { menuItems, type MenuRole } from './items.ts';
import { openSchoolSwitchModal } from './school-switch.ts';
import { readSwipe, type Point } from './swipe.ts';

const part = (id: string) => document.getElementById(id);

/**
 * The panel's class is the one record of the menu's state; without a panel the menu counts as
 * closed.
 */
const isOpen = () => part('dash-panel')?.classList.contains('open') ?? false;

function showAs(open: boolean): void {
  part('dash-panel')?.classList.toggle('open', open);
  part('dash-overlay')?.classList.toggle('show', open);
  const button = part('dash-toggle');
  button?.classList.toggle('open', open);
  button?.setAttribute('aria-expanded', String(open));
  button?.setAttribute('aria-label', open ? 'Fechar menu' : 'Abrir menu');
  const icon = part('dash-toggle-icon');
  if (icon) icon.textContent = open ? '✕' : '☰';
}

/**
 * Does nothing when the menu is already open, so showOver isn't called twice for one opening. It
 * is handed closeDash, which also resets the button and the icon.
 */
export function openDash(): void {
  const menu = part('dash');
  if (!menu || isOpen()) return;
  showAs(true);
  showOver(menu, closeDash);
}

export function closeDash(): void {
  const menu = part('dash');
  // This has to be asked before showAs, which clears the very class that isOpen reads. A second
  // call ends here and never reaches putAway.
  if (!menu || !isOpen()) return;
  showAs(false);
  putAway(menu);
}

export const toggleDash = (): void => (isOpen() ? closeDash() : openDash());

/** Shows what this role may open. */
export function _showDashItems(role: MenuRole): void {
  for (const { id, roles } of menuItems) {
    const item = part(id);
    if (item) item.style.display = roles.includes(role) ? 'flex' : 'none';
  }
  const profile = part('dash-perfil') as HTMLAnchorElement | null;
  // The link depends on both the stored student and the role. An admin without a student session
  // passes an empty id but still counts as having an account.
  const studentId = readStoredAlunoSession()?.id ?? '';
  if (profile) profile.href = profileTarget({ studentId, hasAccount: role !== 'visitor' });
}

/** What this device alone can tell, until the session is decided. */
function provisionalRole(): MenuRole | null {
  // The first match wins, so the order matters: a visitor's mark outranks a stored student, and a
  // stored student outranks a cached admin role.
  if (isVisitor()) return 'visitor';
  if (readStoredAlunoSession()) return 'aluno';
  if (local.readText(cachedRoleKey) === 'admin') return 'admin';
  // An account whose cached role isn't admin gets the student's menu, without the teacher's items.
  return hasAccountSession() ? 'aluno' : null;
}

/** The guild chat's unread messages, on its item and on the menu's button. */
export function _syncChatBadge(unread: number): void {
  const badge = part('dash-chat-badge');
  // 99 is still shown as a number; 100 becomes "99+".
  if (badge) badge.textContent = unread > 99 ? '99+' : String(unread);
  badge?.classList.toggle('show', unread > 0);
  part('dash-toggle-dot')?.classList.toggle('show', unread > 0);
}

function followSwipes(): void {
  // At touchend the lifted finger is gone from touches, so both ends are read from changedTouches.
  const place = (event: TouchEvent): Point => ({
    x: event.changedTouches[0]!.clientX,
    y: event.changedTouches[0]!.clientY,
  });
  let start: Point | null = null;
  document.addEventListener(
    'touchstart',
    (event) => {
      const front = frontWindow();
      // A touch that begins under another window is dropped, and its touchend then does nothing.
      // The menu itself is let through, or no swipe could close it.
      start = front === null || front === part('dash') ? place(event) : null;
    },
    { passive: true },
  );
  document.addEventListener(
    'touchend',
    (event) => {
      // The menu's state is read when the finger lifts, and decides which direction counts.
      const wish = start && readSwipe(start, place(event), isOpen());
      if (wish === 'open') openDash();
      if (wish === 'close') closeDash();
    },
    { passive: true },
  );
}

/** After an item's choice the menu makes room for what it opens. */
const actions: Record<string, () => void> = {
  'dash-settings': openSettingsPanel,
  'dash-update': () => void window.openPendingAppUpdate?.(),
  'dash-install': () => void window.triggerPwaInstall?.(),
  'dash-schools': openSchoolSwitchModal,
  'dash-ranking': () => openView('ranking'),
  'dash-search': () => openView('search'),
  'dash-chat': () => openView('chat'),
};

export function prepareSideMenu(): void {
  part('dash-toggle')?.addEventListener('click', toggleDash);
  part('dash-overlay')?.addEventListener('click', closeDash);
  // Items that are plain links, such as the login, have no entry in actions and get no listener
  // here.
  for (const [id, open] of Object.entries(actions)) {
    part(id)?.addEventListener('click', () => {
      closeDash();
      open();
    });
  }
  followSwipes();
  const role = provisionalRole();
  // With no role known yet, the items stay as the page has them until _showDashItems is called
  // with one.
  if (role) _showDashItems(role);
}
