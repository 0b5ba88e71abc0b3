// Draws the state of the sign-in page onto its card.
import { part } from '../frame/parts.ts';
import { describeMatch, type Identity, type RosterLine } from './identity.ts';

export type Step = 'profile' | 'nome' | 'identidade' | 'primeiro' | 'senha' | 'esqueci' | 'admin';

/** Everything that the page shows, except what is being typed. Every change makes a new value. */
export interface SignIn {
  step: Step;
  message: { kind: 'error' | 'info'; text: string } | null;
  /** The call that the active step waits for. */
  waiting: Promise<unknown> | null;
  /** The person is on her way to another page: nothing can be pressed any more. */
  leaving: boolean;
  /** Who is signed in on this device, and the line below her name. */
  person: { name: string; about: string } | null;
  /** The typed name, once the class list knows it. */
  nome: string;
  /** The same name as the class list writes it. */
  badge: string;
  identity: Identity | null;
  matches: RosterLine[];
  schoolsOpen: boolean;
}

export const stepForm = (step: Step) => part<HTMLFormElement>(`step-${step}`);

export const messageLine = part('msg-global');

const steps = document.querySelectorAll<HTMLFormElement>('.step');
const waitingLabel = 'Aguarde…';

export function draw(state: SignIn): void {
  const { step, message, person, matches } = state;

  for (const form of steps) {
    const active = form.id === `step-${step}`;
    form.hidden = !active;
    drawButton(form, active && (!!state.waiting || state.leaving));
  }
  part('entrance').inert = state.leaving;

  messageLine.dataset.kind = message?.kind;
  messageLine.textContent = message?.text ?? '';

  for (const badge of document.querySelectorAll('[data-badge]')) badge.textContent = state.badge;
  for (const hidden of document.querySelectorAll<HTMLInputElement>('[data-username]')) {
    hidden.value = state.badge;
  }
  part('profile-nome').textContent = person?.name ?? '';
  part('profile-serie').textContent = person?.about ?? '';
  drawMatches(matches);

  part('card-visitante').hidden = step === 'profile';
  part('visitor-school-list').hidden = !state.schoolsOpen;
  part('btn-visitante').setAttribute('aria-expanded', String(state.schoolsOpen));
}

/** While a call runs, the button that started it waits; other buttons still lead away. */
function drawButton(form: HTMLFormElement, waiting: boolean): void {
  const button = form.querySelector<HTMLButtonElement>('[data-label]');
  if (!button) return;
  button.disabled = waiting;
  if (waiting) button.textContent = waitingLabel;
  else if (button.textContent === waitingLabel) button.textContent = button.dataset.label!;
}

let drawn: RosterLine[] = [];

function drawMatches(matches: RosterLine[]): void {
  if (matches === drawn) return;
  drawn = matches;
  const buttons = matches.map((match, index) => {
    const button = document.createElement('button');
    button.type = 'button';
    button.dataset.match = String(index);
    button.append(
      ...describeMatch(match).map((text) => {
        const line = document.createElement('span');
        line.textContent = text;
        return line;
      }),
    );
    return button;
  });
  buttons[0]?.setAttribute('data-first', '');
  part('identity-options').replaceChildren(...buttons);
}
