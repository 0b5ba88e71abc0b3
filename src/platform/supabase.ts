// The backend's library. It travels under this file's name, by which a page can ask for it early.
import type { SupabaseClient as AnyClient } from '@supabase/supabase-js';
import type { Database } from './database.ts';

export { createClient } from '@supabase/supabase-js';

/** Knows this library's tables and procedures. */
export type SupabaseClient = AnyClient<Database>;
/** The part of it that `tables.ts` brings alone. */
export type Tables = Pick<SupabaseClient, 'from' | 'rpc'>;

type Known = Database['public'];
type Readable = Known['Tables'] & Known['Views'];

/** Tables and views. */
export type Table = keyof Readable;
export type Row<Name extends Table> = Readable[Name]['Row'];
/** What may be written into a table. */
export type WritableTable = keyof Known['Tables'];
export type Written<Name extends WritableTable> = Known['Tables'][Name]['Update'];

export type Procedure = keyof Known['Functions'];
export type Arguments<Name extends Procedure> = Known['Functions'][Name]['Args'];
