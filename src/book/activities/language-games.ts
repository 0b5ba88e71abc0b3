// Puts the language games into a page: beside the activities of a book's sections, or alone into
// the preview page of a book that is not written yet.
import { createMemoryCard } from './memory-pairs/memory-pairs.ts';
import type { LanguageMemoryConfig } from './memory-pairs/record.ts';
import type { LanguageBuilderConfig } from './sentence-lab/record.ts';
import { createBuilderCard } from './sentence-lab/sentence-lab.ts';

interface Games {
  builder?: LanguageBuilderConfig;
  memory?: LanguageMemoryConfig;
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

/** The cards of one lesson, ready to be placed. */
export const cardsOf = ({ builder, memory }: Games): HTMLElement[] => [
  ...(builder?.rounds.length ? [createBuilderCard(builder)] : []),
  ...(memory ? [createMemoryCard(memory)] : []),
];

export function mountBook(config?: LanguageBookConfig): void {
  if (!Array.isArray(config?.sections)) return;
  for (const section of config.sections) {
    const content = document.getElementById(section.sectionId)?.querySelector('.wrap');
    if (!content) continue;
    // Before the section's activities; where those stand in a tab, the games stand there too.
    const anchor = content.querySelector('.activity-section') ?? content.lastElementChild;
    if (anchor) anchor.before(...cardsOf(section));
    else content.append(...cardsOf(section));
  }
  globalThis.observeAll?.();
}

export function mountPlaceholder(config?: LanguagePlaceholderConfig): void {
  const container = config && document.getElementById(config.containerId);
  if (!container) return;
  container.replaceChildren();
  if (config.lead) {
    const lead = document.createElement('p');
    lead.className = 'lg-muted';
    lead.textContent = config.lead;
    container.append(lead);
  }
  container.append(...cardsOf(config));
}

globalThis.KLVLanguageGames = { mountBook, mountPlaceholder };
