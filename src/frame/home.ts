// Where the rooms that share the home page meet the library: it tells them who has come in, and
// they offer it the views that its menu, its tabs and its address can open.

export interface HomeReader {
  id: string;
  /** "aluno" signed in by name, "profile" with an account. */
  type: 'aluno' | 'profile';
  isTeacher: boolean;
}

let announce: (reader: HomeReader) => void;

/** Resolves once the landing can be used, and never for a visitor. Rooms load their code then. */
export const homeReader = new Promise<HomeReader>((resolve) => (announce = resolve));

export const announceHomeReader = (reader: HomeReader): void => announce(reader);

let uncover: () => void;

/** Resolves when the loading screen gives way, whoever is looking. */
export const homeUsable = new Promise<void>((resolve) => (uncover = resolve));

export const announceHomeUsable = (): void => uncover();

export interface HomeView {
  open(): void;
  /** Does nothing when the view isn't open. */
  close(): void;
}

const views = new Map<string, HomeView>();
let wanted = '';

export function offerView(name: string, view: HomeView): void {
  views.set(name, view);
  if (wanted === name) openView(name);
}

/** A view whose room is still loading opens as soon as it is offered. */
export function openView(name: string): void {
  const view = views.get(name);
  wanted = view ? '' : name;
  view?.open();
}

export function closeViews(): void {
  wanted = '';
  for (const view of views.values()) view.close();
}
