// Takes finished quizzes from the device to the school. A result is sent only for the student who
// owns the device's answers; sending one twice changes nothing.
import { findBookTitle } from '../school/catalogue.ts';
import { hasAccountSession, readerOfDevice } from '../people/reader.ts';
import { BackendRefusal, callWithKeepalive, getBackend, readAccount } from '../platform/backend.ts';
import { answerWithin } from '../platform/pause.ts';
import { backendConfigured } from '../platform/settings.ts';
import { local } from '../platform/store.ts';
import { ownsCurrentState } from '../people/quiz-state.ts';
import { readDoneKey, readDoneRecord, type QuizDoneRecord } from './record.ts';

/** Null when the school has the result, else the words for the student. */
type Outcome = string | null;

const underWay = new Map<string, Promise<Outcome>>();

/**
 * Sends the result under this device key, unless the school has it already. `unstored` stands in
 * where the device had no room for it.
 */
export function sendResult(key: string, unstored?: QuizDoneRecord): Promise<Outcome> {
  const running = underWay.get(key);
  if (running) return running;
  const sending = deliver(key, unstored).finally(() => underWay.delete(key));
  underWay.set(key, sending);
  return sending;
}

/** Longest wait of a student who comes or goes, in milliseconds. */
const patience = 4000;

/** Sends every finished result that the school does not have yet, of all books. */
export async function sendUnsentResults(): Promise<void> {
  const results = local.keys().filter((key) => readDoneKey(key));
  await answerWithin(patience, Promise.all(results.map((key) => sendResult(key))));
}

async function deliver(key: string, unstored?: QuizDoneRecord): Promise<Outcome> {
  const name = readDoneKey(key);
  const record = readDoneRecord(name?.quizId ?? '', local.readJson(key) ?? unstored);
  if (!name || !record?.done || record.synced) return null;
  if (!backendConfigured()) return 'Servico de salvamento indisponivel nesta pagina.';
  const student = readerOfDevice();
  if (!student || !ownsCurrentState(student)) {
    return 'Usuario nao identificado. Faca login novamente.';
  }
  const problem = await save(student, name.bookPath, name.quizId, record);
  // Another student may have signed in while the answer was on its way.
  if (problem === null && ownsCurrentState(student)) {
    local.writeJson(key, { ...record, synced: true });
  }
  return problem;
}

async function save(
  student: string,
  bookPath: string,
  quizId: string,
  record: QuizDoneRecord,
): Promise<Outcome> {
  const row = {
    user_id: student,
    book_path: bookPath,
    book_label: findBookTitle(bookPath) ?? bookPath,
    quiz_id: quizId,
    quiz_label: record.label || quizId,
    correct: record.correct,
    total: record.total,
    answers: record.answers,
  };
  try {
    // An account's token lasts an hour. Asking for the account renews it.
    if (hasAccountSession()) await readAccount();
    const args = Object.entries(row).map(([column, value]) => [`p_${column}`, value]);
    const data = await callWithKeepalive('save_quiz_result', Object.fromEntries(args));
    return (data as { error?: string } | null)?.error || null;
  } catch (error) {
    if (!(error instanceof BackendRefusal)) return 'Erro de rede. Verifique sua conexao.';
    return /save_quiz_result|function|rpc/i.test(error.message)
      ? saveDirectly(row, error.message)
      : error.message || 'Falha ao salvar o resultado.';
  }
}

/** For a backend without the procedure: writes the row and asks for the new level. */
async function saveDirectly(row: { user_id: string }, reason: string): Promise<Outcome> {
  const client = await getBackend();
  if (!client) return reason;
  const { error } = await client
    .from('quiz_results')
    .upsert(
      { ...row, completed_at: new Date().toISOString() },
      { onConflict: 'user_id,book_path,quiz_id' },
    );
  if (error) return error.message || reason;
  void client.rpc('recalc_nivel', { p_user_id: row.user_id }).then();
  return null;
}
