// Joins the game to the school. The game runs without it, and knows it only by a global and an event.
import { hasAccountSession } from '../../people/reader.ts';
import { backendConfigured } from '../../platform/settings.ts';
import { wordsOf } from '../../school/wording.ts';
import { climberId } from '../room/catalogue.ts';
import { readBestScores, saveScore } from '../scores.ts';

async function refreshRanking(): Promise<void> {
  const detail = ((await readBestScores(climberId, 5)) ?? []).map(({ score, profiles }) => ({
    name: (wordsOf(profiles?.nome_completo)[0] ?? '???').slice(0, 9),
    score,
  }));
  if (detail.length) document.dispatchEvent(new CustomEvent('brasmoria-ranking', { detail }));
}

if (backendConfigured()) {
  globalThis._gameSaveScore = async (points) => {
    if (!hasAccountSession() || !(points > 0)) return;
    await saveScore(climberId, points);
    await refreshRanking();
  };
  void refreshRanking();
}
