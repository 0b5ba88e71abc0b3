-- Students of every level, their grades and a few notices. It only adds what is missing.

create temporary table sample_standing (code text, quizzes integer, hits integer);
insert into sample_standing values
  ('GDA-302-3A-PDV', 58, 9), ('GDA-301-3A-PDV', 40, 8), ('GDA-203-2A-PDV', 29, 8),
  ('GDA-204-2A-PDV', 12, 7), ('GDA-106-1A-PDV', 4, 6),
  ('GDA-311-EM3-SRD2', 27, 8), ('GDA-901-9A-SRD2', 9, 7), ('GDA-802-8A-SRD2', 3, 8);

with student as (
  insert into public.alunos (student_code, nome_completo, serie, turma, turma_original, numero_chamada,
    escola_id, grupo_turma_id, segmento)
  select student_code, nome_completo, serie, turma_original, turma_original, numero_chamada,
    escola_id, grupo_turma_id, segmento
  from public.student_roster join sample_standing on code = student_code
  on conflict do nothing returning id)
insert into private.student_passwords (aluno_id, hash)
select id, extensions.crypt('pergaminho', extensions.gen_salt('bf', 8)) from student;

-- Quizzes of last year's books, so that this year's are all still to be done.
insert into public.quiz_results
  (user_id, book_path, book_label, quiz_id, quiz_label, correct, total, answers, completed_at)
select student.id, '/livros/ano-anterior/revisao.html', 'Revisão do ano anterior',
  'revisao-' || lpad(quiz::text, 2, '0'), 'Revisão ' || quiz, correct, 10,
  (select jsonb_agg(jsonb_build_object('correct', (question * 3 + quiz) % 10 < correct) order by question)
    from generate_series(1, 10) as question),
  now() - (70 - quiz) * interval '1 day'
from (
  select id, quizzes, hits from public.alunos join sample_standing on code = student_code
  union all
  select id, 4, 7 from public.profiles where student_code = 'GDA-111-EM1-SRD2'
) as student,
  generate_series(1, quizzes) as quiz,
  least(10, hits + quiz % 3 - 1) as correct
on conflict do nothing;

do $$ begin
  perform private.count_points(user_id)
  from (select distinct user_id from public.quiz_results) as students;
end $$;

-- The exam counts up to 6, the school works up to 4, and the final grade is their sum.
create temporary table sample_grade as
select line.*, bimestre, subject.slug, subject.nome,
  3.0 + (numero_chamada * 3 + bimestre * 5 + char_length(nome_completo || subject.nome)) % 7 / 2.0 as prova,
  2.5 + (numero_chamada + bimestre + char_length(subject.slug)) % 4 / 2.0 as trabalhos
from private.class_list as line, generate_series(1, 2) as bimestre,
  (values ('artes', 'Artes'), ('portugues', 'Língua Portuguesa')) as subject (slug, nome)
where student_code like 'GDA-%';

insert into public.boletim
  (escola, turma, aluno_nome, student_code, disciplina, bimestre, nota_trabalhos, nota_prova, nota_total)
select escola_nome, serie, nome_completo, student_code, nome, bimestre, round(trabalhos, 1),
  round(prova, 1), round(prova + trabalhos, 1)
from sample_grade
on conflict do nothing;

-- The sample exam writes its own line's grade, and the school the final one after it.
insert into public.bimester_grades
  (aluno_id, bimestre, disciplina_slug, disciplina_nome, nota_prova, nota_trabalhos, nota_final)
select student.id, bimestre, slug, nome, case when not open then round(prova, 1) end,
  round(trabalhos, 1), case when not open then round(prova + trabalhos, 1) end
from sample_grade join private.students as student using (student_code),
  lateral (select (slug, bimestre, sample_grade.grupo_turma_slug) = ('portugues', 1, 'pdv-1-serie')) as exam (open)
on conflict do nothing;

insert into public.student_notifications (id, aluno_id, tipo, titulo, mensagem, payload)
select grade.id, aluno_id, 'nota_bimestral', 'Nota de Artes lançada',
  'Sua nota do 2º bimestre já está no pergaminho.',
  jsonb_build_object('nota_prova', nota_prova, 'nota_trabalhos', nota_trabalhos, 'nota_final', nota_final)
from public.bimester_grades as grade where (bimestre, disciplina_slug) = (2, 'artes')
on conflict do nothing;

insert into public.mago_mensagens (id, titulo, texto, turma_destino, created_at) values
  ('44444444-4444-4444-8444-444444444441', 'Sarau da 3ª Série',
    E'Na sexta-feira teremos sarau na biblioteca, logo depois do recreio.\nTraga um poema para ler: pode ser seu ou de quem você admira.',
    'group:pdv-3-serie', now() - interval '2 days'),
  ('44444444-4444-4444-8444-444444444442', 'Quizzes do bimestre',
    'Terminou um quiz? Toque em "Salvar resultado" para os pontos chegarem ao ranking.',
    'group:pdv-3-serie', now() - interval '1 day')
on conflict do nothing;

insert into public.mago_respostas (mensagem_id, respondente_id, respondente_nome)
select notice.id, student.id, nome_completo
from public.alunos as student, public.mago_mensagens as notice
where student_code = 'GDA-302-3A-PDV' and notice.id::text like '44444444-%'
on conflict do nothing;

drop table sample_standing, sample_grade;
