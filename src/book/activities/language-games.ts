// Puts the language games into a page: beside the activities of a book's sections, or alone into
// the preview page of a book that is not written yet.
import { newElement } from '../../frame/parts.ts';
import common from './common.css?inline';
import { playMemory } from './memory/board.ts';
import type { MemoryBoard } from './memory/record.ts';
import memoryStyle from './memory/style.css?inline';
import { playLab } from './sentence-lab/lab.ts';
import type { Lab } from './sentence-lab/record.ts';
import labStyle from './sentence-lab/style.css?inline';
import { hostOf } from './wake.ts';

interface Headings {
  title?: string;
  subtitle?: string;
}

export interface Games {
  builder?: Lab & Headings;
  memory?: MemoryBoard & Headings;
}

export interface LanguageBookConfig {
  bookId?: string;
  sections: readonly (Games & { sectionId: string })[];
}

export interface LanguagePlaceholderConfig extends Games {
  containerId: string;
  lead?: string;
}

declare global {
  var KLVLanguageGames: { mountBook: typeof mountBook; mountPlaceholder: typeof mountPlaceholder };
  /** Offered by books whose content fades in: takes up what was added later. */
  var observeAll: (() => void) | undefined;
}

/** The frame that the build prints for a book's own activities. */
function frame(kind: string, title: string, subtitle: string): HTMLElement {
  const card = newElement('div', 'act card lg-card');
  Object.assign(card.dataset, { klvActivity: 'true', klvActivityKind: kind });
  card.append(
    newElement('h3', 'act-title', title),
    newElement('p', 'act-note', subtitle),
    newElement('div', 'act-board'),
  );
  return card;
}

/** The cards of one lesson, ready to be placed. */
function cardsOf({ builder, memory }: Games): HTMLElement[] {
  const id = 'klv-language-games-style';
  if (!document.getElementById(id))
    document.head.append(
      Object.assign(newElement('style', '', common + labStyle + memoryStyle), { id }),
    );

  const cards: HTMLElement[] = [];
  if (builder?.rounds.length) {
    const card = frame(
      'language-builder',
      `🧩 ${builder.title || 'Desafio de tradução'}`,
      builder.subtitle || 'Monte a tradução tocando nas palavras na ordem correta.',
    );
    playLab(card, builder, hostOf(card, { mascot: false }));
    cards.push(card);
  }
  if (memory) {
    const card = frame(
      'memory-game',
      `🧠 ${memory.title || 'Memória de vocabulário'}`,
      memory.subtitle || 'Encontre cada palavra e a tradução correspondente.',
    );
    playMemory(card, { words: { done: '' }, ...memory }, hostOf(card, { mascot: false }));
    cards.push(card);
  }
  return cards;
}

export function mountBook(config?: LanguageBookConfig): void {
  if (!Array.isArray(config?.sections)) return;
  for (const section of config.sections) {
    const content = document.getElementById(section.sectionId)?.querySelector('.wrap');
    if (!content) continue;
    // Before the section's activities; where those stand in a tab, the games stand there too.
    const anchor = content.querySelector('.act') ?? content.lastElementChild;
    if (anchor) anchor.before(...cardsOf(section));
    else content.append(...cardsOf(section));
  }
  globalThis.observeAll?.();
}

function mountPlaceholder(config?: LanguagePlaceholderConfig): void {
  const container = config && document.getElementById(config.containerId);
  if (!container) return;
  container.replaceChildren();
  if (config.lead) container.append(newElement('p', 'act-note lg-muted', config.lead));
  container.append(...cardsOf(config));
}

globalThis.KLVLanguageGames = { mountBook, mountPlaceholder };
