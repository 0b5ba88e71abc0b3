-- What the sample school has been talking about. It may run again: it only adds what is missing.
create temporary view talkers as
select split_part(nome_completo, ' ', 1) as who, id, nome_completo, serie, 'aluno' as tipo
from public.alunos where student_code in
  ('GDA-101-1A-PDV', 'GDA-202-2A-PDV', 'GDA-301-3A-PDV', 'GDA-801-8A-SRD2')
union all
select split_part(nome_completo, ' ', 1), id, nome_completo, serie,
  case role when 'admin' then 'admin' else 'profile' end
from public.profiles
where id in ('11111111-1111-4111-8111-111111111111', '22222222-2222-4222-8222-222222222222');

insert into public.chat_messages (id, sender_id, receiver_id, content, created_at, read_at)
select md5(content)::uuid, sender.id, receiver.id, content, now() - minutes * interval '1 minute',
  case when was_read then now() - (minutes - 1) * interval '1 minute' end
from (values
  ('Alice', 'Caio', 1510, true, 'Caio, você fez o livro de Artes no ano passado, né?'),
  ('Caio', 'Alice', 1506, true, 'Fiz! Travou em qual parte?'),
  ('Alice', 'Caio', 1503, true, 'No quiz. Dá medo de confirmar, porque só vale uma vez 😅'),
  ('Caio', 'Alice', 1500, true, 'Faz as atividades do tópico antes. Elas podem ser repetidas.'),
  ('Alice', 'Caio', 95, true, 'Deu certo, valeu pela dica!'),
  ('Caio', 'Alice', 40, false, 'Boa! Amanhã no recreio tem revanche no jogo da velha?'),
  ('Lia', 'Anselmo', 300, true, 'Professor, se a internet cair no meio do quiz eu perco tudo?'),
  ('Anselmo', 'Lia', 280, false, 'Não perde, Lia. As respostas ficam guardadas no seu celular.'),
  ('Lia', 'Clara', 70, false, 'Clara, achei um estojo azul na biblioteca. É o seu?')
) as line (sender, receiver, minutes, was_read, content)
join talkers as sender on sender.who = line.sender
join talkers as receiver on receiver.who = line.receiver
on conflict do nothing;

insert into public.chat_geral
  (id, sender_id, sender_nome, sender_tipo, sender_serie, escola_slug, escola_nome, content, created_at)
select md5(content)::uuid, talkers.id, nome_completo, tipo, coalesce(serie, ''), slug, escolas.nome,
  content, now() - minutes * interval '1 minute'
from (values
  ('padre-dornavel', 'Anselmo', 1560, 'Bem-vindos à sala da guilda! Aqui toda a escola lê: tratem-se bem.'),
  ('padre-dornavel', 'Beatriz', 130, 'Alguém topa estudar junto na quinta, antes do ônibus?'),
  ('padre-dornavel', 'Caio', 124, 'Eu topo. Na biblioteca?'),
  ('padre-dornavel', 'Alice', 118, 'Posso ir também? Levo bolo de fubá 🍰'),
  ('sorandel-2', 'Anselmo', 1555, 'Esta é a sala da Sorandel 2. Dúvida de um pode ser dúvida de todos: perguntem!'),
  ('sorandel-2', 'Lia', 200, 'Como se diz "borracha" em espanhol?'),
  ('sorandel-2', 'Clara', 190, 'Goma de borrar! "Borracha" lá quer dizer bêbada, cuidado 😂')
) as line (slug, who, minutes, content)
join talkers using (who)
join public.escolas using (slug)
on conflict do nothing;

drop view talkers;
