// The device's record and its five best runs.
import { local } from '../../platform/store.ts';

declare global {
  /** There only where the page has a school to send a score to. */
  var _gameSaveScore: ((points: number) => Promise<void>) | undefined;
  interface DocumentEventMap {
    /** The school's five best, which take the place of the device's. */
    'brasmoria-ranking': CustomEvent<{ name: string; score: number }[]>;
  }
}

const recordKey = 'brasmoriaRecorde';
const rankingKey = 'brasmoriaRanking';

const bestFive = (scores: unknown): number[] =>
  (Array.isArray(scores) ? scores : [])
    .filter(Number.isFinite)
    .sort((a, b) => b - a)
    .slice(0, 5);

export function openRecords() {
  const stored = Number(local.readText(recordKey));
  const records = {
    record: Number.isFinite(stored) ? stored : 0,
    ranking: bestFive(local.readJson(rankingKey)),
    replaceRanking(scores: number[]): void {
      records.ranking = bestFive(scores);
      local.writeJson(rankingKey, records.ranking);
    },
    /** True for a new record. */
    enter(score: number): boolean {
      records.replaceRanking([...records.ranking, score]);
      if (score <= records.record) return false;
      records.record = score;
      local.writeText(recordKey, String(score));
      return true;
    },
  };
  return records;
}
