import { beforeEach, expect, test, vi } from 'vitest';
import { memoryStorage } from '../../tests/help/memory-storage.ts';

const getBackend = vi.hoisted(() => vi.fn());
vi.mock('./backend.ts', async (original) => ({
  ...(await original<object>()),
  getBackend,
}));

const teacher = { id: 'anselmo', role: 'admin', nome_completo: 'Anselmo' };
const calls: Record<string, Record<string, unknown>> = {};
let refused: object | null;

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('dispatchEvent', () => true);
  vi.stubGlobal('localStorage', memoryStorage());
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
  getBackend.mockResolvedValue({ rpc });
});

async function signInOnPhone(bridge: object | null, place: 'login' | 'home' = 'login') {
  vi.stubGlobal('KLVShell', {
    isNative: () => bridge !== null,
    platform: () => 'android',
    plugins: { NativePushBridge: bridge },
  });
  vi.resetModules();
  const { registerForPush } = await import('./push-registration.ts');
  const result = registerForPush(teacher, place);
  await vi.runAllTimersAsync();
  return result;
}

test('a browser registers nothing', async () => {
  expect(await signInOnPhone(null)).toBe(false);
  expect(calls).toEqual({});
});

test('a token that comes late still ties the phone to the person', async () => {
  let asked = 0;
  const service = {
    async refreshToken() {
      if (++asked < 3) throw new Error('busy');
      return { token: 'token-of-the-phone' };
    },
  };
  expect(await signInOnPhone(service)).toBe(true);
  expect(calls.register_native_push_subscription).toMatchObject({
    p_user_id: 'anselmo',
    p_aluno_id: null,
    p_endpoint: 'fcm:token-of-the-phone',
  });
  expect(calls.upsert_native_push_diagnostics).toMatchObject({
    p_aluno_id: 'anselmo',
    p_failure_stage: 'login-synced',
    p_token_preview: '***of-the-phone',
    p_app_version: '1.0.53',
    p_app_version_code: null,
  });
});

test.each([
  ['login-token-missing', 'login', '', null],
  ['login-sync-error', 'login', 'abc', { message: 'no' }],
  ['home-sync-error', 'home', 'abc', { message: 'no' }],
] as const)('a failed registration is reported as %s', async (stage, place, token, error) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  refused = error;
  expect(await signInOnPhone({ getToken: async () => ({ token }) }, place)).toBe(false);
  expect(calls.upsert_native_push_diagnostics).toMatchObject({
    p_failure_stage: stage,
    p_has_token: token !== '',
    p_token_preview: token,
  });
});
