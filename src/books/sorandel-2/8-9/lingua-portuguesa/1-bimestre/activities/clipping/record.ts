import { defineActivity, tooFew, type Common } from '#book/activities/activity.ts';
import { figure } from '#book/reading/blocks.ts';

/** A newspaper's page. What has a note can be touched; it is done when every note was read. */
export interface Clipping extends Common {
  paper?: string;
  /** Place, number and day, under the paper's name. */
  edition?: string;
  /** Over the headline: a quarter, a column, a subject. */
  kicker?: string;
  headline?: string;
  deck?: string;
  byline?: string;
  /** One picture, or a photo report. */
  pictures?: readonly ReturnType<typeof photo>[];
  /** Its paragraphs; the first is the lead. */
  text?: readonly string[];
  notes: Partial<Record<Part, string>>;
}

export type Part =
  | 'paper'
  | 'edition'
  | 'kicker'
  | 'headline'
  | 'deck'
  | 'byline'
  | 'picture'
  | 'caption'
  | 'credit'
  | 'lead'
  | 'text';

/** A drawing printed as a photograph, with its caption and who made it. */
export const photo = (
  file: string,
  { credit, ...texts }: { alt: string; caption?: string; credit?: string },
) => ({ ...figure(file, texts), credit });

const has = ({ pictures = [], text = [], ...page }: Clipping): Record<Part, unknown> => ({
  paper: page.paper,
  edition: page.edition,
  kicker: page.kicker,
  headline: page.headline,
  deck: page.deck,
  byline: page.byline,
  picture: pictures[0],
  caption: pictures[0]?.caption,
  credit: pictures[0]?.credit,
  lead: text[0],
  text: text[1],
});

export const clipping = defineActivity<Clipping>({
  type: 'clipping',
  printed: true,
  instruction: 'Toque nas partes marcadas com “?”.',
  problems: (page) => {
    const noted = Object.keys(page.notes) as Part[];
    return [
      tooFew('notes', noted, 1),
      ...noted.map(
        (part) => !has(page)[part] && `there is a note on "${part}", which this page doesn't have`,
      ),
    ];
  },
});
