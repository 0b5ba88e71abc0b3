import type { Book } from './book.ts';

/** One topic as a page of its own: where it lies, and the number it has in the book. */
export interface TopicPage {
  /** The element that the summary links to. */
  target: string;
  /** The section under the body that holds it. */
  section: string;
  number: number;
  title: string;
}

/** A topic that shares its section lies in a panel; alone, the section itself is its page. */
export const topicPages = ({ sections }: Book): TopicPage[] =>
  sections
    .filter(({ unlisted }) => !unlisted)
    .flatMap(({ id, title, topics }) =>
      (topics.length > 0 ? topics : [{ id, title }]).map((topic) => ({
        target: topics.length > 1 ? `topic-${topic.id}` : id,
        section: id,
        title: topic.title,
      })),
    )
    .map((page, index) => ({ ...page, number: index + 1 }));
