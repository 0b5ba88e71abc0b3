/** The curriculum's skills, in the book's own plain words. */
export const skills = {
  h1: { label: 'ARTE — 8º ano (p. 150)', desc: '' },
  h2: { label: 'ARTE — 9º ano (p. 163)', desc: '' },
};
