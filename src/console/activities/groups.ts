// The choice of class groups in an activity's form.
import { html, render } from 'lit-html';
import { part } from '../../frame/parts.ts';
import { latestOnly } from '../../platform/latest.ts';
import type { Tables } from '../../platform/supabase.ts';

interface Group {
  id: string;
  name: string;
  school: string;
}

let known: Group[] = [];
const beginRequest = latestOnly();

/** Null when they can't be read now. */
async function readGroups(client: Tables): Promise<Group[] | null> {
  const [schools, groups] = await Promise.all([
    client.from('escolas').select('id,nome_curto').order('nome_curto'),
    client.from('grupos_turma').select('id,escola_id,nome_exibicao,ativa').order('ordem'),
  ]);
  if (schools.error || groups.error) return null;
  return groups.data
    .filter(({ ativa }) => ativa !== false)
    .map(({ id, escola_id, nome_exibicao }) => ({
      id,
      name: nome_exibicao,
      school: schools.data.find((school) => school.id === escola_id)?.nome_curto ?? '',
    }));
}

export async function eaLoadTurmas(client: Tables, checked: string[]): Promise<void> {
  const isLatest = beginRequest();
  const box = part('ea-turmas-box');
  const state = (text: string) => render(html`<p class="state">${text}</p>`, box);
  state('Carregando turmas…');
  const groups = known.length ? known : await readGroups(client);
  if (!isLatest()) return;
  if (!groups) return void state('Erro ao carregar turmas.');
  if (!groups.length) return void state('Nenhuma turma cadastrada.');
  known = groups;

  const choice = ({ id, name }: Group) =>
    html`<label
      ><input type="checkbox" value=${id} .checked=${checked.includes(id)} />${name}</label
    >`;
  const ofSchool = (school: string) =>
    html`<fieldset>
      <legend>${school}</legend>
      ${known.filter((group) => group.school === school).map(choice)}
    </fieldset>`;
  render([...new Set(known.map(({ school }) => school))].map(ofSchool), box);
}

export const checkedGroups = (): string[] =>
  Array.from(
    part('ea-turmas-box').querySelectorAll<HTMLInputElement>(':checked'),
    (box) => box.value,
  );
