// The school's best scores. Only an account has a row there; everybody else keeps hers on the device.
import { hasAccountSession } from '../people/reader.ts';
import { getBackend, studentToken } from '../platform/backend.ts';

export interface Standing {
  score: number;
  profiles?: {
    nome_completo: string | null;
    avatar_url: string | null;
    serie: string | null;
  } | null;
}

/** The school tells a visitor the scores, but not whose they are. */
export const maySeeNames = (): boolean => hasAccountSession() || studentToken() !== null;

/** Highest first; null when they can't be read. */
export async function readBestScores(gameId: string, most: number): Promise<Standing[] | null> {
  const columns: string = maySeeNames()
    ? 'score, profiles(nome_completo, avatar_url, serie)'
    : 'score';
  const answer = await (
    await getBackend()
  )
    ?.from('game_scores')
    .select(columns)
    .eq('game_id', gameId)
    .order('score', { ascending: false })
    .limit(most);
  return (answer?.data ?? null) as unknown as Standing[] | null;
}

/** The school keeps it only if it is her best. */
export async function saveScore(gameId: string, score: number): Promise<void> {
  await (await getBackend())?.rpc('save_game_score', { p_game_id: gameId, p_score: score });
}
