// The device's two stores: `local` survives restarts, `session` lives as long as the tab.
// A store that is full, locked or switched off never stops a page: reads give nothing, writes
// report false, and the page goes on without memory.

export interface StoreWrite {
  key: string;
  /** The new text; null when the entry was removed. */
  value: string | null;
}

export interface DeviceStore {
  readText(key: string): string | null;
  /** True when the text is stored. */
  writeText(key: string, value: string): boolean;
  /** The parsed value; null when nothing is stored or the text is not JSON. */
  readJson<T = unknown>(key: string): T | null;
  writeJson(key: string, value: unknown): boolean;
  remove(...keys: string[]): void;
  keys(): string[];
  /** Hears every write that goes through this module. */
  onWrite(listener: (write: StoreWrite) => void): void;
}

function openStore(name: 'localStorage' | 'sessionStorage'): DeviceStore {
  const listeners: ((write: StoreWrite) => void)[] = [];

  const attempt = <T>(action: (store: Storage) => T, otherwise: T): T => {
    try {
      return action(globalThis[name]);
    } catch {
      return otherwise;
    }
  };

  const announce = (write: StoreWrite) => {
    for (const listener of listeners) listener(write);
  };

  const store: DeviceStore = {
    readText: (key) => attempt((area) => area.getItem(key), null),
    writeText(key, value) {
      const stored = attempt((area) => {
        area.setItem(key, value);
        return true;
      }, false);
      if (stored) announce({ key, value });
      return stored;
    },
    readJson<T>(key: string): T | null {
      const text = store.readText(key);
      if (!text) return null;
      try {
        return JSON.parse(text) as T;
      } catch {
        return null;
      }
    },
    writeJson: (key, value) => store.writeText(key, JSON.stringify(value)),
    remove(...keys) {
      for (const key of keys) {
        if (store.readText(key) === null) continue;
        attempt((area) => area.removeItem(key), undefined);
        announce({ key, value: null });
      }
    },
    keys: () =>
      attempt(
        (area) => Array.from({ length: area.length }, (_, i) => area.key(i) ?? '').filter(Boolean),
        [],
      ),
    onWrite: (listener) => void listeners.push(listener),
  };
  return store;
}

export const local = openStore('localStorage');
export const session = openStore('sessionStorage');
