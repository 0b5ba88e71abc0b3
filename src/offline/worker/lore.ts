// The line under the progress bar.
import { isAudio, isBook, isFilm } from '../paths.ts';

const DOWNLOAD_LORE_BOOKS = [
  'Consultando os pergaminhos...',
  'Baixando livros para uso offline...',
  'Carregando o poder do conhecimento...',
  'Guardando saberes na sua biblioteca...',
];
const DOWNLOAD_LORE_AUDIO = [
  'Afinando os canticos da biblioteca...',
  'Invocando a trilha do conhecimento...',
  'Preparando os sons do reino dos livros...',
];
const DOWNLOAD_LORE_MEDIA = [
  'Preparando os saloes da biblioteca...',
  'Afinando os ziza do conhecimento...',
  'Selando os artefatos visuais da jornada...',
];
const DOWNLOAD_LORE_ASSETS = [
  'Organizando os artefatos da biblioteca...',
  'Polindo os detalhes dos grimorios...',
  'Baixando arquivos para nao ter desculpa de falta de internet ou internet lenta.',
];

/**
 * The tests run from narrow to wide, and the first that holds wins. A path that is neither book,
 * sound nor film gets the asset lines, so no path is left without a list.
 */
function linesFor(path: string): string[] {
  if (isBook(path)) return DOWNLOAD_LORE_BOOKS;
  if (isAudio(path)) return DOWNLOAD_LORE_AUDIO;
  return isFilm(path) ? DOWNLOAD_LORE_MEDIA : DOWNLOAD_LORE_ASSETS;
}

/**
 * Walks the list in a circle: a book with count 5 and four lines gives 5 % 4 = 1, the second line.
 * Math.abs keeps a negative count from giving an index below zero.
 */
export function getDownloadLoreLine(path: string, count = 0): string {
  const lines = linesFor(path);
  return lines[Math.abs(count) % lines.length]!;
}
