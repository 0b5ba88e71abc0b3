// For writers and tests: every activity type with its samples. The kit's types share one page; a book's
// own widgets have theirs, since two books can use the same name.
import type { Activity } from './activities/activity.ts';
import type { Book } from './book.ts';
import { book, bookOptions, lookOf, topic } from './write.ts';

const files = import.meta.glob<Activity[]>(
  ['./activities/*/sample.ts', '../books/**/activities/*/sample.ts'],
  { import: 'samples' },
);

/** Empty for the kit. */
const bookOf = (file: string) => /\/books\/(.+)\/activities/.exec(file)?.[1] ?? '';

/** The addresses of the books that have widgets of their own, and the kit's empty one. */
export const galleries = [...new Set(Object.keys(files).map(bookOf))];

export async function loadGallery(address = ''): Promise<Book> {
  const own = Object.entries(files).filter(([file]) => bookOf(file) === address);
  const sections = own.map(async ([file, load]) => {
    const id = /([^/]+)\/sample/.exec(file)![1]!;
    const activities = (await load()) ?? [];
    const folder = address ? `src/books/${address}` : 'src/book';
    const reading = [`A amostra está em ${folder}/activities/${id}/sample.ts.`];
    const about = activities.map(({ title }) => title).join(' · ');
    return { id, title: id, about, topics: [topic({ id, title: id, reading, activities })] };
  });
  const gallery = book({
    finished: false,
    topicsFrom: address,
    options: bookOptions({ shell: { tabs: 'topics', presentation: false }, mascot: {} }),
    look: lookOf('portuguese', 'stars'),
    title: 'Galeria',
    subtitle: address
      ? 'As atividades que só este livro tem'
      : 'As atividades que um livro pode usar',
    grade: 'Para quem escreve',
    bimester: 'Amostras',
    presentation: ['Experimente cada atividade e copie a amostra da que servir.'],
    sections: await Promise.all(sections),
    skills: {},
    phrases: {},
    symbols: ['🧩'],
    explanations: { right: '', wrong: '' },
  });
  return { ...gallery, address: `galeria/${address}` };
}
