// Which backend this build talks to. Without settings it is the sample school that the local
// server serves beside the pages; an empty address switches the backend off.
import { sampleKey } from './sample-key.ts';

declare global {
  interface ImportMetaEnv {
    readonly PUBLIC_SUPABASE_URL?: string;
    readonly PUBLIC_SUPABASE_ANON?: string;
    readonly PUBLIC_ADMIN_EMAIL?: string;
    readonly PUBLIC_REMOTE_PUSH?: string;
    readonly PUBLIC_SEARCH_URL?: string;
    readonly PUBLIC_VIDEOS_URL?: string;
    readonly PUBLIC_TRANSLATION_MEMORY_URL?: string;
    readonly PUBLIC_TRANSLATION_URL?: string;
    readonly PUBLIC_TRANSLATION_MACHINE_URL?: string;
    readonly PUBLIC_TRANSLATION_LINK?: string;
    readonly PUBLIC_VOICE_DICTIONARY_URL?: string;
    readonly PUBLIC_VOICE_READER_URL?: string;
    readonly PUBLIC_FLAG_URL?: string;
    readonly PUBLIC_WEB_HOST?: string;
    readonly PUBLIC_UPDATE_FEED?: string;
  }
  interface Window {
    SUPABASE_URL: string;
    SUPABASE_ANON: string;
    ADMIN_EMAIL: string;
    KLV_REMOTE_PUSH_ENABLED: boolean;
  }
}

const inPage = typeof window !== 'undefined';
const address = import.meta.env.PUBLIC_SUPABASE_URL;
const webHost = (import.meta.env.PUBLIC_WEB_HOST ?? '').trim().replace(/\/+$/, '');

export const settings = {
  url: (address ?? (inPage ? window.location.origin : '')).trim().replace(/\/+$/, ''),
  anonKey: import.meta.env.PUBLIC_SUPABASE_ANON ?? (address === undefined ? sampleKey : ''),
  /** The account that counts as administrator even without a profile row; may be empty. */
  adminEmail: import.meta.env.PUBLIC_ADMIN_EMAIL ?? '',
  /** The phone's application registers for the school's pushes. */
  remotePush: import.meta.env.PUBLIC_REMOTE_PUSH !== 'false',
  /** The web search that the books open, and the one for films. */
  searchUrl: import.meta.env.PUBLIC_SEARCH_URL ?? 'https://www.google.com',
  videosUrl: import.meta.env.PUBLIC_VIDEOS_URL ?? 'https://www.youtube.com',
  /**
   * Translation services by kind, and a page to open; each is skipped while it is empty. What a pupil
   * writes in a book's translator is sent to them.
   */
  translators: {
    memory: import.meta.env.PUBLIC_TRANSLATION_MEMORY_URL ?? '',
    page: import.meta.env.PUBLIC_TRANSLATION_URL ?? '',
    machine: import.meta.env.PUBLIC_TRANSLATION_MACHINE_URL ?? '',
    link: import.meta.env.PUBLIC_TRANSLATION_LINK ?? '',
  },
  /** Recorded voices: a dictionary with recordings, and a service that reads any text aloud. */
  voices: {
    dictionary: import.meta.env.PUBLIC_VOICE_DICTIONARY_URL ?? '',
    reader: import.meta.env.PUBLIC_VOICE_READER_URL ?? '',
  },
  /** A service with pictures of flags under `w40/<code>.png`; without one, flags are emoji. */
  flagUrl: (import.meta.env.PUBLIC_FLAG_URL ?? '').replace(/\/+$/, ''),
  /** The library's public address, from which the phone shell takes its content; may be empty. */
  webHost,
  /** The file that names the newest Android application. */
  updateFeed: import.meta.env.PUBLIC_UPDATE_FEED ?? `${webHost}/updates.json`,
};

export function backendConfigured(): boolean {
  return settings.url !== '' && settings.url !== 'SUA_URL_AQUI' && settings.anonKey !== '';
}

if (inPage) {
  window.SUPABASE_URL = settings.url;
  window.SUPABASE_ANON = settings.anonKey;
  window.ADMIN_EMAIL = settings.adminEmail;
  window.KLV_REMOTE_PUSH_ENABLED = settings.remotePush;
}
