-- What the teacher does to her students' sign-ins.

-- Ends a call that isn't the teacher's.
create function private.require_teacher() returns void
language plpgsql stable set search_path = ''
as $$
begin
  if not private.is_admin() then
    raise insufficient_privilege using message = 'Somente o professor pode fazer isso.';
  end if;
end;
$$;

alter table public.alunos
  add column has_password boolean not null generated always as (coalesce(password_hash, '') <> '') stored;

-- An account made from a line of the class list names that line: a guess by name or roll number
-- could take a classmate's when the teacher corrects both on the way.
grant insert (student_code) on public.alunos to authenticated;

-- Her older tokens end, and so does what was pushed to the devices that held them.
create function public.reset_student_password(p_aluno_id uuid) returns jsonb
language plpgsql security definer set search_path = ''
as $$
begin
  perform private.require_teacher();
  update public.alunos set password_hash = null, password_reset_at = now() where id = p_aluno_id;
  if not found then
    return jsonb_build_object('error', 'Esta conta não existe mais. Recarregue a página.');
  end if;
  delete from private.student_passwords where aluno_id = p_aluno_id;
  delete from public.push_subscriptions where user_id = p_aluno_id;
  return '{"ok": true}';
end;
$$;
grant execute on function public.reset_student_password(uuid) to authenticated;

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

create index if not exists push_subscriptions_user on public.push_subscriptions (user_id);
-- With chat_messages_pair: all conversations of one student.
create index if not exists chat_messages_received on public.chat_messages (receiver_id, created_at);
