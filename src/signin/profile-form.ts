// The profile of a student with an account: her name must stand in the class list, and the line
// that is saved is always the line of the name that is saved.
import { part } from '../frame/parts.ts';
import { initials } from '../school/wording.ts';
import { Refusal, findStudentRoster, readAccountWithProfile, saveProfile } from './calls.ts';
import { describeRosterLine, type RosterLine } from './identity.ts';

/**
 * Sends away whoever has no account or already has both name and grade, and keeps the others here
 * to fill in their name. Typing starts a delayed class-list lookup, which leaves its hit in match
 * together with the name it was asked for. Submitting saves that hit only while the field still
 * holds the same name, then leads to the library.
 */
const nome = part<HTMLInputElement>('nome');
const button = part<HTMLButtonElement>('btn-salvar');

/**
 * Read once at load; start and salvarPerfil await the same promise, so saving asks for no second
 * read.
 */
const account = readAccountWithProfile();
/** The class list's answer for the name in the field. */
let match: { nome: string; line: RosterLine } | null = null;
let lookup = 0;

const typedName = () => nome.value.trim();

function showRoster(line: RosterLine | null, missing: boolean): void {
  part('roster-info').textContent = line ? describeRosterLine(line) : '';
  part('roster-info').hidden = !line;
  part('roster-warn').hidden = !missing;
}

function updateInitials(): void {
  part('avatar-initials').textContent = initials(nome.value);
}

/**
 * Each keystroke restarts the 600 ms pause, so only a rested name is looked up. Until the timer
 * fires, match still holds the former hit; the name stored in it keeps that hit from being saved
 * under the new name.
 */
function buscarRoster(): void {
  clearTimeout(lookup);
  lookup = window.setTimeout(async () => {
    const asked = typedName();
    match = null;
    if (asked.length < 5) return showRoster(null, false);
    const found = await findStudentRoster(asked).catch(() => null);
    // The field may have changed while the call ran. A late answer for "Ana Lima" must not fill
    // match or the notices once "Ana Limeira" stands there.
    if (asked !== typedName()) return;
    const line = found && !found.ambiguous ? found : null;
    if (line) match = { nome: asked, line };
    showRoster(line, !line);
  }, 600);
}

async function salvarPerfil(): Promise<void> {
  const name = typedName();
  if (!name) return complain('Preencha seu nome completo.');
  // Without a match the left side is undefined, which differs from any name, so this also stops a
  // save before a lookup has succeeded.
  if (match?.nome !== name) {
    return complain('Confirme um nome encontrado na lista oficial antes de salvar.');
  }
  const { line } = match;
  part('msg').textContent = '';
  // The submit handler checks this flag, so a second submit does nothing while saving. After
  // success it stays set until the page changes.
  button.disabled = true;
  button.textContent = 'Selando…';
  try {
    await saveProfile({
      id: (await account)!.user.id,
      nome_completo: name,
      serie: line.serie || null,
      turma: line.turma_original || null,
      numero_chamada: line.numero_chamada || null,
      escola_id: line.escola_id || null,
      grupo_turma_id: line.grupo_turma_id || null,
      turma_original: line.turma_original || null,
      segmento: line.segmento || null,
      updated_at: new Date().toISOString(),
    });
    location.assign('/index.html?intro=1');
  } catch (problem) {
    button.disabled = false;
    button.textContent = button.dataset.label!;
    explain(problem);
  }
}

function complain(text: string): void {
  part('msg').textContent = text;
  nome.focus();
}

function explain(problem: unknown): void {
  // Only a Refusal carries text meant for the person; anything else is thrown on and surfaces as
  // an unhandled rejection.
  if (!(problem instanceof Refusal)) throw problem;
  complain(problem.message);
}

async function start(): Promise<void> {
  const { user, profile } = (await account) ?? {};
  if (!user) return location.replace('/auth/login.html');
  if (profile?.nome_completo && profile.serie) {
    return location.replace(profile.role === 'admin' ? '/auth/admin.html' : '/index.html');
  }
  // Keeps what was typed while the account was still loading.
  nome.value ||= user.user_metadata.nome_completo ?? '';
  updateInitials();
}

nome.addEventListener('input', () => {
  part('msg').textContent = '';
  updateInitials();
  buscarRoster();
});
document.addEventListener('submit', (event) => {
  event.preventDefault();
  if (!button.disabled) void salvarPerfil();
});
start().catch(explain);
