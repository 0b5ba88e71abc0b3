// The window that tells what happens to the book that was chosen.
import { putAway, showOver } from '../../frame/overlay.ts';
import { areAppAnimationsEnabled } from '../settings/motion.ts';

export type BookOutcome = 'published' | 'sealed' | 'restricted';

const texts: Record<BookOutcome, { heading: string; status: string }> = {
  published: {
    heading: 'Abrindo o pergaminho do conhecimento',
    status: '✦ A MÁGIA DO CONHECIMENTO ESTÁ SENDO DESPERTADA ✦',
  },
  sealed: {
    heading: 'Pergaminho Selado',
    status: '✦ ESSE PERGAMINHO AINDA NÃO RECEBEU A MÁGIA DO CONHECIMENTO ✦',
  },
  restricted: {
    heading: 'Acesso restrito',
    status: '✦ SEU PERFIL PODE ABRIR APENAS OS LIVROS DA SUA TURMA ✦',
  },
};

const part = (id: string) => document.getElementById(id);
const video = () => part('modal-book-video') as HTMLVideoElement | null;

/** Shows the outcome for one book; nothing when the page lacks the window. */
export function showBookModal(outcome: BookOutcome, title: string): void {
  const [overlay, heading, name, status, picture, film] = [
    part('modal-overlay'),
    part('modal-heading'),
    part('modal-title'),
    part('modal-status'),
    part('modal-book-img') as HTMLImageElement | null,
    video(),
  ];
  if (!overlay || !heading || !name || !status || !picture || !film) return;
  const opens = outcome === 'published';
  const look = opens ? 'avail' : 'unavail';
  heading.className = `modal-heading ${look}`;
  heading.textContent = texts[outcome].heading;
  name.textContent = title || 'Livro protegido';
  status.className = `modal-status-t ${look}`;
  status.textContent = texts[outcome].status;

  picture.style.display = opens ? 'none' : '';
  film.style.display = opens ? '' : 'none';
  film.pause();
  if (opens) {
    film.poster = window.IMG_VERDE;
    film.currentTime = 0;
    if (areAppAnimationsEnabled()) film.play().catch(() => {});
  } else {
    picture.src = window.IMG_AZUL;
  }
  overlay.style.display = 'flex';
  document.body.style.overflow = 'hidden';
  showOver(overlay, closeModal);
}

/** Closes the window: without an event, or for a click beside its box. */
export function closeModal(event?: Event): void {
  const overlay = part('modal-overlay');
  if (event?.target && event.target !== overlay) return;
  const film = video();
  if (film) {
    film.pause();
    film.currentTime = 0;
  }
  document.body.style.overflow = '';
  if (!overlay) return;
  overlay.style.display = 'none';
  putAway(overlay);
}

export function prepareBookModal(): void {
  part('modal-overlay')?.addEventListener('click', closeModal);
  part('modal-close')?.addEventListener('click', () => closeModal());
  // A book that was left by the browser's back button brings this page back as it was.
  window.addEventListener('pageshow', (event) => {
    if (event.persisted) closeModal();
  });
}
