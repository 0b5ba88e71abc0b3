// What the home page and the content worker say to each other.

export const progressChannel = 'klv-cache-progress';
export const updateCheckTag = 'klv-update-check';

export const CONTENT_STATE_CACHE = 'klv-content-state-v1';
export const CONTENT_STATE_URL = '/__klv-content-state__.json';

export interface Progress {
  phase: string;
  cached: number;
  total: number;
  /** The themed line under the bar, not a file's name. */
  currentFile?: string;
}

export interface Failure extends Progress {
  message?: string;
}

/** An installation's report has only the total. */
export interface Report {
  total: number;
  version?: string;
  /** The reason that the request gave. */
  mode?: string;
  requiresRestart?: boolean;
  initialSync?: boolean;
  updated?: boolean;
}

export type Status = Failure & Report & { complete: boolean };

export interface DownloadRequest {
  force: boolean;
  silent: boolean;
  reason: string;
}

/** From the worker. To it goes a bare type, or `{ type, …options }`. */
export type WorkerMessage =
  | ({ type: 'CACHE_PROGRESS' } & Progress)
  | ({ type: 'CACHE_ERROR' } & Failure)
  | ({ type: 'CACHE_COMPLETE' | 'CACHE_UP_TO_DATE' | 'CACHE_DEFERRED_COMPLETE' } & Report)
  | ({ type: 'CACHE_STATUS' } & Status)
  | { type: 'CACHED_BOOKS'; urls: string[] }
  | { type: 'KLV_NEW_BOOKS'; version: string };

export const diskFull = 'O aparelho está sem espaço. Apague alguns arquivos e tente de novo.';

/** A file of the site, as "./assets/…", and the version of its content; empty when unknown. */
export interface Entry {
  path: string;
  version: string;
}

/** What the build prints into the worker: each list from path to version. */
export interface Build {
  version: string;
  /** Where the phone shell takes the content from; empty: from the application itself. */
  remoteOrigin: string;
  shell: Record<string, string>;
  books: Record<string, string>;
  /** Films and sounds, which come last. */
  media: Record<string, string>;
}
