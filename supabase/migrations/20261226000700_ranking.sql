-- Every student of the class lists, with her account where she has one, and accounts beside the
-- lists. The reader's own rights decide what she sees.
create view public.ranking_all with (security_invoker = true) as
with students as (
  select
    coalesce(aluno.id, profile.id) as id,
    line.student_code,
    coalesce(aluno.nome_completo, profile.nome_completo, line.nome_completo) as nome_completo,
    coalesce(aluno.avatar_url, profile.avatar_url) as avatar_url,
    coalesce(aluno.pontos, profile.pontos, 0) as pontos,
    coalesce(aluno.nivel, profile.nivel, 0) as nivel,
    coalesce(aluno.serie, line.serie) as serie,
    coalesce(aluno.numero_chamada, line.numero_chamada) as numero_chamada,
    case when aluno.id is not null then 'aluno' when profile.id is not null then 'profile' end as id_type,
    line.escola_id,
    line.grupo_turma_id
  from public.student_roster as line
  left join public.alunos as aluno on aluno.student_code = line.student_code
  left join lateral (
    select * from public.profiles
    where student_code = line.student_code and role = 'aluno' and aluno.id is null
    order by created_at limit 1) as profile on true
  where line.ativo
  union all
  select id, student_code, nome_completo, avatar_url, pontos, nivel, serie, numero_chamada, 'aluno',
    escola_id, grupo_turma_id
  from public.alunos where student_code is null
  union all
  select id, student_code, nome_completo, avatar_url, pontos, nivel, serie, numero_chamada, 'profile',
    escola_id, grupo_turma_id
  from public.profiles where student_code is null and role = 'aluno'
)
select
  students.id,
  students.student_code,
  students.nome_completo,
  students.avatar_url,
  students.pontos,
  students.nivel,
  students.serie,
  students.numero_chamada,
  students.id is not null as cadastrado,
  presence.last_seen,
  students.id_type,
  escola.slug as escola_slug,
  escola.nome as escola_nome,
  grupo.slug as grupo_turma_slug,
  grupo.nome_exibicao as grupo_turma_nome,
  row_number() over (
    partition by escola.slug order by students.pontos desc, students.nome_completo) as posicao_escola
from students
left join public.escolas as escola on escola.id = students.escola_id
left join public.grupos_turma as grupo on grupo.id = students.grupo_turma_id
left join public.presence on presence.id = students.id;

grant select on public.ranking_all to authenticated;
