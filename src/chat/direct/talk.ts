import type { SupabaseClient } from '../../platform/supabase.ts';
import type { Viewer } from './rules.ts';
import type { Transcript } from './transcript.ts';

/** An open conversation, as its pieces share it. */
export interface Talk {
  client: SupabaseClient;
  reader: Viewer;
  partnerId: string;
  /** The second student, when the teacher reads along; she writes and marks nothing then. */
  peerId: string | null;
  names: Map<string, string>;
  transcript: Transcript;
}

/** What is to be seen once lies where nobody can fetch it by its address. */
export const mediaBucket = ({ client }: Talk, once = false) =>
  client.storage.from(once ? 'chat-once' : 'chat-media');

/** Always in the school's own bucket, whatever address a row names. */
export const mediaAddress = (talk: Talk, path: string): string =>
  mediaBucket(talk).getPublicUrl(path).data.publicUrl;
