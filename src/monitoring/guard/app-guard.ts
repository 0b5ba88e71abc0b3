// Keeps watch over a student while she reads a book.
import { thisPage } from '../../frame/absence/detector.ts';
import { isTouchDevice } from '../../frame/absence/window.ts';
import { enrichSessionIdentity, readLocalIdentity } from '../../people/reader.ts';
import { buildOverlay } from './overlay.ts';
import { recordIncident, recordPageExit } from './records.ts';
import { guardReading } from './rules.ts';

export async function startAppGuard(): Promise<void> {
  const reader = await enrichSessionIdentity(readLocalIdentity()).catch(() => null);
  // No await stands between this check and the setting of KLVAppGuard, so of two starts that
  // overlap only the first to arrive goes on. A failed lookup counts as no reader.
  if (!reader?.id || reader.role !== 'aluno' || globalThis.KLVAppGuard) return;

  const touch = isTouchDevice();
  // `finalize` gets its value one statement later, from a call that needs `show`. The arrow reads
  // it only when a button is pressed; passing it directly would throw here.
  const show = buildOverlay(reader.name, (reason, confirmed) => finalize(reason, confirmed));
  const finalize = guardReading(
    { touch, show, record: (incident) => recordIncident(reader, incident) },
    thisPage(),
  );

  let pageExitSent = false;
  const onExit = ({ type }: Event) => {
    if (!pageExitSent) recordPageExit(reader, type);
    pageExitSent = true;
  };
  // The book itself sends her to its exam.
  document.addEventListener('click', ({ target }) => {
    if ((target as Element).closest('a[href*="/prova-"]')) pageExitSent = true;
  });
  window.addEventListener('beforeunload', onExit);
  // On an ordinary exit this can follow beforeunload, and the flag keeps the two to one row. A
  // page with `persisted` set may come back, so it hasn't been left for good.
  window.addEventListener('pagehide', (event) => touch || event.persisted || onExit(event));

  const { id, name: nome, serie, turma, role } = reader;
  globalThis.KLVAppGuard = {
    isActive: () => true,
    getIdentity: () => ({ id, nome, serie, turma, role }),
  };
}
