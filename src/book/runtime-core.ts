// One reading of a book page's structure for the runtimes that add to it, and named places ("slots")
// in which they mount what they bring.
import { last } from '../platform/lists.ts';

/**
 * The order matters: getFlowBlocks puts the blocks out in just this order.
 */
const rootIds = ['cover', 'capa', 'sumario', 'apresentacao', 'conteudo'];

export interface SlotOptions {
  tagName?: string;
  className?: string;
  /** The slot goes before the first child that matches one of these, in their order… */
  beforeSelectors?: readonly string[];
  /** …else after the first child that matches one of these, else to the end. */
  afterSelectors?: readonly string[];
}

const toArray = <T>(items?: ArrayLike<T> | null): T[] => Array.from(items ?? []);

/**
 * An id counts only on a section or div directly under body or main; the same id deeper in the
 * page gives null. So does an empty id, which getCoverRoot relies on when the page has no cover.
 */
function getRootBlock(id: string): HTMLElement | null {
  const element = id ? document.getElementById(id) : null;
  return element?.matches(':is(body, main) > :is(section, div)') ? element : null;
}

const firstRootId = (...ids: string[]) => ids.find(getRootBlock) ?? '';

const getCoverId = () => firstRootId('cover', 'capa');
const getSummaryId = () => firstRootId('sumario');
const getPresentationId = () => firstRootId('apresentacao');
const getCoverRoot = () => getRootBlock(getCoverId());

export function getCoverHost(): HTMLElement | null {
  const cover = getCoverRoot();
  return cover?.querySelector<HTMLElement>('.cover-inner, .wrap') ?? cover;
}

/** The blocks in reading order: cover, summary and presentation lead, the page's sections follow. */
export function getFlowBlocks(): HTMLElement[] {
  const roots = rootIds.map(getRootBlock).filter((block) => block !== null);
  const sections = document.querySelectorAll<HTMLElement>(':is(body, main) > section[id]');
  // A section can be in both lists. The set keeps its first place, so a summary found by its id
  // stays near the front and isn't repeated among the sections.
  return [...new Set([...roots, ...sections])];
}

function findSectionContentRoot(section?: Element | null): Element | null {
  return last(toArray(section?.querySelectorAll('.wrap'))) ?? section ?? null;
}

/**
 * Makes a name fit for a class and an attribute: " Quiz Panel! " becomes "quiz-panel", and a name
 * with no usable character becomes "default". Names that end up alike share one slot.
 */
const slotName = (name: string): string =>
  name
    .trim()
    .toLowerCase()
    .replace(/[^a-z0-9_-]+/g, '-')
    .replace(/^-+|-+$/g, '') || 'default';

/**
 * Gives the parent's slot of that name and makes it only the first time, so runtimes may ask
 * repeatedly. The options count only when it is made: a slot that is already there keeps its tag,
 * classes and place.
 */
export function ensureMountPoint(
  parent: Element | null | undefined,
  name: string,
  options: SlotOptions = {},
): Element | null {
  if (!parent) return null;
  const slot = slotName(name);
  const children = toArray(parent.children);
  const present = children.find((child) => child.getAttribute('data-klv-slot') === slot);
  if (present) return present;

  const element = document.createElement(options.tagName || 'div');
  element.className = `klv-runtime-slot klv-runtime-slot-${slot} ${options.className ?? ''}`.trim();
  element.dataset.klvSlot = slot;
  // The order of the selectors outranks that of the children: with ['.b', '.a'] a child matching
  // .b is chosen even if one matching .a stands earlier.
  const anchor = (selectors: readonly string[] = []) =>
    selectors.map((selector) => children.find((child) => matches(child, selector))).find(Boolean);
  const before = anchor(options.beforeSelectors);
  const after = before ? undefined : anchor(options.afterSelectors);
  if (before) before.before(element);
  else if (after) after.after(element);
  else parent.append(element);
  return element;
}

/**
 * A selector that the browser can't parse makes matches() throw. Here it simply matches nothing,
 * so the next selectors in the list still get their turn.
 */
function matches(element: Element, selector: string): boolean {
  try {
    return element.matches(selector);
  } catch {
    return false;
  }
}

const ensureCoverMountPoint = (name: string, options?: SlotOptions) =>
  ensureMountPoint(getCoverHost(), name, options);

function dispatch(name: string, detail: unknown = {}): void {
  window.dispatchEvent(new CustomEvent(name, { detail }));
}

const service = {
  toArray,
  getRootBlock,
  getCoverId,
  getSummaryId,
  getPresentationId,
  getCoverRoot,
  getCoverHost,
  getFlowBlocks,
  findSectionContentRoot,
  ensureMountPoint,
  ensureCoverMountPoint,
  dispatch,
};

declare global {
  var KLVBookRuntimeCore: typeof service | undefined;
}

// The first copy to load stays, and a second one neither replaces it nor announces itself. The
// service is set before the event, because listeners run during dispatch and may use it at once.
if (!globalThis.KLVBookRuntimeCore) {
  globalThis.KLVBookRuntimeCore = service;
  dispatch('klv:runtime-core-ready');
}
