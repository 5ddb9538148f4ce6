import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import type { PlatformUtil } from "../platform-util";
import { storageKeys } from "./storage-keys";

interface Kept {
  account: string;
  value: unknown;
}

const isKept = (value: unknown): value is Kept => typeof (value as Kept).account === "string";

/** Treats unreadable storage as empty. */
const readText = async (platform: PlatformUtil, name: string) =>
  (await handle(platform.getFromLocalStorage(name)))[1];

/** Returns the account that signed in last. Signing out removes it. */
export const readAccount = (platform: PlatformUtil) =>
  readText(platform, storageKeys.AZURE_AUTH_USER_ID);

/**
 * Opens a stored record that only the same account can read. Open it before you request the data:
 * another guest may have signed in when the response arrives.
 */
export async function openAccountRecord(platform: PlatformUtil, key: string) {
  const account = await readAccount(platform);
  return {
    async read<Value>(isValue: (value: unknown) => value is Value): Promise<Value | null> {
      const kept = readJson(await readText(platform, key), isKept);
      if (!kept?.value || kept.account !== account) return null;
      return isValue(kept.value) ? kept.value : null;
    },
    async keep(value: unknown) {
      if (!account || account !== (await readAccount(platform))) return;
      await platform.saveInLocalStorage(key, JSON.stringify({ account, value }));
    },
  };
}
