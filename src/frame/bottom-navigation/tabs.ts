// Where the five tabs lead, and which of them is the reader's place.

export type TabKey = 'home' | 'library' | 'games' | 'chat' | 'profile';

/** What the tabs need to know about whoever uses the page. */
export interface Guest {
  /** Id of the student who signed in by name; empty for everybody else. */
  studentId: string;
  /** The teacher, or a student with an account of her own. */
  hasAccount: boolean;
}

export const isSignedIn = ({ studentId, hasAccount }: Guest): boolean =>
  studentId !== '' || hasAccount;

const login = '/auth/login.html';

export function profileTarget({ studentId, hasAccount }: Guest): string {
  if (studentId) return `/auth/perfil-custom.html?id=${encodeURIComponent(studentId)}`;
  return hasAccount ? '/auth/perfil.html' : login;
}

export const tabsFor = (guest: Guest): Record<TabKey, string> => ({
  home: '/index.html',
  library: '/index.html?klv-nav=library',
  games: '/games/index.html',
  chat: isSignedIn(guest) ? '/index.html?klv-nav=chat' : login,
  profile: profileTarget(guest),
});

/** "/auth/perfil.html" and "/auth/perfil" are one page; the site's index has no name. */
const pageName = (pathname: string): string =>
  pathname
    .toLowerCase()
    .replace(/^\//, '')
    .replace(/\.html$/, '')
    .replace(/^index$/, '');

export const isHomePage = (pathname: string): boolean => pageName(pathname) === '';

/** Signing in, the teacher's console and the papers to download are done without the tabs. */
export const hasBottomNavigation = (pathname: string): boolean =>
  !/^(auth\/(login|cadastro|admin)|politica-de-privacidade)$|^(downloads|docs)\//.test(
    pageName(pathname),
  );

const places: [page: RegExp, tab: TabKey][] = [
  [/^livros\/|^atividade-extra$/, 'library'],
  [/^games\//, 'games'],
  [/^auth\/chat$/, 'chat'],
  [/^auth\/(perfil(-custom|-aluno|-publico)?|notas-bimestrais)$/, 'profile'],
];

/** Where the reader is. On the home page the view in front decides. */
export function currentTab(
  { pathname, search }: Pick<Location, 'pathname' | 'search'>,
  inFront: { chat: boolean; shelf: boolean },
): TabKey {
  const page = pageName(pathname);
  const byPage = places.find(([pattern]) => pattern.test(page))?.[1];
  if (byPage) return byPage;
  const wanted = new URLSearchParams(search).get('klv-nav');
  // The chat may lie over a shelf, whose address stays.
  if (inFront.chat || wanted === 'chat') return 'chat';
  return inFront.shelf || wanted === 'library' ? 'library' : 'home';
}
