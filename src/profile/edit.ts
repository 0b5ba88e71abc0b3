// Wakes the window in which an account's profile is changed.
import { closeWindow, openWindow } from '../frame/overlay.ts';
import { part } from '../frame/parts.ts';
import { reasonOf } from '../platform/unreached.ts';
import type { Person } from './person.ts';

type Changes = Pick<Person, 'nome_completo' | 'serie' | 'numero_chamada'>;

const form = part<HTMLFormElement>('edit-form');
const saveButton = part<HTMLButtonElement>('edit-save');
const field = (name: keyof Changes) => form.elements.namedItem(name) as HTMLInputElement;

function say(problem: string): void {
  const line = part('edit-msg');
  line.textContent = problem;
  // An empty text both clears and hides the line, so say('') wipes an earlier problem.
  line.hidden = !problem;
}

function showSaving(saving: boolean): void {
  saveButton.disabled = saving;
  saveButton.textContent = saving ? 'Salvando…' : 'SALVAR';
}

/** The window stays open, with the reason, when `save` rejects. */
export function editProfile(person: Changes, save: (changes: Changes) => Promise<void>): void {
  field('nome_completo').value = person.nome_completo ?? '';
  field('serie').value = person.serie ?? '';
  // A grade that isn't offered would leave the choice blank.
  field('serie').value ||= '';
  field('numero_chamada').value = String(person.numero_chamada ?? '');
  say('');
  // Assigned, not added as a listener: opening the window again replaces the handler, so the
  // `save` of an earlier call can't run too.
  form.onsubmit = async (event) => {
    event.preventDefault();
    const nome_completo = field('nome_completo').value.trim();
    say(nome_completo ? '' : 'Nome obrigatório.');
    // A name of blanks is empty after the trim and stops here, before anything is sent.
    if (!nome_completo) return;
    showSaving(true);
    // A blank grade or number goes out as null. parseInt makes "12" into 12, while an empty field
    // gives NaN, which || turns into null, as it does 0. A rejected save is handled here too, so
    // the button wakes again after either outcome.
    await save({
      nome_completo,
      serie: field('serie').value || null,
      numero_chamada: parseInt(field('numero_chamada').value, 10) || null,
    }).then(
      () => closeWindow('edit-modal'),
      (error: Error) => say(reasonOf(error)),
    );
    showSaving(false);
  };
  openWindow('edit-modal');
}
