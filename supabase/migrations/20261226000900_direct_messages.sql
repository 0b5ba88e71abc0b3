-- Messages between two people, who may be students or accounts. Games travel in them too.
create table public.chat_messages (
  id uuid primary key default gen_random_uuid(),
  sender_id uuid not null,
  receiver_id uuid not null check (receiver_id <> sender_id),
  content text check (char_length(content) <= 10000),
  type text not null default 'text' check (type in ('text', 'image', 'video', 'audio')),
  media_url text check (char_length(media_url) <= 1000),
  media_path text,
  view_once boolean not null default false,
  viewed_by uuid[] not null default '{}',
  media_expires_at timestamptz,
  read_at timestamptz,
  edited_at timestamptz,
  deleted_at timestamptz,
  created_at timestamptz not null default clock_timestamp(),
  -- A page that was away asks for what changed since, and knows the newer of two copies.
  changed_at timestamptz not null default clock_timestamp()
);
create index chat_messages_pair on public.chat_messages (sender_id, receiver_id, created_at);
-- With the one above: all conversations of one student.
create index chat_messages_received on public.chat_messages (receiver_id, created_at);
create index chat_messages_unread on public.chat_messages (receiver_id) where read_at is null;
create index chat_messages_newest on public.chat_messages (created_at);
create index chat_messages_media on public.chat_messages (media_path) where media_path is not null;

-- Times are the server's, and a message once read stays read.
create function private.stamp_message() returns trigger
language plpgsql set search_path = ''
as $$
begin
  new.read_at := coalesce(old.read_at, case when new.read_at is not null then now() end);
  new.changed_at := greatest(clock_timestamp(), old.changed_at + interval '1 millisecond');
  return new;
end;
$$;
create trigger stamp_message before update on public.chat_messages
  for each row execute function private.stamp_message();

alter table public.chat_messages enable row level security;
grant select, update (read_at) on public.chat_messages to authenticated;
create policy "its two people and the teacher read a message" on public.chat_messages
  for select to authenticated
  using ((select auth.uid()) in (sender_id, receiver_id) or (select private.is_admin()));
create policy "its receiver marks it read" on public.chat_messages
  for update to authenticated using (receiver_id = (select auth.uid()));

alter publication supabase_realtime add table public.chat_messages;

create function private.must_speak_as(person uuid) returns void
language plpgsql stable set search_path = ''
as $$
begin
  if person is null or person is distinct from auth.uid() then
    raise insufficient_privilege using message = 'Cada pessoa fala apenas por si.';
  end if;
end;
$$;

-- A page that names the message's id may repeat a call whose answer was lost: it is stored once.
create function public.send_chat_message(
  p_sender_id uuid, p_receiver_id uuid, p_content text, p_type text default 'text',
  p_media_url text default null, p_media_path text default null,
  p_view_once boolean default false, p_id uuid default null) returns uuid
language plpgsql security definer set search_path = ''
as $$
declare
  message_id uuid := coalesce(p_id, gen_random_uuid());
  is_media boolean := p_type <> 'text';
  once boolean := p_view_once is true and p_type in ('image', 'video');
begin
  perform private.must_speak_as(p_sender_id);
  if exists (select from public.chat_messages where id = message_id and sender_id = p_sender_id) then
    return message_id;
  end if;
  if not exists (select from public.alunos where id = p_receiver_id)
    and not exists (select from public.profiles where id = p_receiver_id) then
    raise 'Escudeiro não encontrado';
  end if;
  if not is_media and coalesce(p_content, '') !~ '\S' then
    raise 'A mensagem está vazia.';
  end if;
  if is_media and not exists (
    select from storage.objects
    where bucket_id = case when once then 'chat-once' else 'chat-media' end and name = p_media_path
      and starts_with(name, p_sender_id || '/')
      and (once or substring(p_media_url from '/object/public/chat-media/(.*)$') = name)) then
    raise insufficient_privilege using message = 'Envie o arquivo antes da mensagem.';
  end if;

  if is_media then
    insert into public.chat_messages
      (id, sender_id, receiver_id, type, media_url, media_path, view_once, media_expires_at)
    values (message_id, p_sender_id, p_receiver_id, p_type, case when not once then p_media_url end,
      p_media_path, once, now() + interval '24 hours');
  else
    insert into public.chat_messages (id, sender_id, receiver_id, type, content)
    values (message_id, p_sender_id, p_receiver_id, p_type, p_content);
  end if;
  return message_id;
end;
$$;

-- What a message said before it was edited or deleted, out of every page's reach: the school may have
-- to look into it.
create table private.earlier_messages (
  message_id uuid not null references public.chat_messages on delete cascade,
  content text not null,
  at timestamptz not null default now()
);
create index earlier_messages_message on private.earlier_messages (message_id);

create function public.edit_chat_message(p_msg_id uuid, p_sender_id uuid, p_content text)
returns void language plpgsql security definer set search_path = ''
as $$
begin
  perform private.must_speak_as(p_sender_id);
  insert into private.earlier_messages
  select id, content from public.chat_messages
  where id = p_msg_id and sender_id = p_sender_id and type = 'text' and deleted_at is null
    and p_content ~ '\S' and not starts_with(content, 'KLV_GAME::')
    and not starts_with(p_content, 'KLV_GAME::')
  for update;
  update public.chat_messages set content = p_content, edited_at = now()
  where found and id = p_msg_id;
  if not found then
    raise insufficient_privilege using message = 'Esta mensagem não pode ser editada.';
  end if;
end;
$$;

-- The row stays, without its words or its file. A move of a game can't be taken back this way.
create function public.delete_chat_message(p_msg_id uuid, p_sender_id uuid)
returns void language plpgsql security definer set search_path = ''
as $$
begin
  perform private.must_speak_as(p_sender_id);
  insert into private.earlier_messages
  select id, content from public.chat_messages
  where id = p_msg_id and sender_id = p_sender_id and deleted_at is null and content is not null
  for update;
  update public.chat_messages set
    deleted_at = coalesce(deleted_at, now()),
    content = case when starts_with(content, 'KLV_GAME::') then content end,
    media_expires_at = case when type <> 'text' then created_at end
  where id = p_msg_id and sender_id = p_sender_id;
  if not found then
    raise insufficient_privilege using message = 'Esta mensagem não pode ser excluída.';
  end if;
  perform public.cleanup_expired_media();
end;
$$;

-- An invitation to a game, or the answer to one. Neither is long, and deeply nested JSON is a burden.
create function private.is_invitation(content text) returns boolean
language plpgsql immutable set search_path = ''
as $$
declare
  event jsonb;
begin
  if starts_with(content, 'KLV_GAME::') is not true or length(content) > 2000 then return false; end if;
  begin
    event := substr(content, 11)::jsonb;
  exception when data_exception or program_limit_exceeded then
    return false;
  end;
  return (event @> '{"scope": "game", "game": "tic_tac_toe"}'
    and event ->> 'kind' in ('invite', 'accept', 'decline')) is true;
end;
$$;

-- The conversation doesn't show invitations, so reading it leaves them waiting in the bell.
create function public.mark_chat_read(p_sender_id uuid, p_receiver_id uuid)
returns void language plpgsql security definer set search_path = ''
as $$
begin
  perform private.must_speak_as(p_receiver_id);
  update public.chat_messages set read_at = now()
  where sender_id = p_sender_id and receiver_id = p_receiver_id and read_at is null
    and not private.is_invitation(content);
end;
$$;

-- Each spends only her own look: nobody can use up the receiver's.
create function public.mark_view_once(p_msg_id uuid, p_viewer_id uuid)
returns void language plpgsql security definer set search_path = ''
as $$
begin
  perform private.must_speak_as(p_viewer_id);
  update public.chat_messages set viewed_by = viewed_by || p_viewer_id
  where id = p_msg_id and type <> 'text' and p_viewer_id <> all (viewed_by)
    and (p_viewer_id in (sender_id, receiver_id) or private.is_admin());
end;
$$;

-- Files go with their message's time; one whose message was never stored goes after a day too.
create function public.cleanup_expired_media() returns void
language plpgsql security definer set search_path = ''
as $$
begin
  perform set_config('storage.allow_delete_query', 'true', true);
  with gone as (
    delete from storage.objects as file
    where bucket_id in ('chat-media', 'chat-once') and coalesce(
      (select max(media_expires_at) from public.chat_messages where media_path = file.name),
      file.created_at + interval '24 hours') < now())
  update public.chat_messages set media_url = null, media_path = null
  where media_path is not null and media_expires_at < now();
end;
$$;

grant execute on function public.send_chat_message, public.edit_chat_message,
  public.delete_chat_message, public.mark_chat_read, public.mark_view_once,
  public.cleanup_expired_media to authenticated;

-- Only kinds that a browser shows or plays; none that it could run. Whoever knows the address of a file
-- can fetch it, but for those that are to be seen once.
insert into storage.buckets (id, name, public, file_size_limit, allowed_mime_types)
select id, id, id = 'chat-media', 25 * 1024 * 1024, array[
  'image/jpeg', 'image/png', 'image/webp', 'image/gif', 'image/avif', 'image/heic', 'image/heif',
  'video/mp4', 'video/webm', 'video/quicktime', 'video/3gpp', 'audio/webm']
from unnest(array['chat-media', 'chat-once']) as id;

create policy "people send chat files into their own folder" on storage.objects
  for insert to authenticated with check (bucket_id in ('chat-media', 'chat-once')
    and name ~ ('^' || (select auth.uid()) || '/[0-9]{1,16}-[0-9a-f-]{36}\.[A-Za-z0-9]{1,16}$'));
create policy "people know only their own chat files" on storage.objects
  for select to authenticated
  using (bucket_id = 'chat-media' and starts_with(name, (select auth.uid()) || '/'));
create policy "what is to be seen once opens until it was seen" on storage.objects
  for select to authenticated
  using (bucket_id = 'chat-once' and exists (
    select from public.chat_messages
    where media_path = objects.name and deleted_at is null and media_expires_at > now()
      and ((select auth.uid()) <> all (viewed_by) or (select private.is_admin()))));
