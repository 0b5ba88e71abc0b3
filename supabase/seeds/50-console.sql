-- What the teacher finds in her console: a book's quizzes, some of them done, conversations, and
-- activities that are over. It only adds what is missing.

insert into public.quiz_catalog (book_path, book_label, quiz_id, quiz_label, question_total, source)
select '/livros/1-serie/artes/1-bimestre.html', '1º Bimestre — Artes — 1ª Série', id,
  'Quiz · ' || title, questions, 'section-quiz'
from (values
  ('qz-b1', 'Raízes da Arte', 5),
  ('qz-b2t2', 'Dança Clássica e Moderna', 5),
  ('qz-b2t3', 'Circulação Erudita e Popular', 5),
  ('qz-b3t4', 'Ética, Estética e Política', 5),
  ('qz-b3t5', 'Produção e Circulação', 5),
  ('qz-b4t6', 'Profissões Artísticas', 5),
  ('qz-b4t7', 'Stop Motion', 5),
  ('qz-b5t8', 'Direitos Autorais', 5),
  ('qz-b5t9', 'Teatro Híbrido', 5),
  ('qz-b5t10', 'Prova Bimestral', 10)
) as quiz (id, title, questions)
on conflict do nothing;

insert into public.quiz_results
  (user_id, book_path, book_label, quiz_id, quiz_label, correct, total, answers, completed_at)
select student.id, book_path, book_label, quiz_id, quiz_label, correct, question_total,
  (select jsonb_agg(jsonb_build_object('correct', question <= correct))
    from generate_series(1, question_total) as question),
  now() - days * interval '1 day'
from (values ('qz-b1', 5, 9), ('qz-b2t2', 4, 7), ('qz-b2t3', 1, 4), ('qz-b3t4', 3, 2))
  as done (quiz_id, correct, days)
join public.quiz_catalog using (quiz_id)
join public.alunos as student on student_code = 'GDA-106-1A-PDV'
where book_path = '/livros/1-serie/artes/1-bimestre.html'
on conflict do nothing;

do $$ begin
  perform private.count_points(id) from public.alunos where student_code = 'GDA-106-1A-PDV';
end $$;

with person as (
  select student_code as code, id from public.alunos
  union all
  select 'teacher', id from public.profiles where id = '11111111-1111-4111-8111-111111111111')
insert into public.chat_messages (id, sender_id, receiver_id, content, created_at, read_at)
select ('55555555-5555-4555-8555-55555555555' || place)::uuid, sender.id, receiver.id, content,
  now() - interval '3 days' + place * interval '7 minutes', now() - interval '2 days'
from (values
  (1, 'GDA-106-1A-PDV', 'GDA-204-2A-PDV', 'Miguel, você lembra a diferença entre arte erudita e popular?'),
  (2, 'GDA-204-2A-PDV', 'GDA-106-1A-PDV', 'Lembro que tem a ver com onde ela circula. Olha o desenho do palco e da roda.'),
  (3, 'GDA-106-1A-PDV', 'GDA-204-2A-PDV', 'Achei! Pena que eu já tinha feito o quiz 😅'),
  (4, 'teacher', 'GDA-106-1A-PDV', 'Maitê, vi que o terceiro quiz foi difícil. Quer rever o tema comigo na quinta?'),
  (5, 'GDA-106-1A-PDV', 'teacher', 'Quero sim, professor. Vou levar as minhas dúvidas anotadas.')
) as message (place, sender_code, receiver_code, content)
join person as sender on sender.code = sender_code
join person as receiver on receiver.code = receiver_code
on conflict do nothing;

insert into public.extra_activities (id, tema, subtema, questoes, prazo_at, ativa, created_at) values
  ('55555555-5555-4555-8555-5555555555a1', 'Palavras da minha família', 'Variação linguística',
    E'Anote três palavras que os mais velhos da sua casa usam e você não.\nO que cada uma quer dizer?',
    now() - interval '3 days', true, now() - interval '10 days'),
  ('55555555-5555-4555-8555-5555555555a2', 'O caminho até a escola', 'Descrição',
    E'Descreva o seu caminho em um parágrafo.\nUse pelo menos um som e um cheiro.',
    now() - interval '12 days', false, now() - interval '20 days')
on conflict do nothing;

insert into public.extra_activity_turmas (activity_id, grupo_turma_id)
select activity.id, grupo.id
from public.extra_activities as activity, public.grupos_turma as grupo
where activity.id::text like '55555555-%' and grupo.slug in ('pdv-3-serie', 'srd2-em-2-3')
on conflict do nothing;
