export interface PushSettings {
  backendUrl: string;
  anonKey: string;
  /** The pair that signs every push, as base64url text. */
  keys: { publicKey: string; privateKey: string };
  /** Where a push service can reach whoever runs the library: a mailto: or https: address. */
  subject: string;
  /** The push services that may be posted to, with their subdomains. */
  hosts: string[];
}

const browsersOwn =
  'fcm.googleapis.com,push.services.mozilla.com,push.apple.com,notify.windows.com';

export const readPushSettings = (env: Record<string, string | undefined>): PushSettings => ({
  backendUrl: env.SUPABASE_URL ?? '',
  anonKey: env.SUPABASE_ANON_KEY ?? '',
  keys: { publicKey: env.VAPID_PUBLIC_KEY ?? '', privateKey: env.VAPID_PRIVATE_KEY ?? '' },
  subject: env.VAPID_SUBJECT || 'mailto:professor@guilda.example',
  hosts: (env.PUSH_HOSTS ?? browsersOwn).split(/[\s,]+/).filter(Boolean),
});

/** Pupils' devices supply these addresses: only a listed service is ever posted to. */
export function isPushService(endpoint: string, hosts: string[]): boolean {
  if (!URL.canParse(endpoint)) return false;
  const { protocol, host } = new URL(endpoint);
  return protocol === 'https:' && hosts.some((one) => host === one || host.endsWith(`.${one}`));
}
