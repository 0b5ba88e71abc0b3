-- What the teacher reads about the use of the books: one row an event, written by the student's page.
create table public.infracoes (
  id uuid primary key default gen_random_uuid(),
  created_at timestamptz not null default now(),
  aluno_id uuid not null,
  aluno_nome text,
  serie text,
  turma text,
  tipo text not null,
  duracao_segundos integer not null default 0,
  motivo_aluno text,
  confirmado_pelo_aluno boolean not null default false,
  page_url text check (private.is_plain_address(page_url)),
  notificado_professor boolean not null default true,
  descartado_professor boolean not null default false,
  descartado_por text,
  descartado_em timestamptz,
  observacao_professor text,
  registrado_relatorio boolean not null default false,
  registrado_por text,
  registrado_em timestamptz,
  observacao_registro text,
  concluido_em timestamptz,
  constraint infracoes_bounds check (
    length(motivo_aluno) <= 10000
    and greatest(length(aluno_nome), length(serie), length(turma), length(tipo)) <= 200)
);

-- The feed reads page after page, each from the last row of the one before.
create index infracoes_newest on public.infracoes (created_at desc, id desc);
create index infracoes_student on public.infracoes (aluno_id, created_at);
create trigger refuse_flood before insert on public.infracoes
  for each row when (auth.uid() is not null) execute function private.refuse_flood('aluno_id', '300');

-- The teacher reads who signed in, whatever the page sends: the name on the class list or the one that
-- she gave herself, and of an account beside the lists its e-mail, as its name is its owner's choice.
create function private.sign_event() returns trigger
language plpgsql security definer set search_path = ''
as $$
begin
  new.aluno_nome := (
    select coalesce(line.nome_completo, person.name)
    from (
      select student_code, nome_completo as name from public.alunos where id = new.aluno_id
      union all
      select student_code, email from auth.users left join public.profiles using (id)
      where id = new.aluno_id) as person
    left join public.student_roster as line using (student_code)
    limit 1);
  return new;
end;
$$;
create trigger sign_event before insert on public.infracoes
  for each row execute function private.sign_event();

-- A student writes her own events and may add her reason to one. She reads none: they come to hold
-- the teacher's notes about her. Her page names the row, so that it can complete it without having
-- read it.
alter table public.infracoes enable row level security;
grant select, delete, update,
  insert (id, aluno_id, aluno_nome, serie, turma, tipo, duracao_segundos, motivo_aluno,
    confirmado_pelo_aluno, page_url, notificado_professor)
  on public.infracoes to authenticated;
create policy "students write their own events" on public.infracoes
  for insert to authenticated with check (aluno_id = (select auth.uid()));
create policy "an event comes back only to the request that writes it" on public.infracoes
  for select to authenticated using (aluno_id = (select auth.uid()) and created_at = now());
create policy "the teacher keeps the event log" on public.infracoes
  to authenticated using ((select private.is_admin()));

-- Once for each incident. What was detected stays as it was written; only a split screen, whose end
-- is not known when it begins, gets its duration and its last measure now.
create function public.complete_infraction(
  p_id uuid, p_reason text, p_confirmed boolean, p_seconds integer default 0, p_metric text default '')
returns boolean
language plpgsql security definer set search_path = ''
as $$
declare
  incident public.infracoes;
  parts text[];
  context text;
begin
  select * into incident from public.infracoes
  where id = p_id and aluno_id = auth.uid() and concluido_em is null
    and tipo in ('saida_app', 'janela_flutuante', 'split_screen')
  for update;
  parts := regexp_match(incident.motivo_aluno, '^(.*)(\[KLV_META\].*)$');
  if parts is null then
    return false;
  end if;

  context := parts[2];
  if incident.tipo = 'split_screen' and incident.duracao_segundos = 0 then
    incident.duracao_segundos := greatest(p_seconds, 1);
    context := replace(context, '"outside_seconds":null', '"outside_seconds":' || incident.duracao_segundos);
    if p_metric ~ '^\d{1,3}% (da largura|x \d{1,3}% da tela)$' then
      context := regexp_replace(context, '"metric":"[^"]*"', '"metric":"' || p_metric || '"');
    end if;
  end if;

  update public.infracoes set
    motivo_aluno = parts[1] || coalesce(' | Aluno: ' || nullif(left(btrim(p_reason), 140), ''), '') || context,
    confirmado_pelo_aluno = coalesce(p_confirmed, false),
    duracao_segundos = incident.duracao_segundos,
    concluido_em = now()
  where id = p_id;
  return true;
end;
$$;
grant execute on function public.complete_infraction(uuid, text, boolean, integer, text) to authenticated;

alter publication supabase_realtime add table public.infracoes;
