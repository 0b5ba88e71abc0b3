-- Students sign in with the name on the class list and a password of their own. The answer carries
-- a signed token whose subject is the student's id, so that auth.uid() names her like any account.

-- One row: the project's shared secret for HS256 tokens. Only the procedures below read it.
create table private.token_key (
  single boolean primary key default true check (single),
  secret text not null
);

-- A reset leaves the row without its hash.
create table private.student_passwords (
  aluno_id uuid primary key references public.alunos (id) on delete cascade,
  hash text,
  reset_at timestamptz
);

-- For the teacher's roster. To anybody else it is empty.
create view public.students_with_password as
select aluno_id from private.student_passwords where hash is not null and (select private.is_admin());
grant select on public.students_with_password to authenticated;

-- Who asks about one person again and again, for her password or whether she has one, must wait. Each
-- address counts apart: what others try elsewhere doesn't keep her out, and the phones of a whole
-- school, each with another name, share one.
create table private.sign_in_tries (
  -- Her student code, or the id of her account.
  person text,
  address text,
  -- She has signed in from here.
  hers boolean not null default false,
  -- Since her last sign-in from here.
  count integer not null default 0,
  at timestamptz not null default now(),
  primary key (person, address)
);

-- The hosted service writes down where a request came from. All of a household's IPv6 addresses
-- begin alike.
create function private.caller_address() returns text
language sql stable set search_path = ''
as $$
  select case when address ~ ':' then host(network(set_masklen(address::inet, 64))) else address end
  from (select nullif(current_setting('request.headers', true), '')::json) as request (headers),
    coalesce(headers ->> 'cf-connecting-ip', split_part(headers ->> 'x-forwarded-for', ',', 1), '') as sent,
    regexp_replace(sent, '^::ffff:', '') as address;
$$;

-- Counts a try, or tells how long it must wait: half a minute after ten in a row, an hour after twenty
-- from a strange address. All strange addresses together have 200 a day.
create function private.wait_to_try(who text) returns text
language plpgsql set search_path = ''
as $$
declare
  place text := private.caller_address();
  here private.sign_in_tries;
  pause interval := '30 seconds';
  seconds integer;
begin
  insert into private.sign_in_tries (person, address) values (who, place) on conflict do nothing;
  select * into here from private.sign_in_tries where person = who and address = place for update;
  if here.at < now() - interval '1 day' then
    here.count := 0;
  elsif not here.hers and here.count >= 20 then
    pause := '1 hour';
  end if;
  if here.count >= 10 and here.at > now() - pause then
    seconds := ceil(extract(epoch from here.at + pause - now()));
  elsif not here.hers and 200 <= (select sum(count) from private.sign_in_tries
      where person = who and not hers and at > now() - interval '1 day') then
    seconds := 3600;
  else
    update private.sign_in_tries set count = here.count + 1, at = now()
    where person = who and address = place;
    return null;
  end if;
  return format('Muitas tentativas seguidas. Espere %s e tente de novo.',
    case when seconds > 90 then ceil(seconds / 60.0) || ' minutos' else seconds || ' segundos' end);
end;
$$;

create function private.note_sign_in(who text) returns void
language sql set search_path = ''
as $$
  update private.sign_in_tries set hers = true, count = 0
  where person = who and address = private.caller_address();
  delete from private.sign_in_tries where person = who and not hers and at < now() - interval '1 day';
$$;

create function private.base64url(content bytea) returns text
language sql immutable set search_path = ''
as $$
  select translate(encode(content, 'base64'), E'+/=\n', '-_');
$$;

-- Valid until next year's February: never ends within a school year. "issued" is finer than "iat":
-- a reset and the next sign-in can fall into one second.
create function private.student_token(student uuid) returns text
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

-- A token counts only while its person exists, and not if it is older than her last password reset.
create function private.token_counts() returns boolean
language plpgsql stable security definer set search_path = ''
as $$
begin
  return exists (
      select from public.alunos
      where id = auth.uid() and not exists (
        select from private.student_passwords where aluno_id = id and extract(epoch from reset_at)
          > coalesce(auth.jwt() ->> 'issued', auth.jwt() ->> 'iat')::numeric))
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

-- The lines of the class lists with this name, or with the one that the teacher has corrected it to.
create function private.lines_named(name text) returns setof private.class_list
language sql stable set search_path = ''
as $$
  select * from private.class_list where student_code in (
    select student_code from public.student_roster
    where private.name_key(nome_completo) = private.name_key(name)
    union all
    select student_code from public.alunos
    where private.name_key(nome_completo) = private.name_key(name));
$$;

create function public.find_student_roster(p_nome text) returns jsonb
language plpgsql stable security definer set search_path = ''
as $$
declare
  matches jsonb := (
    select coalesce(jsonb_agg(to_jsonb(line) order by escola_nome, grupo_turma_slug, numero_chamada), '[]')
    from private.lines_named(p_nome) as line);
begin
  return case jsonb_array_length(matches)
    when 0 then jsonb_build_object('found', false, 'ambiguous', false, 'error',
      'Nome não encontrado na lista da turma. Digite o nome completo, como está na chamada.')
    when 1 then matches -> 0 || '{"found": true, "ambiguous": false}'
    else jsonb_build_object('found', true, 'ambiguous', true, 'matches', matches)
  end;
end;
$$;

-- The one line of the class list that a sign-in means. A student code decides alone among lines of
-- one name; without it school and group must.
create function private.one_student(
  p_nome text, p_escola_slug text, p_grupo_turma_slug text, p_student_code text,
  out line private.class_list, out problem text)
language plpgsql stable set search_path = ''
as $$
declare
  matches private.class_list[] := array(
    select entry from private.lines_named(p_nome) as entry
    where case when p_student_code <> '' then entry.student_code = p_student_code
      else entry.escola_slug = coalesce(p_escola_slug, entry.escola_slug)
        and entry.grupo_turma_slug = coalesce(p_grupo_turma_slug, entry.grupo_turma_slug) end);
begin
  if cardinality(matches) = 1 then
    line := matches[1];
  elsif cardinality(matches) = 0 then
    problem := 'Cadastro não encontrado nesta turma. Volte e confira seu nome.';
  else
    problem := 'Há mais de um cadastro com este nome nesta turma. Volte e escolha o seu.';
  end if;
end;
$$;

-- What a successful sign-in answers: the student's record and her token.
create function private.signed_in(line private.class_list, student public.alunos) returns jsonb
language sql stable set search_path = ''
as $$
  select to_jsonb(line)
    || jsonb_strip_nulls(jsonb_build_object(
      'nome_completo', student.nome_completo,
      'serie', student.serie,
      'turma', student.turma,
      'numero_chamada', student.numero_chamada))
    || jsonb_build_object(
      'id', student.id,
      'role', student.role,
      'access_token', private.student_token(student.id));
$$;

create function public.check_aluno(
  p_nome text, p_escola_slug text default null, p_grupo_turma_slug text default null,
  p_student_code text default null) returns jsonb
language plpgsql security definer set search_path = ''
as $$
declare
  hit record := private.one_student(p_nome, p_escola_slug, p_grupo_turma_slug, p_student_code);
  problem text := coalesce(hit.problem, private.wait_to_try((hit.line).student_code));
  student record;
begin
  if problem is not null then
    return jsonb_build_object('error', problem);
  end if;
  select nome_completo, hash into student
  from public.alunos left join private.student_passwords on aluno_id = id
  where student_code = (hit.line).student_code;
  return to_jsonb(hit.line)
    || jsonb_strip_nulls(jsonb_build_object('nome_completo', student.nome_completo))
    || jsonb_build_object('first_access', student.hash is null);
end;
$$;

create function public.set_student_password(
  p_nome text, p_senha text, p_escola_slug text default null, p_grupo_turma_slug text default null,
  p_student_code text default null) returns jsonb
language plpgsql security definer set search_path = ''
as $$
declare
  hit record := private.one_student(p_nome, p_escola_slug, p_grupo_turma_slug, p_student_code);
  problem text := coalesce(hit.problem, private.wait_to_try((hit.line).student_code));
  line private.class_list := hit.line;
  student public.alunos;
begin
  if problem is not null then
    return jsonb_build_object('error', problem);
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
  select * into student from public.alunos where student_code = line.student_code;

  insert into private.student_passwords as kept (aluno_id, hash)
  values (student.id, extensions.crypt(p_senha, extensions.gen_salt('bf', 8)))
  on conflict (aluno_id) do update set hash = excluded.hash where kept.hash is null;
  if not found then
    return jsonb_build_object('error',
      'Este cadastro já tem uma senha. Se você a esqueceu, peça ao professor para redefinir.');
  end if;
  perform private.note_sign_in(line.student_code);
  return private.signed_in(line, student);
end;
$$;

create function public.login_aluno(
  p_nome text, p_senha text, p_escola_slug text default null, p_grupo_turma_slug text default null,
  p_student_code text default null) returns jsonb
language plpgsql security definer set search_path = ''
as $$
declare
  hit record := private.one_student(p_nome, p_escola_slug, p_grupo_turma_slug, p_student_code);
  problem text := coalesce(hit.problem, private.wait_to_try((hit.line).student_code));
  student public.alunos;
  password text;
begin
  if problem is not null then
    return jsonb_build_object('error', problem);
  end if;
  select * into student from public.alunos where student_code = (hit.line).student_code;
  select hash into password from private.student_passwords where aluno_id = student.id;
  if password is null then
    return jsonb_build_object('first_access', true,
      'nome_completo', coalesce(student.nome_completo, (hit.line).nome_completo));
  elsif password <> extensions.crypt(coalesce(p_senha, ''), password) then
    return jsonb_build_object('error', 'Senha incorreta. Confira e tente de novo.');
  end if;
  perform private.note_sign_in(student.student_code);
  return private.signed_in(hit.line, student);
end;
$$;

-- Her older tokens end, and so does what was pushed to the devices that held them. Until she has a new
-- password, whoever knows her name could set one: nothing that others may read changes here.
create function public.reset_student_password(p_aluno_id uuid) returns jsonb
language plpgsql security definer set search_path = ''
as $$
begin
  perform private.require_teacher();
  if not exists (select from public.alunos where id = p_aluno_id) then
    return jsonb_build_object('error', 'Esta conta não existe mais. Recarregue a página.');
  end if;
  insert into private.student_passwords (aluno_id, reset_at) values (p_aluno_id, now())
  on conflict (aluno_id) do update set hash = null, reset_at = now();
  delete from public.push_subscriptions where user_id = p_aluno_id;
  return '{"ok": true}';
end;
$$;

-- The login goes with the profile: whoever is removed can't come back and write herself a new one.
create function public.remove_account(p_id uuid) returns void
language plpgsql security definer set search_path = ''
as $$
begin
  if not private.is_admin() or p_id = auth.uid() then
    raise insufficient_privilege using message = 'Só o professor remove a conta de outra pessoa.';
  end if;
  delete from auth.users where id = p_id;
  if not found then
    raise exception 'Esta conta não existe mais.';
  end if;
  delete from public.push_subscriptions where user_id = p_id;
end;
$$;

grant execute on function
  public.find_student_roster(text),
  public.check_aluno(text, text, text, text),
  public.set_student_password(text, text, text, text, text),
  public.login_aluno(text, text, text, text, text)
  to anon, authenticated;
grant execute on function public.reset_student_password(uuid), public.remove_account(uuid)
  to authenticated;
