/** Marks that are made for good, under a book's own entry. */
export interface StudyOptions {
  /** `content-completed-{topic}`: true for each topic. Without `{topic}`: one record by their numbers. */
  entry: string;
  button: string;
  done: string;
  /** A quiz whose result the school has completes its topic too. */
  byQuiz?: boolean;
  /** The summary shows how many there are. */
  counts?: boolean;
}
