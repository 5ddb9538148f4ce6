import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import type { PlatformUtil } from "../platform-util";
import { storageKeys } from "./storage-keys";

export interface SentOrder {
  orderId: string;
  emailId?: string;
  /** The account that the order is of. */
  account?: string | null;
  /** Milliseconds. */
  sentAt: number;
  /** Its guest was told that it has failed, and most likely it has. */
  isRefused?: boolean;
}

const aDay = 86_400_000;

const isList = (value: unknown): value is SentOrder[] =>
  Array.isArray(value) && value.every((order) => Boolean(order?.orderId));

/** The orders that have gone out, and of which the guest hasn't heard yet, as the phone keeps them. */
export async function readSentOrders(platform: PlatformUtil): Promise<SentOrder[]> {
  const [, text] = await handle(platform.getFromLocalStorage(storageKeys.SENT_ORDERS));
  return readJson(text, isList) ?? [];
}

/** Nobody looks for an older one any more. */
export const isLookedFor = ({ sentAt }: SentOrder) => sentAt > Date.now() - aDay;
