-- The bimester exam. The server draws, keeps and grades; a page only shows and asks.
create table public.bimester_exam_templates (
  id uuid primary key default gen_random_uuid(),
  livro_path text not null,
  disciplina_slug text not null,
  disciplina_nome text not null,
  bimestre integer not null check (bimestre between 1 and 4),
  grupo_turma_id uuid references public.grupos_turma on delete set null,
  titulo text not null,
  instrucoes text,
  questoes_por_prova integer default 20 check (questoes_por_prova > 0),
  nota_maxima numeric not null default 6 check (nota_maxima > 0),
  -- Also the number of incidents that ends an attempt. None, or 0, means 3.
  max_tentativas integer default 3 check (max_tentativas >= 0),
  ativo boolean not null default true,
  created_at timestamptz not null default now()
);

create function private.offers(letter text, options text[]) returns boolean
language sql immutable set search_path = ''
as $$
  select coalesce(btrim(options[array_position('{A,B,C,D,E}'::text[], letter)]) <> '', false);
$$;

create table public.bimester_question_bank (
  id uuid primary key default gen_random_uuid(),
  template_id uuid not null references public.bimester_exam_templates on delete cascade,
  texto_base text,
  enunciado text not null,
  alternativa_a text,
  alternativa_b text,
  alternativa_c text,
  alternativa_d text,
  alternativa_e text,
  resposta_correta text not null,
  ativo boolean not null default true,
  constraint right_letter_is_offered check (private.offers(resposta_correta,
    array[alternativa_a, alternativa_b, alternativa_c, alternativa_d, alternativa_e]))
);
create index bimester_question_bank_template on public.bimester_question_bank (template_id);

create table public.bimester_exam_attempts (
  id uuid primary key default gen_random_uuid(),
  template_id uuid not null references public.bimester_exam_templates,
  aluno_id uuid not null,
  tentativa_numero integer not null,
  status text not null default 'em_andamento' check (status in ('em_andamento', 'finalizada', 'abortada')),
  questoes_total integer not null,
  acertos integer,
  nota numeric,
  created_at timestamptz not null default now(),
  finished_at timestamptz,
  unique (aluno_id, template_id, tentativa_numero)
);

-- One row for each question drawn. A question that was ever drawn can be retired, not deleted.
create table public.bimester_exam_answers (
  attempt_id uuid not null references public.bimester_exam_attempts on delete cascade,
  question_id uuid not null references public.bimester_question_bank,
  ordem integer not null,
  resposta text,
  primary key (attempt_id, question_id)
);

create table public.bimester_exam_incidents (
  id bigint generated always as identity primary key,
  attempt_id uuid not null references public.bimester_exam_attempts on delete cascade,
  tipo text not null,
  descricao text,
  tempo_fora_segundos integer not null default 0,
  acao_escolhida text,
  -- The other rows tell what followed an incident.
  counts boolean not null generated always as
    (tipo in ('saida_app', 'janela_flutuante', 'split_screen', 'saida_pagina')) stored,
  created_at timestamptz not null default now(),
  -- A page that got no answer tells of the same incident again.
  sent_as uuid not null,
  unique (attempt_id, sent_as)
);

alter table public.bimester_exam_templates enable row level security;
alter table public.bimester_question_bank enable row level security;
alter table public.bimester_exam_attempts enable row level security;
alter table public.bimester_exam_answers enable row level security;
alter table public.bimester_exam_incidents enable row level security;

grant select on public.bimester_exam_templates, public.bimester_exam_attempts,
  public.bimester_exam_answers, public.bimester_exam_incidents to authenticated;
-- Enough to count the bank. No page reads a question or its letter from the table.
grant select (id, template_id, ativo) on public.bimester_question_bank to authenticated;

create policy "whoever is signed in" on public.bimester_exam_templates
  for select to authenticated using (ativo or (select private.is_admin()));
create policy "whoever is signed in" on public.bimester_question_bank
  for select to authenticated using (true);
create policy "a student her own, the teacher all" on public.bimester_exam_attempts
  for select to authenticated using (aluno_id = (select auth.uid()) or (select private.is_admin()));
create policy "the teacher" on public.bimester_exam_answers
  for select to authenticated using ((select private.is_admin()));
create policy "the teacher" on public.bimester_exam_incidents
  for select to authenticated using ((select private.is_admin()));

-- The caller's own attempt, locked: an answer and a submission never pass each other.
create function private.own_attempt(attempt uuid, student uuid) returns public.bimester_exam_attempts
language plpgsql set search_path = ''
as $$
declare
  own public.bimester_exam_attempts;
begin
  perform private.require_self(student);
  select * into own from public.bimester_exam_attempts where id = attempt and aluno_id = student for update;
  if not found then
    raise insufficient_privilege using message = 'Tentativa não encontrada. Recarregue a página.';
  end if;
  return own;
end;
$$;

create function private.attempt_answers(attempt uuid) returns jsonb
language sql stable set search_path = ''
as $$
  select coalesce(jsonb_object_agg(question_id, resposta), '{}')
  from public.bimester_exam_answers where attempt_id = attempt and resposta is not null;
$$;

create function private.attempt_is_over() returns jsonb
language sql immutable set search_path = ''
as $$
  select '{"error": "Esta tentativa já foi encerrada.", "encerrada": true}'::jsonb;
$$;

-- A student may sign in by name and by e-mail. Her attempts count together.
create function private.sign_ins_of(student uuid) returns uuid[]
language sql stable set search_path = ''
as $$
  select array(
    select id from private.students
    where id = student or student_code = (select student_code from private.students where id = student)
    order by id);
$$;

-- Of all her attempts: another device, or an emptied one, does not begin at zero.
create function private.count_incidents(sign_ins uuid[], exam uuid) returns bigint
language sql stable set search_path = ''
as $$
  select count(*) from public.bimester_exam_incidents as incident
  join public.bimester_exam_attempts as hers on hers.id = attempt_id
  where aluno_id = any(sign_ins) and template_id = exam and counts;
$$;

create function private.most_attempts(exam public.bimester_exam_templates) returns integer
language sql immutable set search_path = ''
as $$
  select coalesce(nullif(exam.max_tentativas, 0), 3);
$$;

-- Her open attempt if she has one, else a new one while the limit allows.
create function public.start_bimester_exam_attempt(p_aluno_id uuid, p_template_id uuid) returns jsonb
language plpgsql security definer set search_path = ''
as $$
declare
  exam public.bimester_exam_templates;
  attempt public.bimester_exam_attempts;
  needed integer;
  drawn uuid[];
  taken integer;
  her_ids uuid[] := private.sign_ins_of(p_aluno_id);
  -- The class list counts before her own row.
  her_group uuid := (
    select coalesce(line.grupo_turma_id, student.grupo_turma_id)
    from private.students as student left join public.student_roster as line using (student_code)
    where student.id = p_aluno_id);
begin
  perform private.require_self(p_aluno_id);
  if not exists (select from private.students where id = p_aluno_id) then
    return jsonb_build_object('error', 'Entre com sua conta de aluno para iniciar a prova.');
  end if;
  select * into exam from public.bimester_exam_templates where id = p_template_id and ativo;
  if not found then
    return jsonb_build_object('error', 'Esta prova não está aberta. Fale com o professor.');
  elsif exam.grupo_turma_id is not null and exam.grupo_turma_id is distinct from her_group then
    return jsonb_build_object('error', 'Esta prova é de outra turma.');
  end if;

  -- Of two starts at once the second waits here, and then finds the attempt of the first.
  perform pg_advisory_xact_lock(hashtextextended(her_ids::text || p_template_id::text, 0));
  select * into attempt from public.bimester_exam_attempts
  where aluno_id = p_aluno_id and template_id = exam.id order by tentativa_numero desc limit 1;

  if attempt.status is distinct from 'em_andamento' then
    select coalesce(max(tentativa_numero), 0) into taken from public.bimester_exam_attempts
    where aluno_id = any(her_ids) and template_id = exam.id;
    if taken >= private.most_attempts(exam) then
      return jsonb_build_object('error', 'Limite de tentativas atingido para esta prova.');
    end if;
    needed := coalesce(exam.questoes_por_prova, 20);
    drawn := array(
      select id from public.bimester_question_bank
      where template_id = exam.id and ativo order by gen_random_uuid() limit needed);
    if cardinality(drawn) < needed then
      return jsonb_build_object('error', 'O banco desta prova está incompleto. Avise o professor.',
        'questoes_encontradas', cardinality(drawn), 'questoes_necessarias', needed);
    end if;
    insert into public.bimester_exam_attempts (template_id, aluno_id, tentativa_numero, questoes_total)
    values (exam.id, p_aluno_id, taken + 1, needed)
    returning * into attempt;
    insert into public.bimester_exam_answers (attempt_id, question_id, ordem)
    select attempt.id, question, place from unnest(drawn) with ordinality as list (question, place);
  end if;

  return jsonb_build_object(
    'attempt_id', attempt.id,
    'tentativa_numero', attempt.tentativa_numero,
    'respostas', private.attempt_answers(attempt.id),
    'incidentes', private.count_incidents(her_ids, exam.id));
end;
$$;

create function public.get_bimester_exam_questions(p_attempt_id uuid, p_aluno_id uuid) returns jsonb
language plpgsql security definer set search_path = ''
as $$
begin
  if (private.own_attempt(p_attempt_id, p_aluno_id)).status <> 'em_andamento' then
    return private.attempt_is_over();
  end if;
  return jsonb_build_object('respostas', private.attempt_answers(p_attempt_id), 'questoes', (
    select jsonb_agg(jsonb_build_object(
      'id', question.id, 'texto_base', texto_base, 'enunciado', enunciado,
      'alternativa_a', alternativa_a, 'alternativa_b', alternativa_b, 'alternativa_c', alternativa_c,
      'alternativa_d', alternativa_d, 'alternativa_e', alternativa_e) order by ordem)
    from public.bimester_exam_answers
    join public.bimester_question_bank as question on question.id = question_id
    where attempt_id = p_attempt_id));
end;
$$;

create function public.save_bimester_exam_answer(
  p_attempt_id uuid, p_aluno_id uuid, p_question_id uuid, p_answer text) returns jsonb
language plpgsql security definer set search_path = ''
as $$
declare
  attempt public.bimester_exam_attempts := private.own_attempt(p_attempt_id, p_aluno_id);
begin
  if attempt.status <> 'em_andamento' then
    return private.attempt_is_over();
  end if;
  -- Once the exam is closed its key may be known. What she chose until then can still be submitted.
  if not (select ativo from public.bimester_exam_templates where id = attempt.template_id) then
    return private.attempt_is_over() || '{"prova_fechada": true}';
  end if;
  update public.bimester_exam_answers set resposta = p_answer
  where attempt_id = p_attempt_id and question_id = p_question_id and p_answer ~ '^[A-E]$';
  if not found then
    return jsonb_build_object('error', 'Esta resposta não pertence à sua prova. Recarregue a página.');
  end if;
  return '{"ok": true}';
end;
$$;

create function public.register_bimester_exam_incident(
  p_attempt_id uuid, p_aluno_id uuid, p_tipo text, p_descricao text default null,
  p_tempo_fora_segundos integer default 0, p_acao_escolhida text default null,
  p_sent_as uuid default gen_random_uuid()) returns jsonb
language plpgsql security definer set search_path = ''
as $$
declare
  attempt public.bimester_exam_attempts := private.own_attempt(p_attempt_id, p_aluno_id);
  incident public.bimester_exam_incidents;
begin
  if attempt.status <> 'em_andamento' then
    return private.attempt_is_over();
  end if;
  insert into public.bimester_exam_incidents
    (attempt_id, tipo, descricao, tempo_fora_segundos, acao_escolhida, sent_as)
  values (attempt.id, left(p_tipo, 60), left(p_descricao, 200), greatest(p_tempo_fora_segundos, 0),
    left(p_acao_escolhida, 60), p_sent_as)
  on conflict (attempt_id, sent_as) do nothing
  returning * into incident;

  -- The teacher follows all incidents in one feed.
  if incident.counts then
    insert into public.infracoes (aluno_id, serie, turma, tipo, duracao_segundos, motivo_aluno, concluido_em)
    select p_aluno_id, coalesce(aluno.serie, account.serie), coalesce(aluno.turma, account.turma),
      incident.tipo, incident.tempo_fora_segundos,
      format('Saída detectada durante a prova: %s, tentativa %s.[KLV_META]%s', titulo, attempt.tentativa_numero,
        jsonb_build_object('v', 1, 'outside_seconds', incident.tempo_fora_segundos, 'source', 'exam_guard')),
      now()
    from public.bimester_exam_templates as exam
    left join public.alunos as aluno on aluno.id = p_aluno_id
    left join public.profiles as account on account.id = p_aluno_id
    where exam.id = attempt.template_id;
  end if;
  return '{"ok": true}';
end;
$$;

-- Her best attempt is the bimester's exam grade. The other two grades of the line are the school's.
create function private.announce_grade(attempt public.bimester_exam_attempts, exam public.bimester_exam_templates)
returns void
language sql set search_path = ''
as $$
  with grade as (
    insert into public.bimester_grades (aluno_id, bimestre, disciplina_slug, disciplina_nome, nota_prova)
    select attempt.aluno_id, exam.bimestre, exam.disciplina_slug, exam.disciplina_nome, max(hers.nota)
    from public.bimester_exam_attempts as hers
    join public.bimester_exam_templates as taken on taken.id = hers.template_id
    where hers.aluno_id = attempt.aluno_id
      and (taken.bimestre, taken.disciplina_slug) = (exam.bimestre, exam.disciplina_slug)
    on conflict (aluno_id, bimestre, disciplina_slug) do update set nota_prova = excluded.nota_prova
    returning nota_prova, nota_trabalhos, nota_final)
  insert into public.student_notifications (aluno_id, tipo, titulo, mensagem, payload)
  select attempt.aluno_id, 'nota_bimestral', exam.titulo,
    format('Tentativa %s%s: %s de %s questões certas, nota %s. Vale a sua melhor tentativa.',
      attempt.tentativa_numero, case attempt.status when 'abortada' then ', encerrada antes do fim' end,
      attempt.acertos, attempt.questoes_total, replace(round(attempt.nota, 1)::text, '.', ',')),
    to_jsonb(grade)
  from grade;
$$;

-- Grades once; asked again, it tells the same result. An attempt in which her incidents reached the
-- limit was ended by that, whether or not her page says so.
create function public.submit_bimester_exam_attempt(
  p_attempt_id uuid, p_aluno_id uuid, p_force_status text default 'finalizada',
  -- What the page doesn't know to have arrived: letters by question, and arguments of incidents.
  p_respostas jsonb default '{}', p_incidentes jsonb default '[]') returns jsonb
language plpgsql security definer set search_path = ''
as $$
declare
  attempt public.bimester_exam_attempts := private.own_attempt(p_attempt_id, p_aluno_id);
  exam public.bimester_exam_templates;
  right_answers integer;
begin
  select * into exam from public.bimester_exam_templates where id = attempt.template_id;
  if attempt.status = 'em_andamento' then
    if exam.ativo then
      update public.bimester_exam_answers set resposta = p_respostas ->> question_id::text
      where attempt_id = attempt.id and p_respostas ->> question_id::text ~ '^[A-E]$';
    end if;
    perform public.register_bimester_exam_incident(attempt.id, p_aluno_id, p_tipo, p_descricao,
      p_tempo_fora_segundos, p_acao_escolhida, p_sent_as)
    from (
      select * from jsonb_to_recordset(p_incidentes) as incident (
        p_tipo text, p_descricao text, p_tempo_fora_segundos integer, p_acao_escolhida text, p_sent_as uuid)
      limit 50) as untold;
    select count(*) into right_answers
    from public.bimester_exam_answers
    join public.bimester_question_bank as question on question.id = question_id
    where attempt_id = attempt.id and resposta = resposta_correta;

    update public.bimester_exam_attempts set
      status = case when p_force_status = 'abortada' or exists (
          select from public.bimester_exam_incidents where attempt_id = attempt.id and counts)
        and private.count_incidents(private.sign_ins_of(p_aluno_id), exam.id) >= private.most_attempts(exam)
        then 'abortada' else 'finalizada' end,
      acertos = right_answers,
      nota = round(right_answers * exam.nota_maxima / questoes_total, 1),
      finished_at = now()
    where id = attempt.id returning * into attempt;
    perform private.announce_grade(attempt, exam);
  end if;
  return jsonb_build_object('acertos', attempt.acertos, 'erros', attempt.questoes_total - attempt.acertos,
    'questoes_total', attempt.questoes_total, 'nota', attempt.nota, 'status', attempt.status)
    || case when p_respostas <> '{}' and not exam.ativo then '{"respostas_recusadas": true}' else '{}' end::jsonb;
end;
$$;

grant execute on function
  public.start_bimester_exam_attempt(uuid, uuid),
  public.get_bimester_exam_questions(uuid, uuid),
  public.save_bimester_exam_answer(uuid, uuid, uuid, text),
  public.register_bimester_exam_incident(uuid, uuid, text, text, integer, text, uuid),
  public.submit_bimester_exam_attempt(uuid, uuid, text, jsonb, jsonb)
to authenticated;
