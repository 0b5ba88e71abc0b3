// Prof. Velmo offers a curiosity in each new section, and tells it when she wants to hear it.
import { oneOf } from '../chance.ts';
import { isSpared } from '../effects/spared.ts';
import { hear } from '../events.ts';
import { bubble, choice, close, linesHere, options, phrases, say, sections } from './mascot.ts';

const offer = options.offer!;
let offerIsOpen = false;
/** The section that she reached last, and the one whose curiosity he last offered. */
let reached = '';
let offeredIn = '';
/** The first line of each list of curiosities that she has heard from. */
const heard = new Set<string | undefined>();
/** The place in their lists of the next offer and of its curiosity. */
let offers = 0;
const nextOffer = (list: readonly string[]) =>
  options.inTurn ? list[offers % list.length] : oneOf(list);

bubble.addEventListener('click', ({ target }) => {
  const answer = (target as Element).closest<HTMLElement>('[data-gossip]')?.dataset.gossip;
  if (!answer) return;
  if (answer === 'yes') {
    const curiosities = linesHere('gossip', offeredIn);
    heard.add(curiosities[0]);
    say(nextOffer(curiosities), { mood: 'happy' });
  } else say(oneOf(phrases.noGossip), { mood: 'sneaky' });
  offerIsOpen = false;
  offers += 1;
});

hear('book:tab', () => {
  if (!choice.hidden) close();
});

/** She answers a question or plays: the middle of the screen says so. */
const isAtWork = () =>
  [0.35, 0.5, 0.65].some((share) =>
    document
      .elementFromPoint(innerWidth / 2, innerHeight * share)
      ?.closest('.quiz-section, .act, dialog'),
  );

const offered = new Set<string>();

function makeOffer(here: string): void {
  if ((offer.waitsForAnswer && offerIsOpen) || isAtWork()) return;
  if (offer.until === 'offered' && offered.has(here)) return;
  offered.add(here);
  const questions = linesHere('newContent', here);
  const isHeard = offer.until === 'heard' && heard.has(linesHere('gossip', here)[0]);
  if (questions.length === 0 || isHeard || Math.random() < (offer.remarks ?? 0))
    return say(oneOf(linesHere('remark', here)), { ms: offer.for });
  offerIsOpen = true;
  offeredIn = here;
  say(nextOffer(questions), { asks: true, ms: offer.for ?? 0 });
}

if ('IntersectionObserver' in window && !isSpared) {
  let waiting = 0;
  /** He tells her something, perhaps what she has asked for. */
  const isTelling = () => !bubble.matches('.hide') && choice.hidden;
  /** While the page still moves, she is on her way, and what lies in its middle tells nothing. */
  const whenThere = (here: string, top: number): void => {
    if (scrollY === top && !isTelling()) makeOffer(here);
    else waiting = window.setTimeout(whenThere, 100, here, scrollY);
  };
  const watcher = new IntersectionObserver(
    (entries) => {
      const id = entries.find(({ isIntersecting }) => isIntersecting)?.target.id;
      if (!id || id === reached) return;
      reached = id;
      clearTimeout(waiting);
      waiting = window.setTimeout(whenThere, offer.after, id, scrollY);
    },
    // What lies under the running head is read.
    { rootMargin: `-72px 0px -${offer.share * 100}%` },
  );
  for (const id of offer.in ?? sections) {
    const section = document.getElementById(id);
    if (section) watcher.observe(section);
  }
}
