-- What the people of the school see of one another, and their pictures. Visitors see none of it.
create function public.get_aluno_public(p_id uuid)
returns table (id uuid, nome_completo text, avatar_url text, serie text, numero_chamada integer,
  student_code text, escola_id uuid, grupo_turma_id uuid)
language sql stable set search_path = ''
as $$
  select id, nome_completo, avatar_url, serie, numero_chamada, student_code, escola_id, grupo_turma_id
  from public.alunos where id = p_id;
$$;

-- The sums only; the single results stay the student's and the teacher's.
create function public.get_public_quiz_stats(p_id uuid)
returns table (total_quizzes bigint, total_correct bigint, accuracy integer)
language sql stable security definer set search_path = ''
as $$
  select count(*), coalesce(sum(correct), 0),
    coalesce(round(100.0 * sum(correct) / nullif(sum(total), 0)), 0)::integer
  from public.quiz_results
  where user_id = p_id and exists (
    select from public.alunos where id = auth.uid()
    union all select from public.profiles where id = auth.uid());
$$;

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

grant execute on function public.get_aluno_public(uuid), public.get_public_quiz_stats(uuid),
  public.update_aluno_avatar(uuid, text) to authenticated;

insert into storage.buckets (id, name, public, file_size_limit, allowed_mime_types)
values ('avatares', 'avatares', true, 2 * 1024 * 1024,
  array['image/jpeg', 'image/png', 'image/webp', 'image/gif', 'image/avif']);

create policy "people keep their own picture" on storage.objects to authenticated
  using (bucket_id = 'avatares' and (name = 'aluno-' || (select auth.uid()) || '.jpg'
    or name ~ ('^' || (select auth.uid()) || '\.[A-Za-z0-9]{1,10}$')));
create policy "the teacher keeps every picture" on storage.objects to authenticated
  using (bucket_id = 'avatares' and (select private.is_admin())
    and name ~ '^[A-Za-z0-9-]+\.[A-Za-z0-9]{1,10}$');
