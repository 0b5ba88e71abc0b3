// The backend's library. It travels under this file's name, by which a page can ask for it early.
export { createClient } from '@supabase/supabase-js';
