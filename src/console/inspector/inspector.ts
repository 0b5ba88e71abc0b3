// The layout inspector: the teacher moves and restyles the home page's elements and reads off the
// values for its style sheet. Nothing is stored; leaving reloads the page.
import { html, render, type TemplateResult } from 'lit-html';
import { repeat } from 'lit-html/directives/repeat.js';
import { putAway } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import { session } from '../../platform/store.ts';
import { windowLabel } from './frames.ts';
import styles from './inspector.css?inline';
import { outline } from './outline.ts';
import { publishPageGlobals } from './page-globals.ts';
import { valuePanel } from './panel.ts';
import { REGISTRY, type Category, type Item } from './registry.ts';
import { activeItems, drawWith, focusedKey, missing, toggleItem } from './selection.ts';

/**
 * Builds the inspector once: the body's class stops a second call, which would add the style
 * sheet, the layer and the listeners again. The menu's own title and entries are overwritten and
 * not kept, so the way back is the reload in deactivateHUD.
 */
export function activateHUD(): void {
  if (document.body.classList.contains('hud-active')) return;
  setHudMode(true);
  publishPageGlobals(deactivateHUD);
  document.head.append(
    Object.assign(document.createElement('style'), {
      id: 'hud-free-layout-style',
      textContent: styles,
    }),
  );
  const list = Object.assign(document.createElement('div'), { id: 'hud-list' });
  const layer = document.body.appendChild(document.createElement('div'));
  part('dash-title').textContent = '⚙ LAYOUT CONFIG';
  part('dash-items').replaceChildren(list);

  // Read once, so the list keeps naming the window in which the inspector was started, while the
  // tag in the layer reads the label again at each draw.
  const startedIn = windowLabel().replace(' · ', '\u00a0·\u00a0');
  // Redraws both roots from the shared selection: the list inside the menu, and the layer with the
  // outlines, the value panel and the tag.
  const draw = () => {
    render(
      html`<p>📡 ${startedIn}px</p>
        ${REGISTRY.map(category)}
        <button class="hud-exit" @click=${deactivateHUD}>✕ Sair do Config</button>`,
      list,
    );
    // An item with multiSel stands for many elements and so gets no outline. The others are keyed
    // by item, so an outline keeps its DOM node, with its focus and pointer capture, when another
    // item is added or removed in the middle of the list.
    const outlined = [...activeItems.values()].filter(({ item }) => !item.multiSel);
    render(
      html`${repeat(outlined, ({ item }) => item.key, outline)}
        ${valuePanel(activeItems.get(focusedKey ?? ''))}
        <p class="hud-iface-tag">⚙ HUD · ${windowLabel()}</p>`,
      layer,
    );
  };
  drawWith(draw);
  draw();
  // Outlines are placed by window coordinates, so a resize or a scroll leaves them beside their
  // elements until the next draw.
  window.addEventListener('resize', draw);
  // The shelf scrolls inside its own box, and such a scroll doesn't bubble.
  window.addEventListener('scroll', draw, { capture: true, passive: true });

  keepPageBesideMenu();
  part('dash-panel').scrollTop = 0;
  list.querySelector('summary')?.focus();
}

/** The open menu usually lets nothing else be touched. */
function keepPageBesideMenu(): void {
  window.openDash();
  // Runs straight after opening, and again whenever the panel's class changes, because opening the
  // menu anew would bring its hold on the page back.
  const release = () => putAway(part('dash'));
  release();
  new MutationObserver(release).observe(part('dash-panel'), { attributeFilter: ['class'] });
  document.addEventListener('keydown', ({ key }) => key === 'Escape' && window.closeDash());
}

/**
 * The reload drops the inline styles, the listeners and the observer together. The mode is
 * switched off first, so that the stored entry isn't left for the page that comes back.
 */
function deactivateHUD(): void {
  setHudMode(false);
  location.reload();
}

/** While it is on, the capture shield lets her take pictures of her work. */
function setHudMode(enabled: boolean): void {
  document.body.classList.toggle('hud-active', enabled);
  if (enabled) session.writeText('klv-hud-capture', '1');
  else session.remove('klv-hud-capture');
  // Sent last, so that a listener finds the class and the stored entry already in their new state.
  window.dispatchEvent(new CustomEvent('klv-hud-mode-change', { detail: { enabled } }));
}

/**
 * White space can't stand in an id, so 'Página de Livros' gives `hud-cat-Página-de-Livros`.
 */
const category = ({ cat, icon, shortcuts = {}, items }: Category): TemplateResult =>
  html`<details>
    <summary class="hud-cat-hdr">${icon} ${cat}</summary>
    <div id="hud-cat-${cat.replace(/\s/g, '-')}">
      ${Object.entries(shortcuts).map(
        ([label, show]) => html`<button class="hud-shortcut" @click=${show}>${label}</button>`,
      )}
      ${items.map(itemButton)}
    </div>
  </details>`;

/**
 * Several items can be pressed at once, but one at most is focused: the one whose values the panel
 * shows.
 */
const itemButton = (item: Item): TemplateResult =>
  html`<button
    id="hud-btn-${item.key}"
    class=${item.key === focusedKey ? 'focused' : ''}
    data-key=${item.key}
    aria-pressed=${activeItems.has(item.key)}
    @click=${() => toggleItem(item)}
  >
    <i id="hud-dot-${item.key}" class=${missing.has(item.key) ? 'missing' : ''}></i>${item.name}
  </button>`;
