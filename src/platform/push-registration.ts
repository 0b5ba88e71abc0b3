// Inside the Android shell: ties the phone's push token to the person, so that the teacher's notices
// and chat messages reach her. No page depends on how this ends.
import { getBackend } from './backend.ts';
import { readInstalled } from './installed-version.ts';
import { nativeNotifications as phone } from './native-notifications.ts';
import { previewToken } from './notifications/push.ts';
import { answerWithin, pause } from './pause.ts';
import type { SupabaseClient } from './supabase.ts';

export interface PushIdentity {
  id: string;
  /** "aluno", "profile" (a student with an account) or "admin". */
  role: string;
  nome_completo: string;
}

/** The pages that register, and how the log names each. */
const places = { login: 'no login do aluno', admin: 'no painel admin', home: 'na home' };

/**
 * True when the backend now knows this phone as the person's; false at once in a browser. It never
 * rejects. `announced` is the token of a `klv-native-push-token` event.
 */
export async function registerForPush(
  person: PushIdentity,
  place: keyof typeof places,
  announced = '',
): Promise<boolean> {
  if (!person.id || !phone.isNativeAndroid()) return false;
  const client = await getBackend();
  if (!client) return false;

  // The home page's own start asks for the permission; it registers again at every new token.
  if (place !== 'home') {
    await phone.init();
    await phone.ensurePermissions({ autoPrompt: true, skipPush: false });
    await phone.registerPush();
  }
  const token = announced.trim() || (await awaitToken(place === 'home'));
  if (!token) {
    await reportDiagnostics(client, person, `${place}-token-missing`, '');
    return false;
  }

  const error = await errorOf(
    client.rpc('register_native_push_subscription', {
      p_user_id: person.id,
      p_aluno_id: person.role === 'aluno' ? person.id : null,
      p_user_type: person.role,
      p_user_nome: person.nome_completo,
      p_endpoint: `fcm:${token}`,
      p_user_agent: navigator.userAgent,
    }),
  );
  if (error) console.warn(`[KLV native push] Falha ao sincronizar token ${places[place]}.`, error);
  await reportDiagnostics(client, person, `${place}-${error ? 'sync-error' : 'synced'}`, token);
  return !error;
}

/** The call's error, if any. Whoever comes in doesn't wait for it for ever. */
async function errorOf(called: PromiseLike<{ error: unknown }>): Promise<unknown> {
  const answer = await answerWithin(5000, called);
  return answer ? answer.error : 'no answer';
}

/** The phone often gets its token only a moment after it registered. */
async function awaitToken(registerFirst: boolean): Promise<string> {
  let token = phone.getPushToken() || (await phone.refreshPushToken());
  if (!token && registerFirst) await phone.registerPush();
  for (let time = 1; !token && time <= 12; time++) {
    await pause(250);
    token = phone.getPushToken();
    if (!token && time % 3 === 0) token = await phone.refreshPushToken();
  }
  return token;
}

async function reportDiagnostics(
  client: SupabaseClient,
  person: PushIdentity,
  stage: string,
  token: string,
): Promise<void> {
  const state = phone.getDebugSnapshot();
  const { version, versionCode } = readInstalled();
  await errorOf(
    client.rpc('upsert_native_push_diagnostics', {
      p_user_id: person.id,
      p_aluno_id: person.id,
      p_user_type: person.role,
      p_user_nome: person.nome_completo,
      p_native: state.native,
      p_android: state.android,
      p_remote_push_enabled: state.remotePushEnabled,
      p_local_permission: state.permission,
      p_push_permission: state.pushPermission,
      p_has_token: token !== '',
      p_token_preview: state.tokenPreview || previewToken(token),
      p_failure_stage: stage,
      p_app_version: version,
      p_app_version_code: versionCode || null,
      p_user_agent: navigator.userAgent,
    }),
  );
}
