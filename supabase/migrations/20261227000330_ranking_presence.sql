-- The ranking keeps its rows and their order, and learns when each student was last seen.
alter view public.ranking_all set schema private;
alter view private.ranking_all rename to standings;

create view public.ranking_all with (security_invoker = true) as
select id, student_code, nome_completo, avatar_url, pontos, nivel, serie, numero_chamada, cadastrado,
  presence.last_seen, id_type, escola_slug, escola_nome, grupo_turma_slug, grupo_turma_nome,
  posicao_escola
from private.standings left join public.presence using (id);

grant select on public.ranking_all to authenticated;
