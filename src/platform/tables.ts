// The school's tables and procedures without the rest of the backend's library, which is ten times as
// large: what a page shows first doesn't wait for that.
import { PostgrestClient } from '@supabase/postgrest-js';
import { fetchAsReader } from './backend.ts';
import type { Database } from './database.ts';
import { settings } from './settings.ts';
import type { Tables } from './supabase.ts';

export const tables: Tables = new PostgrestClient<Database>(`${settings.url}/rest/v1`, {
  fetch: fetchAsReader,
});
