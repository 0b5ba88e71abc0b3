-- Entradas de exemplo (senha entre parênteses):
--   Estudante   Maitê Estante Barbosa       (pergaminho)        E.E. Rural Pe. Dornavel, 1ª Série
--   Sem pontos  Alice Tinteiro da Silva     (pergaminho)        E.E. Rural Pe. Dornavel, 1ª Série
--   Sem pontos  Caio Lombada Ferreira       (pergaminho)        E.E. Rural Pe. Dornavel, 2ª Série
--   Sem pontos  Lia Marcador de Souza       (pergaminho)        Sorandel 2, 8º Ano
--   Estudante   Tomás Contracapa Dias       (pergaminho)        Sorandel 2, 3ª Série do Ensino Médio
--   Com avisos  Beatriz Glossário Nunes     (pergaminho)        E.E. Rural Pe. Dornavel, 3ª Série
--   1º acesso   Davi Prefácio Moreira       (cria a sua)        E.E. Rural Pe. Dornavel, 1ª Série
--   Homônimas   Ana Capítulo dos Santos     (pergaminho)        em duas turmas, duas vezes em uma delas
--   Professor   professor@guilda.example    (mestre-da-guilda)  painel do professor
--   Com e-mail  clara@guilda.example        (pergaminho)        estudante com conta, Sorandel 2, 1ª Série do Ensino Médio

-- The sample school. All people are made up. It may run again: it only adds what is missing.

insert into public.escolas (slug, nome, nome_curto) values
  ('padre-dornavel', 'E.E. Rural Pe. Dornavel', 'Pe. Dornavel'),
  ('sorandel-2', 'Sorandel 2', 'Sorandel 2')
on conflict do nothing;

insert into public.grupos_turma (escola_id, slug, nome_exibicao, ordem)
select escolas.id, grupo.slug, grupo.nome, grupo.ordem
from (values
  ('padre-dornavel', 'pdv-1-serie', '1ª Série', 1),
  ('padre-dornavel', 'pdv-2-serie', '2ª Série', 2),
  ('padre-dornavel', 'pdv-3-serie', '3ª Série', 3),
  ('sorandel-2', 'srd2-8-9', '8º e 9º Anos', 1),
  ('sorandel-2', 'srd2-em-1', '1ª Série do Ensino Médio', 2),
  ('sorandel-2', 'srd2-em-2-3', '2ª e 3ª Séries do Ensino Médio', 3)
) as grupo (escola, slug, nome, ordem)
join public.escolas on escolas.slug = grupo.escola
on conflict do nothing;

insert into public.student_roster
  (student_code, nome_completo, serie, turma_original, numero_chamada, escola_id, grupo_turma_id, segmento)
select line.code, line.nome, line.serie, line.turma, line.numero, grupo.escola_id, grupo.id,
  case when grupo.slug = 'srd2-8-9' then 'Ensino Fundamental' else 'Ensino Médio' end
from (values
  ('pdv-1-serie', 'GDA-101-1A-PDV', 'Alice Tinteiro da Silva', '1ª Série', 'A', 1),
  ('pdv-1-serie', 'GDA-102-1A-PDV', 'Ana Capítulo dos Santos', '1ª Série', 'A', 2),
  ('pdv-1-serie', 'GDA-103-1A-PDV', 'Ana Capítulo dos Santos', '1ª Série', 'A', 3),
  ('pdv-1-serie', 'GDA-104-1A-PDV', 'Davi Prefácio Moreira', '1ª Série', 'A', 4),
  ('pdv-1-serie', 'GDA-105-1A-PDV', 'Joaquim Vírgula Pereira', '1ª Série', 'A', 5),
  ('pdv-1-serie', 'GDA-106-1A-PDV', 'Maitê Estante Barbosa', '1ª Série', 'A', 6),
  ('pdv-2-serie', 'GDA-201-2A-PDV', 'Ana Capítulo dos Santos', '2ª Série', 'A', 1),
  ('pdv-2-serie', 'GDA-202-2A-PDV', 'Caio Lombada Ferreira', '2ª Série', 'A', 2),
  ('pdv-2-serie', 'GDA-203-2A-PDV', 'Helena Parágrafo Rocha', '2ª Série', 'A', 3),
  ('pdv-2-serie', 'GDA-204-2A-PDV', 'Miguel Rascunho de Lima', '2ª Série', 'A', 4),
  ('pdv-3-serie', 'GDA-301-3A-PDV', 'Beatriz Glossário Nunes', '3ª Série', 'A', 1),
  ('pdv-3-serie', 'GDA-302-3A-PDV', 'Enzo Epílogo Cardoso', '3ª Série', 'A', 2),
  ('pdv-3-serie', 'GDA-303-3A-PDV', 'Sofia Travessão Martins', '3ª Série', 'A', 3),
  ('srd2-8-9', 'GDA-801-8A-SRD2', 'Lia Marcador de Souza', '8º Ano', 'A', 1),
  ('srd2-8-9', 'GDA-802-8A-SRD2', 'Otávio Orelha de Livro', '8º Ano', 'A', 2),
  ('srd2-8-9', 'GDA-901-9A-SRD2', 'Pedro Sumário Teixeira', '9º Ano', 'A', 1),
  ('srd2-em-1', 'GDA-111-EM1-SRD2', 'Clara Rodapé Monteiro', '1ª Série', 'A', 1),
  ('srd2-em-1', 'GDA-112-EM1-SRD2', 'Ravi Pontuação Gomes', '1ª Série', 'A', 2),
  ('srd2-em-2-3', 'GDA-211-EM2-SRD2', 'Isis Entrelinha Ramos', '2ª Série', 'A', 1),
  ('srd2-em-2-3', 'GDA-311-EM3-SRD2', 'Tomás Contracapa Dias', '3ª Série', 'A', 1)
) as line (grupo, code, nome, serie, turma, numero)
join public.grupos_turma as grupo on grupo.slug = line.grupo
on conflict do nothing;

-- Students who have signed in before.
with student as (
  insert into public.alunos (student_code, nome_completo, serie, turma, turma_original, numero_chamada,
    escola_id, grupo_turma_id, segmento)
  select student_code, nome_completo, serie, turma_original, turma_original, numero_chamada,
    escola_id, grupo_turma_id, segmento
  from public.student_roster
  where nome_completo in ('Alice Tinteiro da Silva', 'Caio Lombada Ferreira', 'Lia Marcador de Souza',
    'Ana Capítulo dos Santos', 'Beatriz Glossário Nunes')
  on conflict do nothing returning id)
insert into private.student_passwords (aluno_id, hash)
select id, extensions.crypt('pergaminho', extensions.gen_salt('bf', 8)) from student;

-- Accounts with e-mail, as the authentication service keeps them.
insert into auth.users (instance_id, id, aud, role, email, encrypted_password, email_confirmed_at,
  raw_app_meta_data, raw_user_meta_data, created_at, updated_at,
  confirmation_token, recovery_token, email_change, email_change_token_new)
select '00000000-0000-0000-0000-000000000000', account.id::uuid, 'authenticated', 'authenticated',
  account.email, extensions.crypt(account.senha, extensions.gen_salt('bf', 8)), now(),
  '{"provider": "email", "providers": ["email"]}', jsonb_build_object('nome_completo', account.nome),
  now(), now(), '', '', '', ''
from (values
  ('11111111-1111-4111-8111-111111111111', 'professor@guilda.example', 'mestre-da-guilda',
    'Anselmo Biblioteca de Alencar'),
  ('22222222-2222-4222-8222-222222222222', 'clara@guilda.example', 'pergaminho',
    'Clara Rodapé Monteiro')
) as account (id, email, senha, nome)
on conflict do nothing;

insert into auth.identities (provider_id, user_id, provider, identity_data, created_at, updated_at)
select id::text, id, 'email', jsonb_build_object('sub', id, 'email', email), now(), now()
from auth.users where email like '%@guilda.example'
on conflict do nothing;

insert into public.profiles (id, role, nome_completo)
select id, 'admin', raw_user_meta_data ->> 'nome_completo'
from auth.users where email = 'professor@guilda.example'
on conflict do nothing;

insert into public.profiles (id, role, nome_completo, serie, turma, turma_original, numero_chamada,
  escola_id, grupo_turma_id, segmento)
select users.id, 'aluno', line.nome_completo, serie, turma_original, turma_original, numero_chamada,
  escola_id, grupo_turma_id, segmento
from auth.users join public.student_roster as line on line.student_code = 'GDA-111-EM1-SRD2'
where email = 'clara@guilda.example'
on conflict do nothing;

insert into public.extra_activities (id, tema, subtema, questoes, prazo_at) values
  ('33333333-3333-4333-8333-333333333333', 'Um livro que me marcou', 'Resenha curta',
    E'Qual livro você escolheu?\nO que acontece nele, sem contar o final?\nPara quem você o indicaria, e por quê?',
    now() + interval '2 days')
on conflict do nothing;

insert into public.extra_activity_turmas (activity_id, grupo_turma_id)
select '33333333-3333-4333-8333-333333333333', id from public.grupos_turma where slug = 'pdv-1-serie'
on conflict do nothing;
