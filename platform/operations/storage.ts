import { Persistence } from "vornix/core/persistence/persistence";
import type { KeyValueStores } from "vornix/core/platform-util";
import type { Device } from "../device/device";
import { logFailure } from "../log-failure";

/** Kept while the app is away, but meant for one run of it only. */
const keysOfOneRun = ["MENU_LIST", "MY_LOCATION"];

/** The app's four kinds of storage, and the models that are kept in two of them. */
export function storage(device: Device): KeyValueStores {
  const { local, session, secure, oldKeychain } = device;
  const lastRunForgotten = session
    .remove(keysOfOneRun)
    .catch((failure) => logFailure("The last run's menu could not be removed:", failure));

  const getFromLocalStorage = async (key: string) => local.get(key) || null;
  const saveInLocalStorage = async (key: string, text: string) => local.save(key, text);
  const getFromSessionStorage = async (key: string) => {
    await lastRunForgotten;
    return session.get(key);
  };
  const saveInSessionStorage = async (key: string, text: string) => {
    await lastRunForgotten;
    await session.save(key, text);
  };

  const reportLostWrite = (failure: unknown) => logFailure("A model was not saved:", failure);
  const localModels = new Persistence(
    { get: getFromLocalStorage, save: saveInLocalStorage },
    reportLostWrite,
  );
  const sessionModels = new Persistence(
    { get: getFromSessionStorage, save: saveInSessionStorage },
    reportLostWrite,
  );

  const clearLocalStorage = async (keys?: string[]) => {
    localModels.cancelWrites(keys);
    for (const key of keys?.length ? keys : local.keys()) local.remove(key);
  };
  const clearSessionStorage = async (keys?: string[]) => {
    sessionModels.cancelWrites(keys);
    await session.remove(keys?.length ? keys : await session.keys());
  };

  return {
    saveInLocalStorage,
    getFromLocalStorage,
    removeFromLocalStorage: (key) => clearLocalStorage([key]),
    clearLocalStorage,
    multiGetFromLocalStorage: async (keys) => keys.map((key) => [key, local.get(key) || null]),
    getLocalStorageKeys: async () => local.keys(),
    hydrateUsingLocalStorage: (key, model, initial) => localModels.hydrate(key, model, initial),

    saveInSessionStorage,
    getFromSessionStorage,
    removeFromSessionStorage: (key) => clearSessionStorage([key]),
    clearSessionStorage,
    multiGetFromSessionStorage: (keys) =>
      Promise.all(keys.map(async (key) => [key, await getFromSessionStorage(key)])),
    getSessionStorageKeys: () => session.keys(),
    hydrateUsingSessionStorage: (key, model, initial) => sessionModels.hydrate(key, model, initial),

    releasePersisted: async (key, model) => {
      await Promise.all([localModels.release(key, model), sessionModels.release(key, model)]);
    },

    saveInSecureStore: (key, text) => secure.save(key, text),
    getFromSecureStore: (key) => secure.get(key).catch(() => null),
    deleteFromSecureStore: (key) => secure.remove(key),
    isSecureStoreAvailable: () => secure.isAvailable(),

    getFromOldKeyChain: (key) => oldKeychain.get(key),
  };
}
