// An attempt may be open in two tabs. Who goes straight from one to the other has not left the exam.
import { newUuid } from '../platform/ids.ts';
import { local } from '../platform/store.ts';

const key = 'klv-exam-in-front';
const beat = 1000;

export function shareWithOtherTabs(attemptId: string) {
  const tab = newUuid();
  const timer = setInterval(() => {
    if (document.hidden || !document.hasFocus()) return;
    local.writeJson(key, { attemptId, tab, at: Date.now() });
  }, beat);
  return {
    anotherWasJustInFront(): boolean {
      const seen = local.readJson<{ attemptId: string; tab: string; at: number }>(key);
      if (seen?.attemptId !== attemptId || seen.tab === tab) return false;
      return Math.abs(Date.now() - seen.at) < 2.5 * beat;
    },
    stop: () => clearInterval(timer),
  };
}
