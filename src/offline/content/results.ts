// What the reader sees of the worker's results.
import { toast } from '../../frame/toast.ts';
import { nativeNotifications } from '../../platform/native-notifications.ts';
import { isRemoteContentMode } from '../../platform/shell.ts';
import { local } from '../../platform/store.ts';
import { diskFull, type Failure, type Report } from '../protocol.ts';
import {
  fetchAnnouncement,
  restartKlvApp,
  restartText,
  showContentRefreshPopup,
} from './notices.ts';
import { isVisible, wizard } from './page-state.ts';
import { settleRequests } from './requests.ts';

const notifyPhone = (id: string, title: string, body: string) =>
  void nativeNotifications.notifyContentUpdate({ id, title, body, targetUrl: '/index.html' });

/** The worker may report before the library has started; there is no shelf to repaint then. */
function repaintShelf(): void {
  window.resetBookAvailabilityState?.();
  window.updateAvailability?.().catch(() => {});
}

/** Ends the run on this page and gives who had asked for it. */
function endRun(): string {
  // Reopens the window for automatic requests at once, though their 45-second spacing still counts
  // from the last one sent.
  settleRequests();
  // The mode has to be read before it is cleared, and it has to be cleared: requests.ts sends no
  // background request while it is 'manual'. A result that comes when no mode is set counts as
  // 'manual', so the reader hears of it.
  const mode = window._klvCacheUiMode;
  window._klvCacheUiMode = '';
  return mode || 'manual';
}

/**
 * True means that a restart is scheduled, not done: the page lives on for 1.1 seconds so that the
 * toast can be read. A hidden page is left alone.
 */
function autoApplyContentUpdateIfPossible(): boolean {
  if (!isRemoteContentMode() || document._klvReloading || !isVisible()) return false;
  toast('Aplicando atualizacao do app...', 1800);
  setTimeout(restartKlvApp, 1100);
  return true;
}

/**
 * The report's own mode wins over the one noted on this page. A request made on focus comes back
 * as 'focus', which isn't 'manual' and so counts as background. A report without `updated` counts
 * as updated, while a restart needs an explicit true.
 */
export async function handleKlvContentUpdateComplete(report: Partial<Report> = {}): Promise<void> {
  const asked = endRun();
  const manual = (report.mode || asked) === 'manual';
  const updated = report.updated !== false;
  const restart = updated && report.requiresRestart === true;
  const applied = restart && autoApplyContentUpdateIfPossible();
  if (manual || updated) repaintShelf();
  else window.resetBookAvailabilityState?.();

  if (manual && report.initialSync) {
    toast('⚜ Conteudo offline preparado ⚜', 2600);
    notifyPhone(
      'content-ready-initial',
      'Dados da biblioteca prontos',
      'O conteudo principal da biblioteca foi preparado com sucesso para uso no app.',
    );
  } else if (restart) {
    const text = applied
      ? 'A atualizacao interna esta sendo aplicada automaticamente no app.'
      : restartText;
    notifyPhone(`content-ready-${manual ? 'manual' : 'background'}-restart`, 'Aviso do app', text);
    // When the restart is already scheduled, neither the announcement nor the popup is wanted.
    if (!applied) showContentRefreshPopup(text, true, await fetchAnnouncement(true));
  } else if (updated && manual) {
    toast('⚜ Conteudo atualizado ⚜', 2600);
    notifyPhone(
      'content-ready-manual-live',
      'Dados da biblioteca atualizados',
      'Os dados mais recentes da biblioteca ja foram aplicados no app.',
    );
  } else if (updated) {
    notifyPhone(
      'content-ready-background-live',
      'Atualizacao de dados concluida',
      'Os dados mais recentes da biblioteca ja foram atualizados em segundo plano.',
    );
    // An announcement that was found takes the place of the general popup.
    if (await fetchAnnouncement(true)) return;
    showContentRefreshPopup(
      'O conteudo mais recente da biblioteca ja foi baixado em segundo plano e esta pronto para uso.',
      false,
    );
  }
}

export function handleKlvContentUpdateUpToDate(): void {
  if (endRun() === 'manual') toast('⚜ Conteudo ja esta atualizado ⚜', 2500);
  repaintShelf();
}

let toldFailure = false;

/** Outside the download window. It is tried again every minute, but said only once. */
export function handleKlvContentUpdateFailure({ message }: Partial<Failure> = {}): void {
  // Comes before the check below, so that repeated failures, though silent, still stop the polling
  // and free the mode.
  endRun();
  if (toldFailure) return;
  toldFailure = true;
  // Only this one message is shown as it came; any other gets the general sentence.
  if (message === diskFull) toast(diskFull, 6000);
  else toast('⚜ Nao foi possivel atualizar o conteudo agora ⚜', 2800);
}

/**
 * The shelf is repainted on each call, but a version is announced once per device, since the last
 * one is kept in local storage. An empty version can't be compared and is announced each time.
 */
export function announceNewBooks(version = ''): void {
  repaintShelf();
  if (version && version === local.readText('klv-manifest-seen')) return;
  if (version) local.writeText('klv-manifest-seen', version);
  toast('⚜ Novos pergaminhos adicionados ao acervo ⚜', 4000);
  if (!isRemoteContentMode()) return;
  notifyPhone(
    version || `content-pending-${Date.now()}`,
    'Atualizacao interna disponivel',
    'Abra o app e toque em Atualizar para baixar.',
  );
  const text = 'Ha uma atualizacao interna disponivel. Toque em Atualizar agora.';
  if (!wizard.showMagoSystemNotice) return showContentRefreshPopup(text, false);
  // Looked up on the tap, not now, because startContentSync puts the function on window.
  const onConfirm = () => void window.triggerKlvContentUpdate?.();
  wizard.showMagoSystemNotice({
    text,
    counterText: 'Aviso do app',
    buttonText: 'Atualizar agora',
    onConfirm,
  });
}
