// Builds the site into dist/, but only when something it is made of has changed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { readdir, stat } from 'node:fs/promises';
import { join } from 'node:path';

export const root = new URL('..', import.meta.url).pathname;
export const siteDir = join(root, 'dist');

const inputs = ['src', 'public', 'tools', 'astro.config.ts', 'package-lock.json', 'tsconfig.json'];

/** Settings that are printed into the pages, so a change of one needs a new build. */
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('PUBLIC_') || name === 'BOOK')
  .sort()
  .map(([name, value]) => `${name}=${value}`);

async function fingerprint(): Promise<string> {
  const hash = createHash('sha256').update(settings.join('\n'));
  const visit = async (path: string) => {
    const info = await stat(join(root, path));
    if (info.isDirectory()) {
      const names = (await readdir(join(root, path))).sort();
      for (const name of names) await visit(join(path, name));
    } else {
      hash.update(`${path}\0${info.size}\0${info.mtimeMs}\n`);
    }
  };
  for (const input of inputs.filter((path) => existsSync(join(root, path)))) await visit(input);
  return hash.digest('hex');
}

export async function buildSite(): Promise<void> {
  const stamp = join(siteDir, '.stamp');
  const current = await fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === current) return;
  console.log('Building the site…');
  run('astro', ['build', '--silent']);
  writeFileSync(stamp, current);
}

/** Runs one of the installed commands; ends this process with its code when it fails. */
export function run(command: string, args: string[], env: NodeJS.ProcessEnv = {}): void {
  const result = spawnSync(join(root, 'node_modules/.bin', command), args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ASTRO_TELEMETRY_DISABLED: '1', ...env },
  });
  if (result.status !== 0) process.exit(result.status ?? 1);
}
