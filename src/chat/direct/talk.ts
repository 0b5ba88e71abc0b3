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

export const mediaBucket = ({ client }: Talk) => client.storage.from('chat-media');

/** Always in the school's own bucket, whatever address a row names. */
export const mediaAddress = (talk: Talk, path: string): string =>
  mediaBucket(talk).getPublicUrl(path).data.publicUrl;
