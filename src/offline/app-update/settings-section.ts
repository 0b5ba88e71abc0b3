// The application's version in the settings panel.
import { part, setTexts } from '../../frame/parts.ts';
import { readCode } from '../../platform/installed-version.ts';
import { firstText, type Unchecked } from '../../platform/unchecked.ts';
import { setList } from '../elements.ts';
import { current, downloadAddress, fetchFeedAppData, lastKnownUpdate } from './known.ts';
import { notesOf, publication, startAppUpdateDownload } from './update-window.ts';
import { isNewer } from './versions.ts';

const downloadButton = () => part<HTMLButtonElement>('settings-download-update-btn');

function setStatus(text: string, tone: 'ok' | 'warn' | 'err' | '' = ''): void {
  const status = part('settings-app-update-status');
  status.textContent = text;
  // At most one tone stays on; the empty default takes all three off.
  for (const name of ['ok', 'warn', 'err']) status.classList.toggle(name, name === tone);
}

/**
 * Version 1.0.53 with code 54 reads "1.0.53 (54)". Without a usable code the brackets go, and
 * without a version only "--" is left.
 */
const label = (version: unknown, code: unknown) =>
  version ? firstText(version) + (readCode(code) ? ` (${readCode(code)})` : '') : '--';

/**
 * Without an update, or with null, the panel falls back on the last known one, so a feed that
 * gives nothing does not blank it.
 */
export function fillSettingsSection(given?: Unchecked | null): void {
  const update = given ?? lastKnownUpdate();
  const newer = update !== null && isNewer(update, current);
  setTexts({
    'settings-app-version': label(current.version, current.versionCode),
    'settings-app-latest-version': label(update?.version, update?.versionCode),
    'settings-app-published-at': publication('Ultima publicacao: ', update),
  });
  setList('settings-app-update-notes', notesOf(update));
  const button = downloadButton();
  // The button carries the resolved address itself, and its click handler reads it from there. An
  // update that is not newer, or has no usable address, leaves it empty, which hides and disables
  // the button.
  button.dataset.downloadUrl = newer ? downloadAddress(update.downloadUrl) : '';
  button.hidden = button.disabled = !button.dataset.downloadUrl;
  if (newer) setStatus('Nova versao encontrada. Voce pode baixar a atualizacao abaixo.', 'warn');
  else if (update) setStatus('Seu app ja esta atualizado na versao mais recente.', 'ok');
  else setStatus('Toque em "Procurar atualizacoes" para consultar a versao mais recente do app.');
}

/**
 * What is known appears at once and the feed's answer replaces it later. If the fetch fails, the
 * first filling stays and no error is shown.
 */
export async function syncSettingsUpdateSection(): Promise<void> {
  fillSettingsSection();
  await fetchFeedAppData().then(fillSettingsSection, () => {});
}

async function lookForUpdate(versionKnown: Promise<void>): Promise<void> {
  setStatus('Procurando a versao mais recente do app...');
  try {
    // The settled version is needed first, or the panel could call the installed application newer
    // than itself.
    await versionKnown;
    const update = await fetchFeedAppData();
    // This also writes a status, so the lines after it must come later to leave the result of the
    // search standing. With a null update it shows older knowledge, and the error then replaces
    // its status.
    fillSettingsSection(update);
    if (!update) setStatus('Nao foi possivel encontrar informacoes da ultima versao agora.', 'err');
    else if (isNewer(update, current))
      setStatus('Nova versao encontrada. O botao de download ja esta liberado abaixo.', 'warn');
    else setStatus('Seu app ja esta atualizado.', 'ok');
  } catch {
    setStatus(
      'Nao foi possivel verificar atualizacoes agora. Tente novamente em instantes.',
      'err',
    );
  }
}

export function bindSettingsSection(versionKnown: Promise<void>): void {
  part('settings-app-update').hidden = false;
  const check = part<HTMLButtonElement>('settings-check-update-btn');
  check.addEventListener('click', async () => {
    check.disabled = true;
    // A failed search is caught inside lookForUpdate, so the button becomes usable again after a
    // failure too.
    await lookForUpdate(versionKnown);
    check.disabled = false;
  });
  downloadButton().addEventListener('click', () => {
    // Read at the moment of the press, because each filling of the panel may change or empty the
    // address.
    const { downloadUrl } = downloadButton().dataset;
    if (downloadUrl) void startAppUpdateDownload(downloadUrl);
    else setStatus('O link da atualizacao ainda nao esta disponivel.', 'err');
  });
}
