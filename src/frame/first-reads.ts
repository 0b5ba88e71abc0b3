// A page's first reads as plain requests, noted while it is built: `FirstReads.astro` sends them before
// the page's scripts are there.
import { PostgrestClient } from '@supabase/postgrest-js';
import type { Tables } from '../platform/supabase.ts';

export interface FirstRead {
  /** Below the backend's own address. */
  path: string;
  headers: Record<string, string>;
}

/** Runs the reads against tables that are all empty. */
export async function noteReads(read: (tables: Tables) => Promise<unknown>): Promise<FirstRead[]> {
  const noted: FirstRead[] = [];
  const note: typeof fetch = async (address, init) => {
    const { pathname, search } = new URL(String(address));
    noted.push({
      path: pathname + search,
      headers: Object.fromEntries(new Headers(init?.headers)),
    });
    return new Response('[]');
  };
  await read(new PostgrestClient('http://school/rest/v1', { fetch: note }));
  return noted;
}
