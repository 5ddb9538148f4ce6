/** The parts of the platform bridge that the cache uses. */
export interface CachePlatform {
  getFromLocalStorage(key: string): Promise<string | null>;
  saveInLocalStorage(key: string, text: string): Promise<void>;
  clearLocalStorage(keys: string[]): Promise<void>;
  getLocalStorageKeys(): Promise<string[]>;
  multiGetFromLocalStorage(keys: string[]): Promise<[string, string | null][]>;

  getFromSessionStorage(key: string): Promise<string | null>;
  saveInSessionStorage(key: string, text: string): Promise<void>;
  clearSessionStorage(keys: string[]): Promise<void>;
  getSessionStorageKeys(): Promise<string[]>;
  multiGetFromSessionStorage(keys: string[]): Promise<[string, string | null][]>;
}

/** Local storage or session storage, with the same methods for both. */
export interface CacheStorage {
  read(key: string): Promise<string | null>;
  save(key: string, text: string): Promise<void>;
  /** Needs at least one key, because the platform clears the whole store for an empty list. */
  remove(keys: [string, ...string[]]): Promise<void>;
  keys(): Promise<string[]>;
  readAll(keys: string[]): Promise<[string, string | null][]>;
}

export const cacheStorage = (platform: CachePlatform, kind: "local" | "session"): CacheStorage =>
  kind === "local"
    ? {
        read: (key) => platform.getFromLocalStorage(key),
        save: (key, text) => platform.saveInLocalStorage(key, text),
        remove: (keys) => platform.clearLocalStorage(keys),
        keys: () => platform.getLocalStorageKeys(),
        readAll: (keys) => platform.multiGetFromLocalStorage(keys),
      }
    : {
        read: (key) => platform.getFromSessionStorage(key),
        save: (key, text) => platform.saveInSessionStorage(key, text),
        remove: (keys) => platform.clearSessionStorage(keys),
        keys: () => platform.getSessionStorageKeys(),
        readAll: (keys) => platform.multiGetFromSessionStorage(keys),
      };
