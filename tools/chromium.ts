// Finds a Chromium for the page tests: from the setting CHROMIUM, else on PATH, else installs one.
import { execFileSync, execSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome'];

/**
 * The order of PATH counts before the order of names: a google-chrome in an earlier folder wins
 * over a chromium in a later one.
 */
function onPath(): string | undefined {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const file = join(folder, name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {
        // not in this folder
      }
    }
  }
  return undefined;
}

export async function findChromium(): Promise<string> {
  // The setting is returned as it stands; only a file from PATH has been tested for being
  // executable.
  const chosen = process.env.CHROMIUM ?? onPath();
  if (chosen) return chosen;

  // Windows has no getuid, hence the optional call. apt-get needs root.
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    console.log('Installing Chromium for the page tests…');
    execSync('apt-get update -qq && apt-get install -y -qq chromium', {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
    const installed = onPath();
    if (installed) return installed;
  }

  const { chromium } = await import('playwright-core');
  // executablePath says where Playwright's own download belongs, whether or not it is there yet.
  if (!existsSync(chromium.executablePath())) {
    const cli = new URL('../node_modules/playwright-core/cli.js', import.meta.url).pathname;
    execFileSync(process.execPath, [cli, 'install', 'chromium'], { stdio: 'inherit' });
  }
  return chromium.executablePath();
}
