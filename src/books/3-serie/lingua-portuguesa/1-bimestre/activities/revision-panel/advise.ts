/**
 * Turns her ratings of the five axes into one piece of advice. The rating keys are the stored
 * values and their labels are what the page shows; counts of those keys decide the text.
 */
export const axes = [
  'Língua e análise linguística',
  'Produção argumentativa e revisão textual',
  'Redação ENEM',
  'Mídia e leitura crítica',
  'Literatura e análise de obras',
];

export const ratings = { seguro: 'Seguro(a)', medio: 'Médio', frágil: 'Frágil' };

/**
 * The empty string stands for an axis not rated yet.
 */
export type Rating = keyof typeof ratings | '';

export const countOf = (rated: readonly Rating[], rating: Rating): number =>
  rated.filter((one) => one === rating).length;

export function advice(rated: readonly Rating[]): string {
  const weak = countOf(rated, 'frágil');
  // Weakness is tested first, so two fragile axes outweigh three secure ones.
  if (weak >= 2)
    return 'Priorize revisão dirigida: há mais de um eixo frágil. Volte às bases, refaça questões e produza sínteses curtas.';
  // Unrated axes do not block this: three secure and two blank are enough.
  if (weak === 0 && countOf(rated, 'seguro') >= 3)
    return 'Panorama bom: avance para revisão por aplicação, simulados e análise fina dos erros.';
  // Also the answer for exactly one fragile axis, or for too few secure ones.
  return 'Você já tem base em parte do conteúdo, mas precisa consolidar alguns eixos com revisão ativa e escrita guiada.';
}
