// Finding a translation: in the book's own words, or in an outside service's answer.
import type { Dictionary, Service } from './options.ts';

/** Capitals and blanks at the ends don't count; accents and apostrophes do. */
const asTerm = (text: string) => text.trim().toLowerCase();

/** The word under one language's term, or the term that has this translation. */
export function lookUp(text: string, from: string, dictionary: Dictionary): string | undefined {
  const wanted = asTerm(text);
  const own = Object.entries(dictionary[from] ?? {});
  const others = Object.entries(dictionary).filter(([language]) => language !== from);
  return (
    own.find(([term]) => asTerm(term) === wanted)?.[1] ??
    others
      .flatMap(([, terms]) => Object.entries(terms))
      .find(([, translation]) => asTerm(translation) === wanted)?.[0]
  );
}

interface Request {
  path: string;
  form?: Record<string, string>;
  /** The translation in the answer; nothing where the service says something else. */
  read(answer: unknown): string | undefined;
}

const brazilian = (code: string) => (code === 'pt' ? 'pt-BR' : code);
const warnings = /MYMEMORY WARNING|ALL AVAILABLE FREE/i;

/** What is asked of each service, and how its answer is read. */
export const requests: Record<Service, (text: string, from: string, to: string) => Request> = {
  memory: (text, from, to) => ({
    path: `/get?q=${encodeURIComponent(text)}&langpair=${from}|${brazilian(to)}`,
    read(answer) {
      const { responseStatus, responseData } = answer as {
        responseStatus?: number;
        responseData?: { translatedText?: string };
      };
      const found = responseData?.translatedText;
      return responseStatus === 200 && found && !warnings.test(found) ? found : undefined;
    },
  }),
  page: (text, from, to) => ({
    path: `/translate_a/single?client=gtx&sl=${from}&tl=${to}&dt=t&q=${encodeURIComponent(text)}`,
    read: (answer) => (answer as [[string][]])[0].map(([segment]) => segment).join(''),
  }),
  machine: (text, from, to) => ({
    path: '/v2/translate',
    form: {
      text,
      source_lang: from.toUpperCase(),
      target_lang: brazilian(to).toUpperCase(),
    },
    read: (answer) => (answer as { translations: { text: string }[] }).translations[0]?.text,
  }),
};

/** The public page that translates the same text. */
export const pageAddress = (host: string, text: string, from: string, to: string) =>
  `${host}/?sl=${from}&tl=${to}&text=${encodeURIComponent(text)}&op=translate`;
