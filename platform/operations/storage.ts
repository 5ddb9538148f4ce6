import { Persistence } from "vornix/core/persistence/persistence";
import { keysForgottenAt } from "vornix/core/persistence/storage-keys";
import type { KeyValueStores } from "vornix/core/platform-util";
import type { Device } from "../device/device";
import type { TextStore } from "../device/storage";
import { logFailure } from "../log-failure";

/**
 * On a phone, the session store survives restarts. Keys meant for a single run are therefore kept
 * in memory only, also on the web site.
 */
function withMemory(store: TextStore, names = keysForgottenAt("start")): TextStore {
  const texts = new Map<string, string>();
  const isOfRun = (key: string) => names.includes(key);
  return {
    get: async (key) => (isOfRun(key) ? (texts.get(key) ?? null) : store.get(key)),
    save: async (key, text) => {
      if (isOfRun(key)) texts.set(key, text);
      else await store.save(key, text);
    },
    remove: (keys) => {
      for (const key of keys) texts.delete(key);
      return store.remove(keys);
    },
    keys: async () => [...texts.keys(), ...(await store.keys())],
  };
}

/** The platform bridge's key-value stores. */
export function storage(device: Device): KeyValueStores {
  const { local, secure, oldKeychain } = device;
  const session = withMemory(device.session);
  const kept = { local: openStore(local), session: openStore(session) };
  device.beforeLeaving?.(() => {
    kept.local.models.flush();
    kept.session.models.flush();
  });

  return {
    saveInLocalStorage: local.save,
    getFromLocalStorage: kept.local.get,
    removeFromLocalStorage: (key) => kept.local.clear([key]),
    clearLocalStorage: kept.local.clear,
    multiGetFromLocalStorage: kept.local.multiGet,
    getLocalStorageKeys: local.keys,
    hydrateUsingLocalStorage: (...model) => kept.local.models.hydrate(...model),

    saveInSessionStorage: session.save,
    getFromSessionStorage: kept.session.get,
    removeFromSessionStorage: (key) => kept.session.clear([key]),
    clearSessionStorage: kept.session.clear,
    multiGetFromSessionStorage: kept.session.multiGet,
    getSessionStorageKeys: session.keys,
    hydrateUsingSessionStorage: (...model) => kept.session.models.hydrate(...model),

    async releasePersisted(key, model) {
      const { local, session } = kept;
      await Promise.all([local.models.release(key, model), session.models.release(key, model)]);
    },

    saveInSecureStore: secure.save,
    getFromSecureStore: (key) => secure.get(key).catch(() => null),
    deleteFromSecureStore: secure.remove,
    isSecureStoreAvailable: secure.isAvailable,

    getFromOldKeyChain: oldKeychain.get,
  };
}

/** Operations that the local and the session store share. An empty text counts as missing. */
function openStore(store: TextStore) {
  const get = async (key: string) => (await store.get(key)) || null;
  const models = new Persistence({ get, save: store.save }, (failure) =>
    logFailure("A model was not saved:", failure),
  );
  return {
    get,
    models,
    multiGet: (keys: string[]) =>
      Promise.all(keys.map(async (key): Promise<[string, string | null]> => [key, await get(key)])),
    async clear(keys?: string[]) {
      models.cancelWrites(keys);
      await store.remove(keys?.length ? keys : await store.keys());
    },
  };
}
