// updates.json: the one small file in which a person announces a new Android application.
import { asRecord, firstText, isRecord, type Unchecked } from '../platform/unchecked.ts';
import { classifyExternalUrl, resolveUrl } from '../school/addresses.ts';

/** The feed's `app`; null when it has none. Rejects when the feed can't be read. */
export async function readFeed(address: string): Promise<Unchecked | null> {
  const answer = await fetch(address, { cache: 'no-store' });
  if (!answer.ok) throw new Error(`The update feed answered ${answer.status}`);
  const { app } = asRecord(await answer.json());
  return isRecord(app) ? app : null;
}

/** A package's whole address; empty when none is named or the rule for addresses refuses it. */
export function packageAddress(named: unknown, base: string): string {
  const url = resolveUrl(firstText(named), base);
  const decision = url && classifyExternalUrl(url.href, base);
  return decision?.allowed ? decision.url : '';
}
