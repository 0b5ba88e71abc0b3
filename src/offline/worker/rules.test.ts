/*
 * Feeds small hand-made inputs to the worker's rules and compares the answers: the way a request
 * takes, the bytes a range means, the contents of a plan, the verdict on a sync, the repair of
 * paths and the stopping of the pool. Origin, shell flag, stored record and signature are passed
 * in as arguments, not read from a running worker. Tables give one test per row, and the callback
 * takes the columns by position, so their order must match its parameters.
 */
import { expect, test } from 'vitest';
import { needsOf, normalizeManifestPath, sitePath } from '../paths.ts';
import { buildPlan, judgeSync } from './plan.ts';
import { answerRange } from './range.ts';
import { chooseStrategy } from './route.ts';
import { inPool } from './turns.ts';

const origin = 'https://localhost';

test.each([
  // address, in a browser, in the shell
  ['/rest/v1/alunos?select=id', 'untouched', 'untouched'],
  ['/auth/v1/user', 'untouched', 'untouched'],
  ['/storage/v1/object/public/chat-media/a.mp4', 'untouched', 'untouched'],
  ['/downloads/arvelune.apk', 'untouched', 'untouched'],
  ['/livros/a/1-bimestre.html?klv_availability_probe=', 'probe', 'probe'],
  ['https://fora.example/a.mp4', 'outside', 'outside'],
  ['/?intro=1', 'networkFirst', 'remoteFirst'],
  ['/games/index.html', 'networkFirst', 'remoteFirst'],
  ['/cache-manifest.json?_t=manifest', 'networkFirst', 'remoteFirst'],
  ['/updates.json', 'networkFirst', 'networkFirst'],
  ['/auth/login.html', 'staleWhileRevalidate', 'remoteFirst'],
  ['/livros/a/1-bimestre.html', 'staleWhileRevalidate', 'remoteFirst'],
  ['/assets/gif/intro-pc.mp4', 'media', 'packageFile'],
  ['/assets/app/a.12345678.js', 'cacheFirst', 'packageFile'],
  ['/assets/images/placa.webp', 'staleWhileRevalidate', 'packageFile'],
])('%s is answered %s, and in the shell %s', (address, ...expected) => {
  const request = { method: 'GET', url: new URL(address, origin).href, mode: 'cors' as const };
  // Browser first, shell second, like the two expected columns; swapping the flags would compare
  // each answer with the wrong one.
  expect([false, true].map((native) => chooseStrategy(request, { origin, native }))).toEqual(
    expected,
  );
  // The method is judged before the address, so a POST is left alone on every row.
  expect(chooseStrategy({ ...request, method: 'POST' }, { origin, native: false })).toBe(
    'untouched',
  );
});

// Against a file of 1000 bytes. Of several ranges the first is answered. An end of 5000 is cut to
// 999, and the last 5000 bytes start at max(0, 1000 - 5000) = 0. A start of 1000 lies past the end
// 999 and gives a 416 without a body, while a range with no number gives null.
test.each([
  ['bytes=0-', 'bytes 0-999/1000', 1000],
  ['bytes=100-199, 300-', 'bytes 100-199/1000', 100],
  ['bytes=0-5000', 'bytes 0-999/1000', 1000],
  ['bytes=-100', 'bytes 900-999/1000', 100],
  ['bytes=-5000', 'bytes 0-999/1000', 1000],
  ['bytes=1000-', 'bytes */1000', 0],
  ['bytes=-', undefined, undefined],
])('the range %s', async (header, range, size) => {
  const answer = answerRange(header, new Blob([new Uint8Array(1000)]));
  expect([answer?.headers.get('Content-Range'), (await answer?.blob())?.size]).toEqual([
    range,
    size,
  ]);
});

test('a plan holds each published file once, sounds and films apart', () => {
  // The garbled name is repaired to the one under `media`, so the two merge, and the version `x`
  // is found under the repaired path. The empty path drops out.
  const content = {
    version: 'c',
    assets: ['./a.MP3', './1Âª.webp', '', './index.html'],
    media: ['./1ª.webp'],
    versions: { './1ª.webp': 'x' },
  };
  // The expected plan leaves out the book of 1000 lines and keeps that of 1001, as well as the one
  // that tells nothing of its length.
  const books = [
    { url: './livros/a', lineCount: 1000 },
    { url: './livros/b', lineCount: 1001, version: 2 },
    { url: './livros/c', published: false, lineCount: 5000 },
    { url: './livros/d' },
    null,
  ];
  const plan = buildPlan(content, { version: 'b', books }, ['./index.html']);
  expect(plan.essentialEntries.map(({ path, version }) => path + version)).toEqual([
    './index.html',
    './1ª.webpx',
    './livros/b2',
    './livros/d',
  ]);
  expect(plan.deferredEntries).toEqual([{ path: './a.MP3', version: '' }]);
  expect(plan.versions.syncSignature).toBe('c|b');
  // An empty shell list is still a list, so the default shell does not step in.
  expect(buildPlan({ shell: [] }, {}, ['./index.html']).essentialEntries).toEqual([]);
});

// The record counts as essentially complete throughout, so the signatures and the force flag
// decide. An empty published signature never counts as an update by itself.
test.each([
  // stored, published, forced → first, restart, may be skipped
  ['', 'a', false, true, false, false],
  ['', '', false, true, false, false],
  ['', 'a', true, true, true, false],
  ['a', 'a', true, false, true, false],
  ['a', '', false, false, false, false],
  ['a', 'b', false, false, true, false],
  ['a', 'a', false, false, false, true],
])(
  'from "%s" to "%s", forced %s',
  (syncSignature, signature, force, initialSync, updated, unchanged) => {
    expect(judgeSync({ syncSignature, essentialComplete: true }, signature, force)).toEqual({
      outcome: { initialSync, updated, requiresRestart: updated },
      unchanged,
    });
  },
);

test('paths are repaired, stay on the site, and name what a file needs', () => {
  // The lone `Ã` before a plain space stays, as it is no garbled pair.
  expect(normalizeManifestPath(' botÃ£o Ã\u00a0 Ã b ')).toBe('botão à Ã b');
  // From an address on a foreign host only the path is kept.
  expect(['./1ª.webp', '/games/?a', '//fora.example/a.js'].map(sitePath)).toEqual([
    '/1%C2%AA.webp',
    '/games/index.html',
    '/a.js',
  ]);
  // Both import forms and the quoted asset path are found, while the plain string `./own.js` is
  // not taken for a need.
  const script =
    'import"./a.B1-_cdef.js";import(`./b.12345678.js`);m=["assets/app/c.12345678.css"];x="./own.js"';
  expect(needsOf('./assets/app/x.js', script)).toEqual(
    ['a.B1-_cdef.js', 'b.12345678.js', 'c.12345678.css'].map((name) => `./assets/app/${name}`),
  );
});

// Items 0 to 5 begin together and 2 throws at once; the other five end on their timers, and
// nothing from 6 on begins. Were the pool to reject before they ended, `ended` would still lack
// them when it is compared.
test('after a failure the pool begins nothing, and waits for what is under way', async () => {
  const ended: number[] = [];
  const pool = inPool([...Array(20).keys()], async (item) => {
    if (item === 2) throw new Error('cut');
    await new Promise((resolve) => setTimeout(resolve));
    ended.push(item);
  });
  await expect(pool).rejects.toThrow('cut');
  expect(ended).toEqual([0, 1, 3, 4, 5]);
});
