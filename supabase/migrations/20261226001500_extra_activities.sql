-- The teacher's extra activities. Each procedure answers an object; its `error` is shown as it is.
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
create index extra_activity_turmas_group on public.extra_activity_turmas (grupo_turma_id);

alter table public.extra_activities enable row level security;
alter table public.extra_activity_turmas enable row level security;
grant select on public.extra_activities, public.extra_activity_turmas to anon, authenticated;
create policy "everyone sees the activities" on public.extra_activities for select using (true);
create policy "everyone sees whom they are for" on public.extra_activity_turmas
  for select using (true);

create function public.admin_list_extra_activities() returns jsonb
language plpgsql stable security definer set search_path = ''
as $$
begin
  perform private.require_teacher();
  return (
    select jsonb_build_object('items', coalesce(jsonb_agg(item order by created_at desc), '[]'))
    from (
      select activity.*, (
        select coalesce(jsonb_agg(jsonb_build_object(
          'grupo_turma_id', grupo.id,
          'escola_nome', escola.nome_curto,
          'nome_exibicao', grupo.nome_exibicao) order by escola.nome_curto, grupo.ordem), '[]')
        from public.extra_activity_turmas as link
        join public.grupos_turma as grupo on grupo.id = link.grupo_turma_id
        join public.escolas as escola on escola.id = grupo.escola_id
        where link.activity_id = activity.id) as turmas
      from public.extra_activities as activity) as item);
end;
$$;

create function private.activity_answer(found_it boolean) returns jsonb
language sql immutable set search_path = ''
as $$
  select case when found_it then '{"ok": true}' else '{"error": "Esta atividade não existe mais."}' end::jsonb;
$$;

-- Without an id the activity is a new one.
create function private.save_extra_activity(
  activity uuid, p_tema text, p_subtema text, p_questoes text, p_anexo_url text, p_anexo_tipo text,
  p_prazo_at timestamptz, p_grupo_turma_ids uuid[]) returns jsonb
language plpgsql set search_path = ''
as $$
declare
  groups uuid[] := array(select id from public.grupos_turma where id = any (p_grupo_turma_ids));
  problem text := case
    when coalesce(p_tema, '') !~ '\S' then 'Informe o tema da atividade.'
    when coalesce(p_questoes, '') !~ '\S' then 'Informe as questões da atividade.'
    when p_prazo_at is null then 'Informe quantas horas a atividade fica disponível.'
    when cardinality(groups) = 0 then 'Selecione ao menos uma turma.'
    when p_anexo_url !~* '^https?://' then 'O link do anexo deve começar com http:// ou https://.'
  end;
begin
  perform private.require_teacher();
  if problem is not null then
    return jsonb_build_object('error', problem);
  elsif activity is null then
    insert into public.extra_activities (tema, subtema, questoes, anexo_url, anexo_tipo, prazo_at)
    values (p_tema, p_subtema, p_questoes, p_anexo_url, p_anexo_tipo, p_prazo_at)
    returning id into activity;
  else
    update public.extra_activities
    set (tema, subtema, questoes, anexo_url, anexo_tipo, prazo_at)
      = (p_tema, p_subtema, p_questoes, p_anexo_url, p_anexo_tipo, p_prazo_at)
    where id = activity;
    if not found then
      return private.activity_answer(false);
    end if;
  end if;
  delete from public.extra_activity_turmas where activity_id = activity;
  insert into public.extra_activity_turmas select activity, unnest(groups);
  return jsonb_build_object('ok', true, 'id', activity);
end;
$$;

create function public.admin_create_extra_activity(
  p_tema text, p_subtema text, p_questoes text, p_anexo_url text, p_anexo_tipo text,
  p_prazo_at timestamptz, p_grupo_turma_ids uuid[]) returns jsonb
language sql security definer set search_path = ''
as $$
  select private.save_extra_activity(
    null, p_tema, p_subtema, p_questoes, p_anexo_url, p_anexo_tipo, p_prazo_at, p_grupo_turma_ids);
$$;

create function public.admin_update_extra_activity(
  p_id uuid, p_tema text, p_subtema text, p_questoes text, p_anexo_url text, p_anexo_tipo text,
  p_prazo_at timestamptz, p_grupo_turma_ids uuid[]) returns jsonb
language sql security definer set search_path = ''
as $$
  select case when p_id is null then private.activity_answer(false) else private.save_extra_activity(
    p_id, p_tema, p_subtema, p_questoes, p_anexo_url, p_anexo_tipo, p_prazo_at, p_grupo_turma_ids) end;
$$;

create function public.admin_set_extra_activity_ativa(p_id uuid, p_ativa boolean) returns jsonb
language plpgsql security definer set search_path = ''
as $$
begin
  perform private.require_teacher();
  update public.extra_activities set ativa = p_ativa where id = p_id;
  return private.activity_answer(found);
end;
$$;

create function public.admin_delete_extra_activity(p_id uuid) returns jsonb
language plpgsql security definer set search_path = ''
as $$
begin
  perform private.require_teacher();
  delete from public.extra_activities where id = p_id;
  return private.activity_answer(found);
end;
$$;

grant execute on function
  public.admin_list_extra_activities(),
  public.admin_create_extra_activity(text, text, text, text, text, timestamptz, uuid[]),
  public.admin_update_extra_activity(uuid, text, text, text, text, text, timestamptz, uuid[]),
  public.admin_set_extra_activity_ativa(uuid, boolean),
  public.admin_delete_extra_activity(uuid)
  to authenticated;
