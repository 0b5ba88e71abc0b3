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
  page_url text,
  notificado_professor boolean not null default true,
  descartado_professor boolean not null default false,
  descartado_por text,
  descartado_em timestamptz,
  observacao_professor text,
  registrado_relatorio boolean not null default false,
  registrado_por text,
  registrado_em timestamptz,
  observacao_registro text
);
create index infracoes_newest on public.infracoes (created_at desc);
create index infracoes_student on public.infracoes (aluno_id);

-- The name that the teacher reads is the student's own, whatever her page sends.
create function private.sign_event() returns trigger
language plpgsql set search_path = ''
as $$
begin
  new.aluno_nome := coalesce(
    (select nome_completo from public.alunos where id = new.aluno_id),
    (select nome_completo from public.profiles where id = new.aluno_id),
    new.aluno_nome);
  return new;
end;
$$;
create trigger sign_event before insert on public.infracoes
  for each row execute function private.sign_event();

alter table public.infracoes enable row level security;
grant select, delete, update,
  insert (aluno_id, aluno_nome, serie, turma, tipo, duracao_segundos, motivo_aluno,
    confirmado_pelo_aluno, page_url, notificado_professor)
  on public.infracoes to authenticated;
create policy "students write their own events" on public.infracoes
  for insert to authenticated with check (aluno_id = (select auth.uid()));
create policy "students see their own events" on public.infracoes
  for select to authenticated using (aluno_id = (select auth.uid()));
create policy "the teacher keeps the event log" on public.infracoes
  to authenticated using ((select private.is_admin()));

alter publication supabase_realtime add table public.infracoes;
