/** A book of the library; the bimester exams lie among the books but are none. */
export function isBookPage(path = location.pathname): boolean {
  const address = path.toLowerCase();
  return address.includes('/livros/') && !address.includes('prova-');
}
