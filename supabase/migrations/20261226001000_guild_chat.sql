-- The room in which one school's students and the teacher talk together.
create table public.chat_geral (
  id uuid primary key default gen_random_uuid(),
  sender_id uuid not null,
  sender_nome text not null,
  sender_tipo text not null check (sender_tipo in ('admin', 'aluno', 'profile')),
  sender_serie text not null default '',
  escola_slug text,
  escola_nome text,
  content text not null check (char_length(content) <= 500),
  created_at timestamptz not null default clock_timestamp(),
  deleted_at timestamptz,
  check (content ~ '\S' or deleted_at is not null)
);
create index chat_geral_room on public.chat_geral (escola_slug, created_at);
create index chat_geral_sender on public.chat_geral (sender_id, created_at);
create trigger refuse_flood before insert on public.chat_geral
  for each row when (auth.uid() is not null) execute function private.refuse_flood('sender_id', '60');

-- The class list counts before the person's own row: an account may rewrite her profile.
create function private.own_school_slug() returns text
language sql stable security definer set search_path = ''
as $$
  select escola.slug
  from (
    select student_code, escola_id from public.alunos where id = auth.uid()
    union all
    select student_code, escola_id from public.profiles where id = auth.uid()) as person
  left join public.student_roster as line using (student_code)
  join public.escolas as escola on escola.id = coalesce(line.escola_id, person.escola_id)
  limit 1;
$$;
grant execute on function private.own_school_slug() to authenticated;

-- Whatever a page says of the sender, the server writes who it is. Only the teacher picks a room.
create function private.sign_guild_message() returns trigger
language plpgsql security definer set search_path = ''
as $$
begin
  new.sender_id := auth.uid();
  select nome, tipo, coalesce(serie, '') into new.sender_nome, new.sender_tipo, new.sender_serie
  from (
    select nome_completo, 'aluno', serie from public.alunos where id = auth.uid()
    union all
    -- An account can give herself a name that looks like a classmate's; the class list's she can't change.
    select coalesce(line.nome_completo, nullif(account.nome_completo, ''),
        case role when 'admin' then 'Mestre' else 'Guerreiro' end),
      case role when 'admin' then 'admin' else 'profile' end, account.serie
    from public.profiles as account left join public.student_roster as line using (student_code)
    where account.id = auth.uid()) as person (nome, tipo, serie);
  if new.sender_tipo is distinct from 'admin' or new.escola_slug is null then
    new.escola_slug := private.own_school_slug();
  end if;
  new.escola_nome := (select nome from public.escolas where slug = new.escola_slug);
  return new;
end;
$$;
create trigger sign_guild_message before insert on public.chat_geral
  for each row when (auth.uid() is not null) execute function private.sign_guild_message();

-- The words of deleted messages, out of every page's reach, until the purge takes them too.
create table private.deleted_guild_messages (
  id uuid primary key references public.chat_geral on delete cascade,
  content text not null
);

-- What the teacher has deleted, nobody in the room can still read, and its sender can't bring back.
create function private.stamp_deletion() returns trigger
language plpgsql security definer set search_path = ''
as $$
begin
  new.deleted_at := coalesce(old.deleted_at, case when new.deleted_at is not null then now() end);
  if old.deleted_at is null and new.deleted_at is not null then
    insert into private.deleted_guild_messages values (old.id, old.content);
    new.content := '';
  end if;
  return new;
end;
$$;
create trigger stamp_deletion before update on public.chat_geral
  for each row execute function private.stamp_deletion();

alter table public.chat_geral enable row level security;
grant select, delete, update (deleted_at),
  insert (id, sender_id, sender_nome, sender_tipo, sender_serie, escola_slug, escola_nome, content)
  on public.chat_geral to authenticated;
create policy "a school and the teacher read its room" on public.chat_geral
  for select to authenticated
  using (escola_slug = (select private.own_school_slug()) or (select private.is_admin()));
create policy "a school and the teacher write in its room" on public.chat_geral
  for insert to authenticated
  with check (escola_slug = (select private.own_school_slug()) or (select private.is_admin()));
create policy "its sender or the teacher deletes a message" on public.chat_geral
  for update to authenticated
  using (sender_id = (select auth.uid()) or (select private.is_admin()));
create policy "the teacher purges what is a week old" on public.chat_geral
  for delete to authenticated
  using (created_at < now() - interval '7 days' and (select private.is_admin()));

alter publication supabase_realtime add table public.chat_geral;
