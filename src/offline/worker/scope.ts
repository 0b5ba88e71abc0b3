// The worker's surroundings. Its types are written here: the platform's own can't stand beside a
// page's in one project.
import { answerWithin } from '../../platform/pause.ts';
import { isShellOrigin } from '../../platform/shell.ts';
import type { Build } from '../protocol.ts';

export interface HeldEvent {
  waitUntil(work: Promise<unknown>): void;
}

export interface WindowClient {
  url: string;
  postMessage(message: unknown): void;
  focus?(): Promise<unknown>;
}

export interface WorkerEvents {
  install: HeldEvent;
  activate: HeldEvent;
  fetch: HeldEvent & { request: Request; respondWith(answer: Promise<Response>): void };
  message: HeldEvent & { data: unknown; source: WindowClient | null };
  sync: HeldEvent & { tag: string };
  periodicsync: HeldEvent & { tag: string };
  push: HeldEvent & { data: { json(): unknown } | null };
  notificationclick: HeldEvent & { notification: Notification };
}

interface WorkerScope {
  registration: { showNotification(title: string, options: object): Promise<void> };
  clients: {
    claim(): Promise<void>;
    matchAll(filter: { type: 'window'; includeUncontrolled?: boolean }): Promise<WindowClient[]>;
    openWindow(address: string): Promise<unknown>;
  };
  skipWaiting(): Promise<void>;
  addEventListener<Name extends keyof WorkerEvents>(
    name: Name,
    handler: (event: WorkerEvents[Name]) => void,
  ): void;
}

export const worker = self as unknown as WorkerScope;

/** The browser ends a worker in whose fifth minute an event still lasts, with all its downloads. */
const longestEvent = 240_000;

/** Keeps the worker alive for the work. What takes longer goes on while other events keep coming. */
export const holdOpen = (event: HeldEvent, work: Promise<unknown>): void =>
  event.waitUntil(answerWithin(longestEvent, work));

declare const BUILD: Build;
export const build = BUILD;

export const SW_VERSION = build.version;
export const IS_NATIVE_SHELL = isShellOrigin(location);

/** Where the newest content lies. */
export const contentOrigin = (IS_NATIVE_SHELL && build.remoteOrigin) || location.origin;
