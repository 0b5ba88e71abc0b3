create table public.extra_activities (
  id uuid primary key default gen_random_uuid(),
  tema text not null,
  subtema text,
  questoes text not null,
  anexo_url text,
  anexo_tipo text check (anexo_tipo in ('imagem', 'documento', 'link')),
  prazo_at timestamptz not null,
  ativa boolean not null default true,
  created_at timestamptz not null default now()
);

create table public.extra_activity_turmas (
  activity_id uuid not null references public.extra_activities (id) on delete cascade,
  grupo_turma_id uuid not null references public.grupos_turma (id) on delete cascade,
  primary key (activity_id, grupo_turma_id)
);

alter table public.extra_activities enable row level security;
alter table public.extra_activity_turmas enable row level security;
grant select on public.extra_activities, public.extra_activity_turmas to anon, authenticated;
create policy "everyone sees the activities" on public.extra_activities for select using (true);
create policy "everyone sees whom they are for" on public.extra_activity_turmas
  for select using (true);
