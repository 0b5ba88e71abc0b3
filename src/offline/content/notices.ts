// Telling the reader of new content, and restarting the home page to show it.
import { closeWindow, openWindow } from '../../frame/overlay.ts';
import { part, setTexts } from '../../frame/parts.ts';
import { asRecord, asTexts, firstText, isRecord } from '../../platform/unchecked.ts';
import { local } from '../../platform/store.ts';
import { setList } from '../elements.ts';
import { wizard } from './page-state.ts';

const dialog = 'content-refresh-overlay';

export const restartText = 'Reinicie o app para carregar as atualizacoes.';

interface Announcement {
  id: string;
  title: string;
  summary: string;
  notes: string[];
}

/**
 * The last announcement read in this page's life, returned whenever a later request fails.
 */
let kept: Announcement | null = null;

/** What the content manifest says of itself; without an answer, what it said last. */
export async function fetchAnnouncement(fresh: boolean): Promise<Announcement | null> {
  try {
    // The HTTP cache is bypassed either way; only a fresh request also gets an address of its own,
    // while the others share one.
    const answer = await fetch(
      `./content-manifest.json?_t=${fresh ? Date.now() : 'announcement'}`,
      { cache: 'no-store' },
    );
    if (!answer.ok) return kept;
    const { version, updateAnnouncement: given } = asRecord(await answer.json());
    // A readable manifest without an announcement clears the kept one, unlike a failed request. An
    // announcement without an id takes the manifest's version as its id.
    kept = isRecord(given)
      ? {
          id: firstText(given.id, version).trim(),
          title: firstText(given.title, 'Conteudo atualizado').trim(),
          summary: firstText(given.summary).trim(),
          notes: asTexts(given.notes),
        }
      : null;
  } catch {
    // The kept one stands.
  }
  return kept;
}

/** The wizard says it; where he is not on the page, a window does. */
export function showContentRefreshPopup(
  text: string,
  restart: boolean,
  announcement?: Announcement | null,
): void {
  // Noted as seen before either way of telling is chosen, so the wizard and the window count
  // alike. Without an id nothing is noted.
  if (announcement?.id) local.writeText('klv-content-update-seen', announcement.id);
  // Looked up at each call, since the wizard may load after this module does.
  if (wizard.showMagoSystemNotice) {
    const buttonText = restart ? 'Reiniciar app' : 'Entendi';
    wizard.showMagoSystemNotice({
      text,
      counterText: 'Aviso do app',
      buttonText,
      requiresRestart: restart,
    });
    return;
  }
  // The defaults also cover a call without an announcement, where only the given text and the
  // general title appear.
  const { id, title = 'Conteudo atualizado', summary = '', notes = [] } = announcement ?? {};
  setTexts({
    'content-refresh-title': title,
    'content-refresh-text': text,
    'content-refresh-summary': summary,
    'content-refresh-warning': restart ? restartText : '',
    'content-refresh-close': restart ? 'Depois' : 'Continuar',
  });
  setList('content-refresh-notes', notes);
  part('content-refresh-summary').hidden = !summary;
  part('content-refresh-notes').hidden = notes.length === 0;
  // The warning and the restart button appear together, and only when a restart is asked for.
  part('content-refresh-warning').hidden = part('content-refresh-restart').hidden = !restart;
  // An id left from an earlier announcement has to go, or the dialog would carry it under a
  // different text.
  if (id) part(dialog).dataset.announcementId = id;
  else delete part(dialog).dataset.announcementId;
  openWindow(dialog);
}

export function restartKlvApp(): void {
  // The flag makes a second press harmless while the reload is pending. It sits on the document,
  // so the reload itself clears it.
  if (document._klvReloading) return;
  document._klvReloading = true;
  closeWindow(dialog);
  wizard.closeMagoBubble?.();
  // The short delay lets the dialog and the bubble close before the page goes.
  setTimeout(() => location.reload(), 120);
}
