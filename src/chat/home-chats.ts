import type { HomeReader } from '../frame/home.ts';
import { onPeopleChange, readerOfDevice } from '../people/reader.ts';
import { getBackend } from '../platform/backend.ts';
import { local } from '../platform/store.ts';
import { startBell } from './bell/bell.ts';
import { startGuildRoom } from './guild/room.ts';

export async function startHomeChats(reader: HomeReader): Promise<void> {
  const client = await getBackend();
  if (!client) return;
  const endings = [startBell(client, reader), startGuildRoom(client, reader)];

  // Nothing of a reader's messages outlives her sign-out, in this tab or in another.
  const endIfGone = () => {
    if (readerOfDevice() !== reader.id) for (const end of endings.splice(0)) end();
  };
  onPeopleChange(endIfGone);
  local.onWrite(({ value }) => value === null && endIfGone());
  client.auth.onAuthStateChange(endIfGone);
}
