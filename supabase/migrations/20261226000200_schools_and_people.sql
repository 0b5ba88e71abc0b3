create table public.escolas (
  id uuid primary key default gen_random_uuid(),
  slug text not null unique,
  nome text not null,
  nome_curto text not null,
  ativa boolean not null default true
);

create table public.grupos_turma (
  id uuid primary key default gen_random_uuid(),
  escola_id uuid not null references public.escolas (id),
  slug text not null unique,
  nome_exibicao text not null,
  ordem integer not null,
  ativa boolean not null default true
);

-- The official class lists, kept by the school.
create table public.student_roster (
  id uuid primary key default gen_random_uuid(),
  student_code text not null unique,
  nome_completo text not null,
  serie text not null,
  turma_original text,
  numero_chamada integer,
  escola_id uuid not null references public.escolas (id),
  grupo_turma_id uuid not null references public.grupos_turma (id),
  segmento text,
  ativo boolean not null default true
);

-- Names compare without accents, case and doubled blanks. No name is longer than 200 characters, and
-- to normalize a long row of accents takes minutes.
create function private.name_key(name text) returns text
language sql immutable strict set search_path = ''
as $$
  select btrim(regexp_replace(
    lower(regexp_replace(normalize(left(name, 200), nfd), '[\u0300-\u036f]', '', 'g')), '\s+', ' ', 'g'));
$$;
grant execute on function private.name_key(text) to authenticated, service_role;
create index student_roster_name_key on public.student_roster (private.name_key(nome_completo));

-- Two names with the same look are one to a reader, whatever stands between or beside their letters.
create function private.look_of(name text) returns text
language sql immutable strict set search_path = ''
as $$
  select regexp_replace(translate(private.name_key(name), 'i1|0', 'lllo'), '[^a-z0-9]', '', 'g');
$$;
grant execute on function private.look_of(text) to authenticated, service_role;

-- Addresses that a page shows as a link or a picture: http(s), or a path of this site.
create function private.is_plain_address(address text) returns boolean
language sql immutable set search_path = ''
as $$
  select address = '' or length(address) <= 2000
    and address ~* '^(https?://|/(?![/\\]))' and address !~ '[\x01-\x1f]';
$$;
grant execute on function private.is_plain_address(text) to authenticated, service_role;

-- Students who sign in by name. The others read these rows and hear them change, so nothing here
-- tells of a password.
create table public.alunos (
  id uuid primary key default gen_random_uuid(),
  student_code text unique,
  nome_completo text not null,
  serie text,
  turma text,
  turma_original text,
  numero_chamada integer,
  avatar_url text check (private.is_plain_address(avatar_url)),
  pontos integer not null default 0,
  nivel integer not null default 0 check (nivel between 0 and 5),
  role text not null default 'aluno' check (role = 'aluno'),
  escola_id uuid references public.escolas (id),
  grupo_turma_id uuid references public.grupos_turma (id),
  segmento text,
  created_at timestamptz not null default now()
);

create index alunos_name_key on public.alunos (private.name_key(nome_completo));

-- Accounts with e-mail and password: the teacher, and students who have one.
create table public.profiles (
  id uuid primary key references auth.users (id) on delete cascade,
  student_code text,
  nome_completo text,
  serie text,
  turma text,
  turma_original text,
  numero_chamada integer,
  avatar_url text check (private.is_plain_address(avatar_url)),
  pontos integer not null default 0,
  nivel integer not null default 0 check (nivel between 0 and 5),
  role text not null default 'aluno' check (role in ('aluno', 'admin')),
  escola_id uuid references public.escolas (id),
  grupo_turma_id uuid references public.grupos_turma (id),
  segmento text,
  notif_seen_at timestamptz,
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now(),
  -- What one pupil writes, other phones download.
  constraint profiles_bounds check (
    greatest(length(nome_completo), length(serie), length(turma), length(turma_original),
      length(segmento)) <= 200)
);
create index profiles_student_code on public.profiles (student_code);

create function private.is_admin() returns boolean
language sql stable security definer set search_path = ''
as $$
  select exists (select from public.profiles where id = auth.uid() and role = 'admin');
$$;
grant execute on function private.is_admin() to anon, authenticated;

-- Ends a call that speaks for somebody else, or for nobody.
create function private.require_self(person uuid) returns void
language plpgsql stable set search_path = ''
as $$
begin
  if person is distinct from auth.uid() or person is null then
    raise insufficient_privilege using message = 'Sua sessão terminou. Entre de novo para continuar.';
  end if;
end;
$$;

-- Ends a call that isn't the teacher's.
create function private.require_teacher() returns void
language plpgsql stable set search_path = ''
as $$
begin
  if not private.is_admin() then
    raise insufficient_privilege using message = 'Somente o professor pode fazer isso.';
  end if;
end;
$$;

-- Ends a flood: many times more rows of one person within a minute than anybody writes. Of a statement
-- with many rows each one counts those before it. Its arguments are the person's column and the most.
create function private.refuse_flood() returns trigger
language plpgsql security definer set search_path = ''
as $$
declare
  written integer;
begin
  execute format('select count(*) from %s where %I = auth.uid() and created_at > now() - interval ''1 minute''',
    tg_relid::regclass, tg_argv[0]) into written;
  if written >= tg_argv[1]::integer then
    raise check_violation using message = 'Foram muitos envios em um minuto. Espere um pouco e tente de novo.';
  end if;
  return new;
end;
$$;

-- The class lists with the names of school and group.
create view private.class_list as
select
  line.student_code, line.nome_completo, line.serie, line.turma_original, line.turma_original as turma,
  line.numero_chamada, line.segmento,
  line.escola_id, escola.slug as escola_slug, escola.nome as escola_nome,
  line.grupo_turma_id, grupo.slug as grupo_turma_slug, grupo.nome_exibicao as grupo_turma_nome
from public.student_roster as line
join public.escolas as escola on escola.id = line.escola_id
join public.grupos_turma as grupo on grupo.id = line.grupo_turma_id
where line.ativo;

-- Both kinds of student, with what a notice can be aimed at.
create view private.students as
select student.*, escola.slug as escola_slug, grupo.slug as grupo_turma_slug
from (
  select id, student_code, turma, escola_id, grupo_turma_id from public.alunos
  union all
  select id, student_code, turma, escola_id, grupo_turma_id from public.profiles where role = 'aluno'
) as student
left join public.escolas as escola on escola.id = student.escola_id
left join public.grupos_turma as grupo on grupo.id = student.grupo_turma_id;

-- A person whom a page writes down gets the code of her line in the class list.
create function private.add_student_code() returns trigger
language plpgsql set search_path = ''
as $$
begin
  new.student_code := coalesce(new.student_code, (
    select student_code
    from public.student_roster as line,
      lateral (select
        private.name_key(line.nome_completo) = private.name_key(new.nome_completo) as name,
        (line.serie, line.numero_chamada) = (new.serie, new.numero_chamada) as place) as same
    where line.ativo and line.grupo_turma_id = new.grupo_turma_id and (same.name or same.place)
    order by same.name is true desc, same.place is true desc
    limit 1));
  return new;
end;
$$;
create trigger add_student_code before insert on public.alunos
  for each row execute function private.add_student_code();
create trigger add_student_code before insert or update on public.profiles
  for each row when (new.role = 'aluno') execute function private.add_student_code();

-- The pages write whole profiles; role, level and points stay what they were all the same.
create function private.keep_standing() returns trigger
language plpgsql set search_path = ''
as $$
begin
  if current_user in ('anon', 'authenticated') then
    new.role := case when tg_op = 'UPDATE' then old.role else 'aluno' end;
    new.nivel := case when tg_op = 'UPDATE' then old.nivel else 0 end;
    new.pontos := case when tg_op = 'UPDATE' then old.pontos else 0 end;
  end if;
  return new;
end;
$$;
-- Triggers run in the order of their names. Her true role comes first: a row that called itself the
-- teacher's would pass add_student_code by, and get a classmate's code at its next change of points.
create trigger accept_no_standing before insert or update on public.profiles
  for each row execute function private.keep_standing();

-- A line of the class list is one person's. This one runs after add_student_code.
create function private.keep_to_own_line() returns trigger
language plpgsql set search_path = ''
as $$
declare
  -- An upsert comes as an insertion, also when the row is there.
  kept public.profiles := (select profiles from public.profiles where id = new.id);
  own public.student_roster := (select line from public.student_roster as line
    where student_code = coalesce(kept.student_code, new.student_code));
  look text := private.look_of(new.nome_completo);
begin
  if current_user <> 'authenticated' or private.is_admin() then
    return new;
  end if;
  -- Other alphabets have letters that look like these.
  if new.nome_completo is distinct from kept.nome_completo
    and private.name_key(new.nome_completo) !~ '^[ -~’]*$' then
    raise check_violation using message = 'Escreva o nome com letras comuns, como na chamada.';
  end if;
  if kept.student_code is null and (
      exists (select from public.alunos where student_code = new.student_code)
      or exists (select from public.profiles where student_code = new.student_code and id <> new.id))
    or look is distinct from private.look_of(kept.nome_completo)
      and look is distinct from private.look_of(own.nome_completo)
      and look in (
        select private.look_of(nome_completo) from public.student_roster
        union all select private.look_of(nome_completo) from public.alunos
        union all select private.look_of(nome_completo) from public.profiles) then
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

alter table public.escolas enable row level security;
alter table public.grupos_turma enable row level security;
alter table public.student_roster enable row level security;
alter table public.alunos enable row level security;
alter table public.profiles enable row level security;

grant select on public.escolas, public.grupos_turma to anon, authenticated;
create policy "everyone sees the schools" on public.escolas for select using (true);
create policy "everyone sees the class groups" on public.grupos_turma for select using (true);

grant select on public.student_roster, public.alunos, public.profiles to authenticated;
create policy "signed-in people see the class lists" on public.student_roster
  for select to authenticated using (true);
create policy "signed-in people see the students" on public.alunos
  for select to authenticated using (true);
create policy "signed-in people see the profiles" on public.profiles
  for select to authenticated using (true);

-- An account made from a line of the class list names that line: a guess by name or roll number
-- could take a classmate's when the teacher corrects both on the way.
grant delete,
  insert (student_code, nome_completo, serie, turma, turma_original, numero_chamada, avatar_url,
    role, escola_id, grupo_turma_id, segmento),
  update (nome_completo, serie, turma, turma_original, numero_chamada, avatar_url, role,
    escola_id, grupo_turma_id, segmento)
  on public.alunos to authenticated;
create policy "the teacher keeps the students" on public.alunos
  to authenticated using ((select private.is_admin()));

grant delete,
  insert (id, nome_completo, serie, turma, turma_original, numero_chamada, avatar_url, role, nivel,
    pontos, escola_id, grupo_turma_id, segmento, notif_seen_at, updated_at),
  update (id, nome_completo, serie, turma, turma_original, numero_chamada, avatar_url, role, nivel,
    pontos, escola_id, grupo_turma_id, segmento, notif_seen_at, updated_at)
  on public.profiles to authenticated;
create policy "people write their own profile" on public.profiles
  for insert to authenticated with check (id = (select auth.uid()));
create policy "people change their own profile" on public.profiles
  for update to authenticated using (id = (select auth.uid()));
create policy "the teacher keeps the profiles" on public.profiles
  to authenticated using ((select private.is_admin()));

-- What the people of the school see of one another. Visitors see none of it.
create function public.get_aluno_public(p_id uuid)
returns table (id uuid, nome_completo text, avatar_url text, serie text, numero_chamada integer,
  student_code text, escola_id uuid, grupo_turma_id uuid)
language sql stable set search_path = ''
as $$
  select id, nome_completo, avatar_url, serie, numero_chamada, student_code, escola_id, grupo_turma_id
  from public.alunos where id = p_id;
$$;
grant execute on function public.get_aluno_public(uuid) to authenticated;

alter publication supabase_realtime add table public.alunos, public.profiles;
