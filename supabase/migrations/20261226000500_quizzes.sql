-- Results and the catalogue have the sizes of real quizzes.
create table public.quiz_results (
  id uuid primary key default gen_random_uuid(),
  user_id uuid not null,
  book_path text not null,
  book_label text,
  quiz_id text not null,
  quiz_label text,
  correct integer not null default 0,
  total integer not null default 0,
  answers jsonb not null default '[]',
  completed_at timestamptz not null default now(),
  unique (user_id, book_path, quiz_id),
  check (correct between 0 and total),
  constraint quiz_results_bounds check (
    total <= 100 and octet_length(answers::text) <= 65536
    and greatest(length(book_path), length(book_label), length(quiz_id), length(quiz_label)) <= 300)
);

-- Which quizzes the books hold, so that the teacher also sees the ones not done yet.
create table public.quiz_catalog (
  book_path text not null,
  quiz_id text not null,
  book_label text,
  quiz_label text,
  question_total integer not null default 0,
  source text,
  is_active boolean not null default true,
  updated_at timestamptz not null default now(),
  primary key (book_path, quiz_id),
  constraint quiz_catalog_bounds check (
    question_total between 0 and 100
    and greatest(length(book_path), length(book_label), length(quiz_id), length(quiz_label),
      length(source)) <= 300)
);

create function private.stamp_result() returns trigger
language plpgsql set search_path = ''
as $$
begin
  if current_user = 'authenticated' then
    new.completed_at := now();
  end if;
  return new;
end;
$$;
create trigger stamp_result before insert or update on public.quiz_results
  for each row execute function private.stamp_result();

-- The books of one class group hold some hundred quizzes with some thousand questions.
create function private.bound_results() returns trigger
language plpgsql security definer set search_path = ''
as $$
begin
  if (select count(*) >= 1000 or sum(total) > 10000 - new.total
    from public.quiz_results where user_id = new.user_id) then
    raise check_violation using message = 'Há resultados demais neste cadastro. Fale com o professor.';
  end if;
  return new;
end;
$$;
create trigger bound_results before insert on public.quiz_results
  for each row when (auth.uid() is not null) execute function private.bound_results();

alter table public.quiz_results enable row level security;
alter table public.quiz_catalog enable row level security;

grant select, insert, update on public.quiz_results to authenticated;
create policy "students keep their own results" on public.quiz_results
  to authenticated using (user_id = (select auth.uid()));
create policy "the teacher sees all results" on public.quiz_results
  for select to authenticated using ((select private.is_admin()));

grant select on public.quiz_catalog to authenticated;
create policy "the teacher sees the catalogue" on public.quiz_catalog
  for select to authenticated using ((select private.is_admin()));

create function private.level_for(points bigint) returns integer
language sql immutable set search_path = ''
as $$
  select case
    when points >= 500 then 5
    when points >= 300 then 4
    when points >= 200 then 3
    when points >= 50 then 2
    when points >= 10 then 1
    else 0
  end;
$$;

-- Points are the right answers of all saved quizzes; the level follows from them.
create function private.count_points(person uuid) returns jsonb
language plpgsql set search_path = ''
as $$
declare
  points bigint := (select coalesce(sum(correct), 0) from public.quiz_results where user_id = person);
  level integer := private.level_for(points);
begin
  update public.alunos set pontos = points, nivel = level
  where id = person and (pontos, nivel) is distinct from (points, level);
  update public.profiles set pontos = points, nivel = level
  where id = person and (pontos, nivel) is distinct from (points, level);
  return jsonb_build_object('pontos', points, 'nivel', level);
end;
$$;

create function public.save_quiz_result(
  p_user_id uuid, p_book_path text, p_book_label text, p_quiz_id text, p_quiz_label text,
  p_correct integer, p_total integer, p_answers jsonb) returns jsonb
language plpgsql security definer set search_path = ''
as $$
begin
  perform private.require_self(p_user_id);
  -- Two results of one student at the same moment are counted one after the other.
  perform from public.alunos where id = p_user_id for update;
  perform from public.profiles where id = p_user_id for update;

  insert into public.quiz_results as kept
    (user_id, book_path, book_label, quiz_id, quiz_label, correct, total, answers)
  values (p_user_id, p_book_path, p_book_label, p_quiz_id, p_quiz_label,
    coalesce(p_correct, 0), coalesce(p_total, 0), coalesce(p_answers, '[]'))
  on conflict (user_id, book_path, quiz_id) do update set
    book_label = excluded.book_label,
    quiz_label = excluded.quiz_label,
    correct = excluded.correct,
    total = excluded.total,
    answers = excluded.answers,
    completed_at = excluded.completed_at
  where (kept.correct, kept.total, kept.answers)
    is distinct from (excluded.correct, excluded.total, excluded.answers);
  return private.count_points(p_user_id);
end;
$$;

create function public.recalc_nivel(p_user_id uuid) returns jsonb
language plpgsql security definer set search_path = ''
as $$
begin
  if not private.is_admin() then
    perform private.require_self(p_user_id);
  end if;
  return private.count_points(p_user_id);
end;
$$;

-- A page sends the quizzes it holds; the others of its book stay as they are. A student's page adds
-- the quizzes that are missing; only the teacher's changes one.
create function public.register_quiz_catalog(
  p_book_path text, p_book_label text, p_quizzes jsonb) returns void
language plpgsql security definer set search_path = ''
as $$
declare
  teacher boolean := private.is_admin();
  added integer;
begin
  insert into public.quiz_catalog as kept
    (book_path, book_label, quiz_id, quiz_label, question_total, source)
  select distinct on (quiz_id)
    p_book_path, p_book_label, quiz_id, quiz_label, coalesce(question_total, 0), source
  from jsonb_to_recordset(p_quizzes)
    as quiz (quiz_id text, quiz_label text, question_total integer, source text)
  where quiz_id <> ''
  on conflict (book_path, quiz_id) do update set
    book_label = excluded.book_label,
    quiz_label = excluded.quiz_label,
    question_total = excluded.question_total,
    source = excluded.source,
    is_active = true,
    updated_at = now()
  where teacher and (not kept.is_active
    or (kept.book_label, kept.quiz_label, kept.question_total, kept.source)
      is distinct from (excluded.book_label, excluded.quiz_label, excluded.question_total, excluded.source));
  get diagnostics added = row_count;

  if added > 0 and not teacher and (
    select count(*) > 20000 or count(*) filter (where book_path = p_book_path) > 200
    from public.quiz_catalog) then
    raise check_violation using message = 'O catálogo não comporta tantos quizzes.';
  end if;
end;
$$;

-- The sums only; the single results stay the student's and the teacher's.
create function public.get_public_quiz_stats(p_id uuid)
returns table (total_quizzes bigint, total_correct bigint, accuracy integer)
language sql stable security definer set search_path = ''
as $$
  select count(*), coalesce(sum(correct), 0),
    coalesce(round(100.0 * sum(correct) / nullif(sum(total), 0)), 0)::integer
  from public.quiz_results
  where user_id = p_id and exists (
    select from public.alunos where id = auth.uid()
    union all select from public.profiles where id = auth.uid());
$$;

grant execute on function
  public.save_quiz_result(uuid, text, text, text, text, integer, integer, jsonb),
  public.recalc_nivel(uuid)
  to anon, authenticated;
grant execute on function public.register_quiz_catalog(text, text, jsonb),
  public.get_public_quiz_stats(uuid) to authenticated;
