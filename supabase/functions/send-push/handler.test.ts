import { afterAll, beforeAll, expect, test } from 'vitest';
import { startServer, type RunningServer } from '../../../server/main.ts';
import { openPushService } from '../../../tests/help/push-service.ts';
import { signInStudent, signInTeacher, visitorClient } from '../../../tests/help/school.ts';

let server: RunningServer;
let service: Awaited<ReturnType<typeof openPushService>>;

beforeAll(async () => {
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
  // The push service stores its subscriptions through this function, with the owner's rights on
  // the database.
  service = await openPushService((query, ...values) =>
    server.database.asOwner.query(query, values),
  );
});
afterAll(() => {
  service.close();
  return server.close();
});

test('the teacher’s notice goes, sealed and signed, to her target’s browsers and nowhere else', async () => {
  const alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  const caio = await signInStudent(server.url, 'Caio Lombada Ferreira');
  await service.subscribe('phone', alice.id);
  await service.subscribe('gone', alice.id, { status: 410 });
  await service.subscribe('busy', alice.id, { status: 503 });
  await service.subscribe('handing-on', alice.id, { status: 307 });
  await service.subscribe('other-class', caio.id);
  // Each address misses the listed one in its own way: the scheme, the port, a longer host, a host
  // after an `@`, a similar name and a bare IP address.
  const unlisted = [
    'http://fcm.googleapis.com',
    'https://fcm.googleapis.com:8443',
    'https://fcm.googleapis.com.intranet.example',
    'https://fcm.googleapis.com@intranet.example',
    'https://notfcm.googleapis.com',
    'https://127.0.0.1',
  ];
  for (const address of unlisted) await service.subscribe('x', alice.id, { service: address });

  const message = { titulo: 'Feira', texto: 'Amanhã às 8h ✨' };
  const body = { ...message, turmaDestino: 'group:pdv-1-serie', targetAlunoIds: [alice.id] };
  const visitor = visitorClient(server.url);
  for (const caller of [alice.client, visitor]) {
    expect((await caller.functions.invoke('send-push', { body })).response?.status).toBe(403);
  }
  const teacher = await signInTeacher(server.url);
  // A forgotten target doesn't mean everybody.
  expect((await teacher.functions.invoke('send-push', { body: message })).response?.status).toBe(
    400,
  );
  expect(service.received).toEqual([]);

  const { data } = await teacher.functions.invoke('send-push', { body });
  // 'phone' is sent and 'gone' answered 410. 'busy' with 503 and 'handing-on' with 307 are the two
  // failures. Caio's browser appears in no count, since he isn't among the targets.
  expect(data).toEqual({ sent: 1, gone: 1, failed: 2, refused: unlisted.length });
  expect(service.outside).toEqual([]);
  const { publicKey } = (await visitor.functions.invoke('send-push', { method: 'GET' })).data;
  expect(service.received).toContainEqual({ browser: 'phone', signedBy: publicKey, message });

  const again = await teacher.functions.invoke('send-push', { body });
  // The browser that answered 410 was dropped after the first sending, so `gone` is now 0, while
  // the two failures are tried again.
  expect(again.data).toMatchObject({ sent: 1, gone: 0, failed: 2 });
});
