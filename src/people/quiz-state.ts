// One student owns the quiz progress on a device. When another one signs in on a shared phone or
// classroom computer, the former student's answers are cleared before they can be seen or sent.
import { local } from '../platform/store.ts';

const ownerKey = 'klv-quiz-owner';
const versionKey = 'klv-quiz-version';
const version = '2026-07-16-quiz-ownership-v1';
const resultPrefix = 'klv-qdone::';
/** What belongs to one pupil: another who signs in on the device finds none of it. */
const managedPrefixes = [
  resultPrefix,
  'klv-book-/livros/',
  'klv-legacy-quiz-recovery:',
  // The habits diary of a book.
  'klv-diary',
];

const isManaged = (key: string) =>
  key === versionKey || managedPrefixes.some((prefix) => key.startsWith(prefix));

const clean = (value: unknown) =>
  String(value ?? '')
    .replace(/\s+/g, ' ')
    .trim();

/** The one form in which a quiz id is stored and sent: "Quiz_T3" and "quiz-t3" are the same quiz. */
export function normalizeQuizId(id: unknown): string {
  const raw = clean(id)
    .toLowerCase()
    .replace(/_+/g, '-')
    .replace(/\s+/g, '')
    .replace(/-+/g, '-')
    .replace(/^-|-$/g, '');
  const compact = raw.replace(/[^a-z0-9]/g, '');
  const topic = /^quizt(\d+)$/.exec(compact);
  if (topic) return `quiz-t${topic[1]}`;
  const wrapped = /^t(\d+)quiz(wrap)?$/.exec(compact);
  if (wrapped) return wrapped[2] ? `t${wrapped[1]}` : `t${wrapped[1]}quiz`;
  return raw;
}

export function readOwnerId(): string {
  return clean(local.readText(ownerKey));
}

export function ownsCurrentState(studentId: unknown): boolean {
  const id = clean(studentId);
  return id !== '' && id === readOwnerId();
}

/** Where results that never reached the school wait until their own student is back. */
const waitingPrefix = (studentId: string) => `klv-unsent::${studentId}::`;

function setUnsentAside(): void {
  const owner = readOwnerId();
  for (const key of owner ? local.keys() : []) {
    const unsent =
      key.startsWith(resultPrefix) && local.readJson<{ synced?: boolean }>(key)?.synced === false;
    if (unsent) local.writeText(waitingPrefix(owner) + key, local.readText(key)!);
  }
}

function giveUnsentBack(owner: string): void {
  const prefix = waitingPrefix(owner);
  for (const key of local.keys().filter((name) => name.startsWith(prefix))) {
    local.writeText(key.slice(prefix.length), local.readText(key)!);
    local.remove(key);
  }
}

/** Removes every answer and result on the device, and the owner too unless told otherwise. */
export function clearQuizState({ clearOwner }: { clearOwner?: boolean } = {}): void {
  setUnsentAside();
  local.remove(...local.keys().filter(isManaged));
  if (clearOwner !== false) local.remove(ownerKey);
  local.writeText(versionKey, version);
}

/** Makes the student the owner; another student's progress is cleared first. Gives her id. */
export function bindToStudent(
  studentId: unknown,
  { purgeOnChange }: { purgeOnChange?: boolean } = {},
): string {
  const next = clean(studentId);
  if (!next) {
    clearQuizState();
    return '';
  }
  const hasState = local.keys().some(isManaged);
  if (purgeOnChange !== false && hasState && readOwnerId() !== next) {
    clearQuizState({ clearOwner: false });
  }
  local.writeText(ownerKey, next);
  local.writeText(versionKey, version);
  giveUnsentBack(next);
  return next;
}

const service = { bindToStudent, clearQuizState, normalizeQuizId, ownsCurrentState, readOwnerId };

declare global {
  var KLVQuizState: typeof service | undefined;
}

globalThis.KLVQuizState ??= service;
