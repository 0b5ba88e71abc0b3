/*
 * Describes the curriculum skills of the English book, keyed by their codes. A small helper turns
 * a code and a sentence into a full record, so the school year on the tag comes from the code and
 * is not typed again.
 */
import type { Skill } from '#book/book.ts';

/**
 * The year is read from the third and fourth characters: EF09LI17 gives "09", Number makes it 9,
 * and the tag says "9º ano". A code without two digits there would put NaN on the tag. Each code
 * is written twice below, as the key and as the argument, and the compiler does not compare them;
 * the label comes from the argument.
 */
const skill = (code: string, desc: string): Skill => ({
  label: code,
  tag: `Língua Inglesa · ${Number(code.slice(2, 4))}º ano · Ensino Fundamental`,
  desc,
});

/** What the curriculum asks of English, in a pupil's words. */
export const skills: Record<string, Skill> = {
  EF09LI17: skill(
    'EF09LI17',
    'Discutir como o inglês se espalhou pelo mundo com a colonização das Américas, da África, da Ásia e da Oceania.',
  ),
  EF09LI18: skill(
    'EF09LI18',
    'Entender quanto o inglês pesa nas ciências, na economia e na política do mundo, e quem ganha ou perde com isso.',
  ),
  EF09LI19: skill(
    'EF09LI19',
    'Usar o inglês para conversar com gente de outras culturas sem deixar de ser quem você é.',
  ),
  EF08LI15: skill(
    'EF08LI15',
    'Descrever e comparar em inglês: grande, maior, o maior de todos. Quem ouve precisa entender.',
  ),
  EF08LI18: skill(
    'EF08LI18',
    'Conhecer música, dança, literatura, artes visuais e festas ligadas ao inglês, e dar valor às diferenças entre as culturas.',
  ),
  EF08LI19: skill(
    'EF08LI19',
    'Investigar por que a mesma palavra, o mesmo gesto ou o mesmo costume é entendido de um jeito aqui e de outro ali.',
  ),
};
