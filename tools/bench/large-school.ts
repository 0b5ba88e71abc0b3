// Makes the sample school a large one: 1,000 pupils with 100 results each.
import type { Database } from '../../server/database.ts';

/**
 * Tops the roster up to 1,000, counting pupils already there, and copies it to the accounts.
 * Pupils are dealt out by n % 6, so six groups must exist or some rows find no partner. Letters
 * and numbers follow from n: 250 gives group place 4, class C and number 2. The name lists have
 * 11, 7 and 13 entries, which repeat together only after 1,001, so no two generated pupils share a
 * full name.
 */
export async function enlargeSchool({ asOwner }: Database): Promise<void> {
  // Each group has four subjects with twelve quizzes in each of four terms. Ten are done in terms
  // one and two, five in the third and none in the fourth: 4 × (10 + 10 + 5) = 100 results a
  // pupil. Scores come from a hash cut to 0 to 5, so they vary but stay within the total of 5.
  // Points are counted once the results are in.
  await asOwner.exec(`
    -- Nobody listens yet, and every row is known to be sound.
    set session_replication_role = replica;

    insert into student_roster
      (student_code, nome_completo, serie, turma_original, numero_chamada, escola_id, grupo_turma_id, segmento)
    select format('MUITOS-%s-%s', n, upper(grupo.slug)),
      (array['Ana', 'Bruno', 'Carla', 'Diego', 'Elisa', 'Fábio', 'Gabriela', 'Heitor', 'Iara', 'João', 'Luana'])[n % 11 + 1]
        || ' ' || (array['Alves', 'Braga', 'Costa', 'Duarte', 'Farias', 'Gomes', 'Lima'])[n % 7 + 1]
        || ' ' || (array['Melo', 'Nunes', 'Pires', 'Queiroz', 'Rocha', 'Santos', 'Silva', 'Souza', 'Teles',
          'Vieira', 'Xavier', 'Prado', 'Leite'])[n % 13 + 1],
      case grupo.slug when 'srd2-8-9' then '8º Ano' else substring(grupo.slug from '-(\\d)') || 'ª Série' end,
      chr(66 + n / 240), n / 6 % 40 + 1, grupo.escola_id, grupo.id, 'Ensino Médio'
    from generate_series(1, 1000 - (select count(*)::int from student_roster)) as n
    join (select *, row_number() over (order by slug) - 1 as place from grupos_turma) as grupo
      on grupo.place = n % 6;

    insert into alunos (student_code, nome_completo, serie, turma, turma_original, numero_chamada,
      escola_id, grupo_turma_id, segmento)
    select student_code, nome_completo, serie, turma_original, turma_original, numero_chamada,
      escola_id, grupo_turma_id, segmento
    from student_roster on conflict do nothing;

    create temporary table quiz as
    select grupo.id as grupo, 'quiz-' || n as quiz_id, 'Quiz do tema ' || n as quiz_label,
      format('/livros/%s/%s/%s-bimestre.html',
        replace(replace(grupo.slug, 'pdv-', ''), 'srd2-', 'sorandel-2/'), discipline, bimester) as book_path,
      n <= 10 and bimester <= 2 or n <= 5 and bimester = 3 as done
    from grupos_turma as grupo, generate_series(1, 4) as bimester, generate_series(1, 12) as n,
      unnest(case when grupo.slug like 'pdv-%'
        then array['lingua-portuguesa', 'artes', 'trilhas-de-linguagens', 'trilhas-de-c-humanas']
        else array['lingua-portuguesa', 'artes', 'ingles', 'espanhol'] end) as discipline;

    insert into quiz_catalog (book_path, quiz_id, quiz_label, question_total)
    select book_path, quiz_id, quiz_label, 5 from quiz;
    insert into quiz_results (user_id, book_path, quiz_id, quiz_label, correct, total)
    select alunos.id, book_path, quiz_id, quiz_label, abs(hashtext(student_code || book_path || quiz_id) % 6), 5
    from alunos join quiz on quiz.grupo = grupo_turma_id and done;
    select private.count_points(id) from alunos;

    drop table quiz;
    reset session_replication_role;
    analyze;
  `);
}
