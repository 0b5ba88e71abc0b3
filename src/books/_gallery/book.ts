// Every activity type of the kit with its samples: npm run dev, /livros/_gallery.html
import type { Activity } from '#book/activities/activity.ts';
import { book, bookOptions, lookOf, topic } from '#book/write.ts';

/**
 * Vite expands this call at build time, so the pattern and the options must stay literals. The
 * result maps each matching path to that file's samples export. With eager the values are the
 * arrays themselves; without it they would be functions returning promises, and the synchronous
 * map over sections below could not read them.
 */
const types = import.meta.glob<Activity[]>('../../book/activities/*/sample.ts', {
  eager: true,
  import: 'samples',
});

/**
 * The sections are derived from the glob result, one for each activity folder that has a
 * sample.ts, so a new activity type appears in the gallery without an edit here. A folder lacking
 * that file is simply absent.
 */
export default book({
  finished: false,
  options: bookOptions({ shell: { tabs: 'topics', presentation: false }, mascot: {} }),
  look: lookOf('portuguese', 'stars'),
  title: 'Galeria',
  subtitle: 'As atividades que um livro pode usar',
  grade: 'Para quem escreve',
  bimester: 'Amostras',
  presentation: ['Experimente cada atividade e copie a amostra da que servir.'],
  sections: Object.entries(types).map(([path, activities]) => {
    // The folder name is the fifth piece of the path: '../../book/activities/gaps/sample.ts'
    // splits into '..', '..', 'book', 'activities', 'gaps', 'sample.ts', and index 4 gives 'gaps'.
    // The index depends on the depth of the glob pattern, so moving this file or the activities
    // means changing both. The exclamation mark only tells the compiler that the piece exists; it
    // checks nothing at run time.
    const id = path.split('/')[4]!;
    // The path shown to authors is rebuilt from the id as seen from the project root, because the
    // glob key is relative to this folder and would mean little on the page.
    const reading = [`A amostra está em src/book/activities/${id}/sample.ts.`];
    // Joins the titles of all samples of the type, so two samples titled A and B read 'A · B', and
    // a single one stands without a separator.
    const about = activities.map(({ title }) => title).join(' · ');
    // Section and topic share the folder name as id and title. Folder names are unique within one
    // directory, so the ids cannot collide. The samples array is passed on as it is, not copied.
    return { id, title: id, about, topics: [topic({ id, title: id, reading, activities })] };
  }),
  skills: {},
  phrases: {},
  symbols: ['🧩'],
  explanations: { right: '', wrong: '' },
});
