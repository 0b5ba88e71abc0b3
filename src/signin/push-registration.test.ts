/*
 * Runs the push registration against a fake phone service and a backend that only records its
 * calls. Timers are faked, so the waits for a token take no real time. Each test then compares the
 * returned flag with the arguments that reached the two procedures.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getBackend } from '../platform/backend.ts';
import { memoryStorage } from '../platform/memory-storage.ts';
import { syncNativePushAfterIdentityLogin } from './push-registration.ts';

// The module's other exports stay real; getBackend alone is replaced.
vi.mock('../platform/backend.ts', async (original) => ({
  ...(await original<object>()),
  getBackend: vi.fn(),
}));

const teacher = { id: 'anselmo', role: 'admin', nome_completo: 'Anselmo' };
/**
 * The last arguments given to each procedure, by its name. The object is shared, so beforeEach
 * empties it.
 */
const calls: Record<string, Record<string, unknown>> = {};
let refused: object | null;

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('localStorage', memoryStorage());
  // The version comes out trimmed, and the code '0' parses to 0, which is reported as null.
  localStorage.setItem(
    'klv-current-app-version-info',
    JSON.stringify({ version: ' 1.0.53 ', versionCode: '0' }),
  );
  for (const name of Object.keys(calls)) delete calls[name];
  refused = null;
  const rpc = async (name: string, given: Record<string, unknown>) => {
    calls[name] = given;
    return { error: name === 'register_native_push_subscription' ? refused : null };
  };
  vi.mocked(getBackend).mockResolvedValue({ rpc } as never);
});

/**
 * The registration is not awaited at once: it pauses on fake timers, which must be run before its
 * promise can settle.
 */
async function signInOnPhone(service: typeof KLVNativeNotifications) {
  vi.stubGlobal('KLVNativeNotifications', service);
  const result = syncNativePushAfterIdentityLogin(teacher);
  await vi.runAllTimersAsync();
  return result;
}

test('a browser registers nothing', async () => {
  expect(await signInOnPhone({ isNativeAndroid: () => false, getPushToken: () => 'x' })).toBe(
    false,
  );
  expect(calls).toEqual({});
});

test('a token that comes late still ties the phone to the person', async () => {
  // Counts refreshes: one at once, then one after the 3rd and one after the 6th pause. The third
  // brings the token, after 6 × 250 = 1500 ms.
  let asked = 0;
  const service = {
    isNativeAndroid: () => true,
    registerPush: () => Promise.reject(new Error('busy')),
    getPushToken: () => '',
    refreshPushToken: async () => (++asked < 3 ? '' : 'token-of-the-phone'),
  };
  expect(await signInOnPhone(service)).toBe(true);
  expect(calls.register_native_push_subscription).toMatchObject({
    p_user_id: 'anselmo',
    p_aluno_id: null,
    p_endpoint: 'fcm:token-of-the-phone',
  });
  // The token has 18 characters, so its preview is three stars and the last 12. Diagnostics carry
  // the id in p_aluno_id for an admin too, unlike the registration.
  expect(calls.upsert_native_push_diagnostics).toMatchObject({
    p_aluno_id: 'anselmo',
    p_failure_stage: 'login-synced',
    p_token_preview: '***of-the-phone',
    p_app_version: '1.0.53',
    p_app_version_code: null,
  });
});

// An empty token ends before the registration is tried, so the first case needs no error. 'abc' is
// short enough to be previewed whole.
test.each([
  ['login-token-missing', '', null],
  ['login-sync-error', 'abc', { message: 'no' }],
])('a failed registration is reported as %s', async (stage, token, error) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  refused = error;
  expect(await signInOnPhone({ isNativeAndroid: () => true, getPushToken: () => token })).toBe(
    false,
  );
  expect(calls.upsert_native_push_diagnostics).toMatchObject({
    p_failure_stage: stage,
    p_has_token: token !== '',
    p_token_preview: token,
  });
});
