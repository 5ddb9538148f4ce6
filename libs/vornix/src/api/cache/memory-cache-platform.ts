import type { CachePlatform } from "./cache-storage";

/** Creates local and session storage in memory, for tests. */
export function createMemoryCachePlatform() {
  const local = new Map<string, string>();
  const session = new Map<string, string>();
  const clear = async (store: Map<string, string>, keys: string[]) => {
    if (keys.length === 0) store.clear();
    for (const key of keys) store.delete(key);
  };
  const platform: CachePlatform = {
    getFromLocalStorage: async (key) => local.get(key) ?? null,
    saveInLocalStorage: async (key, text) => void local.set(key, text),
    clearLocalStorage: (keys) => clear(local, keys),
    getLocalStorageKeys: async () => [...local.keys()],
    multiGetFromLocalStorage: async (keys) => keys.map((key) => [key, local.get(key) ?? null]),
    getFromSessionStorage: async (key) => session.get(key) ?? null,
    saveInSessionStorage: async (key, text) => void session.set(key, text),
    clearSessionStorage: (keys) => clear(session, keys),
    getSessionStorageKeys: async () => [...session.keys()],
    multiGetFromSessionStorage: async (keys) => keys.map((key) => [key, session.get(key) ?? null]),
  };
  return { platform, local, session };
}
