import type { CookieJar } from "../cookie-jar";
import type { SecureStore, TextStore } from "../storage";

/** Opens a store with a key prefix, because the browser has a single store for each origin. */
export const openTextStore = (name: string, storage = localStorage): TextStore => {
  const prefix = `${name}:`;
  return {
    get: async (key) => storage.getItem(prefix + key),
    save: async (key, text) => storage.setItem(prefix + key, text),
    remove: async (keys) => {
      for (const key of keys) storage.removeItem(prefix + key);
    },
    keys: async () =>
      Object.keys(storage)
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
  };
};

/** Not secure: any script on the page can read the texts. */
export function openSecureStore(name: string): SecureStore {
  const { get, save, remove } = openTextStore(name);
  return { get, save, remove: (key) => remove([key]), isAvailable: async () => true };
}

const readCookies = async () =>
  document.cookie
    .split("; ")
    .filter(Boolean)
    .map((pair) => {
      const [name, ...value] = pair.split("=");
      return { name, value: value.join("=") };
    });

const clear = async (name: string) => {
  // biome-ignore lint/suspicious/noDocumentCookie: the newer interface needs a secure page
  document.cookie = `${name}=; path=/; max-age=0`;
  return true;
};

const clearAll = async () => {
  for (const { name } of await readCookies()) await clear(name);
  return true;
};

/** The page's own cookies, because the services have the same origin. */
export const browserCookies: CookieJar = {
  get: readCookies,
  all: readCookies,
  async set(_url, { name, value }) {
    // biome-ignore lint/suspicious/noDocumentCookie: the newer interface needs a secure page
    document.cookie = `${name}=${value}; path=/; samesite=lax`;
    return true;
  },
  clear: (_url, name) => clear(name),
  clearAll,
  clearSession: clearAll,
  flush: async () => {},
};
