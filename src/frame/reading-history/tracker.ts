// Keeps a student's reading history for the teacher: entries into the application and its books,
// returns, exits with the time spent, and time spent elsewhere while a page is open.
import { debounced } from '../../platform/pause.ts';
import { findBookTitle } from '../../school/catalogue.ts';
import { isBookPage } from '../../school/book-address.ts';
import { isUuid, type PageIdentity } from '../../people/reader.ts';
import { BackendRefusal, insertWithKeepalive } from '../../platform/backend.ts';
import { session } from '../../platform/store.ts';
import { focusStaysInPage, guardsOnDuty, measureWindow } from '../absence/window.ts';
import {
  bookTitleFromPage,
  buildActivityRow,
  emptyState,
  localDay,
  secondsBetween,
  type ActivityDetail,
  type ActivityState,
  type ActivityType,
} from './log.ts';
import { queueBookOpen, takeNextBookTitle } from './next-book.ts';
import { takeLostVisits, watchVisit, type Visit } from './visits.ts';

export interface EventOptions {
  /** Repeats of one key within the cooldown are dropped. */
  dedupeKey?: string;
  /** Always written, whatever came before. */
  force?: boolean;
  /**
   * Milliseconds; 1800 when left out.
   */
  cooldownMs?: number;
}

interface AppGuard {
  isActive(): boolean;
  getIdentity?(): Record<'id' | 'nome' | 'serie' | 'turma' | 'role', string>;
}

declare global {
  /** The guard that watches for leaving the application; it then writes those events itself. */
  var KLVAppGuard: AppGuard | undefined;
  var KLVActivityTracker: ActivityTracker | undefined;
}

const stateKey = 'klv-activity-state';

const pageAddress = () => location.pathname + location.search;
const iso = (time: number) => new Date(time).toISOString();

/**
 * While a guard is on duty the tracker writes no absences of its own, or they would appear twice.
 * A guard that throws counts as absent.
 */
function guardIsActive(): boolean {
  try {
    return guardsOnDuty.size > 0 || globalThis.KLVAppGuard?.isActive() === true;
  } catch {
    return false;
  }
}

/**
 * Turns the events of the page into rows about one student. `#state` is the tab's session: it
 * passes from page to page through the session storage, and `#save` writes it back. The other
 * fields live only as long as this page.
 */
class ActivityTracker {
  readonly #reader: PageIdentity;
  readonly #state: ActivityState;
  #blurredAt = 0;
  /** The browser may keep the page for the way back; she is elsewhere in the library meanwhile. */
  #left = false;
  /** A photo for a friend or for her profile: a phone opens another application for that. */
  #choosesFile = false;
  /**
   * Does nothing until `#enterBook` puts the real ending here.
   */
  #endVisit: () => void = () => {};

  constructor(reader: PageIdentity) {
    this.#reader = reader;
    this.#state = this.#readState();
  }

  /**
   * A session stored for another student is dropped whole. The empty state fills whatever a stored
   * one lacks.
   */
  #readState(): ActivityState {
    const studentId = this.#reader.id;
    const stored = session.readJson<Partial<ActivityState>>(stateKey);
    return { ...emptyState, ...(stored?.studentId === studentId ? stored : { studentId }) };
  }

  /**
   * The application comes before the book, because the book's row carries the session id that
   * `#enterApplication` creates. To be called once: a second call would double every listener.
   */
  start(): void {
    this.#enterApplication();
    if (isBookPage()) this.#enterBook();
    void takeLostVisits(this.#reader.id).then((visits) =>
      visits.forEach((v) => this.#reportLost(v)),
    );

    document.addEventListener('visibilitychange', () => this.#onVisibility());
    // Not while capturing: every button that loses the focus would count as leaving the window.
    window.addEventListener('blur', () => this.#onBlur());
    window.addEventListener('focus', () => this.#onFocus());
    // Listens while capturing, so a handler on the element that stops the click can't hide it. The
    // flag holds until the next click on something else, and so covers the whole time the file is
    // being chosen.
    document.addEventListener(
      'click',
      ({ target }) => (this.#choosesFile = (target as Element).matches('input[type="file"]')),
      true,
    );
    const onResize = debounced(700, () => this.#onResized());
    window.addEventListener('resize', onResize);
    // Not "beforeunload": a mail link fires it too, and the reader stays.
    window.addEventListener('pagehide', () => {
      // Set first, so that a `visibilitychange` or `blur` during the departure begins no absence.
      this.#left = true;
      this.#blurredAt = 0;
      if (isBookPage()) this.leaveBook('pagehide');
    });
    window.addEventListener('pageshow', (event) => {
      this.#left = false;
      // This event also follows an ordinary load, where `start` has entered the book already. Only
      // a page brought back from the browser's cache must enter it again.
      if (!event.persisted) return;
      // Other pages have written meanwhile.
      Object.assign(this.#state, this.#readState());
      if (isBookPage()) this.#enterBook();
    });
  }

  queueBookOpen = queueBookOpen;

  /** Writes the end of the current reading; once for each entry. */
  leaveBook = (source = 'book_exit'): void => {
    const state = this.#state;
    const { currentBookUrl: url, currentBookEnteredAt: entered } = state;
    // An exit clears the address and the time of entry, so a second call for the same reading
    // stops here.
    if (!url || !entered || state.currentBookExitLoggedAt >= entered) return;
    const now = Date.now();
    this.#writeExit(state.currentBookTitle || 'Livro digital', url, entered, now, source);
    this.#endVisit();
    // The current book becomes the last one. From `lastBookExitAt` the next `#enterBook` knows
    // that it is a return, and how long she was away.
    this.#save({
      currentBookExitLoggedAt: now,
      lastBookExitAt: now,
      lastBookTitle: state.currentBookTitle,
      lastBookUrl: url,
      currentBookTitle: '',
      currentBookUrl: '',
      currentBookEnteredAt: 0,
    });
  };

  /**
   * Sends one row without waiting for the answer; a failure ends as a warning in the console, and
   * the row is not sent again from here. As an arrow function it keeps its `this` when handed on
   * alone.
   */
  reportEvent = (
    type: ActivityType,
    seconds: number,
    message: string,
    detail: ActivityDetail = {},
    { dedupeKey, force, cooldownMs = 1800 }: EventOptions = {},
  ): void => {
    // Without a key of its own, an event is told apart by type, book, source and metric: a bare
    // `captura_tela` gets `captura_tela|||`.
    const key =
      dedupeKey ?? [type, detail.bookUrl ?? '', detail.source ?? '', detail.metric ?? ''].join('|');
    // A forced event skips the check entirely, and so leaves the remembered key as it was.
    if (!force && this.#isRepeat(key, cooldownMs)) return;
    const row = buildActivityRow(
      this.#reader,
      this.#state,
      pageAddress(),
      type,
      seconds,
      message,
      detail,
    );
    insertWithKeepalive('infracoes', row).catch((error: unknown) => {
      if (error instanceof BackendRefusal) {
        console.warn('[KLV history] Falha ao registrar evento:', error.message);
      } else {
        console.warn('[KLV history] Erro de rede ao registrar evento:', error);
      }
    });
  };

  #save(change: Partial<ActivityState>): void {
    // The object stays the same, so a `state` taken earlier shows the new values; `#enterBook`
    // relies on this when it calls `watchVisit`.
    Object.assign(this.#state, change);
    session.writeJson(stateKey, this.#state);
  }

  /**
   * Remembers only the latest key: A, B, A in quick succession are all written. A dropped repeat
   * doesn't extend the cooldown: with 1800 ms and the same key at 0, 1000 and 2000, the second is
   * dropped and the third written.
   */
  #isRepeat(key: string, cooldownMs: number): boolean {
    const now = Date.now();
    if (this.#state.lastEventKey === key && now - this.#state.lastEventAt < cooldownMs) return true;
    this.#save({ lastEventKey: key, lastEventAt: now });
    return false;
  }

  /** The first page of a tab begins the tab's session. */
  #enterApplication(): void {
    // Later pages of the tab find the session in the storage and write no second entry.
    if (this.#state.sessionId && this.#state.appEnteredAt) return;
    const now = Date.now();
    const random = Math.random().toString(36).slice(2, 8);
    this.#save({
      sessionId: `sess-${now.toString(36)}-${random}`,
      appEnteredAt: iso(now),
      sessionDay: localDay(new Date(now)),
    });
    this.reportEvent(
      'entrada_app',
      0,
      'Entrou no aplicativo e iniciou o historico diario.',
      { source: 'app_init', enteredAt: iso(now) },
      { force: true },
    );
  }

  /**
   * Makes this page the current book. The catalogue's title comes first, then the announced one,
   * then the page's own.
   */
  #enterBook(): void {
    // Taken even if the catalogue knows the title; left behind, it could name a later book.
    const announced = takeNextBookTitle();
    const title =
      findBookTitle(location.pathname) || announced || bookTitleFromPage(document.title);
    const url = pageAddress();
    const now = Date.now();
    const state = this.#state;
    // An entry still open at this address and younger than five seconds goes on with its old start
    // and no new row. After a written exit the address is empty, so a quick reload counts as a new
    // entry.
    const sameEntry = state.currentBookUrl === url && now - state.currentBookEnteredAt < 5000;
    if (!sameEntry) {
      // 0 means that no book was left before in this session. A real absence is at least 1, so the
      // two can't be confused.
      const outside = state.lastBookExitAt ? secondsBetween(state.lastBookExitAt, now) : 0;
      this.#save({
        currentBookTitle: title,
        currentBookUrl: url,
        currentBookEnteredAt: now,
        currentBookExitLoggedAt: 0,
      });
      this.reportEvent(
        outside ? 'retorno_livro' : 'entrada_livro',
        0,
        outside
          ? `Voltou ao livro "${title}" apos ${outside}s fora da leitura.`
          : `Acessou o livro "${title}".`,
        {
          bookTitle: title,
          bookUrl: url,
          enteredAt: iso(now),
          outsideSeconds: outside,
          source: 'book_enter',
        },
        { force: true },
      );
    }
    this.#endVisit = watchVisit({
      studentId: this.#reader.id,
      title: state.currentBookTitle,
      url,
      enteredAt: state.currentBookEnteredAt,
    });
  }

  /**
   * Serves both the exit seen here and the one found later. It is forced, so several lost readings
   * in a row are all written.
   */
  #writeExit(title: string, url: string, entered: number, left: number, source: string): void {
    const seconds = secondsBetween(entered, left);
    this.reportEvent(
      'saida_livro',
      seconds,
      `Saiu do livro "${title}" apos ${seconds}s de leitura.`,
      {
        bookTitle: title,
        bookUrl: url,
        enteredAt: iso(entered),
        exitedAt: iso(left),
        bookSeconds: seconds,
        source,
      },
      { force: true },
    );
  }

  /** A reading whose tab was killed before it could say goodbye. */
  #reportLost({ title, url, enteredAt, seenAt }: Visit): void {
    // The last time the page was seen stands in for the exit: entered at 10:00:00 and last seen at
    // 10:02:05, the reading counts 125 seconds.
    this.#writeExit(title, url, enteredAt, seenAt, 'pagina_encerrada');
  }

  /**
   * Hiding the page only notes the time; showing it again measures the absence and writes it.
   */
  #onVisibility(): void {
    this.#enterApplication();
    const now = Date.now();
    if (document.hidden) {
      if (!this.#left) this.#save({ lastBackgroundAt: now });
      return;
    }
    const hiddenAt = this.#state.lastBackgroundAt;
    if (!hiddenAt) return;
    // Cleared before the checks below, so an absence that is passed over isn't counted later.
    this.#save({ lastBackgroundAt: 0 });
    const outside = secondsBetween(hiddenAt, now);
    // Through the rounding, 1499 ms gives 1 and is ignored, while 1500 ms gives 2 and counts.
    if (outside < 2 || this.#choosesFile || guardIsActive()) return;
    this.reportEvent(
      'saida_app',
      outside,
      `Saiu do aplicativo por ${outside}s.`,
      { outsideSeconds: outside, source: 'visibility_resume' },
      { dedupeKey: `saida_app:${outside}:${pageAddress()}` },
    );
    // In a book the same absence gives a second row, the return; its different key keeps it from
    // being dropped as a repeat.
    if (!isBookPage()) return;
    const bookUrl = this.#state.currentBookUrl || pageAddress();
    this.reportEvent(
      'retorno_livro',
      0,
      `Voltou para o livro apos ${outside}s fora da leitura.`,
      {
        bookTitle: this.#state.currentBookTitle,
        bookUrl,
        outsideSeconds: outside,
        source: 'book_resume',
      },
      { dedupeKey: `retorno_livro:bg:${bookUrl}:${outside}` },
    );
  }

  #onBlur(): void {
    if (this.#left || this.#choosesFile || guardIsActive()) return;
    if (focusStaysInPage(document.activeElement)) return;
    // Only the start is noted; the row waits for `#onFocus`, when the length is known.
    this.#blurredAt = Date.now();
  }

  #onFocus(): void {
    if (!this.#blurredAt || guardIsActive()) return;
    const seconds = secondsBetween(this.#blurredAt, Date.now());
    // Another `focus` without a `blur` before it then reports nothing.
    this.#blurredAt = 0;
    this.reportEvent(
      'janela_flutuante',
      seconds,
      `Perdeu o foco da leitura por ${seconds}s.`,
      { outsideSeconds: seconds, source: 'window_focus' },
      { dedupeKey: `janela_flutuante:${pageAddress()}:${seconds}` },
    );
  }

  #onResized(): void {
    if (guardIsActive()) return;
    const metric = measureWindow();
    if (!metric) return;
    // The metric is part of the key, so a different measure is written even within the cooldown.
    this.reportEvent(
      'split_screen',
      0,
      'Tela reduzida detectada durante a leitura.',
      { metric, source: 'resize' },
      { dedupeKey: `split_screen:${metric}:${pageAddress()}` },
    );
  }
}

/** Starts the history of a signed-in student; for anybody else there is none. */
export function startActivityTracker(reader: PageIdentity): void {
  // The global also marks that a tracker is running: a second call must not add its listeners
  // again.
  if (globalThis.KLVActivityTracker || reader.role !== 'aluno' || !isUuid(reader.id)) return;
  globalThis.KLVActivityTracker = new ActivityTracker(reader);
  globalThis.KLVActivityTracker.start();
}
