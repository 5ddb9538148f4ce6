import { readJson } from "vornix/foundation/guards/read-json";
import type { PlatformUtil } from "../platform-util";
import { type StorageKey, storageKeys } from "./storage-keys";

const pickupPerson = ["_isPickingOrder", "_pickupPerson", "_pickupPersonMobile"];
const directions = ["_deliveryDriverInfo", "streetOfDriverInfo"];

/** Stored forms, and the fields to forget if an account has used the form. */
const forms: [StorageKey, fields: string[]][] = [
  [storageKeys.CHECKOUT_CONTACT_INFO, ["_fName", "_lName", "_emailId", "_phoneNumber"]],
  [storageKeys.CHECKOUT_PICKUP_INFO, ["_curbSideMobile", ...directions, ...pickupPerson]],
  [storageKeys.USER_JOINWAITLIST_DETAILS, ["_firstName", "_lastName", "_email", "_phoneNumber"]],
];

interface Form {
  /** True if the form has an account's data. Earlier versions of the app didn't store this. */
  isOfAccount?: boolean;
}

const isForm = (value: unknown): value is Form => typeof value === "object" && value !== null;

/** Removes an account's data from the stored forms. */
export async function forgetAccountInForms(platform: PlatformUtil) {
  for (const [key, fields] of forms) {
    const form = readJson(await platform.getFromLocalStorage(key), isForm) ?? {};
    const forgotten = form.isOfAccount === false ? [] : ["isOfAccount", ...fields];
    const kept = Object.entries(form).filter(([name]) => !forgotten.includes(name));
    // This also cancels a pending write.
    await platform.removeFromLocalStorage(key);
    if (kept.length) {
      await platform.saveInLocalStorage(key, JSON.stringify(Object.fromEntries(kept)));
    }
  }
}
