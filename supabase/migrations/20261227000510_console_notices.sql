-- How a published notice gets to its students: a card on the profile, and a push to their devices.

-- A student with two sign-ins gets the card under both and is counted once.
create function public.create_admin_notice_notifications(
  p_titulo text, p_mensagem text, p_turma_destino text, p_mago_message_id uuid) returns jsonb
language plpgsql security definer set search_path = ''
as $$
declare
  reached integer;
begin
  perform private.require_teacher();
  with audience as (
    select id, student_code from private.students as student
    where private.notice_concerns(p_turma_destino, student)
  ), cards as (
    insert into public.student_notifications (aluno_id, tipo, titulo, mensagem, payload)
    select id, 'aviso_admin', p_titulo, p_mensagem,
      jsonb_build_object('mago_message_id', p_mago_message_id, 'turma_destino', p_turma_destino)
    from audience)
  select count(distinct coalesce(student_code, id::text)) into reached from audience;
  return jsonb_build_object('notifications_created', reached);
end;
$$;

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
  public.create_admin_notice_notifications(text, text, text, uuid),
  public.admin_list_push_subscriptions(text, uuid[]),
  public.admin_drop_push_subscriptions(text[])
  to authenticated;
