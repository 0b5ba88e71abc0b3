/*
 * Translates what is typed, trying the book's sources in their order until one has an answer.
 * Words and dictionary are searched on the spot, services are asked over the network, and a failed
 * one counts as a miss, so the next gets its turn. Each run of translate takes a ticket from
 * `begin`, and one that has been overtaken stops without showing anything. The language fields are
 * read at the moment of use, so swapping them needs no other update.
 */
import { field, part } from '../../frame/parts.ts';
import { last } from '../../platform/lists.ts';
import { latestOnly } from '../../platform/latest.ts';
import { answerWithin, debounced } from '../../platform/pause.ts';
import { settings } from '../../platform/settings.ts';
import { speakText } from '../../platform/speech.ts';
import { classifyExternalUrl } from '../../school/addresses.ts';
import { openDialog } from '../dialogs/dialogs.ts';
import { openUrl } from '../media/open-url.ts';
import { pageData } from '../page-data.ts';
import type { Dictionary, Service, TranslatorOptions } from './options.ts';
import { lookUp, pageAddress, requests } from './rules.ts';

const {
  languages,
  sources,
  dictionary = {},
  live,
  missing = 'Ainda não tenho essa palavra no dicionário deste livro.',
} = pageData<TranslatorOptions>('translator-data');
const hosts = settings.translators;
const [from, to, input] = [field('trFrom'), field('trTo'), field('trInput')];
const [output, status] = [part('trOutput'), part('trStatus')];
const link = part<HTMLAnchorElement>('trOpenLink');
const speech: Record<string, string> = { pt: 'pt-BR', es: 'es-ES', en: 'en-US' };
const begin = latestOnly();

/** The marked words of the page, with their meanings. */
function markedWords(): Dictionary {
  const marked = [...document.querySelectorAll<HTMLElement>('[data-esp][data-pt]')];
  // The meaning is what follows the last dash: "sur — Sul" gives "Sul", and a text without a dash
  // is taken whole.
  const entries = marked.map(({ dataset }) => [dataset.esp!, last(dataset.pt!.split(' — '))!]);
  // Of a word that is marked twice, the first counts.
  return { [languages[0]!]: Object.fromEntries(entries.reverse()) };
}

/**
 * Gives undefined for a refusal, a timeout or an answer that can't be read, so the caller has one
 * kind of miss to handle and no error.
 */
async function ask(service: Service, text: string): Promise<string | undefined> {
  const { path, form, read } = requests[service](text, from.value, to.value);
  // Without a form the second argument is undefined, which makes it a plain GET.
  const asked = fetch(
    hosts[service] + path,
    form && { method: 'POST', body: new URLSearchParams(form) },
  );
  try {
    const answer = await answerWithin(5000, asked);
    return answer?.ok ? read(await answer.json()) : undefined;
  } catch {
    return undefined;
  }
}

/** A book that knows only its own words sends her outside when they don't help. */
const asksOutside = sources.some((source) => source in hosts);
/**
 * Without an address for the page the link stays hidden. Otherwise a book with only `words` and
 * `dictionary` shows it after a miss, and one that lists a service shows it from the start.
 */
const offerPage = (missed: boolean) => {
  link.hidden = !hosts.link || !(missed || asksOutside);
};

function show(text: string, said: string): void {
  output.textContent = text;
  status.textContent = said;
}

async function translate(): Promise<void> {
  // Comes before the early returns, so that emptying the field also outdates a request still on
  // its way.
  const isLatest = begin();
  const text = input.value.trim();
  offerPage(false);
  if (!text) return show('', live ? '' : 'Digite um texto para traduzir.');
  if (from.value === to.value) return show(text, 'Os dois idiomas selecionados são iguais.');
  // The marked words are gathered only when their turn comes, from the page as it is then.
  const own = { words: markedWords, dictionary: () => dictionary };
  for (const source of sources) {
    if (source === 'words' || source === 'dictionary') {
      const found = lookUp(text, from.value, own[source]());
      if (found) return show(found, '');
    } else if (hosts[source]) {
      show('', 'Traduzindo...');
      const found = await ask(source, text);
      // She has written on in the meantime.
      if (!isLatest()) return;
      // A blank answer is a miss too, and the next source is tried.
      if (found?.trim()) return show(found, 'Tradução automática. Confira sempre com o professor!');
    }
  }
  show('', missing);
  offerPage(true);
}

/**
 * While she types, one translation starts after a pause of 600 ms, not one for each letter.
 */
const translateSoon = debounced(600, () => void translate());

/** Her own words can hold what the rule for addresses refuses ("adulto"): then without them. */
function openPage(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
  const address = (text: string) => pageAddress(hosts.link, text, from.value, to.value);
  const full = address(input.value.trim());
  openUrl(classifyExternalUrl(full, location.href).allowed ? full : address(''));
}

function swap(): void {
  // The languages change places even when there is no translation yet to move into the field.
  [from.value, to.value] = [to.value, from.value];
  const found = output.textContent;
  if (!found) return;
  input.value = found;
  show('', '');
  // Setting a value from code fires no input event, so the new translation has to be asked for
  // here.
  if (live) translateSoon();
}

function open(): void {
  // Read before the dialog opens and the field takes the focus, since either can change the
  // selection.
  const selected = getSelection()?.toString().trim() ?? '';
  openDialog('translatorMod');
  input.focus();
  // What she has already written is not overwritten, and a selection of more than 500 characters
  // is not taken.
  if (!live || !selected || selected.length > 500 || input.value) return;
  input.value = selected;
  void translate();
}

async function copy(): Promise<void> {
  if (!output.textContent) return;
  await navigator.clipboard.writeText(output.textContent);
  part('trCopyBtn').textContent = '✅ Copiado!';
  setTimeout(() => (part('trCopyBtn').textContent = '📋 Copiar'), 2000);
}

link.addEventListener('click', openPage);
offerPage(false);
// Shown only if at least one of the book's sources has an address set.
part('trSent').hidden = !sources.some((source) => hosts[source as Service]);
part('trSwap').addEventListener('click', swap);
part('trCopyBtn').addEventListener('click', () => void copy().catch(() => undefined));
// The live form needs a counter and no button; the other needs the button `trGo` and no counter.
// Only the elements of the form in use are looked up.
if (live) {
  const count = () => (part('trChar').textContent = `${input.value.length} / 500 caracteres`);
  input.addEventListener('input', () => {
    count();
    translateSoon();
  });
  count();
} else part('trGo').addEventListener('click', () => void translate());
for (const button of document.querySelectorAll<HTMLElement>('[data-hear]')) {
  const side = button.dataset.hear === 'trInput' ? from : to;
  button.addEventListener('click', () => {
    const text = side === from ? input.value : output.textContent;
    // A language without an entry in `speech` is passed on by its bare code.
    void speakText(text, speech[side.value] ?? side.value);
  });
}
for (const button of document.querySelectorAll('[data-open-translator]'))
  button.addEventListener('click', open);
