-- What a signed-in pupil must not be able to do with calls of her own making.

-- A token counts only while its person exists, and not if it is older than her last password reset.

alter table public.alunos add column password_reset_at timestamptz;

-- "issued" is finer than "iat": a reset and the next sign-in can fall into one second.
create or replace function private.student_token(student uuid) returns text
language plpgsql stable set search_path = ''
as $$
declare
  secret text := (select token_key.secret from private.token_key);
  content text := private.base64url('{"alg":"HS256","typ":"JWT"}') || '.' ||
    private.base64url(convert_to(jsonb_build_object(
      'sub', student,
      'role', 'authenticated',
      'aud', 'authenticated',
      'iat', floor(extract(epoch from now())),
      'issued', extract(epoch from now()),
      'exp', extract(epoch from date_trunc('year', now()) + interval '13 months')::bigint
    )::text, 'utf8'));
begin
  if secret is null then
    raise exception 'Falta a chave dos acessos: preencha private.token_key.';
  end if;
  return content || '.' ||
    private.base64url(extensions.hmac(convert_to(content, 'utf8'), convert_to(secret, 'utf8'), 'sha256'));
end;
$$;

create function private.token_counts() returns boolean
language plpgsql stable security definer set search_path = ''
as $$
begin
  return exists (
      select from public.alunos
      where id = auth.uid() and (password_reset_at is null or extract(epoch from password_reset_at)
        <= coalesce(auth.jwt() ->> 'issued', auth.jwt() ->> 'iat')::numeric))
    or exists (select from auth.users where id = auth.uid());
end;
$$;

create function private.refuse_void_token() returns void
language plpgsql stable set search_path = ''
as $$
begin
  if auth.uid() is not null and not private.token_counts() then
    raise sqlstate 'PT401' using message = 'Sua sessão terminou. Entre de novo para continuar.';
  end if;
end;
$$;
grant execute on function private.token_counts(), private.refuse_void_token()
  to anon, authenticated, service_role;

-- A hosted project runs it before every request for a table or a procedure.
do $$
begin
  if to_regrole('authenticator') is not null then
    alter role authenticator set pgrst.db_pre_request = 'private.refuse_void_token';
    notify pgrst, 'reload config';
  end if;
end;
$$;

-- A line of the class list is one person's.

create index profiles_student_code on public.profiles (student_code);

create or replace function public.set_student_password(
  p_nome text, p_senha text, p_escola_slug text default null, p_grupo_turma_slug text default null,
  p_student_code text default null) returns jsonb
language plpgsql security definer set search_path = ''
as $$
declare
  hit record := private.one_student(p_nome, p_escola_slug, p_grupo_turma_slug, p_student_code);
  line private.class_list := hit.line;
  student public.alunos;
begin
  if hit.problem is not null then
    return jsonb_build_object('error', hit.problem);
  elsif char_length(coalesce(p_senha, '')) < 6 then
    return jsonb_build_object('error', 'A senha deve ter pelo menos 6 caracteres.');
  -- Unless the teacher has given her a sign-in by name as well.
  elsif exists (select from public.profiles where student_code = line.student_code)
    and not exists (select from public.alunos where student_code = line.student_code) then
    return jsonb_build_object('error',
      'Este cadastro já tem uma conta com e-mail. Entre com ela ou fale com o professor.');
  end if;

  insert into public.alunos (student_code, nome_completo, serie, turma, turma_original,
    numero_chamada, escola_id, grupo_turma_id, segmento)
  values (line.student_code, line.nome_completo, line.serie, line.turma, line.turma_original,
    line.numero_chamada, line.escola_id, line.grupo_turma_id, line.segmento)
  on conflict (student_code) do nothing;
  update public.alunos set password_hash = 'definida'
  where student_code = line.student_code returning * into student;

  insert into private.student_passwords (aluno_id, hash)
  values (student.id, extensions.crypt(p_senha, extensions.gen_salt('bf', 8)))
  on conflict (aluno_id) do nothing;
  if not found then
    return jsonb_build_object('error',
      'Este cadastro já tem uma senha. Se você a esqueceu, peça ao professor para redefinir.');
  end if;
  return private.signed_in(line, student);
end;
$$;

-- Triggers run in the order of their names. Her true role comes first: a row that called itself the
-- teacher's would pass add_student_code by, and get a classmate's code at its next change of points.
alter trigger keep_standing on public.profiles rename to accept_no_standing;

-- This one runs after add_student_code.
create function private.keep_to_own_line() returns trigger
language plpgsql set search_path = ''
as $$
declare
  -- An upsert comes as an insertion, also when the row is there.
  kept public.profiles := (select profiles from public.profiles where id = new.id);
  own public.student_roster := (select line from public.student_roster as line
    where student_code = coalesce(kept.student_code, new.student_code));
  name text := private.name_key(new.nome_completo);
begin
  if current_user <> 'authenticated' or private.is_admin() then
    return new;
  end if;
  if kept.student_code is null and (
      exists (select from public.alunos where student_code = new.student_code)
      or exists (select from public.profiles where student_code = new.student_code and id <> new.id))
    or name is distinct from private.name_key(kept.nome_completo)
      and name is distinct from private.name_key(own.nome_completo)
      and name in (
        select private.name_key(nome_completo) from public.student_roster
        union all select private.name_key(nome_completo) from public.alunos
        union all select private.name_key(nome_completo) from public.profiles) then
    raise insufficient_privilege
      using message = 'Este nome já pertence a outro cadastro. Fale com o professor.';
  end if;
  -- School and group decide what she may read: they are the list's, or the teacher's choice.
  if kept.student_code is null and own.id is not null then
    new.escola_id := own.escola_id;
  else
    new.escola_id := kept.escola_id;
    new.grupo_turma_id := kept.grupo_turma_id;
  end if;
  return new;
end;
$$;
create trigger keep_to_own_line before insert or update on public.profiles
  for each row execute function private.keep_to_own_line();

create or replace function private.sign_event() returns trigger
language plpgsql set search_path = ''
as $$
begin
  new.aluno_nome := coalesce((
    select coalesce(line.nome_completo, person.nome_completo)
    from (
      select student_code, nome_completo from public.alunos where id = new.aluno_id
      union all
      select student_code, nome_completo from public.profiles where id = new.aluno_id) as person
    left join public.student_roster as line using (student_code)
    limit 1), new.aluno_nome);
  return new;
end;
$$;

-- What one pupil writes, other phones download. Rows from before stay as they are.

alter table public.profiles add constraint profiles_bounds check (
  greatest(length(nome_completo), length(serie), length(turma), length(turma_original),
    length(segmento)) <= 200
) not valid;

alter table public.infracoes add constraint infracoes_bounds check (
  length(motivo_aluno) <= 10000
  and greatest(length(aluno_nome), length(serie), length(turma), length(tipo)) <= 200
) not valid;

alter table public.push_subscriptions add constraint push_subscriptions_bounds check (
  greatest(length(endpoint), length(p256dh), length(auth_key), length(user_nome),
    length(user_agent)) <= 4000
) not valid;

-- Results and the catalogue have the sizes of real quizzes. Rows from before stay as they are.

alter table public.quiz_results add constraint quiz_results_bounds check (
  total <= 100 and octet_length(answers::text) <= 65536
  and greatest(length(book_path), length(book_label), length(quiz_id), length(quiz_label)) <= 300
) not valid;

create function private.stamp_result() returns trigger
language plpgsql set search_path = ''
as $$
begin
  if current_user = 'authenticated' then
    new.completed_at := now();
  end if;
  return new;
end;
$$;
create trigger stamp_result before insert or update on public.quiz_results
  for each row execute function private.stamp_result();

alter table public.quiz_catalog add constraint quiz_catalog_bounds check (
  question_total between 0 and 100
  and greatest(length(book_path), length(book_label), length(quiz_id), length(quiz_label),
    length(source)) <= 300
) not valid;

-- A student's page adds the quizzes that are missing; only the teacher's changes one.
create or replace function public.register_quiz_catalog(
  p_book_path text, p_book_label text, p_quizzes jsonb) returns void
language plpgsql security definer set search_path = ''
as $$
declare
  teacher boolean := private.is_admin();
  added integer;
begin
  insert into public.quiz_catalog as kept
    (book_path, book_label, quiz_id, quiz_label, question_total, source)
  select distinct on (quiz_id)
    p_book_path, p_book_label, quiz_id, quiz_label, coalesce(question_total, 0), source
  from jsonb_to_recordset(p_quizzes)
    as quiz (quiz_id text, quiz_label text, question_total integer, source text)
  where quiz_id <> ''
  on conflict (book_path, quiz_id) do update set
    book_label = excluded.book_label,
    quiz_label = excluded.quiz_label,
    question_total = excluded.question_total,
    source = excluded.source,
    is_active = true,
    updated_at = now()
  where teacher and (not kept.is_active
    or (kept.book_label, kept.quiz_label, kept.question_total, kept.source)
      is distinct from (excluded.book_label, excluded.quiz_label, excluded.question_total, excluded.source));
  get diagnostics added = row_count;

  if added > 0 and not teacher and (
    select count(*) > 20000 or count(*) filter (where book_path = p_book_path) > 200
    from public.quiz_catalog) then
    raise check_violation using message = 'O catálogo não comporta tantos quizzes.';
  end if;
end;
$$;

-- Addresses that a page shows as a link or a picture: http(s), or a path of this site.

create function private.is_plain_address(address text) returns boolean
language sql immutable set search_path = ''
as $$
  select address = '' or length(address) <= 2000
    and address ~* '^(https?://|/(?![/\\]))' and address !~ '[\x01-\x1f]';
$$;
grant execute on function private.is_plain_address(text) to authenticated, service_role;

update public.alunos set avatar_url = null where not private.is_plain_address(avatar_url);
update public.profiles set avatar_url = null where not private.is_plain_address(avatar_url);
update public.infracoes set page_url = null where not private.is_plain_address(page_url);
alter table public.alunos add check (private.is_plain_address(avatar_url));
alter table public.profiles add check (private.is_plain_address(avatar_url));
alter table public.infracoes add check (private.is_plain_address(page_url));
