/*
 * Tries the book checks on content with deliberate faults and compares the messages they give. One
 * real book is loaded once and serves as the sound base: the tests spread it into changed copies
 * and leave the original as it is. Only the test of forgotten files writes to disk, in a folder
 * that it removes again.
 */
import { cpSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { bookProblems, topicProblems } from './check.ts';
import { describe, fileProblems } from './files.ts';
import { repeatedSentences } from './repeats.ts';
import { loadBook } from './shelf.ts';
import { figure, gaps, heading, lookOf, topic, type Topic } from './write.ts';

const book = await loadBook('1-serie/artes/1-bimestre');

test('a badly written topic hears what is wrong with it', () => {
  // Several faults share one topic. The key `AF` has two letters for one question, one right and
  // three wrong options make 4, and the gap's answer `a` is also among its wrong ones.
  const bad = topic({
    id: 't1',
    title: 'Ruim',
    reading: ['Um **negrito* torto.', heading(''), figure('falta.svg', { alt: 'Uma máscara' })],
    activities: [
      gaps('g', { title: 'Lacunas', items: [{ text: 'Sem lacuna.', answer: 'a', wrong: ['a'] }] }),
    ],
    questions: [{ ask: 'Por quê?', hint: '<b>Pense</b>' }],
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
  // The empty list stands for a folder without drawings, so `falta.svg` must be missed.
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
    /gaps g: .* needs exactly one ___/,
    /"a" stands twice/,
  ]) {
    // Asks only that each message is among those said; further ones do no harm.
    expect(said).toContainEqual(expect.stringMatching(problem));
  }
});

test('a book hears of a pale accent, a silent mascot and unseen symbols; a problem names its file', () => {
  const look = { ...book.look, accent: { light: '#c9952f', dark: '#553822' } };
  const options = { ...book.options, mascot: { reacts: {} } };
  const sectionSymbols = { b1: ['🎭'] };
  const bad = { ...book, look, options, sectionSymbols, phrases: {} };
  const said = bookProblems(bad).map(({ what }) => what);
  // The pattern also fixes the order in which `ownProblems` reports: look, section symbols, then
  // phrases. An empty `reacts` is enough to require `correct` and `wrong`.
  expect(said.join()).toMatch(
    /#c9952f on.*#553822 on.*effects\.sections.*"welcome".*"correct".*"wrong"/,
  );
  expect(describe(book, { where: 'b1, reading', what: '…' })).toMatch(/1-bimestre\/01-.*\.ts: b1/);
});

test('a misspelt field is named with its file, and so is a wrong subject', () => {
  // Renames one field and keeps its value; `never` lets the broken piece pass the type check.
  const misspelt = (piece: object, right: string, wrong: string) =>
    Object.fromEntries(
      Object.entries(piece).map(([name, value]) => [name === right ? wrong : name, value]),
    ) as never;
  const [section] = book.sections;
  const [first] = section!.topics;
  const said = (topics: Topic[]) =>
    bookProblems({ ...book, sections: [{ ...section!, topics }] }).map((one) =>
      describe(book, one),
    );
  // Exactly one message is expected, as lost fields end `bookProblems` before its other checks.
  expect(said([misspelt(first!, 'reading', 'leitura')])).toEqual([
    expect.stringMatching(/1-bimestre\/01-.*\.ts: b1: "reading" is missing .*leitura/),
  ]);
  const quiz = misspelt(first!.quiz!, 'questions', 'perguntas');
  expect(said([{ ...first!, quiz }]).join()).toMatch(/b1, quiz: "questions" .*perguntas/);
  const game = gaps('g', misspelt({ title: 'Lacunas', items: [] }, 'items', 'itens'));
  expect(said([{ ...first!, activities: [game] }]).join()).toMatch(/gaps g: .*title, itens/);
  expect(() => lookOf('artes' as never, 'vine')).toThrow(
    "lookOf('artes', 'vine'): the subjects are",
  );
});

test('a forgotten topic and a widget that bears the name of its original are found', () => {
  // The folder lies among the real books because the address is taken relative to `src/books/`.
  const folder = mkdtempSync('src/books/_forgotten-');
  try {
    cpSync('src/book/activities/poll', `${folder}/activities/voto`, { recursive: true });
    writeFileSync(`${folder}/07-esquecido.ts`, '');
    const said = fileProblems({ ...book, address: folder.slice('src/books/'.length) });
    expect(said.map(({ where, what }) => `${where}: ${what}`)).toEqual([
      expect.stringMatching(/^07-esquecido\.ts: .*name this topic in a section of book\.ts/),
      "activities/voto/record.ts: write 'voto' in place of 'poll'",
      "activities/voto/play.ts: write 'voto' in place of 'poll'",
    ]);
  } finally {
    // Runs even when an expectation fails, so no stray book stays behind.
    rmSync(folder, { recursive: true });
  }
});

test('a long sentence may stand twice in the library, and a twin does not count', () => {
  const sentence = 'Uma frase de oito palavras serve duas vezes.';
  // Other texts are emptied, so that the shared sentence is the repetition under test.
  const saying = (address: string, topicsFrom?: string) => ({
    ...book,
    address,
    topicsFrom,
    phrases: {},
    sections: [],
    subtitle: '',
    presentation: [`Curta demais. ${sentence}`],
  });
  // Three books carry the sentence, but the twin takes its topics from `a`, which leaves two that
  // count. With `c` there are three, and the sentence is reported.
  const two = [saying('a'), saying('b'), saying('twin', 'a')];
  expect(repeatedSentences(two)).toEqual([]);
  expect(repeatedSentences([...two, saying('c')])).toEqual([
    `"${sentence}" stands 3 times: a, b, c`,
  ]);
});
