// Starts what every page but the home page shares: who is reading, the capture shield, the way back
// out of a book, the rule that a student reads her own group's books, and her reading history.
import { isBookPage } from '../school/book-address.ts';
import { rememberBookReturnState, rememberOpenBook } from '../school/book-return.ts';
import { findBookShelf } from '../school/catalogue.ts';
import {
  buildLibraryContextFromAlunoSession,
  resolveStudentLibraryContext,
} from '../people/library-context.ts';
import {
  enrichSessionIdentity,
  hasAccountSession,
  readLocalIdentity,
  renewForNextReader,
} from '../people/reader.ts';
import { startHeartbeat } from '../people/presence.ts';
import { readStoredAlunoSession } from '../people/student.ts';
import { getBackend } from '../platform/backend.ts';
import { keepCopying } from '../platform/offline-copy.ts';
import { isNative } from '../platform/shell.ts';
import { startActivityTracker } from './reading-history/tracker.ts';
import { bindBookWayOut, bindNativeBack, buildBookReturnUrl } from './book-way-out.ts';
import { endCaptureMode, raiseCaptureShield } from './capture-shield.ts';
import './preferences.ts';
import '../platform/connectivity.ts';

let reader = readLocalIdentity();

/** The class group whose books the student may open; null when nothing tells, or for others. */
async function allowedGroup(): Promise<string | null> {
  if (reader.role !== 'aluno') return null;
  const context = hasAccountSession()
    ? await resolveStudentLibraryContext(await getBackend(), reader.id)
    : buildLibraryContextFromAlunoSession(readStoredAlunoSession());
  return context?.allowedGroupKey ?? null;
}

/** True when the book belongs to another group and the student is on her way to her own shelf. */
async function enforceBookGroupAccess(): Promise<boolean> {
  const shelf = isBookPage() && findBookShelf(location.pathname);
  const allowed = shelf && (await allowedGroup());
  if (!shelf || !allowed || allowed === shelf.groupKey) return false;
  rememberBookReturnState(allowed);
  location.replace(buildBookReturnUrl(allowed));
  return true;
}

async function start(): Promise<void> {
  const shield = raiseCaptureShield(() => reader);
  bindNativeBack();
  // The device knows a student's group: another group's book leaves no trace in her history.
  if (await enforceBookGroupAccess()) return;
  if (isBookPage()) {
    rememberOpenBook();
    bindBookWayOut();
    keepCopying();
  }
  // All above works without the server; a bad network must not lock a reader in.
  reader = await enrichSessionIdentity(reader).catch(() => reader);
  if (await enforceBookGroupAccess()) return;
  if (reader.role !== 'admin') endCaptureMode();
  startActivityTracker(reader);
  startHeartbeat();
  shield.sync();
}

if (isNative()) void import('./native-notices.ts');
renewForNextReader();
void start();
