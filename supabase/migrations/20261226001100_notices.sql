-- The teacher's notices, who has confirmed them, and what a student finds on her profile.
create table public.mago_mensagens (
  id uuid primary key default gen_random_uuid(),
  titulo text not null default 'Mensagem do Mago Supremo',
  texto text not null check (texto <> ''),
  ativo boolean not null default true,
  -- "school:…", "group:…", "turma:…" or a bare class name; empty for everyone.
  turma_destino text,
  created_at timestamptz not null default now()
);

create table public.mago_respostas (
  mensagem_id uuid not null references public.mago_mensagens (id) on delete cascade,
  respondente_id uuid not null,
  respondente_nome text not null default '' check (char_length(respondente_nome) <= 200),
  created_at timestamptz not null default now(),
  primary key (mensagem_id, respondente_id)
);
create index mago_respostas_respondente on public.mago_respostas (respondente_id);

create table public.student_notifications (
  id uuid primary key default gen_random_uuid(),
  aluno_id uuid not null,
  tipo text not null check (tipo in ('aviso_admin', 'nota_bimestral')),
  titulo text,
  mensagem text,
  payload jsonb not null default '{}',
  created_at timestamptz not null default now()
);
create index student_notifications_aluno on public.student_notifications (aluno_id, created_at desc);

create function private.notice_concerns(target text, student private.students) returns boolean
language sql immutable set search_path = ''
as $$
  select coalesce(case
    when aim = '' then true
    when aim like 'school:%' then aim = 'school:' || student.escola_slug
    when aim like 'group:%' then aim = 'group:' || student.grupo_turma_slug
    else regexp_replace(aim, '^turma:', '') = nullif(student.turma, '')
  end, false)
  from btrim(coalesce(target, '')) as aim;
$$;

create function private.notice_is_mine(target text) returns boolean
language sql stable security definer set search_path = ''
as $$
  select exists (
    select from private.students as student
    where id = auth.uid() and private.notice_concerns(target, student));
$$;
grant execute on function private.notice_is_mine(text) to authenticated;

alter table public.mago_mensagens enable row level security;
alter table public.mago_respostas enable row level security;
alter table public.student_notifications enable row level security;

grant select, insert, update, delete on public.mago_mensagens to authenticated;
create policy "the teacher keeps the notices" on public.mago_mensagens
  to authenticated using ((select private.is_admin()));
-- Also a notice that was taken back: only so does an open page hear of that.
create policy "students see the notices meant for them" on public.mago_mensagens
  for select to authenticated using (private.notice_is_mine(turma_destino));

grant select,
  insert (mensagem_id, respondente_id, respondente_nome),
  update (mensagem_id, respondente_id, respondente_nome)
  on public.mago_respostas to authenticated;
create policy "students confirm their own notices" on public.mago_respostas
  to authenticated using (respondente_id = (select auth.uid()))
  with check (respondente_id = (select auth.uid())
    and exists (select from public.mago_mensagens where id = mensagem_id));
create policy "the teacher sees who confirmed" on public.mago_respostas
  for select to authenticated using ((select private.is_admin()));

grant select on public.student_notifications to authenticated;
create policy "a student her own, the teacher all" on public.student_notifications
  for select to authenticated using (aluno_id = (select auth.uid()) or (select private.is_admin()));

create function public.get_student_notifications(p_aluno_id uuid) returns jsonb
language sql stable set search_path = ''
as $$
  select jsonb_build_object('items', coalesce(jsonb_agg(item order by created_at desc), '[]'))
  from public.student_notifications as item where aluno_id = p_aluno_id;
$$;
grant execute on function public.get_student_notifications(uuid) to authenticated;

-- A published notice leaves a card on its students' profiles. A student with two sign-ins gets it
-- under both and is counted once.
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
grant execute on function public.create_admin_notice_notifications(text, text, text, uuid)
  to authenticated;

alter publication supabase_realtime
  add table public.mago_mensagens, public.mago_respostas, public.student_notifications;
