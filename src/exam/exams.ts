// The exams that have a page. Their questions and rules are rows of the backend.

export interface Exam {
  /** The book that it closes: a template's `livro_path`, and the key of the book's review. */
  bookPath: string;
  address: string;
  /** As in `bimester_grades`. */
  discipline: string;
  bimester: number;
  /** The class group whose own template is preferred. */
  group?: string;
}

export const portugueseExam: Exam = {
  bookPath: 'livros/1-serie/lingua-portuguesa/1-bimestre.html',
  address: '/livros/1-serie/lingua-portuguesa/prova-1-bimestre.html',
  discipline: 'portugues',
  bimester: 1,
  group: 'pdv-1-serie',
};

export const examOfBook = (address: string): Exam | undefined =>
  [portugueseExam].find(({ bookPath }) => bookPath === `livros/${address}.html`);
