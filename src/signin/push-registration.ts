// After a sign-in inside the Android shell: ties the phone's push token to the person, so that the
// teacher's notices and chat messages reach her. The sign-in never depends on how this ends.
import type { SupabaseClient } from '@supabase/supabase-js';
import { answerWithin, getBackend } from '../platform/backend.ts';
import { local } from '../platform/store.ts';

export interface PushIdentity {
  id: string;
  role: string;
  nome_completo: string;
}

interface NotificationSnapshot {
  native: boolean;
  android: boolean;
  remotePushEnabled: boolean;
  permission: string;
  pushPermission: string;
  tokenPreview: string;
}

/** What a sign-in uses of the phone's notification service. Any member may be missing. */
export interface NotificationService {
  isNativeAndroid(): boolean;
  init(): Promise<boolean>;
  ensurePermissions(options: { autoPrompt: boolean; skipPush: boolean }): Promise<string>;
  registerPush(): Promise<boolean>;
  getPushToken(): string;
  refreshPushToken(): Promise<string>;
  getDebugSnapshot(): Partial<NotificationSnapshot>;
}

declare global {
  var KLVNativeNotifications: Partial<NotificationService> | undefined;
}

const tries = 12;
const pause = 250;

const attempt = async <T>(action: () => T | Promise<T>): Promise<T | undefined> => {
  try {
    return await action();
  } catch {
    return undefined;
  }
};

/** True when the backend now knows this phone as the person's. */
export async function syncNativePushAfterIdentityLogin(person: PushIdentity): Promise<boolean> {
  const service = globalThis.KLVNativeNotifications;
  if (!person.id || !service?.isNativeAndroid?.()) return false;
  const client = await getBackend();
  if (!client) return false;

  await attempt(() => service.init?.());
  await attempt(() => service.ensurePermissions?.({ autoPrompt: true, skipPush: false }));
  await attempt(() => service.registerPush?.());
  const token = await awaitToken(service);
  if (!token) {
    await reportNativePushDiagnosticsLogin(client, person, 'login-token-missing', '');
    return false;
  }

  const error = await tell(client, 'register_native_push_subscription', {
    p_user_id: person.id,
    p_aluno_id: person.role === 'aluno' ? person.id : null,
    p_user_type: person.role,
    p_user_nome: person.nome_completo,
    p_endpoint: `fcm:${token}`,
    p_user_agent: navigator.userAgent,
  });
  if (error) {
    console.warn('[KLV native push] Falha ao sincronizar token no login do aluno.', error);
  }
  const stage = error ? 'login-sync-error' : 'login-synced';
  await reportNativePushDiagnosticsLogin(client, person, stage, token);
  return !error;
}

/** Calls the procedure and gives its error, if any. Whoever comes in doesn't wait for it for ever. */
async function tell(client: SupabaseClient, procedure: string, given: object): Promise<unknown> {
  const answer = await answerWithin(5000, client.rpc(procedure, given));
  return answer ? answer.error : 'no answer';
}

/** The phone often gets its token only a moment after it registered. */
async function awaitToken(service: Partial<NotificationService>): Promise<string> {
  const known = async () => ((await attempt(() => service.getPushToken?.())) ?? '').trim();
  const fresh = async () => ((await attempt(() => service.refreshPushToken?.())) ?? '').trim();

  let token = (await known()) || (await fresh());
  for (let time = 1; !token && time <= tries; time++) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    token = await known();
    if (!token && time % 3 === 0) token = await fresh();
  }
  return token;
}

async function reportNativePushDiagnosticsLogin(
  client: SupabaseClient,
  person: PushIdentity,
  stage: string,
  token: string,
): Promise<void> {
  const service = globalThis.KLVNativeNotifications;
  const phone = (await attempt(() => service?.getDebugSnapshot?.())) ?? {};
  const { version, versionCode } = getNativeAppVersionInfo();
  await attempt(() =>
    tell(client, 'upsert_native_push_diagnostics', {
      p_user_id: person.id,
      p_aluno_id: person.id,
      p_user_type: person.role,
      p_user_nome: person.nome_completo,
      p_native: phone.native === true,
      p_android: phone.android === true,
      p_remote_push_enabled: phone.remotePushEnabled === true,
      p_local_permission: phone.permission ?? '',
      p_push_permission: phone.pushPermission ?? '',
      p_has_token: token !== '',
      p_token_preview: phone.tokenPreview || previewToken(token),
      p_failure_stage: stage,
      p_app_version: version,
      p_app_version_code: versionCode,
      p_user_agent: navigator.userAgent,
    }),
  );
}

/** Enough of a token to recognise it, never enough to use it. */
export const previewToken = (token: string): string =>
  token.length > 12 ? `***${token.slice(-12)}` : token;

export function getNativeAppVersionInfo(): { version: string; versionCode: number | null } {
  const stored = local.readJson<{ version?: unknown; versionCode?: unknown }>(
    'klv-current-app-version-info',
  );
  return {
    version: String(stored?.version ?? '').trim(),
    versionCode: parseInt(String(stored?.versionCode), 10) || null,
  };
}
