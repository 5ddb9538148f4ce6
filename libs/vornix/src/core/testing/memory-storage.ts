/*
 * Implements the phone's key-value storage on four maps that a test can fill and inspect directly.
 * The local and session maps each get a text store with its own `Persistence`, which loads and
 * saves models through the same `get` and `save`. The secure store and the old keychain work on
 * their maps without models. The caller owns the maps, so a second storage over the same
 * `StoredTexts` finds what the first has saved.
 */
import { Persistence } from "../persistence/persistence";
import type { KeyValueStores } from "../platform-util";

/** The texts that a phone in memory has stored. */
export class StoredTexts {
  readonly local = new Map<string, string>();
  readonly session = new Map<string, string>();
  readonly secure = new Map<string, string>();
  readonly oldKeychain = new Map<string, string>();
}

export function memoryStorage(texts: StoredTexts): KeyValueStores {
  const local = textStore(texts.local);
  const session = textStore(texts.session);
  return {
    saveInLocalStorage: local.save,
    getFromLocalStorage: local.get,
    removeFromLocalStorage: (key) => local.clear([key]),
    clearLocalStorage: local.clear,
    multiGetFromLocalStorage: local.pairs,
    getLocalStorageKeys: async () => [...texts.local.keys()],
    hydrateUsingLocalStorage: (key, model, initial) => local.models.hydrate(key, model, initial),

    saveInSessionStorage: session.save,
    getFromSessionStorage: session.get,
    removeFromSessionStorage: (key) => session.clear([key]),
    clearSessionStorage: session.clear,
    multiGetFromSessionStorage: session.pairs,
    getSessionStorageKeys: async () => [...texts.session.keys()],
    hydrateUsingSessionStorage: (key, model, initial) =>
      session.models.hydrate(key, model, initial),

    // The key doesn't tell which storage holds the model, so both are asked, one after the other.
    releasePersisted: async (key, model) => {
      await local.models.release(key, model);
      await session.models.release(key, model);
    },

    saveInSecureStore: async (key, text) => void texts.secure.set(key, text),
    // Returns an empty text as it is, whereas local and session storage turn it into null.
    getFromSecureStore: async (key) => texts.secure.get(key) ?? null,
    deleteFromSecureStore: async (key) => void texts.secure.delete(key),
    isSecureStoreAvailable: async () => true,
    getFromOldKeyChain: async (key) => texts.oldKeychain.get(key) ?? null,
  };
}

function textStore(texts: Map<string, string>) {
  // `||` makes an empty text look the same as a missing one.
  const get = async (key: string) => texts.get(key) || null;
  const save = async (key: string, text: string) => void texts.set(key, text);
  const models = new Persistence({ get, save });
  return {
    get,
    save,
    models,
    async clear(keys?: string[]) {
      // Has to come before the deletion: a model's write that ran afterwards would put the text
      // back.
      models.cancelWrites(keys);
      // Without keys, or with an empty list, this deletes all texts. A `Map` allows deletions
      // while its keys are iterated.
      for (const key of keys?.length ? keys : texts.keys()) texts.delete(key);
    },
    // Keeps the order of the keys and includes missing ones with null.
    pairs: async (keys: string[]) =>
      keys.map((key): [string, string | null] => [key, texts.get(key) || null]),
  };
}
