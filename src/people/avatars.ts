// Where people's pictures are kept.
import { settings } from '../platform/settings.ts';
import type { SupabaseClient } from '../platform/supabase.ts';

/** The bucket takes no larger file. */
export const avatarMaxBytes = 2 * 1024 * 1024;

/** "id.png". The ending comes from the file's name, and only its letters and digits. */
export function avatarPath(ownerId: string, fileName: string): string {
  const ending = fileName.slice(fileName.lastIndexOf('.') + 1).replace(/[^a-z0-9]/gi, '');
  return `${ownerId}.${ending.slice(0, 10).toLowerCase() || 'img'}`;
}

/** Replaces the picture at this path and gives its public address; rejects with the refusal. */
export async function storeAvatar(
  client: SupabaseClient,
  path: string,
  picture: Blob,
): Promise<string> {
  const bucket = client.storage.from('avatares');
  const { error } = await bucket.upload(path, picture, { upsert: true, contentType: picture.type });
  if (error) throw error;
  return bucket.getPublicUrl(path).data.publicUrl;
}

/** An address that no cache has seen. */
export const freshAddress = (address: string): string => `${address}?t=${Date.now()}`;

/** Only the school's own pictures are shown: any other host would learn who looks, and when. */
export function pictureAddress(address: string | null | undefined): string {
  const own = /\/storage\/v1\/object\/public\/avatares\/[\w.-]+(\?t=\d+)?$/.exec(address ?? '');
  if (own) return settings.url + own[0];
  // One that she has just chosen.
  return address?.startsWith('blob:') ? address : '';
}
