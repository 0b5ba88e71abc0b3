import { formatDateTime } from '../../school/wording.ts';

export interface Deadline {
  open: boolean;
  before: string;
  /** Stands out between the other two. */
  time: string;
  after: string;
}

/** How an activity's deadline reads at this moment. */
export function describeDeadline(
  activity: { prazo_at: string; ativa: boolean },
  now = Date.now(),
): Deadline {
  if (!activity.ativa) {
    const before = '⏳ Esta atividade foi encerrada pelo professor.';
    return { open: false, before, time: '', after: '' };
  }
  const seconds = Math.floor((Date.parse(activity.prazo_at) - now) / 1000);
  const until = formatDateTime(activity.prazo_at, activity.prazo_at);
  if (!(Date.parse(activity.prazo_at) > now)) {
    return { open: false, before: '⏳ Esta atividade encerrou em ', time: until, after: '' };
  }
  const time = `${Math.floor(seconds / 3600)}h ${Math.floor(seconds / 60) % 60}min ${seconds % 60}s`;
  return { open: true, before: '⏳ Disponível por mais ', time, after: ` — até ${until}` };
}

/** How long a deadline is away, as students read it; null once it has passed. */
export function timeLeft(deadline: string, now = Date.now()): string | null {
  const span = Date.parse(deadline) - now;
  if (!(span > 0)) return null;
  const minutes = Math.floor(span / 60_000);
  const hours = Math.floor(minutes / 60);
  return `${hours ? `${hours}h ` : ''}${minutes % 60}min restantes`;
}
