// What the parts of the content sync share on the home page.
import type { Report, WorkerMessage } from '../protocol.ts';

interface SystemNotice {
  text: string;
  counterText: string;
  buttonText: string;
  requiresRestart?: boolean;
  onConfirm?: () => void;
}

declare global {
  interface Document {
    /** A restart is under way. */
    _klvReloading?: boolean;
  }
  interface Window {
    /** Who asked last: with "manual" the download window follows the progress. */
    _klvCacheUiMode?: 'manual' | 'background' | '';
    triggerKlvContentUpdate?: () => Promise<unknown>;
    handleKlvContentUpdateComplete?: (report?: Partial<Report>) => Promise<void>;
    _klvCacheHandle?: (message?: WorkerMessage) => void;
  }
}

/** The wizard's bubble is another room's; the page does without it until it has loaded. */
export const wizard = globalThis as {
  showMagoSystemNotice?: (notice: SystemNotice) => void;
  closeMagoBubble?: () => void;
};

export const cacheCompleteKey = 'klv-cache-complete';
export const deferredCompleteKey = 'klv-deferred-cache-complete';

export const isManual = (): boolean => window._klvCacheUiMode === 'manual';
export const isVisible = (): boolean => document.visibilityState !== 'hidden';
