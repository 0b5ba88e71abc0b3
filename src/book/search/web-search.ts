/*
 * Opens a search window over the book's page and shows the results in a frame inside it. The first
 * press of the cover's button builds the window from a template; later presses show the same one,
 * with its query still there. Sending the form leads one of three ways: a message when offline,
 * the address opened outside when the native app shows a book without words of its own, or else
 * the frame. The frame's load event then ends the waiting state.
 */
import { showOver } from '../../frame/overlay.ts';
import { isNative } from '../../platform/shell.ts';
import { settings } from '../../platform/settings.ts';
import { blockedEvent, openUrl } from '../media/open-url.ts';
import type { SearchWords } from './options.ts';
import { pageData } from '../page-data.ts';
import { fill } from '../quiz/patterns.ts';

/** Made when she first opens it: even an empty frame would cost every page its share of the start. */
let searchWindow: ReturnType<typeof build> | undefined;

function build() {
  const { content } = document.getElementById('search-window') as HTMLTemplateElement;
  // This moves the nodes out of the template, so build can work only once. It must also come
  // before the lookups, since getElementById doesn't see inside a template.
  document.body.append(content);
  const dialog = document.getElementById('klvBookGoogleSearchModal') as HTMLDialogElement;
  const find = <E extends Element>(selector: string) => dialog.querySelector<E>(selector)!;
  const input = find<HTMLInputElement>('input');
  const frame = find<HTMLIFrameElement>('iframe');
  const placeholder = find<HTMLElement>('.klv-google-search-placeholder');
  const loading = find<HTMLElement>('.klv-google-search-loading');
  const outside = find<HTMLElement>('.outside');
  const elsewhere = find<HTMLButtonElement>('.outside button');
  const status = find<HTMLElement>('.klv-google-search-status');
  const own = pageData<SearchWords | null>('search-data');
  // The markup's own sentence is kept, because the offline message overwrites it and a later
  // search has to bring it back.
  const notSeen = status.textContent;

  /** The results in Portuguese, with the engine's own filter on; its first page without a query. */
  function searchAddress(): string {
    const query = input.value.trim();
    // Encoding keeps the query in one piece: in "sal & mar" a bare & would end it and begin
    // another parameter.
    const rest = query ? `/search?igu=1&hl=pt-BR&safe=active&q=${encodeURIComponent(query)}` : '';
    return settings.searchUrl + (rest || '/webhp?igu=1&hl=pt-BR&safe=active');
  }

  dialog.addEventListener('click', ({ target }) => {
    // A click whose target is the dialog itself landed on no element inside it, as on the
    // backdrop.
    if (target === dialog || (target as Element).matches('.klv-google-search-close'))
      dialog.close();
  });
  // Tidied here and not in the click handler, because Escape closes a dialog too.
  dialog.addEventListener('close', () => {
    dialog.classList.remove('show');
    loading.classList.remove('show');
  });

  find('form').addEventListener('submit', (event) => {
    event.preventDefault();
    const query = input.value.trim();
    // A phone's keyboard would cover what comes.
    input.blur();
    outside.hidden = false;
    elsewhere.hidden = !navigator.onLine;
    if (!navigator.onLine) {
      status.textContent = 'Sem internet. Pesquise de novo quando a conexão voltar.';
    } else if (!own && isNative()) {
      dialog.close();
      openUrl(searchAddress());
    } else {
      status.textContent = own ? (query ? fill(own.loading, { query }) : own.home) : notSeen;
      loading.classList.add('show');
      frame.src = searchAddress();
    }
  });
  frame.addEventListener('load', () => {
    // A frame can report a load while it is still empty; without this check that would hide the
    // placeholder before the first search.
    if (!frame.getAttribute('src')) return;
    loading.classList.remove('show');
    placeholder.hidden = true;
    if (own) status.textContent = own.loaded;
  });
  elsewhere.addEventListener('click', () => openUrl(searchAddress()));
  window.addEventListener(blockedEvent, (event) => {
    if (own) status.textContent = (event as CustomEvent<{ message: string }>).detail.message;
    loading.classList.remove('show');
    // Undoes what a load or a search has shown, so the placeholder is back whichever came before.
    placeholder.hidden = false;
  });
  return { dialog, input };
}

document.querySelector('.klv-cover-google-launch')!.addEventListener('click', () => {
  const { dialog, input } = (searchWindow ??= build());
  dialog.classList.add('show');
  showOver(dialog);
  // Last, because a field in a closed dialog can't take the focus.
  input.focus();
});
