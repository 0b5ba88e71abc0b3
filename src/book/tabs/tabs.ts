/*
 * Switches between the panels of a tab bar. Clicks, arrow keys and uncover all end in showTab,
 * which sets buttons, panels and links first and announces 'book:tab' last, so listeners see the
 * finished state.
 */
import { announce } from '../events.ts';

/** Shows the panel of a tab button and marks both, for the eye and for screen readers. */
export function showTab(button: HTMLElement): void {
  const wrap = button.closest('.tabs-wrap');
  const panel = document.getElementById(button.dataset.tab ?? '');
  if (!wrap || !panel) return;
  for (const other of button.parentElement!.querySelectorAll<HTMLElement>('.tab-btn')) {
    other.classList.toggle('active', other === button);
    other.setAttribute('aria-selected', String(other === button));
    // The Tab key stops only at the open tab; the arrow keys reach the others.
    other.tabIndex = other === button ? 0 : -1;
  }
  // Direct children only, so that tabs nested inside a panel keep the panel they had open.
  for (const other of wrap.querySelectorAll(':scope > .tab-panel'))
    other.classList.toggle('active', other === panel);
  for (const other of wrap.querySelectorAll(':scope > .tabs-again > a'))
    other.classList.toggle('here', other.getAttribute('href') === `#${panel.id}`);
  announce('book:tab', { panel: panel.id });
}

/** Opens the tabs that hide an element. */
export function uncover(element: Element): void {
  // Goes from the innermost panel outwards. Each step starts at the parent, since closest would
  // find the same panel again and never end.
  for (
    let panel = element.closest('.tab-panel');
    panel;
    panel = panel.parentElement!.closest('.tab-panel')
  ) {
    const button = document.querySelector<HTMLElement>(`[data-tab="${panel.id}"]`);
    if (button) showTab(button);
  }
}

document.addEventListener('click', ({ target }) => {
  const button = (target as Element).closest<HTMLElement>('.tab-btn[data-tab]');
  if (button) showTab(button);
});

document.addEventListener('keydown', (event) => {
  const button = (event.target as Element).closest<HTMLElement>('.tab-btn[data-tab]');
  const step = { ArrowRight: 1, ArrowLeft: -1 }[event.key];
  if (!button || !step) return;
  const all = [...button.parentElement!.querySelectorAll<HTMLElement>('.tab-btn')];
  // Goes round at both ends. Left from the first of three is (0 - 1 + 3) % 3 = 2; without the
  // added length it would be -1.
  const next = all[(all.indexOf(button) + step + all.length) % all.length]!;
  next.focus();
  showTab(next);
});
