/*
 * Checks that pictureAddress rebuilds a stored picture's address on the configured host and turns
 * the other addresses tried here into an empty string.
 */
import { expect, test, vi } from 'vitest';

test('a picture is shown only from the school’s own store', async () => {
  vi.stubEnv('PUBLIC_SUPABASE_URL', 'https://escola.example');
  const { pictureAddress } = await import('./avatars.ts');
  const store = '/storage/v1/object/public/avatares';
  // The school may have moved since, and nobody else is asked.
  for (const host of ['https://escola.example', 'http://127.0.0.1:4321', 'https://outra.example']) {
    expect(pictureAddress(`${host}${store}/a-1.png?t=5`)).toBe(
      `https://escola.example${store}/a-1.png?t=5`,
    );
  }
  // The third fails because the pattern allows no slash after the folder, the fourth because no
  // file name follows it.
  for (const address of [
    null,
    'https://outra.example/a.png',
    `https://outra.example${store}/../../x.png`,
    `https://outra.example/?${store}/`,
    'data:image/png;base64,',
  ]) {
    expect(pictureAddress(address)).toBe('');
  }
});
