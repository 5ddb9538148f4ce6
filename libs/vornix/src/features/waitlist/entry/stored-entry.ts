import type { WaitlistRestaurant } from "vornix/api/types/waitlist-types";
import { readAccount } from "vornix/core/persistence/account-record";
import { keysForgottenAt, storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { Root } from "vornix/core/root";
import { readJson } from "vornix/foundation/guards/read-json";

export const hideWaitTimeKey = storageKeys.hideEstimatedWaitTimeInJWC;

/** An entry expires three hours after the guest has joined. */
const lifetime = 3 * 60 * 60 * 1000;

export type Promotion = NonNullable<WaitlistRestaurant["promoInfo"]>;

const isRecord = (value: unknown): value is Promotion =>
  typeof value === "object" && value !== null;
const isId = (value: unknown): value is string | number =>
  typeof value === "string" || typeof value === "number";

export const readEntryId = (platform: PlatformUtil) =>
  platform.getFromLocalStorage(storageKeys.WAITLIST_ID);

/** Whether the guest has joined without an account, with the current one, or with another one. */
export type EntryOwner = "guest" | "account" | "other account";

export async function readOwner(platform: PlatformUtil): Promise<EntryOwner> {
  const owner = readJson(await platform.getFromLocalStorage(storageKeys.WAITLIST_ACCOUNT), isId);
  if (owner === null) return "guest";
  return owner === (await readAccount(platform)) ? "account" : "other account";
}

export const readPromotion = async (platform: PlatformUtil) =>
  readJson(await platform.getFromLocalStorage(storageKeys.WINE_WHILE_YOU_WAIT_INFO), isRecord) ??
  undefined;

/** Returns when the stored entry expires, or NaN if the time of joining is unknown. */
export async function readExpiry(platform: PlatformUtil) {
  const joinedAt = await platform.getFromLocalStorage(storageKeys.JOIN_WAITLIST_TIMESTAMP);
  return Number.parseInt(joinedAt ?? "", 10) + lifetime;
}

/** Stores a value as JSON. `undefined` removes the key. */
export function saveRecord(platform: PlatformUtil, key: string, value: unknown) {
  return value === undefined
    ? platform.removeFromLocalStorage(key)
    : platform.saveInLocalStorage(key, JSON.stringify(value));
}

export async function forgetStoredEntry(platform: PlatformUtil) {
  await platform.clearLocalStorage(keysForgottenAt("waitlist"));
}

/**
 * Deletes the stored entry after `visitId` was cancelled, unless the entry belongs to another
 * visit.
 */
export async function forgetEntryOfVisit({ platformUtil, joinWaitlist }: Root, visitId: string) {
  const own = readJson(await platformUtil.getFromLocalStorage(storageKeys.VISIT_ID), isId);
  if (own !== null && String(own) !== visitId) return;
  await platformUtil.removeFromLocalStorage(storageKeys.VISIT_ID);
  await (joinWaitlist?.resetAndClearLocalStorageWLValues() ?? forgetStoredEntry(platformUtil));
}
