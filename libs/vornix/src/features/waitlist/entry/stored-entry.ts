import type { WaitlistRestaurant } from "vornix/api/types/waitlist-types";
import { readAccount } from "vornix/core/persistence/account-record";
import { keysForgottenAt, storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { Root } from "vornix/core/root";
import { readJson } from "vornix/foundation/guards/read-json";

/*
 * The guest's entry as the phone keeps it from one start to the next. Other parts of the app read
 * these keys, too.
 */

export const hideWaitTimeKey = storageKeys.hideEstimatedWaitTimeInJWC;

/** The phone counts on an entry for three hours after the join. */
const lifetime = 3 * 60 * 60 * 1000;

export type Promotion = NonNullable<WaitlistRestaurant["promoInfo"]>;

const isRecord = (value: unknown): value is Promotion =>
  typeof value === "object" && value !== null;
const isId = (value: unknown): value is string | number =>
  typeof value === "string" || typeof value === "number";

export const readEntryId = (platform: PlatformUtil) =>
  platform.getFromLocalStorage(storageKeys.WAITLIST_ID);

/** Who joined: a guest without an account, the account that is signed in now, or another one. */
export type EntryOwner = "guest" | "account" | "other account";

export async function readOwner(platform: PlatformUtil): Promise<EntryOwner> {
  const owner = readJson(await platform.getFromLocalStorage(storageKeys.WAITLIST_ACCOUNT), isId);
  if (owner === null) return "guest";
  return owner === (await readAccount(platform)) ? "account" : "other account";
}

export const readPromotion = async (platform: PlatformUtil) =>
  readJson(await platform.getFromLocalStorage(storageKeys.WINE_WHILE_YOU_WAIT_INFO), isRecord) ??
  undefined;

/** When the phone stops counting on the entry; not a number when nobody knows. */
export async function readExpiry(platform: PlatformUtil) {
  const joinedAt = await platform.getFromLocalStorage(storageKeys.JOIN_WAITLIST_TIMESTAMP);
  return Number.parseInt(joinedAt ?? "", 10) + lifetime;
}

/** What has no value loses its key, or it would keep that of an earlier entry. */
export function saveRecord(platform: PlatformUtil, key: string, value: unknown) {
  return value === undefined
    ? platform.removeFromLocalStorage(key)
    : platform.saveInLocalStorage(key, JSON.stringify(value));
}

export async function forgetStoredEntry(platform: PlatformUtil) {
  await platform.clearLocalStorage(keysForgottenAt("waitlist"));
}

/**
 * After the guest has left the line by another way than the entry's own screens. Links may lead to
 * other visits than the entry's: then it stays.
 */
export async function forgetEntryOfVisit({ platformUtil, joinWaitlist }: Root, visitId: string) {
  const own = readJson(await platformUtil.getFromLocalStorage(storageKeys.VISIT_ID), isId);
  if (own !== null && String(own) !== visitId) return;
  await platformUtil.removeFromLocalStorage(storageKeys.VISIT_ID);
  await (joinWaitlist?.resetAndClearLocalStorageWLValues() ?? forgetStoredEntry(platformUtil));
}
