/*
 * Lists the skills that this book works on, each under its official code, with a sentence in plain
 * words for the reader.
 */
import type { Skill } from '#book/book.ts';

/**
 * Both arguments are strings, so the compiler cannot notice if they are swapped: the code comes
 * first. The return type checks each entry, while `skills` itself keeps its exact keys.
 */
const skill = (label: string, desc: string): Skill => ({ label, desc });

/**
 * Each code is written as key and as label, and the two must agree. The entries with a C in the
 * code repeat it in brackets at the start of the description; the two broader ones, LGGOA3 and
 * LGGOA4, do not.
 */
export const skills = {
  LGGOA3: skill(
    'LGGOA3',
    'Usar as várias linguagens para resolver conflitos e mudar o que está à sua volta.',
  ),
  LGGOA3C1: skill(
    'LGGOA3C1',
    '(LGGOA3C1) Produzir textos falados, escritos e misturados com imagem e som.',
  ),
  LGGOA3C2: skill(
    'LGGOA3C2',
    '(LGGOA3C2) Argumentar em debates e ajudar pessoas em desacordo a se entenderem.',
  ),
  LGGOA3C3: skill(
    'LGGOA3C3',
    '(LGGOA3C3) Criar arte e cultura ligadas às identidades do seu lugar.',
  ),
  LGGOA3C4: skill(
    'LGGOA3C4',
    '(LGGOA3C4) Avaliar produções, as suas e as dos outros, com critério e respeito.',
  ),
  LGGOA4: skill('LGGOA4', 'Reconhecer no movimento do corpo uma forma de cultura e de identidade.'),
  LGGOA4C1: skill(
    'LGGOA4C1',
    '(LGGOA4C1) Participar de práticas corporais sabendo o que elas significam para quem as criou.',
  ),
  LGGOA4C2: skill(
    'LGGOA4C2',
    '(LGGOA4C2) Usar práticas corporais e artísticas para conviver melhor e cuidar da saúde.',
  ),
  LGGOA4C3: skill(
    'LGGOA4C3',
    '(LGGOA4C3) Ligar o que se sabe ao que se faz em exercícios, pausas e movimento.',
  ),
};
