// What a review says about the results that a pupil has saved.

export function markOf(percent: number) {
  if (percent >= 70) return { emoji: percent === 100 ? '🏆' : '✅', tone: 'good' };
  return percent >= 50 ? { emoji: '📚', tone: 'fair' } : { emoji: '💪', tone: 'low' };
}

function adviceFor(mean: number): string {
  if (mean >= 80) return '¡Excelente! Você está muito bem preparado!';
  if (mean >= 60) return '¡Bien! Continue revisando!';
  return 'Revise os tópicos com menor pontuação antes da prova.';
}

/** Three lines about the saved quizzes. An open one doesn't lower the mean. */
export function sumUp(percents: readonly number[]): string[] {
  if (percents.length === 0) return ['📝', 'Conclua os quizzes para ver sua média geral', ''];
  const mean = Math.round(percents.reduce((sum, one) => sum + one) / percents.length);
  return [`${mean}%`, `Média dos ${percents.length} quiz(es) concluído(s)`, adviceFor(mean)];
}
