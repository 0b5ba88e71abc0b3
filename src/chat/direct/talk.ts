import { getBackend } from '../../platform/backend.ts';
import { settings } from '../../platform/settings.ts';
import type { Tables } from '../../platform/supabase.ts';
import type { Viewer } from './rules.ts';
import type { Transcript } from './transcript.ts';

/** An open conversation, as its pieces share it. */
export interface Talk {
  client: Tables;
  reader: Viewer;
  partnerId: string;
  /** The second student, when the teacher reads along; she writes and marks nothing then. */
  peerId: string | null;
  names: Map<string, string>;
  transcript: Transcript;
}

/** What is to be seen once lies where nobody can fetch it by its address. */
export const mediaBucket = async (once = false) =>
  (await getBackend())?.storage.from(once ? 'chat-once' : 'chat-media');

/** Always in the school's own bucket, whatever address a row names. */
export const mediaAddress = (path: string): string =>
  encodeURI(`${settings.url}/storage/v1/object/public/chat-media/${path}`);
