import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import type { PlatformUtil } from "../platform-util";
import { storageKeys } from "./storage-keys";

interface Kept {
  account: string;
  value: unknown;
}

const isKept = (value: unknown): value is Kept => typeof (value as Kept).account === "string";

/** A phone that can't read has kept nothing. */
const readText = async (platform: PlatformUtil, name: string) =>
  (await handle(platform.getFromLocalStorage(name)))[1];

/** The account whose guest has signed in last. */
export const readAccount = (platform: PlatformUtil) =>
  readText(platform, storageKeys.AZURE_AUTH_USER_ID);

/**
 * What the services say of an account, kept on the phone for quicker starts: nobody else who signs
 * in on it gets to see that. Open the record before asking the services, since another guest may
 * have signed in by the time of the answer.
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
