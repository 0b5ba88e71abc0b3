// The two partner schools, their class groups and the shelves of each group.

export interface Discipline {
  icon: string;
  /** Heading of its panel on the shelf. */
  title: string;
  /** Its name inside book titles. */
  slugLabel: string;
  /** The folder of its four books. */
  path: string;
}

export interface ClassGroup {
  /**
   * Also the key of the group in `LIBRARY_GROUP_ALIASES` and the `groupKey` that `findBookShelf`
   * returns, so a change here has to be made there as well.
   */
  key: string;
  title: string;
  image: string;
  /**
   * Must hold at least one entry, since `findBookShelf` learns the group's folder from the first.
   */
  disciplines: Discipline[];
}

export interface LibraryConfig {
  schoolName: string;
  groups: ClassGroup[];
}

/**
 * Has to be a key of `LIBRARY_CONFIG`: `getLibraryConfig` falls back on it and asserts that the
 * entry exists.
 */
export const defaultSchool = 'padre-dornavel';
/**
 * `findBookTitle` repeats this range in its pattern as [1-4]; the two must agree.
 */
export const bimesters = [1, 2, 3, 4] as const;

/**
 * These constants are shared between groups and so have no path; `shelves` adds it to a copy.
 */
const portuguese = { icon: '📜', title: 'LÍNGUA PORTUGUESA', slugLabel: 'Língua Portuguesa' };
const arts = { icon: '🎨', title: 'ARTES', slugLabel: 'Artes' };
const english = { icon: '🇬🇧', title: 'INGLÊS', slugLabel: 'Inglês' };
const spanish = { icon: '🇪🇸', title: 'ESPANHOL', slugLabel: 'Espanhol' };
const languages = {
  icon: '🗺️',
  title: 'TRILHAS DE LINGUAGENS',
  slugLabel: 'Trilhas de Linguagens',
};
const humanities = {
  icon: '🏛️',
  title: 'TRILHAS DE C. HUMANAS',
  slugLabel: 'Trilhas de C. Humanas',
};

/**
 * For the folder "1-serie" and the name "artes" the path becomes "./livros/1-serie/artes". The
 * last part must be the discipline's own folder, because both lookups below take these paths
 * apart.
 */
const shelves = (folder: string, disciplines: [string, Omit<Discipline, 'path'>][]) =>
  disciplines.map(([name, discipline]) => ({ ...discipline, path: `./livros/${folder}/${name}` }));

/**
 * `grade(2)` gives the key "pdv-2-serie", the title "2ª Série" and books under
 * "./livros/2-serie/".
 */
const grade = (number: 1 | 2 | 3): ClassGroup => ({
  key: `pdv-${number}-serie`,
  title: `${number}ª Série`,
  image: `assets/images/${number}-serie-home.webp`,
  disciplines: shelves(`${number}-serie`, [
    ['lingua-portuguesa', portuguese],
    ['trilhas-de-linguagens', languages],
    ['trilhas-de-c-humanas', humanities],
    ['artes', arts],
  ]),
});

export const LIBRARY_CONFIG: Readonly<Record<string, LibraryConfig>> = {
  'padre-dornavel': {
    schoolName: 'E.E. Rural Pe. Dornavel',
    groups: [grade(1), grade(2), grade(3)],
  },
  'sorandel-2': {
    schoolName: 'Sorandel 2',
    groups: [
      {
        key: 'srd2-8-9',
        title: '8º e 9º Anos',
        image: 'assets/images/imagens-SRD/8º-9º-ano-web.webp',
        disciplines: shelves('sorandel-2/8-9', [
          ['lingua-portuguesa', portuguese],
          ['ingles', english],
          ['espanhol', spanish],
        ]),
      },
      {
        key: 'srd2-em-1',
        title: '1ª Série do Ensino Médio',
        image: 'assets/images/imagens-SRD/1ª-serie-web.webp',
        disciplines: shelves('sorandel-2/em-1', [
          ['lingua-portuguesa', portuguese],
          ['ingles', english],
          ['espanhol', spanish],
          ['artes', arts],
        ]),
      },
      {
        key: 'srd2-em-2-3',
        title: '2ª e 3ª Séries do Ensino Médio',
        image: 'assets/images/imagens-SRD/2ª-3ª-serie-web.webp',
        disciplines: shelves('sorandel-2/em-2-3', [
          ['lingua-portuguesa', portuguese],
          ['ingles', english],
          ['espanhol', spanish],
        ]),
      },
    ],
  },
};

/** Free texts of the school's lists that name a class group. */
export const LIBRARY_GROUP_ALIASES: Readonly<Record<string, Record<string, string[]>>> = {
  'padre-dornavel': {
    'pdv-1-serie': ['1 serie', '1a serie', '1ª serie', 'primeira serie'],
    'pdv-2-serie': ['2 serie', '2a serie', '2ª serie', 'segunda serie'],
    'pdv-3-serie': ['3 serie', '3a serie', '3ª serie', 'terceira serie'],
  },
  'sorandel-2': {
    // prettier-ignore
    'srd2-8-9': ['8 9', '8 e 9', '8o e 9o', '8º e 9º', '8 ano', '9 ano', '8o ano', '9o ano', '8º ano', '9º ano'],
    // prettier-ignore
    'srd2-em-1': ['em 1', 'ensino medio 1', '1 serie', '1a serie', '1ª serie', 'primeira serie'],
    // prettier-ignore
    'srd2-em-2-3': [
      'em 2 3', 'ensino medio 2 3', '2 serie', '2a serie', '2ª serie', 'segunda serie',
      '3 serie', '3a serie', '3ª serie', 'terceira serie', '2 e 3 series', '2a e 3a serie', '2ª e 3ª serie',
    ],
  },
};

/**
 * Looks at the object's own keys, so an inherited name such as "toString" is no school.
 */
export const isSchool = (slug: unknown): slug is string =>
  typeof slug === 'string' && Object.keys(LIBRARY_CONFIG).includes(slug);

/** The school's shelves; any other name gives the first school's. */
export const getLibraryConfig = (schoolSlug?: string | null): LibraryConfig =>
  LIBRARY_CONFIG[isSchool(schoolSlug) ? schoolSlug : defaultSchool]!;

export const bookTitle = (bimester: number | string, discipline: Discipline, group: ClassGroup) =>
  `${bimester}º Bimestre — ${discipline.slugLabel} — ${group.title}`;

/**
 * Lists the groups in the order of the configuration, and both lookups stop at the first hit. No
 * group's folder may therefore lie inside another's.
 */
const allGroups = () =>
  Object.entries(LIBRARY_CONFIG).flatMap(([schoolSlug, { groups }]) =>
    groups.map((group) => ({ schoolSlug, group })),
  );

/** The school and class group whose folder holds the book at this address, if any does. */
export function findBookShelf(address: string): { schoolSlug: string; groupKey: string } | null {
  const path = address.toLowerCase();
  // The pattern drops the leading dot and the last folder: "./livros/1-serie/lingua-portuguesa"
  // becomes "/livros/1-serie/". The closing slash keeps a folder from matching a longer name that
  // begins alike. Any page below it counts, an exam included.
  const found = allGroups().find(({ group }) =>
    path.includes(group.disciplines[0]!.path.replace(/^\.(.*\/).*$/, '$1')),
  );
  return found ? { schoolSlug: found.schoolSlug, groupKey: found.group.key } : null;
}

/** The title under which the shelf shows the book at this address; null for any other page. */
export function findBookTitle(address: string): string | null {
  for (const { group } of allGroups()) {
    for (const discipline of group.disciplines) {
      // `slice(1)` removes the dot of the relative path. For
      // "/livros/1-serie/artes/2-bimestre.html" the text after "/livros/1-serie/artes/" is
      // "2-bimestre.html", which yields bimester "2". Where the folder doesn't occur, `split`
      // returns a single piece, `page` is undefined and the search goes on.
      const [, page] = address.split(`${discipline.path.slice(1)}/`);
      const bimester = /^([1-4])-bimestre/.exec(page ?? '')?.[1];
      if (bimester) return bookTitle(bimester, discipline, group);
    }
  }
  return null;
}
