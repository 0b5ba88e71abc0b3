/*
 * Checks the pure rules behind the bar without a browser: where the tabs lead for each kind of
 * guest, which tab a page belongs to, and which pages go without the bar. Plain objects stand in
 * for the guest and the location.
 */
import { expect, test } from 'vitest';
import { currentTab, hasBottomNavigation, tabsFor } from './tabs.ts';

// The id "a&b" must arrive as "a%26b", or its second half would be read as another parameter.
test.each([
  ['a student', { studentId: 'a&b', hasAccount: false }, '/auth/perfil-custom.html?id=a%26b', true],
  ['an account', { studentId: '', hasAccount: true }, '/auth/perfil.html', true],
  ['nobody', { studentId: '', hasAccount: false }, '/auth/login.html', false],
])('%s finds her own profile and the chat', (_, guest, profile, chats) => {
  const tabs = tabsFor(guest);
  expect(tabs.profile).toBe(profile);
  expect(tabs.chat).toBe(chats ? '/index.html?klv-nav=chat' : '/auth/login.html');
});

// No view is in front here, so the path decides, then `klv-nav`; a value the rules don't know,
// such as "ranking", falls back to home.
test.each([
  ['/livros/1-serie/artes/1-bimestre.html', '', 'library'],
  ['/atividade-extra.html', '?id=3', 'library'],
  ['/games/index.html', '', 'games'],
  ['/auth/perfil.html', '', 'profile'],
  ['/auth/notas-bimestrais.html', '', 'profile'],
  ['/index.html', '?klv-nav=library&klv-group=pdv-1-serie', 'library'],
  ['/', '?klv-nav=ranking', 'home'],
])('%s%s belongs to %s', (pathname, search, tab) => {
  expect(currentTab({ pathname, search }, { chat: false, shelf: false })).toBe(tab);
});

// The address asks for the library both times, yet an open chat wins over it.
test('on the home page the view in front is the current one', () => {
  const home = { pathname: '/index.html', search: '?klv-nav=library' };
  expect(currentTab(home, { chat: true, shelf: true })).toBe('chat');
  expect(currentTab(home, { chat: false, shelf: true })).toBe('library');
});

test('some pages stand without the bar', () => {
  const without = ['/auth/login.html', '/auth/admin', '/docs/manual.html'];
  const within = ['/', '/index.html', '/auth/perfil.html', '/livros/1-serie/artes/1-bimestre.html'];
  expect(without.filter(hasBottomNavigation)).toEqual([]);
  expect(within.filter(hasBottomNavigation)).toEqual(within);
});
