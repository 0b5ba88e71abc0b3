// Badges over the shelf for the activities that the teacher has opened for the class group.
import { getBackend } from '../../platform/backend.ts';
import type { SupabaseClient } from '../../platform/supabase.ts';
import { copyTemplate } from '../template.ts';
import { timeLeft } from './deadline.ts';

interface Activity {
  id: string;
  tema: string;
  prazo_at: string;
}

const refreshTime = 30_000;

/**
 * Ids already found, by group key, for as long as the page lives. A group that wasn't found is not
 * kept and is asked for again.
 */
const groupIds = new Map<string, string>();
let open: Activity[] = [];
let timer: ReturnType<typeof setInterval> | undefined;
/** Only the answer to the newest request may be shown. */
let newest = 0;

/** Shows the group's open activities. Failures show none. */
export async function updateExtraActivityBadge(groupKey: string): Promise<void> {
  // Also raises `newest`, so it must come before the number is read in the next line; an older
  // request still waiting then finds itself outdated.
  removeExtraActivityBadges();
  const request = newest;
  const client = await getBackend();
  if (!client || request !== newest) return;
  const activities = await readOpenActivities(client, groupKey);
  // Checked again because another call may have begun, or the badges been removed, during this
  // second wait. Otherwise an old answer would start a timer over the newer one's.
  if (!activities.length || request !== newest) return;
  // The soonest deadline comes first and so gets the lowest badge.
  open = activities.sort((a, b) => Date.parse(a.prazo_at) - Date.parse(b.prazo_at));
  timer = setInterval(renderExtraActivityBadges, refreshTime);
  renderExtraActivityBadges();
}

/**
 * Goes from the group's key to its id, from there to the linked activities, and then keeps those
 * that are active and not yet due. A query that brings no data ends in an empty list.
 */
async function readOpenActivities(client: SupabaseClient, groupKey: string): Promise<Activity[]> {
  const groupId = groupIds.get(groupKey) ?? (await readGroupId(client, groupKey));
  if (!groupId) return [];
  groupIds.set(groupKey, groupId);
  const { data: links } = await client
    .from('extra_activity_turmas')
    .select('activity_id')
    .eq('grupo_turma_id', groupId);
  if (!links?.length) return [];
  const { data } = await client
    .from('extra_activities')
    .select('id, tema, subtema, prazo_at, ativa')
    .in(
      'id',
      links.map((link) => link.activity_id as string),
    )
    .eq('ativa', true)
    .gt('prazo_at', new Date().toISOString());
  return data ?? [];
}

async function readGroupId(client: SupabaseClient, groupKey: string): Promise<string | undefined> {
  const { data } = await client
    .from('grupos_turma')
    .select('id')
    .eq('slug', groupKey)
    .maybeSingle();
  return data?.id as string | undefined;
}

/**
 * Distance from the bottom: position 0 lies at 78px, position 1 at 136px. Given the number of
 * badges, it yields the room that they take up: 194px for two.
 */
const heightAt = (position: number) => `${78 + 58 * position}px`;

const clearBadges = () => {
  for (const badge of document.querySelectorAll('.extra-activity-badge')) badge.remove();
  document.body.style.removeProperty('--badge-room');
};

/**
 * Builds all badges anew, which moves the others down when one expires. An ended activity can stay
 * until the next tick, at most about `refreshTime` later. With none left the timer stops itself.
 */
function renderExtraActivityBadges(): void {
  clearBadges();
  open = open.filter(({ prazo_at }) => timeLeft(prazo_at) !== null);
  if (!open.length) return clearInterval(timer);
  document.body.style.setProperty('--badge-room', heightAt(open.length));
  document.body.append(...open.map(buildBadge));
}

function buildBadge({ id, tema, prazo_at }: Activity, position: number): HTMLElement {
  const badge = copyTemplate('activity-template') as HTMLAnchorElement;
  badge.href = `atividade-extra.html?id=${encodeURIComponent(id)}`;
  badge.style.bottom = heightAt(position);
  const text = badge.querySelector('.eab-text')!;
  const countdown = badge.querySelector('.eab-countdown')!;
  countdown.textContent = `⏳ ${timeLeft(prazo_at)}`;
  // The countdown was looked up beforehand, so it survives the replacement and goes back in after
  // the topic, which is inserted as plain text.
  text.replaceChildren(tema, countdown);
  return badge;
}

export function removeExtraActivityBadges(): void {
  newest += 1;
  clearInterval(timer);
  open = [];
  clearBadges();
}
