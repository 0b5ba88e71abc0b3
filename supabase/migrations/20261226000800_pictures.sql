-- People's own pictures.
insert into storage.buckets (id, name, public, file_size_limit, allowed_mime_types)
values ('avatares', 'avatares', true, 2 * 1024 * 1024,
  array['image/jpeg', 'image/png', 'image/webp', 'image/gif', 'image/avif']);

create policy "people keep their own picture" on storage.objects to authenticated
  using (bucket_id = 'avatares' and (name = 'aluno-' || (select auth.uid()) || '.jpg'
    or name ~ ('^' || (select auth.uid()) || '\.[A-Za-z0-9]{1,10}$')));
create policy "the teacher keeps every picture" on storage.objects to authenticated
  using (bucket_id = 'avatares' and (select private.is_admin())
    and name ~ '^[A-Za-z0-9-]+\.[A-Za-z0-9]{1,10}$');

-- Here and in the chat a person keeps far less at one time. The teacher looks after everybody's pictures.
create function private.has_room(bucket text) returns boolean
language sql stable security definer set search_path = ''
as $$
  select private.is_admin() or count(*) < 200 and coalesce(sum((metadata ->> 'size')::bigint), 0) < 500000000
  from storage.objects where bucket_id = bucket and owner_id = auth.uid()::text;
$$;
grant execute on function private.has_room(text) to authenticated;
create policy "nobody fills the store" on storage.objects as restrictive
  for insert to authenticated with check (private.has_room(bucket_id));

create function public.update_aluno_avatar(p_id uuid, p_avatar_url text) returns void
language plpgsql security definer set search_path = ''
as $$
begin
  perform private.require_self(p_id);
  if p_avatar_url !~ ('^https?://[^?#]+/storage/v1/object/public/avatares/aluno-' || p_id || '\.jpg$') then
    raise exception 'Este endereço não é o da sua foto.';
  end if;
  update public.alunos set avatar_url = p_avatar_url where id = p_id;
end;
$$;
grant execute on function public.update_aluno_avatar(uuid, text) to authenticated;
