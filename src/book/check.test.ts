import { expect, test } from 'vitest';
import { topicProblems } from './check.ts';
import { loadBook } from './shelf.ts';
import { figure, heading, topic } from './write.ts';

const book = await loadBook('1-serie/artes/1-bimestre');

test('a badly written topic hears what is wrong with it', () => {
  const bad = topic({
    id: 't1',
    title: 'Ruim',
    reading: ['Um **negrito* torto.', heading(''), figure('falta.svg', { alt: 'Uma máscara' })],
    activities: [],
    questions: [{ ask: 'Por quê?', hint: '<b>Pense</b>'.padEnd(160, ' x') }],
    quiz: {
      key: 'AF',
      questions: [
        {
          q: 'Segundo o texto, de onde vem a palavra teatro?',
          right: ['De théatron, que é o lugar de onde se vê a cena', 'Assim diz o texto.'],
          wrong: [
            ['Do latim', 'Não vem de lá.'],
            ['Do latim', 'Não vem de lá.'],
            ['Do francês', 'Veio depois.'],
          ],
        },
      ],
    },
  });
  const said = topicProblems(bad, book, []).map(({ where, what }) => `${where}: ${what}`);
  for (const problem of [
    /a star without its pair/,
    /a text is empty/,
    /figures\/ has no falta.svg/,
    /hint 1: markup in a text/,
    /1 questions for a key of 2 letters/,
    /the same option twice/,
    /the same explanation twice/,
    /4 options, not 5/,
    /gives itself away/,
  ]) {
    expect(said).toContainEqual(expect.stringMatching(problem));
  }
});
