// How much of the screen the page has, and what takes the focus without anybody having left.

interface Size {
  width: number;
  height: number;
}

export interface WindowMeasures {
  touch: boolean;
  screen: Size;
  /** As laid out, whatever the reader has zoomed into. */
  view: Size;
}

/** How much of the screen the page has, in words, when it is clearly less than all of it. */
export function reducedWindow({ touch, screen, view }: WindowMeasures): string | null {
  const width = screen.width ? view.width / screen.width : 1;
  const height = screen.height ? view.height / screen.height : 1;
  const percent = (share: number) => `${Math.round(share * 100)}%`;
  if (!touch) {
    return width < 0.62 || height < 0.6 ? `${percent(width)} x ${percent(height)} da tela` : null;
  }
  // While a phone turns, the page may stand upright in a screen that is said to lie on its side.
  const turning = height > 1.1 && view.width >= 0.84 * screen.height;
  return width < 0.84 && !turning ? `${percent(width)} da largura` : null;
}

export const isTouchDevice = (): boolean =>
  'ontouchstart' in window || navigator.maxTouchPoints > 0;

export function measureWindow(): string | null {
  const visual = window.visualViewport;
  // Zooming with two fingers shrinks the visual viewport; its scale undoes that.
  const width = visual?.width ? visual.width * visual.scale : innerWidth;
  const height = visual?.height ? visual.height * visual.scale : innerHeight;
  // The browser's own zoom shrinks the page's measures, but not those of the window around it.
  const zoom = outerWidth > width * 1.08 ? outerWidth / width : 1;
  return reducedWindow({
    touch: isTouchDevice(),
    screen: {
      width: screen.width || outerWidth || innerWidth,
      height: screen.height || outerHeight || innerHeight,
    },
    view: { width: width * zoom, height: height * zoom },
  });
}

/** An embedded video, or the phone's picker for a list, takes the focus from the window. */
export const focusStaysInPage = (focused: Element | null): boolean =>
  focused?.matches('iframe, select') === true;

/** Fired on the window when a book itself leads its reader out: to a translator, a search, a link. */
export const ledOutEvent = 'klv:led-out';

/** The guards that watch right now. While one does, the reading history leaves absences to it. */
export const guardsOnDuty = new Set<object>();
