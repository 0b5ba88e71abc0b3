// The window that follows a manual update. The reader may put it aside; the end brings it back.
import { closeWindow, isWindowOpen, openWindow } from '../../frame/overlay.ts';
import { part, setTexts } from '../../frame/parts.ts';
import type { Failure, Progress } from '../protocol.ts';

const overlay = 'cache-dl-overlay';

/**
 * The one pending close; whoever shows the window or sets a new delay cancels it first.
 */
let closing: ReturnType<typeof setTimeout> | undefined;

function paint(phase: string, line: string, count: string, percent: number, error = ''): void {
  setTexts({ 'cdl-phase': phase, 'cdl-file': line, 'cdl-count': count, 'cdl-error': error });
  part('cdl-bar').style.width = `${percent}%`;
  part('cdl-track').setAttribute('aria-valuenow', String(percent));
  part('cdl-error').classList.toggle('show', error !== '');
  part('cdl-retry').hidden = error === '';
}

function show(): void {
  // Without this, the close left over from an earlier completion would shut a window that was just
  // opened for a new run.
  clearTimeout(closing);
  if (!isWindowOpen(overlay)) openWindow(overlay);
}

export function showStart(): void {
  paint(
    'Consultando atualizacoes do conteudo...',
    'Preparando os pergaminhos mais recentes...',
    'Aguardando download...',
    0,
  );
  show();
}

/**
 * Repaints without opening, so a window the reader put aside stays away while files arrive. 30 of
 * 80 files give 37.5, shown as 38%; a total of 0 gives 0% instead of a division by zero.
 */
export function showProgress({ phase, cached, total, currentFile }: Progress, error = ''): void {
  const percent = total ? Math.round((cached / total) * 100) : 0;
  paint(
    phase,
    currentFile || 'Consultando os pergaminhos...',
    `${cached} / ${total} arquivos (${percent}%)`,
    percent,
    error,
  );
}

/**
 * Passing the total as the cached count fills the bar, unless it is 0. The window comes back even
 * if it was put aside, and closes after 2.8 seconds.
 */
export function showComplete(total: number): void {
  showProgress({
    phase: 'Biblioteca pronta para uso offline.',
    cached: total,
    total,
    currentFile: 'Todos os arquivos foram baixados.',
  });
  show();
  hideAfter(2800);
}

export function showFailure({
  phase,
  cached = 0,
  total = 0,
  currentFile,
  message,
}: Partial<Failure>): void {
  showProgress(
    {
      phase: phase || 'Erro ao baixar arquivos.',
      cached,
      total,
      currentFile: currentFile || 'Arquivo não identificado',
    },
    message ||
      'Não foi possível concluir o download. Feche e abra o app novamente para tentar de novo.',
  );
  show();
}

export function hideAfter(milliseconds: number): void {
  clearTimeout(closing);
  // The timer hands the overlay's name to closeWindow; a delay of 0 still closes only after the
  // running code has finished.
  closing = setTimeout(closeWindow, milliseconds, overlay);
}

/**
 * The error state lives in the class that paint sets, so the next progress without an error ends
 * it.
 */
export const isShowingFailure = (): boolean =>
  isWindowOpen(overlay) && part('cdl-error').classList.contains('show');
