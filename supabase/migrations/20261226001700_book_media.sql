-- Pictures, players and links that the school adds to a book without touching its page.
create table public.book_media_entries (
  book_path text not null,
  slot_key text not null,
  section_id text,
  target_selector text,
  position text,
  media_kind text,
  src text not null,
  title text,
  caption text,
  alt text,
  credit text,
  source_label text,
  open_label text,
  sort_order integer not null default 0,
  enabled boolean not null default true,
  created_at timestamptz not null default now(),
  primary key (book_path, slot_key)
);

alter table public.book_media_entries enable row level security;
grant select on public.book_media_entries to anon, authenticated;
grant insert, update, delete on public.book_media_entries to authenticated;
create policy "everyone sees what is switched on" on public.book_media_entries
  for select using (enabled or private.is_admin());
create policy "the teacher arranges it" on public.book_media_entries
  for all to authenticated using (private.is_admin()) with check (private.is_admin());
