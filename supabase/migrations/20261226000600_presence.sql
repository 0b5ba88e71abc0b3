-- When each person was last seen. Nobody is ever marked offline: a row simply ages.
create table public.presence (
  id uuid primary key,
  last_seen timestamptz not null default now()
);

-- A phone whose clock runs ahead would stay online long after its owner has left.
create function private.seen_until_now() returns trigger
language plpgsql set search_path = ''
as $$
begin
  new.last_seen := least(new.last_seen, now());
  return new;
end;
$$;
create trigger seen_until_now before insert or update on public.presence
  for each row execute function private.seen_until_now();

alter table public.presence enable row level security;
grant select, insert, update on public.presence to authenticated;
create policy "signed-in people see who is here" on public.presence
  for select to authenticated using (true);
create policy "people announce themselves" on public.presence
  for insert to authenticated with check (id = (select auth.uid()));
create policy "people keep their own row alive" on public.presence
  for update to authenticated using (id = (select auth.uid()));

alter publication supabase_realtime add table public.presence;
