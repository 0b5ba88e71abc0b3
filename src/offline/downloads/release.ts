// The downloads page says which version there is, or that there is none to download yet.
import { part, setTexts } from '../../frame/parts.ts';
import { asTexts, firstText, type Unchecked } from '../../platform/unchecked.ts';
import { setList } from '../elements.ts';
import { packageAddress, readFeed } from '../feed.ts';

const notesWith = (android: string) => [
  android,
  'iPhone: abra a biblioteca no Safari e adicione a tela de inicio.',
  'Entre na sua conta para acessar os materiais e avisos.',
];

/**
 * An empty date gives 'Nao informado', and text that can't be read as a date is shown as it
 * stands. Without the check, toLocaleString would print "Invalid Date".
 */
function longDate(text: string): string {
  const date = new Date(text);
  if (Number.isNaN(date.getTime())) return text || 'Nao informado';
  return date.toLocaleString('pt-BR', { dateStyle: 'long', timeStyle: 'short' });
}

/**
 * An empty address takes the href away from both links, so that they lead nowhere.
 */
function offerPackage(address: string): void {
  for (const id of ['android-download-cta', 'direct-download']) {
    const link = part<HTMLAnchorElement>(id);
    if (address) link.href = address;
    else link.removeAttribute('href');
  }
  // Elements marked 'named' show only with an address, the others only without one. With an
  // address, 'named' gives true !== true, so hidden is false.
  for (const element of document.querySelectorAll<HTMLElement>('[data-package]')) {
    element.hidden = (element.dataset.package === 'named') !== Boolean(address);
  }
}

/**
 * Each field may be missing. Version 1.4 reads "v1.4", and an empty record reads "versao atual"
 * with the standard notes.
 */
function showRelease(app: Unchecked): void {
  const version = app.version ? `v${firstText(app.version)}` : 'versao atual';
  const notes = asTexts(app.notes);
  setTexts({
    'version-pill': `Versao oficial ${version}`,
    'update-headline': `Arvelune ${version} disponivel`,
    'update-description':
      'Use a versao mais recente da Arvelune no Android ou no iPhone para continuar seus estudos.',
    'info-version': version,
    'info-date': longDate(firstText(app.publishedAt)),
    'direct-download': `Baixar APK ${version}`,
  });
  setList(
    'release-notes',
    notes.length > 0 ? notes : notesWith('Android: baixe o APK oficial da versao atual.'),
  );
  offerPackage(packageAddress(app.downloadUrl, location.href));
}

/**
 * The package links and their hidden state stay as the markup has them, since offerPackage isn't
 * called here.
 */
function showWithoutFeed(): void {
  setTexts({
    'version-pill': 'Versao oficial disponivel',
    'update-headline': 'Arvelune pronta para Android e iPhone',
    'update-description':
      'Mesmo sem carregar os detalhes da versao, os acessos principais continuam disponiveis para Android e iPhone.',
    'info-version': 'Versao atual disponivel',
    'info-date': 'Atualizacao em andamento',
  });
  setList('release-notes', notesWith('Android: baixe o APK oficial da biblioteca.'));
}

/**
 * A feed without an app still goes to showRelease, with an empty record. The second handler takes
 * only a failed read; an error inside showRelease would reject the promise.
 */
export const loadRelease = (): Promise<void> =>
  readFeed('../updates.json').then((app) => showRelease(app ?? {}), showWithoutFeed);
