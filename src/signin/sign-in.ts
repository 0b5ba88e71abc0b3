// The road from a name to the library: each step asks the backend and leads to the next one.
import { field } from '../frame/parts.ts';
import { getBackend, studentToken } from '../platform/backend.ts';
import { endAccountSession } from '../people/reader.ts';
import { signOut } from '../frame/sign-out.ts';
import { readStoredAlunoSession } from '../people/student.ts';
import { ignoreDoubleClicks } from '../frame/double-click.ts';
import * as backend from './calls.ts';
import { draw, messageLine, stepForm, type SignIn, type Step } from './card.ts';
import { enterAsVisitor, enterWithAccount, salvarSessao } from './entering.ts';
import {
  formatAlunoMeta,
  toAlunoSession,
  toIdentity,
  type RosterLine,
  type SignInAnswer,
} from './identity.ts';
import { registerForPush } from '../platform/push-registration.ts';
import { formatRpcError } from './rpc-error.ts';

const nobody: SignIn = {
  step: 'nome',
  message: null,
  waiting: null,
  leaving: false,
  person: null,
  nome: '',
  badge: '',
  identity: null,
  matches: [],
  schoolsOpen: false,
};

let state = nobody;

/** Every change of the page goes through here. It ends whatever the former step waited for. */
function show(change: Partial<SignIn>): void {
  const former = state;
  state = { ...state, message: null, waiting: null, ...change };
  draw(state);
  // On a small screen, with the keyboard up, only a part of the card is in view.
  if (state.message && state.message !== former.message) {
    messageLine.scrollIntoView({ block: 'nearest' });
  }
  if (state.step === former.step) return;
  // The next person at this device must not find a password in a step that she opens.
  if (former.step !== 'nome') stepForm(former.step).reset();
  scrollTo(0, 0);
  focusStep();
}

const focusStep = () =>
  stepForm(state.step).querySelector<HTMLElement>('[data-first], input:not([hidden])')?.focus();

function complain(text: string, fieldId?: string): void {
  if (fieldId) field(fieldId).focus();
  else focusStep();
  show({ message: { kind: 'error', text } });
}

/**
 * Waits for an answer. Gives nothing when the call is refused, which the message line then tells,
 * or when the person has gone elsewhere before the answer came.
 */
async function ask<Answer>(
  call: Promise<Answer>,
  message: SignIn['message'] = null,
): Promise<Answer | undefined> {
  show({ waiting: call, message });
  try {
    const answer = await call;
    if (state.waiting === call) return answer;
  } catch (problem) {
    const known = problem instanceof backend.Refusal;
    if (state.waiting === call) complain(known ? problem.message : formatRpcError(null));
    if (!known) throw problem;
  }
  return undefined;
}

// The student's road.

async function verificarNome(): Promise<void> {
  const nome = field('input-nome').value.trim();
  if (!nome) return complain('Digite seu nome completo.');
  const found = await ask(backend.findStudentRoster(nome));
  if (!found) return;
  if (found.ambiguous) {
    return show({ step: 'identidade', nome, badge: nome, matches: found.matches ?? [] });
  }
  await checkPassword(nome, found, 'Nao foi possivel validar seu cadastro agora.');
}

const selecionarIdentidade = (match: RosterLine) =>
  checkPassword(state.nome, match, 'Nao foi possivel validar sua turma agora.', {
    kind: 'info',
    text: 'Verificando sua turma...',
  }).catch((problem: unknown) => {
    if (state.step === 'identidade')
      complain('Não foi possível selecionar a turma. Tente novamente.');
    throw problem;
  });

/** Asks whether the student of this line has a password yet, and shows the step that fits. */
async function checkPassword(
  nome: string,
  line: RosterLine,
  fallback: string,
  message?: SignIn['message'],
): Promise<void> {
  const checked = await ask(backend.checkAluno(nome, toIdentity(line), fallback), message);
  if (!checked) return;
  const student = { ...line, ...checked };
  show({
    step: checked.first_access ? 'primeiro' : 'senha',
    nome,
    badge: student.nome_completo || nome,
    identity: toIdentity(student),
  });
}

const withoutPlace = 'Nao foi possivel identificar sua escola. Volte e tente novamente.';

async function criarSenha(): Promise<void> {
  const { nome, identity } = state;
  const senha = field('input-senha-nova').value;
  if (!senha) return complain('Digite uma senha.');
  if (senha.length < 6) return complain('A senha deve ter pelo menos 6 caracteres.');
  if (senha !== field('input-senha-confirmar').value) {
    return complain('As senhas nao coincidem.', 'input-senha-confirmar');
  }
  if (!identity?.escola_slug || !identity.grupo_turma_slug) return complain(withoutPlace);
  const answer = await ask(backend.setStudentPassword(nome, senha, identity));
  if (answer) await concluirLoginAluno(answer);
}

async function fazerLogin(): Promise<void> {
  const { nome, identity } = state;
  const senha = field('input-senha').value;
  if (!senha) return complain('Digite sua senha.');
  if (!identity?.escola_slug || !identity.grupo_turma_slug) return complain(withoutPlace);
  const answer = await ask(backend.loginAluno(nome, senha, identity));
  if (!answer) return;
  if (answer.first_access) return show({ step: 'primeiro', badge: answer.nome_completo });
  await concluirLoginAluno(answer);
}

async function concluirLoginAluno(answer: SignInAnswer): Promise<void> {
  show({ leaving: true });
  const student = toAlunoSession(state.identity!, answer);
  if (!(await salvarSessao(student, answer.access_token))) return explainForgetfulDevice();
  await registerForPush(student, 'login');
  location.assign('/index.html?intro=1');
}

function explainForgetfulDevice(): void {
  show({ leaving: false });
  complain(
    'Este aparelho não conseguiu guardar seu acesso. Libere espaço ou saia da navegação anônima e tente de novo.',
  );
}

function voltarNome(): void {
  field('input-nome').value = '';
  show({ ...nobody, schoolsOpen: state.schoolsOpen });
}

async function doLogout(): Promise<void> {
  show({ leaving: true });
  await signOut();
  voltarNome();
}

// The teacher's and the visitor's.

async function doAdminLogin(): Promise<void> {
  const email = field('admin-email').value.trim();
  const password = field('admin-pass').value;
  if (!email || !password) {
    return complain('Preencha e-mail e senha.', email ? 'admin-pass' : 'admin-email');
  }
  const call = backend.signInWithEmail(email, password);
  const account = await ask(call);
  if (account) return redirectAdmin(account);
  // Whoever went back before the answer must not leave the teacher's session behind.
  await call.then(endAccountSession, () => undefined);
}

async function redirectAdmin(account: backend.Account): Promise<void> {
  show({ leaving: true });
  location.assign(await enterWithAccount(account));
}

async function entrarComoVisitanteNaEscola(slug: string, name: string): Promise<void> {
  show({ leaving: true });
  if (await enterAsVisitor(slug, name)) location.assign('/index.html');
  else explainForgetfulDevice();
}

// What is pressed.

const submitted: Partial<Record<Step, () => Promise<void>>> = {
  profile: doLogout,
  nome: verificarNome,
  primeiro: criarSenha,
  senha: fazerLogin,
  admin: doAdminLogin,
};

document.addEventListener('submit', (event) => {
  event.preventDefault();
  if (!state.waiting) void submitted[state.step]?.();
});

document.addEventListener('click', ({ target }) => {
  const button = target instanceof Element && target.closest<HTMLButtonElement>('button');
  if (!button) return;
  const { step, match, school, name } = button.dataset;
  if ('restart' in button.dataset) voltarNome();
  else if (step) showStep(step as Step);
  else if (match && !state.waiting) void selecionarIdentidade(state.matches[Number(match)]!);
  else if (school) void entrarComoVisitanteNaEscola(school, name!);
  else if (button.id === 'btn-visitante') show({ ...state, schoolsOpen: !state.schoolsOpen });
});

/** Back from the teacher's step, whoever is signed in finds her profile again. */
const showStep = (step: Step) => show({ step: step === 'nome' && state.person ? 'profile' : step });

// Who is here already.

async function start(): Promise<void> {
  // A token lives for a school year. After that she proves who she is once more, and the results
  // that still wait on the device go out.
  const known = readStoredAlunoSession();
  const student = known && studentToken() ? known : null;
  if (student) {
    const person = { name: student.nome_completo, about: formatAlunoMeta(student) };
    state = { ...nobody, step: 'profile', person };
  } else if (known) {
    field('input-nome').value = known.nome_completo;
  }
  draw(state);
  if (student) return;
  if (matchMedia('(pointer: fine)').matches) focusStep();
  const account = await backend.readAccountWithProfile().catch(() => null);
  if (account && state === nobody) return redirectAdmin(account);
}

ignoreDoubleClicks();
void start();

// The library for the backend arrives while the name is being typed.
document.addEventListener('input', () => void getBackend(), { once: true });

// Whoever comes back to the page must not find it as the former person left it.
window.addEventListener('pageshow', ({ persisted }) => {
  if (persisted) location.reload();
});
