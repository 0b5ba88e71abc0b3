-- Grades. The school fills both tables; no page writes them.
create table public.bimester_grades (
  id uuid primary key default gen_random_uuid(),
  aluno_id uuid not null,
  bimestre integer not null check (bimestre between 1 and 4),
  disciplina_slug text not null,
  disciplina_nome text,
  nota_prova numeric,
  nota_trabalhos numeric,
  nota_final numeric,
  unique (aluno_id, bimestre, disciplina_slug)
);

-- The report card as the school spells it: `escola` is the school's name, `turma` the grade
-- ("1ª Série"). `student_code` is needed only for students who share their name with a classmate.
create table public.boletim (
  id bigint generated always as identity primary key,
  escola text not null,
  turma text not null,
  aluno_nome text not null,
  student_code text,
  disciplina text not null,
  bimestre integer not null check (bimestre between 1 and 4),
  nota_trabalhos numeric,
  nota_prova numeric,
  nota_total numeric,
  atualizado_em timestamptz not null default now()
);
create unique index boletim_line
  on public.boletim (escola, turma, aluno_nome, disciplina, bimestre, coalesce(student_code, ''));

create view public.boletim_normalizado with (security_invoker = true) as
select escola, turma, aluno_nome, disciplina, bimestre, nota_trabalhos, nota_prova, nota_total,
  atualizado_em
from public.boletim;

-- The reader's lines of the report card. The class list says who she is, never a name that she can
-- change herself; a line that could be a namesake's is nobody's.
create function private.my_report_lines() returns setof bigint
language sql stable security definer set search_path = ''
as $$
  select line.id
  from private.students as me
  join private.class_list as listed using (student_code)
  join public.boletim as line on (line.escola, line.turma) = (listed.escola_nome, listed.serie)
  where me.id = auth.uid() and coalesce(
    line.student_code = listed.student_code,
    private.name_key(line.aluno_nome) = private.name_key(listed.nome_completo) and not exists (
      select from public.student_roster as namesake
      where namesake.ativo and namesake.student_code <> listed.student_code
        and (namesake.escola_id, namesake.serie) = (listed.escola_id, listed.serie)
        and private.name_key(namesake.nome_completo) = private.name_key(listed.nome_completo)));
$$;
grant execute on function private.my_report_lines() to authenticated;

alter table public.bimester_grades enable row level security;
alter table public.boletim enable row level security;

grant select on public.bimester_grades, public.boletim, public.boletim_normalizado to authenticated;
create policy "a student her own, the teacher all" on public.bimester_grades
  for select to authenticated using (aluno_id = (select auth.uid()) or (select private.is_admin()));
create policy "a student her own, the teacher all" on public.boletim
  for select to authenticated
  using ((select private.is_admin()) or id in (select private.my_report_lines()));

create function public.get_student_bimester_grades(p_aluno_id uuid) returns jsonb
language sql stable set search_path = ''
as $$
  select jsonb_build_object('items', coalesce(jsonb_agg(item order by bimestre, disciplina_nome), '[]'))
  from public.bimester_grades as item where aluno_id = p_aluno_id;
$$;
grant execute on function public.get_student_bimester_grades(uuid) to authenticated;
