// What the inspector offers by name to scripts that are not part of its own modules.
import { resize } from './controls.ts';
import type { Selected } from './frames.ts';
import { REGISTRY } from './registry.ts';
import { restyle } from './restyle.ts';
import { activeItems, focusedKey, redraw, restack, toggleItem } from './selection.ts';
import { showShelf, showTestMessage, showWindow } from './shortcuts.ts';

/**
 * Taken from restack itself, so the two can't drift apart.
 */
type Level = Parameters<typeof restack>[1];

function toggle(key: string, sel: string): void {
  const known = REGISTRY.flatMap(({ items }) => items).find((item) => item.key === key);
  // The order of the spreads matters. A known item brings its name and flags, but the caller's
  // selector wins: `toggle('book-card', '.x')` keeps 'Card do livro' and looks for `.x`. An
  // unknown key serves as its own name.
  toggleItem({ name: key, ...known, key, sel });
}

function restackFocused(where: Level): void {
  const focused = activeItems.get(focusedKey ?? '');
  if (focused) restack(focused, where);
}

/** An item that isn't chosen is left alone. */
function change(key: string, apply: (selected: Selected) => void): void {
  const selected = activeItems.get(key);
  if (!selected) return;
  apply(selected);
  redraw();
}

/**
 * `fontSize` becomes `font-size`; a name that already has hyphens passes unchanged.
 */
const hyphenated = (property: string) =>
  property.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

/**
 * The way out is handed in because inspector.ts imports this module; importing it back would make
 * a circle.
 */
export function publishPageGlobals(switchOff: () => void): void {
  Object.assign(window, {
    _hudDeactivate: switchOff,
    _hudToggle: toggle,
    _hudShowAviso: showTestMessage,
    _hudShowRkExplain: () => showWindow('modal-rk-explain'),
    _hudShowRkFull: () => showWindow('modal-rk-full'),
    _hudShowContent: showShelf,
    _hudZFocusedStep: restackFocused,
    _hudZFocusedTop: () => restackFocused('front'),
    _hudZFocusedBot: () => restackFocused('back'),
    // The size is a bare number, '40' and not '40px', since resize adds the unit.
    _hudSzApply: (key: string, size: string) =>
      change(key, (selected) => resize(selected, Number(size))),
    _hudTxtApply: (key: string, property: string, value: string) =>
      change(key, (selected) => restyle(selected, { [hyphenated(property)]: value })),
  });
}
