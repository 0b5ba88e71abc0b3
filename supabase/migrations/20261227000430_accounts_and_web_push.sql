-- The login goes with the profile: whoever is removed can't come back and write herself a new one.
create function public.remove_account(p_id uuid) returns void
language plpgsql security definer set search_path = ''
as $$
begin
  if not private.is_admin() or p_id = auth.uid() then
    raise insufficient_privilege using message = 'Só o professor remove a conta de outra pessoa.';
  end if;
  delete from auth.users where id = p_id;
  if not found then
    raise exception 'Esta conta não existe mais.';
  end if;
  delete from public.push_subscriptions where user_id = p_id;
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

grant execute on function public.remove_account(uuid),
  public.register_web_push_subscription(text, text, text, text, text) to authenticated;
