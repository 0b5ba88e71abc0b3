/*
 * Describes the skills the book works on, each built by one helper that adds the school year and
 * the note that the skill was adapted from English. The result goes to book() through book.ts.
 */
import type { Skill } from '#book/book.ts';

/** The national curriculum describes them for English. */
const adapted = (label: string, year: 8 | 9, desc: string): Skill => ({
  label,
  tag: `${year}º ano · habilidade de Língua Inglesa, adaptada para o espanhol`,
  desc,
});

/**
 * Each code stands twice, as key and as label, and its two digits repeat the year: EF08LI15 goes
 * with 8 and gets a tag starting with "8º ano". Nothing here compares the three, so a new entry
 * must keep them equal by hand.
 */
export const skills = {
  EF08LI01: adapted(
    'EF08LI01',
    8,
    'Conversar para comparar a vida no campo e na cidade, dar sua opinião e desfazer mal-entendidos: dizer de novo com outras palavras e explicar por quê.',
  ),
  EF08LI02: adapted(
    'EF08LI02',
    8,
    'Usar, quando você fala, o que vai além das palavras: a pausa, a hesitação, o gesto e a expressão do rosto.',
  ),
  EF08LI14: adapted(
    'EF08LI14',
    8,
    'Usar as formas do futuro para contar planos e expectativas e para fazer previsões.',
  ),
  EF08LI15: adapted(
    'EF08LI15',
    8,
    'Comparar qualidades e quantidades com as formas do comparativo e do superlativo.',
  ),
  EF08LI19: adapted(
    'EF08LI19',
    8,
    'Investigar como a mesma expressão, o mesmo gesto ou o mesmo costume é entendido em culturas diferentes.',
  ),
  EF09LI08: adapted(
    'EF09LI08',
    9,
    'Pesquisar em ambientes virtuais com ética, conferindo se o que se lê ali é bom e verdadeiro.',
  ),
  EF09LI10: adapted(
    'EF09LI10',
    9,
    'Defender um ponto de vista por escrito, com argumentos em ordem e com dados e exemplos que os sustentem.',
  ),
  EF09LI14: adapted(
    'EF09LI14',
    9,
    'Ligar os argumentos com conectores que mostrem o que cada um faz: somar, pôr uma condição, opor, contrastar, concluir ou resumir.',
  ),
};
