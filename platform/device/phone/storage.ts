import AsyncStorage from "@react-native-async-storage/async-storage";
import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  isAvailableAsync,
  setItemAsync,
} from "expo-secure-store";
import type { SecureStore, TextStore } from "../storage";

/** Opens a store with a key prefix, because `AsyncStorage` is a single store. */
export function openTextStore(name: string): TextStore {
  const prefix = `${name}:`;
  return {
    get: (key) => AsyncStorage.getItem(prefix + key),
    save: (key, text) => AsyncStorage.setItem(prefix + key, text),
    remove: (keys) => AsyncStorage.multiRemove(keys.map((key) => prefix + key)),
    async keys() {
      const all = await AsyncStorage.getAllKeys();
      return all.filter((key) => key.startsWith(prefix)).map((key) => key.slice(prefix.length));
    },
  };
}

/**
 * Keeps texts readable while the phone is locked, because an arrival at the restaurant may wake the
 * app then.
 */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStore: SecureStore = {
  get: (key) => getItemAsync(key, options),
  save: (key, text) => setItemAsync(key, text, options),
  remove: (key) => deleteItemAsync(key, options),
  isAvailable: isAvailableAsync,
};
