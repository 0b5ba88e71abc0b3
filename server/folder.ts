// A folder of data belongs to one running server: two that write into it would destroy it.
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Something about the data that only the person who starts the server can mend. */
export class FolderProblem extends Error {}

/** Ends this process with that message alone; a stack would hide what to do. */
export function endPlainly(error: unknown): never {
  if (!(error instanceof FolderProblem)) throw error;
  console.error(`\n${error.message}\n`);
  process.exit(1);
}

/** Makes the folder this process's own. Gives the way to let go of it; a killed process needs none. */
export function claimFolder(folder: string): () => void {
  mkdirSync(folder, { recursive: true });
  const note = join(folder, 'server.pid');
  const release = () => rmSync(note, { force: true });
  try {
    writeFileSync(note, String(process.pid), { flag: 'wx' });
  } catch {
    const holder = Number(readFileSync(note, 'utf8'));
    if (isRunning(holder)) {
      throw new FolderProblem(
        `Another server (process ${holder}) uses the data in ${folder}. End it, or give this one a folder of its own with DATA_DIR.`,
      );
    }
    release();
    return claimFolder(folder);
  }
  return release;
}

function isRunning(id: number): boolean {
  if (id === process.pid) return false;
  try {
    process.kill(id, 0);
    return true;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM';
  }
}
