// The ways of answering a request. None fails: each ends in a copy, the network's answer or its own.
import { pause } from '../../platform/pause.ts';
import { unreachedStatus } from '../../platform/unreached.ts';
import { isUnwrittenBook } from '../../school/publication.ts';
import { isBook, isPage, sitePath } from '../paths.ts';
import { errand, findCopy } from './copies.ts';
import { asAnswer, fetchWhole, toRemoteUrl, type WholeFile } from './network.ts';
import { isDiskFull } from './progress.ts';
import { answerRange } from './range.ts';
import { chooseStrategy, type Strategy } from './route.ts';
import { holdOpen, IS_NATIVE_SHELL, type WorkerEvents } from './scope.ts';

/** How long a network may keep a reader waiting when there is a copy. */
const patience = 2000;

interface Asked {
  request: Request;
  path: string;
  /** A page is the same whatever its query says, so it has none here. */
  query: string;
  /** Keeps the worker alive for what goes on behind the answer. */
  behind(work: Promise<unknown>): void;
}

const offline = () => new Response('Offline', { status: 503 });
const empty = (status: number) => new Response(null, { status });
const nothing = () => undefined;

async function store({ path, query }: Asked, file: WholeFile | undefined): Promise<void> {
  // An address with the time in it is never asked for again.
  if (file?.status !== 200 || /_t=\d/.test(query)) return;
  // The shelf takes any book that it finds here for a published one.
  if (isBook(path) && isUnwrittenBook(path, await file.body.text())) return;
  await errand().keep(path, file.body, { query });
}

/** Asks the network and keeps what it gives. */
function refresh(asked: Asked, address = asked.request.url) {
  const fetched = fetchWhole(address).catch(nothing);
  const stored = fetched.then((file) => store(asked, file));
  asked.behind(stored);
  const answer = fetched.then((file) => file && asAnswer(file));
  /** The answer once its scripts are here too; a full disk leaves them to the network. */
  const whole = stored.then(
    () => answer,
    (error) => (isDiskFull(error) ? answer : undefined),
  );
  return { answer, whole };
}

/** Passes the answer on as it arrives: a film begins before it is all there. */
async function streamAndStore(asked: Asked, address: string): Promise<Response> {
  const answer = await fetch(address);
  if (answer.status !== 200) return answer;
  asked.behind(
    answer
      .clone()
      .blob()
      .then((body) => store(asked, { status: 200, body })),
  );
  return new Response(answer.body, { headers: answer.headers });
}

/** A host that is down for a while hides nothing that is here. */
const unlessBroken = (answer: Response | void) =>
  answer && answer.status < 500 ? answer : undefined;

const ifFound = (answer: Response | undefined) => (answer?.status === 200 ? answer : undefined);

const strategies: Record<Exclude<Strategy, 'untouched'>, (asked: Asked) => Promise<Response>> = {
  // The application itself doesn't know a book that was published after it.
  probe: ({ request, path }) =>
    fetch(IS_NATIVE_SHELL ? toRemoteUrl(path) : request, { cache: 'no-store' }).catch(() =>
      empty(503),
    ),

  outside: ({ request }) => fetch(request).catch(() => empty(unreachedStatus)),

  cacheFirst: async (asked) =>
    (await findCopy(asked.path, asked.query)) ??
    streamAndStore(asked, asked.request.url).catch(offline),

  async staleWhileRevalidate(asked) {
    const copy = await findCopy(asked.path, asked.query);
    if (!copy) return (await refresh(asked).answer) ?? offline();
    // A page's pictures are looked after once the page is up: a cheap phone can't do both at once.
    asked.behind(pause(isPage(asked.path) ? 0 : patience).then(() => refresh(asked).whole));
    return copy;
  },

  async networkFirst(asked) {
    const waited = pause(patience);
    const { answer, whole } = refresh(asked);
    const copy = await findCopy(asked.path, asked.query);
    if (copy) return unlessBroken(await Promise.race([whole, waited])) ?? copy;
    return (await answer) ?? offline();
  },

  async media(asked) {
    const copy = await findCopy(asked.path, asked.query);
    if (!copy) return streamAndStore(asked, asked.request.url).catch(() => empty(503));
    const range = asked.request.headers.get('Range');
    const file = range && (await copy.clone().blob().catch(nothing));
    return (file && answerRange(range, file)) || copy;
  },

  /** In the shell: the published page, else its copy, else the one that came with the application. */
  async remoteFirst(given) {
    const asked = { ...given, query: '' };
    const waited = pause(patience);
    const { answer, whole } = refresh(asked, toRemoteUrl(asked.path));
    const copy = await findCopy(asked.path);
    const remote = ifFound((await Promise.race([copy ? whole : answer, waited])) ?? undefined);
    if (remote ?? copy) return (remote ?? copy)!;
    const packaged = await fetchWhole(asked.path).catch(nothing);
    // Kept only if the remote origin has nothing newer to say.
    asked.behind(answer.then((late) => (ifFound(late) ? undefined : store(asked, packaged))));
    if (packaged?.status === 200) return asAnswer(packaged);
    return ifFound(await answer) ?? (packaged ? asAnswer(packaged) : offline());
  },

  /** In the shell: a page newer than the application names files that only the remote origin has. */
  async packageFile(asked) {
    const own = await strategies.cacheFirst(asked);
    return own.ok ? own : streamAndStore(asked, toRemoteUrl(asked.path)).catch(() => own);
  },
};

export function handleWorkerFetch(event: WorkerEvents['fetch']): void {
  const { request } = event;
  const strategy = chooseStrategy(request, { origin: location.origin, native: IS_NATIVE_SHELL });
  if (strategy === 'untouched') return;
  const path = sitePath(request.url);
  const query = isPage(path) ? '' : new URL(request.url).search;
  const behind = (work: Promise<unknown>) => holdOpen(event, work.catch(nothing));
  event.respondWith(strategies[strategy]({ request, path, query, behind }));
}
