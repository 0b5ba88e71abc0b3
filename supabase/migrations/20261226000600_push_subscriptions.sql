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
  updated_at timestamptz not null default now()
);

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

-- Ends a call that speaks for somebody else, or for nobody.
create function private.require_self(person uuid) returns void
language plpgsql stable set search_path = ''
as $$
begin
  if person is distinct from auth.uid() or person is null then
    raise insufficient_privilege using message = 'Sua sessão terminou. Entre de novo para continuar.';
  end if;
end;
$$;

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

grant execute on function
  public.register_native_push_subscription(uuid, uuid, text, text, text, text),
  public.upsert_native_push_diagnostics(uuid, uuid, text, text, boolean, boolean, boolean, text,
    text, boolean, text, text, text, integer, text)
  to anon, authenticated;
