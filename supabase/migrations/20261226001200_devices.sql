-- Where a person's notices are pushed to. A device belongs to whoever signed in on it last.
create table public.push_subscriptions (
  id uuid primary key default gen_random_uuid(),
  user_id uuid not null,
  aluno_id uuid,
  user_type text not null,
  user_nome text,
  endpoint text not null unique,
  p256dh text,
  auth_key text,
  user_agent text,
  updated_at timestamptz not null default now(),
  constraint push_subscriptions_bounds check (
    greatest(length(endpoint), length(p256dh), length(auth_key), length(user_nome),
      length(user_agent)) <= 4000)
);
create index push_subscriptions_user on public.push_subscriptions (user_id);

-- How far a phone got with its registration, last attempt only.
create table public.native_push_diagnostics (
  user_id uuid primary key,
  user_type text,
  user_nome text,
  native boolean,
  android boolean,
  remote_push_enabled boolean,
  local_permission text,
  push_permission text,
  has_token boolean,
  token_preview text,
  failure_stage text,
  app_version text,
  app_version_code integer,
  user_agent text,
  updated_at timestamptz not null default now()
);

alter table public.push_subscriptions enable row level security;
alter table public.native_push_diagnostics enable row level security;

create function public.register_native_push_subscription(
  p_user_id uuid, p_aluno_id uuid, p_user_type text, p_user_nome text, p_endpoint text,
  p_user_agent text) returns void
language plpgsql security definer set search_path = ''
as $$
begin
  perform private.require_self(p_user_id);
  perform private.require_self(coalesce(p_aluno_id, p_user_id));
  insert into public.push_subscriptions
    (user_id, aluno_id, user_type, user_nome, endpoint, user_agent)
  values (p_user_id, p_aluno_id,
    case when private.is_admin() then 'admin' when p_aluno_id is null then 'profile' else 'aluno' end,
    p_user_nome, p_endpoint, p_user_agent)
  on conflict (endpoint) do update set
    user_id = excluded.user_id,
    aluno_id = excluded.aluno_id,
    user_type = excluded.user_type,
    user_nome = excluded.user_nome,
    user_agent = excluded.user_agent,
    updated_at = now();
end;
$$;

create function public.upsert_native_push_diagnostics(
  p_user_id uuid, p_aluno_id uuid, p_user_type text, p_user_nome text, p_native boolean,
  p_android boolean, p_remote_push_enabled boolean, p_local_permission text, p_push_permission text,
  p_has_token boolean, p_token_preview text, p_failure_stage text, p_app_version text,
  p_app_version_code integer, p_user_agent text) returns void
language plpgsql security definer set search_path = ''
as $$
begin
  perform private.require_self(p_user_id);
  delete from public.native_push_diagnostics where user_id = p_user_id;
  insert into public.native_push_diagnostics values (
    p_user_id, p_user_type, p_user_nome, p_native, p_android, p_remote_push_enabled,
    p_local_permission, p_push_permission, p_has_token, p_token_preview, p_failure_stage,
    p_app_version, p_app_version_code, p_user_agent);
end;
$$;

-- A browser's subscription. Its keys are secrets, so no page reads or writes the table itself.
create function public.register_web_push_subscription(
  p_endpoint text, p_p256dh text, p_auth_key text, p_user_nome text, p_user_agent text) returns void
language plpgsql security definer set search_path = ''
as $$
declare
  by_name boolean := exists (select from public.alunos where id = auth.uid());
begin
  perform private.require_self(auth.uid());
  if p_endpoint !~ '^https://' or char_length(p_endpoint || p_p256dh || p_auth_key) > 4000 then
    raise exception 'Este endereço não é de um serviço de avisos.';
  end if;
  insert into public.push_subscriptions
    (user_id, aluno_id, user_type, user_nome, endpoint, p256dh, auth_key, user_agent)
  values (auth.uid(), auth.uid(), case when by_name then 'aluno' else 'profile' end,
    left(p_user_nome, 200), p_endpoint, p_p256dh, p_auth_key, left(p_user_agent, 500))
  on conflict (endpoint) do update set
    (user_id, aluno_id, user_type, user_nome, p256dh, auth_key, user_agent, updated_at) =
    (excluded.user_id, excluded.aluno_id, excluded.user_type, excluded.user_nome, excluded.p256dh,
      excluded.auth_key, excluded.user_agent, now());
end;
$$;

-- A removed student's password goes with her row; her devices are forgotten here.
create function private.forget_devices() returns trigger
language plpgsql security definer set search_path = ''
as $$
begin
  delete from public.push_subscriptions where user_id = old.id;
  delete from public.native_push_diagnostics where user_id = old.id;
  delete from public.presence where id = old.id;
  return null;
end;
$$;
create trigger forget_devices after delete on public.alunos
  for each row execute function private.forget_devices();

-- For the push function: the browsers of a target's students and of the people named besides.
-- One JSON value, so that no limit of rows cuts it short.
create function public.admin_list_push_subscriptions(p_turma_destino text, p_ids uuid[])
returns jsonb
language plpgsql stable security definer set search_path = ''
as $$
begin
  perform private.require_teacher();
  return (
    select coalesce(jsonb_agg(jsonb_build_object(
      'endpoint', endpoint, 'p256dh', p256dh, 'auth_key', auth_key)), '[]')
    from public.push_subscriptions
    where p256dh <> '' and user_id in (
      select unnest(p_ids)
      union all
      select id from private.students as student
      where private.notice_concerns(p_turma_destino, student)));
end;
$$;

create function public.admin_drop_push_subscriptions(p_endpoints text[]) returns void
language plpgsql security definer set search_path = ''
as $$
begin
  perform private.require_teacher();
  delete from public.push_subscriptions where endpoint = any (p_endpoints);
end;
$$;

grant execute on function
  public.register_native_push_subscription(uuid, uuid, text, text, text, text),
  public.upsert_native_push_diagnostics(uuid, uuid, text, text, boolean, boolean, boolean, text,
    text, boolean, text, text, text, integer, text)
  to anon, authenticated;
grant execute on function
  public.register_web_push_subscription(text, text, text, text, text),
  public.admin_list_push_subscriptions(text, uuid[]),
  public.admin_drop_push_subscriptions(text[])
  to authenticated;
