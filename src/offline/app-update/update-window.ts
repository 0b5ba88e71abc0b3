// The window that offers a new application, and the download that it starts.
import { closeWindow, isWindowOpen, openWindow } from '../../frame/overlay.ts';
import { part, setTexts } from '../../frame/parts.ts';
import { toast } from '../../frame/toast.ts';
import { asTexts, firstText, type Unchecked } from '../../platform/unchecked.ts';
import { nativeNotifications } from '../../platform/native-notifications.ts';
import { askShell } from '../../platform/shell.ts';
import { local } from '../../platform/store.ts';
import { formatDateTime } from '../../school/wording.ts';
import { setList } from '../elements.ts';
import { current, downloadAddress, storePendingUpdate, updateWindow } from './known.ts';
import { isCriticalUpdate, updateKey } from './versions.ts';

/**
 * Holds the updateKey of the one update that was put off; the automatic check compares the feed's
 * key with it.
 */
export const dismissedKey = 'klv-update-dismissed';

/**
 * The update last put in the window. Both of its buttons work on this one, and it stays set after
 * the window closes.
 */
let shown: Unchecked | undefined;

export function notesOf(update: Unchecked | null): string[] {
  const notes = asTexts(update?.notes);
  return notes.length > 0 ? notes : ['Melhorias gerais de estabilidade e ajuste visual.'];
}

export function publication(lead: string, update: Unchecked | null): string {
  const date = formatDateTime(firstText(update?.publishedAt));
  // Without a date the result is empty too, so the lead never stands alone.
  return date && lead + date;
}

function notifyPhone(update: Unchecked): void {
  const notes = asTexts(update.notes);
  void nativeNotifications.notifyAppUpdate({
    ...update,
    id: updateKey(update),
    title: firstText(update.headline, 'Atualizacao do app disponivel'),
    body: notes[0] ?? 'Atualize a Arvelune para receber as correcoes mais recentes.',
    targetUrl: '/index.html',
    notes,
    mandatory: Boolean(update.mandatory),
    minimumVersionCode: update.minimumVersionCode ?? 0,
  });
}

/**
 * A tapped notice opens the window with notice set to false, so that the tap does not raise
 * another notice for the same update.
 */
export function showUpdateModal(update: Unchecked, { notice = true } = {}): void {
  if (notice) notifyPhone(update);
  shown = update;
  storePendingUpdate(update);
  // A critical update changes the title and the label of the later button, but the window can
  // still be closed.
  const critical = isCriticalUpdate(update, current);
  const address = downloadAddress(update.downloadUrl);
  setTexts({
    'app-update-title': critical ? 'Atualizacao importante disponivel' : 'Nova versao disponivel',
    'app-update-headline': firstText(
      update.headline,
      'Uma nova versao da Arvelune foi encontrada.',
    ),
    'app-update-current': current.version,
    'app-update-latest': firstText(update.version, 'Nova versao'),
    'app-update-date': publication('Publicada em ', update),
    'app-update-warning': address
      ? ''
      : 'O aviso ja esta ativo, mas o link do APK novo ainda nao foi publicado em updates.json.',
    'app-update-later': critical ? 'Fechar por agora' : 'Lembrar depois',
  });
  setList('app-update-notes', notesOf(update));
  // An update may be announced before its package has an address: the warning then takes the place
  // of the link.
  part('app-update-warning').hidden = address !== '';
  const link = part<HTMLAnchorElement>('app-update-link');
  link.hidden = !address;
  link.href = address || '#';
  link.setAttribute('aria-disabled', String(!address));
  openWindow(updateWindow);
}

/**
 * Gives false only when no usable address results; true means the opening was handed on, not that
 * anything was downloaded or installed.
 */
export async function startAppUpdateDownload(named: unknown): Promise<boolean> {
  const url = downloadAddress(named);
  if (!url) {
    toast('⚜ Link do APK ainda nao foi publicado ⚜', 2600);
    return false;
  }
  // Starting the download takes back an earlier "later", so automatic checks offer the update
  // again if it is still not installed.
  if (shown) local.remove(dismissedKey);
  // When the shell does not open its own browser, the page itself goes to the address.
  if (!(await askShell('InAppBrowser', 'open', { url }))) location.assign(url);
  return true;
}

export function bindUpdateWindow(): void {
  part('app-update-later').addEventListener('click', () => {
    // A critical update is never noted as put off, so the next automatic check shows it again.
    if (shown && isWindowOpen(updateWindow) && !isCriticalUpdate(shown, current))
      local.writeText(dismissedKey, updateKey(shown));
    closeWindow(updateWindow);
  });
  part('app-update-link').addEventListener('click', (event) => {
    // The link's own navigation is stopped so that the press goes through startAppUpdateDownload,
    // which resolves the address again and prefers the shell's browser.
    event.preventDefault();
    if (!part('app-update-link').hidden) void startAppUpdateDownload(shown?.downloadUrl);
  });
}
