-- A student writes her own events and may add her reason to one. She reads none: they come to hold
-- the teacher's notes about her.
drop policy "students see their own events" on public.infracoes;
create policy "an event comes back only to the request that writes it" on public.infracoes
  for select to authenticated using (aluno_id = (select auth.uid()) and created_at = now());

-- Her page names the row, so that it can complete it without having read it.
grant insert (id) on public.infracoes to authenticated;
alter table public.infracoes add column concluido_em timestamptz;

-- The feed reads page after page, each from the last row of the one before.
drop index public.infracoes_newest;
create index infracoes_newest on public.infracoes (created_at desc, id desc);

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
