// Runs before every command, on whatever Node.js the machine has (so plain JavaScript):
// installs the packages when those that are there aren't those of the lock file.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const packagesIn = (lock) =>
  existsSync(root + lock) ? JSON.parse(readFileSync(root + lock, 'utf8')).packages : {};

// npm notes here what it has installed. Packages for other machines are optional.
const installed = packagesIn('node_modules/.package-lock.json');
const stale = Object.entries(packagesIn('package-lock.json')).some(
  ([path, { version, optional }]) =>
    path && installed[path]?.version !== version && (installed[path] || !optional),
);

if (stale) {
  console.log('Installing packages…');
  execSync('npm ci --no-fund --no-audit --loglevel=error', { cwd: root, stdio: 'inherit' });
}
