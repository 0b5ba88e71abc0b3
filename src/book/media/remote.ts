// Media that the school adds to a book without touching its page: rows of `book_media_entries`.
import { newElement } from '../../frame/parts.ts';
import { backendConfigured, settings } from '../../platform/settings.ts';

/**
 * One row as the query returns it. Nothing checks the shape at run time, so a field added here
 * must also be named in `columns`, or it stays undefined.
 */
interface Entry {
  slot_key: string;
  section_id: string | null;
  target_selector: string | null;
  position: string | null;
  media_kind: string | null;
  src: string;
  title: string | null;
  caption: string | null;
  alt: string | null;
  credit: string | null;
  source_label: string | null;
  open_label: string | null;
}

/**
 * Also asks for `sort_order`, which `Entry` leaves out because the rows arrive already sorted by
 * it.
 */
const columns =
  'slot_key,section_id,target_selector,position,media_kind,src,title,caption,alt,credit,source_label,open_label,sort_order';

/**
 * A refused request or an answer that isn't a list counts as no media. A network failure or broken
 * JSON rejects instead, and the load handler at the end swallows it.
 */
async function fetchEntries(path: string): Promise<Entry[]> {
  const query = new URLSearchParams({
    select: columns,
    book_path: `eq.${path}`,
    enabled: 'eq.true',
    order: 'sort_order.asc,slot_key.asc',
  });
  const answer = await fetch(`${settings.url}/rest/v1/book_media_entries?${query}`, {
    headers: { apikey: settings.anonKey, Authorization: `Bearer ${settings.anonKey}` },
  });
  const rows: unknown = answer.ok ? await answer.json() : [];
  return Array.isArray(rows) ? rows : [];
}

/**
 * The selector wins when it matches something. Otherwise the section's `.wrap` is taken, then the
 * section itself, and null when there is neither.
 */
function findTarget({ target_selector, section_id }: Entry): Element | null {
  if (target_selector) {
    try {
      const chosen = document.querySelector(target_selector);
      if (chosen) return chosen;
    } catch {
      // Not a selector: the section decides.
    }
  }
  const section = section_id ? document.getElementById(section_id) : null;
  return section?.querySelector('.wrap') ?? section;
}

const positions = ['beforebegin', 'afterbegin', 'beforeend', 'afterend'] as const;

/** Its empty block; null where it has no place in this book, or stands there already. */
function insert(entry: Entry): HTMLElement | null {
  const target = entry.slot_key && entry.src ? findTarget(entry) : null;
  // Entries are inserted one after another, so this also finds a block from the same answer: of
  // two rows with one slot key, the first that finds a place stays.
  const known = document.querySelector(`[data-klv-remote-slot="${CSS.escape(entry.slot_key)}"]`);
  if (!target || known) return null;

  const block = newElement('section', 'klv-media');
  block.dataset.klvRemoteSlot = entry.slot_key;
  block.dataset.mediaKind = entry.media_kind || 'image';
  block.dataset.src = entry.src;
  const texts = {
    title: entry.title,
    caption: entry.caption,
    alt: entry.alt,
    credit: entry.credit,
    sourceLabel: entry.source_label,
    openLabel: entry.open_label,
  };
  // An empty or null text leaves no attribute at all.
  for (const [name, text] of Object.entries(texts)) if (text) block.dataset[name] = text;

  const wanted = entry.position?.toLowerCase();
  // `insertAdjacentElement` throws on any other word. "AfterEnd" becomes `afterend`; null or a
  // misspelling falls back to the end of the target.
  const place = positions.find((position) => position === wanted) ?? 'beforeend';
  target.insertAdjacentElement(place, block);
  return block;
}

/** As the table has it: "livros/…/1-bimestre.html". */
const bookPath = decodeURIComponent(location.pathname).replace(/^.*?(?=livros\/)/i, '');

/** Most books have no such media, and load nothing for it. */
async function addMedia(): Promise<void> {
  const blocks = (await fetchEntries(bookPath)).map(insert).filter((block) => block !== null);
  if (blocks.length === 0) return;
  // Both are loaded only once a block stands in the page, and the style goes in before the blocks
  // are rendered.
  const [{ renderMediaBlock }, { default: styles }] = await Promise.all([
    import('./media.ts'),
    import('./media.css?inline'),
  ]);
  const id = 'klv-book-media-style';
  if (!document.getElementById(id))
    document.head.append(Object.assign(newElement('style', '', styles), { id }));
  blocks.forEach(renderMediaBlock);
}

// The book itself comes first.
if (backendConfigured())
  window.addEventListener('load', () => void addMedia().catch(() => undefined), { once: true });
