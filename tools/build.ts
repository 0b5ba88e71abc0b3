// Builds the site into dist/, but only when something it is made of has changed. With BOOK= a command
// works in a folder of its own, which goes when the command ends: several writers work at once.
import { execFile, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { readdir, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify, stripVTControlCharacters } from 'node:util';
import { chosenBook } from './one-book.ts';

export const root = new URL('..', import.meta.url).pathname;

/** The commands that this one runs share its folder. */
export const ownFolder = chosenBook && (process.env.OWN_FOLDER ??= makeOwnFolder());
export const siteDir = join(ownFolder ?? root, 'dist');

function makeOwnFolder(): string {
  const cache = join(root, 'node_modules/.cache');
  mkdirSync(cache, { recursive: true });
  const folder = mkdtempSync(join(cache, 'one-book-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  return folder;
}

const inputs = ['src', 'public', 'tools', 'astro.config.ts', 'package-lock.json', 'tsconfig.json'];

/** Settings that are printed into the pages, so a change of one needs a new build. */
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('PUBLIC_'))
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

/**
 * Says each wrong type in one line, and ends this process when there are any. With BOOK= only that
 * book's files are read: the kit's own errors are not its writer's.
 */
export async function checkTypes(): Promise<void> {
  const args = ['check', '--noSync', '--minimumSeverity', 'error'];
  if (ownFolder) {
    const tsconfig = join(ownFolder, 'tsconfig.json');
    const include = [join(root, 'src/books', chosenBook!)];
    const config = { extends: join(root, 'tsconfig.json'), include, exclude: [] };
    writeFileSync(tsconfig, JSON.stringify(config));
    args.push('--tsconfig', tsconfig);
  }
  try {
    await promisify(execFile)(command('astro'), args, { ...inRoot(), maxBuffer: Infinity });
  } catch (error) {
    const { stdout, message } = error as Error & { stdout: string };
    const said = stripVTControlCharacters(stdout || message);
    const errors = said.match(/^\S+:\d+:\d+ - error .*/gm);
    console.log(errors?.join('\n') ?? said);
    process.exit(1);
  }
}

const command = (name: string) => join(root, 'node_modules/.bin', name);
const inRoot = (env: NodeJS.ProcessEnv = {}) => ({
  cwd: root,
  env: { ...process.env, ASTRO_TELEMETRY_DISABLED: '1', ...env },
});

/** Runs one of the installed commands; ends this process with its code when it fails. */
export function run(name: string, args: string[], env?: NodeJS.ProcessEnv): void {
  const { status } = spawnSync(command(name), args, { ...inRoot(env), stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}
