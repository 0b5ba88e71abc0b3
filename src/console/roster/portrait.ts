// A pupil's face with her level's frame and the dot that tells whether she is here.
import { html, nothing, type TemplateResult } from 'lit-html';
import { avatar, levelFrameSrc } from '../../frame/avatar.ts';
import { watchPresence } from '../../people/presence.ts';
import type { Tables } from '../../platform/supabase.ts';
import { getNivelInfo } from '../../results/levels.ts';
import { idsOf, type MergedStudent } from './merge.ts';

let online: ReadonlySet<string> = new Set();
const listeners: (() => void)[] = [];

/** She has come or gone, or her points have grown. */
export const onPortraitChange = (listener: () => void) => void listeners.push(listener);
const tellChange = () => listeners.forEach((listener) => listener());

export function followPresence(): void {
  watchPresence({
    channel: 'presence-admin',
    show(people) {
      online = people;
      tellChange();
    },
  });
}

/** The quizzes that she has saved since the roster was read. */
export async function refreshStanding(client: Tables, student: MergedStudent): Promise<void> {
  const { aluno_id, profile_id } = student;
  const table = client.from(aluno_id ? 'alunos' : 'profiles');
  const her = table.select('pontos,nivel').eq('id', aluno_id ?? profile_id ?? student.id);
  const { data } = await her.maybeSingle();
  if (!data) return;
  Object.assign(student, data);
  tellChange();
}

/** The points decide whether she has a level at all, the stored level which. */
export const levelOf = ({ pontos, nivel }: Pick<MergedStudent, 'pontos' | 'nivel'>) =>
  getNivelInfo(pontos < 10 ? 0 : nivel || 1);

export function portrait(student: MergedStudent): TemplateResult {
  const level = levelOf(student).id;
  const here = idsOf(student).some((id) => online.has(id));
  const state = here ? 'online agora' : 'offline';
  return html`<span class="portrait">
    ${avatar(student)}
    ${level ? html`<img class="level-frame" src=${levelFrameSrc(level)} alt="" loading="lazy" />` : nothing}
    <span
      class="presence-dot ${here ? 'online' : ''}"
      role="img"
      title=${state}
      aria-label=${state}
    ></span>
  </span>`;
}
