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

-- Students who sign in by name. password_hash only marks that a password exists.
create table public.alunos (
  id uuid primary key default gen_random_uuid(),
  student_code text unique,
  nome_completo text not null,
  serie text,
  turma text,
  turma_original text,
  numero_chamada integer,
  avatar_url text,
  password_hash text,
  pontos integer not null default 0,
  nivel integer not null default 0 check (nivel between 0 and 5),
  role text not null default 'aluno' check (role = 'aluno'),
  escola_id uuid references public.escolas (id),
  grupo_turma_id uuid references public.grupos_turma (id),
  segmento text,
  created_at timestamptz not null default now()
);

-- Accounts with e-mail and password: the teacher, and students who have one.
create table public.profiles (
  id uuid primary key references auth.users (id) on delete cascade,
  student_code text,
  nome_completo text,
  serie text,
  turma text,
  turma_original text,
  numero_chamada integer,
  avatar_url text,
  pontos integer not null default 0,
  nivel integer not null default 0 check (nivel between 0 and 5),
  role text not null default 'aluno' check (role in ('aluno', 'admin')),
  escola_id uuid references public.escolas (id),
  grupo_turma_id uuid references public.grupos_turma (id),
  segmento text,
  notif_seen_at timestamptz,
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now()
);

create function private.is_admin() returns boolean
language sql stable security definer set search_path = ''
as $$
  select exists (select from public.profiles where id = auth.uid() and role = 'admin');
$$;
grant execute on function private.is_admin() to anon, authenticated;

-- Names compare without accents, case and doubled blanks.
create function private.name_key(name text) returns text
language sql immutable strict set search_path = ''
as $$
  select btrim(regexp_replace(
    lower(regexp_replace(normalize(name, nfd), '[\u0300-\u036f]', '', 'g')), '\s+', ' ', 'g'));
$$;
grant execute on function private.name_key(text) to authenticated, service_role;
create index student_roster_name_key on public.student_roster (private.name_key(nome_completo));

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
create trigger keep_standing before insert or update on public.profiles
  for each row execute function private.keep_standing();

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

grant delete,
  insert (nome_completo, serie, turma, turma_original, numero_chamada, avatar_url, role,
    escola_id, grupo_turma_id, segmento),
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

alter publication supabase_realtime add table public.alunos, public.profiles;
