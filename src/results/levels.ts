// The six levels that a student's quiz points lead to. The backend stores her level; pages show it.

export interface Level {
  /**
   * Equal to the level's index in `KLV_NIVEIS`; the lookups below, and `id + 1` for the next
   * level, depend on it.
   */
  id: number;
  nome: string;
  descricao: string;
  estrelas: number;
  /**
   * The first points of the level. Progress and missing points are worked out from this and the
   * next level's.
   */
  pontosMin: number;
  /**
   * The last points that still belong to the level, one below the next `pontosMin`; null at the
   * top, which has no end. The functions below don't read it, so a changed limit has to be set in
   * both places.
   */
  pontosMax: number | null;
  bonusNota: number;
  cor: string;
  corGlow: string;
  /**
   * Null for level 0, which has no frame.
   */
  frameClass: string | null;
}

/** What the backend stores of somebody's way through the levels. */
export interface Standing {
  /**
   * Either value may be missing; a card's level then comes from `rankedLevel`, which takes missing
   * points as 0.
   */
  pontos?: number | null;
  nivel?: number | null;
}

// prettier-ignore
export const KLV_NIVEIS: readonly Level[] = [
  { id: 0, nome: 'Novato', descricao: 'Complete quizzes para começar sua jornada', estrelas: 0, pontosMin: 0, pontosMax: 9, bonusNota: 0, cor: '#4a4040', corGlow: 'rgba(74,64,64,.2)', frameClass: null },
  { id: 1, nome: 'Aprendiz', descricao: 'Iniciante nas artes do saber', estrelas: 1, pontosMin: 10, pontosMax: 49, bonusNota: 0, cor: '#a09878', corGlow: 'rgba(160,152,120,.5)', frameClass: 'frame-nivel-1' },
  { id: 2, nome: 'Camponês', descricao: 'Aprendiz dedicado dos pergaminhos', estrelas: 2, pontosMin: 50, pontosMax: 199, bonusNota: 1, cor: '#c9a84c', corGlow: 'rgba(201,168,76,.6)', frameClass: 'frame-nivel-2' },
  { id: 3, nome: 'Gladiador', descricao: 'Guerreiro do conhecimento arcano', estrelas: 3, pontosMin: 200, pontosMax: 299, bonusNota: 2, cor: '#4fc3f7', corGlow: 'rgba(79,195,247,.6)', frameClass: 'frame-nivel-3' },
  { id: 4, nome: 'Rei', descricao: 'Soberano dos domínios do saber', estrelas: 4, pontosMin: 300, pontosMax: 499, bonusNota: 6, cor: '#c084fc', corGlow: 'rgba(192,132,252,.6)', frameClass: 'frame-nivel-4' },
  { id: 5, nome: 'Mago Supremo', descricao: 'Domínio absoluto de todo o conhecimento', estrelas: 5, pontosMin: 500, pontosMax: null, bonusNota: 8, cor: '#ff6a1a', corGlow: 'rgba(255,106,26,.7)', frameClass: 'frame-nivel-5' },
];

/**
 * The highest index, 5, and also the number of stars in a full row.
 */
const top = KLV_NIVEIS.length - 1;

export function getNivelInfo(level: unknown): Level {
  // Goes by way of text, so numbers and numeric strings read alike; what can't be read becomes 0.
  const id = parseInt(String(level), 10) || 0;
  // Held within the table, so there is a level for every input and callers need no check.
  return KLV_NIVEIS[Math.min(top, Math.max(0, id))]!;
}

/** The level's colour as text on dark wood, where the novice's own grey can't be read. */
export function getNivelInk(level: unknown): string {
  const { id, cor } = getNivelInfo(level);
  // Tests the level found, not the value passed in, so unreadable levels get the lighter colour
  // too.
  return id === 0 ? '#b3a6a0' : cor;
}

export function getNivelStars(level: unknown): string {
  const { estrelas } = getNivelInfo(level);
  // Level 2 gives two full stars and three empty ones. `estrelas` must not exceed `top`, as
  // `repeat` throws on a negative count.
  return '★'.repeat(estrelas) + '☆'.repeat(top - estrelas);
}

/** Percent of the way from this level to the next. */
export function getNivelProgress(level: unknown, points: number): number {
  const { id, pontosMin } = getNivelInfo(level);
  // Undefined at the highest level, which counts as complete.
  const next = KLV_NIVEIS[id + 1];
  if (!next) return 100;
  // Level 1 runs from 10 to 50, so 30 points are 20 of 40 steps, or 50 percent.
  const share = Math.round(((points - pontosMin) / (next.pontosMin - pontosMin)) * 100);
  // The level is stored apart from the points and the two can disagree: level 3 with 180 points
  // would give -20 and is held to 0.
  return Math.min(100, Math.max(0, share));
}

export function getNivelProxTxt(level: unknown, points: number): string {
  const next = KLV_NIVEIS[getNivelInfo(level).id + 1];
  if (!next) return '⚜ NÍVEL MÁXIMO ⚜';
  // Zero or less when the points already reach the next level but the stored level hasn't
  // followed.
  const missing = next.pontosMin - points;
  return missing > 0 ? `${missing} pts para ${next.nome}` : 'pronto para subir!';
}

// Puts these on the global object as well, for code that doesn't import the module.
Object.assign(globalThis, {
  KLV_NIVEIS,
  getNivelInfo,
  getNivelStars,
  getNivelProgress,
  getNivelProxTxt,
});
