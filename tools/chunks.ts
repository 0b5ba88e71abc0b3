// Which modules travel together. On a bad network each file costs a long way to the server, and a
// book shouldn't carry what only the home page's rooms need.

interface Graph {
  getModuleInfo(id: string): { importers: string[] } | null;
}

/** The scripts that nearly every book runs. Activities and extras come with the books that have them. */
const bookScript =
  /\/src\/(book\/(Book|quiz\/Quiz|effects\/Effects|mascot\/Mascot|curiosity\/CuriosityBox)|frame\/bottom-navigation\/BottomNavigation)\.astro\?/;

function booksNeed(id: string, graph: Graph, seen = new Set<string>()): boolean {
  if (seen.has(id)) return false;
  seen.add(id);
  const importers = graph.getModuleInfo(id)?.importers ?? [];
  return importers.some((by) => bookScript.test(by) || booksNeed(by, graph, seen));
}

/** What activities draw with. The rest of the library is for the rooms' long lists. */
const bookDrawing =
  /\/node_modules\/lit-html\/(?!async|directives\/(private-async|until|repeat|guard|style-map))/;

export const codeSplitting = {
  groups: [
    { name: 'lit', test: bookDrawing, priority: 3 },
    {
      name: (id: string, graph: Graph) =>
        !id.includes('/src/book/') && booksNeed(id, graph) ? 'shared' : null,
      priority: 2,
    },
    { name: (id: string, graph: Graph) => (booksNeed(id, graph) ? 'book' : null), priority: 1 },
    { name: 'tables', test: /\/(postgrest-js\/|platform\/tables\.ts)/, priority: 1 },
    // The language games would bring their whole types along, into books that have none of them.
    { name: 'activities', test: /\/src\/book\/activities\/(?!language-games)[\w-]+\.ts$/ },
    // What several other pages share travels as one file, not as a dozen tiny ones.
    {
      name: 'rooms',
      test: /\/(src\/(platform|school|people|results|frame|library|chat|console|monitoring)|node_modules\/lit-html)\//,
      minShareCount: 2,
    },
  ],
};
