// The public half of the key pair that signs web push. The push function holds the pair and tells
// this half to anybody, so a page never subscribes with a key that the function doesn't sign with.
import { backendConfigured, settings } from './settings.ts';

/** As base64url text; null when the school has no key or can't be reached. */
export async function getPushPublicKey(): Promise<string | null> {
  if (!backendConfigured()) return null;
  try {
    const answer = await fetch(`${settings.url}/functions/v1/send-push`, {
      headers: { apikey: settings.anonKey, Authorization: `Bearer ${settings.anonKey}` },
    });
    return ((await answer.json()) as { publicKey?: string }).publicKey || null;
  } catch {
    return null;
  }
}
