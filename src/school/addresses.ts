// The rule for every address that leads out of a book.
import {
  closedAdult,
  closedSocial,
  closedVideo,
  closedWords,
  openVideo,
} from './closed-addresses.ts';

export type Decision =
  { allowed: true; internal: boolean; url: string } | { allowed: false; reason: string };

export const resolveUrl = (address: string, page: string): URL | null => {
  try {
    // A blank address has to be caught here, because `new URL('', page)` would give the page
    // itself.
    return address.trim() ? new URL(address.trim(), page) : null;
  } catch {
    return null;
  }
};

export const isWebUrl = (url: URL | null): url is URL =>
  url?.protocol === 'http:' || url?.protocol === 'https:';

export const isOn = (host: string, domains: readonly string[]): boolean =>
  domains.some((domain) => host === domain || host.endsWith(`.${domain}`));

/**
 * An address can carry another one ("…/share?u=https%3A%2F%2F…") or look like it ("meu…"). A name of one
 * or two letters must stand alone: many an honest one ends in it.
 */
const carries = (text: string, domains: readonly string[]) =>
  domains.some((domain) => {
    // This pattern picks out "x.com" and "fb.com". With the edge, "dropbox.com" doesn't carry
    // "x.com", while "baixar-instagram.com" still carries "instagram.com".
    const edge = /^..?\./.test(domain) ? '(^|[^a-z0-9-])' : '';
    return new RegExp(`${edge}${domain.replaceAll('.', '\\.')}(?![a-z0-9-])`).test(text);
  });

const refuse = (reason: string): Decision => ({ allowed: false, reason });

export function classifyExternalUrl(address: string, page: string): Decision {
  const url = resolveUrl(address, page);
  if (!url) return refuse('Nao foi possivel entender este link.');
  if (!isWebUrl(url)) return refuse('Apenas links da web podem ser abertos aqui.');
  // The library's own pages are let through before the lists are consulted, so no word in their
  // paths can close them.
  if (url.origin === new URL(page).origin) return { allowed: true, internal: true, url: url.href };

  const host = url.hostname;
  if (isOn(host, openVideo)) return { allowed: true, internal: false, url: url.href };
  // The lists and `closedWords` are in small letters, so the text must be too. Path and query are
  // decoded apart: a broken escape in one leaves the other readable.
  const text = `${host} ${readable(url.pathname)} ${readable(url.search)}`.toLowerCase();
  if (carries(text, closedSocial)) {
    return refuse('Redes sociais estao bloqueadas no navegador pedagógico da biblioteca.');
  }
  if (carries(text, closedVideo)) {
    return refuse('Plataformas de video fora do YouTube estao bloqueadas nesta pesquisa interna.');
  }
  if (carries(text, closedAdult) || closedWords.test(text)) {
    return refuse(
      'Este endereco foi bloqueado por conter indicios de conteudo improprio para estudantes.',
    );
  }
  return { allowed: true, internal: false, url: url.href };
}

function readable(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    // `decodeURIComponent` throws on a malformed escape such as "100%"; the raw text is then
    // checked instead.
    return part;
  }
}
