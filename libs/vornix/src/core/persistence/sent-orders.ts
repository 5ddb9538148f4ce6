import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import type { PlatformUtil } from "../platform-util";
import { storageKeys } from "./storage-keys";

export interface SentOrder {
  orderId: string;
  emailId?: string;
  /** The account that placed the order. */
  account?: string | null;
  /** When the order was sent, in milliseconds. */
  sentAt: number;
  isRefused?: boolean;
}

const aDay = 86_400_000;

const isList = (value: unknown): value is SentOrder[] =>
  Array.isArray(value) && value.every((order) => Boolean(order?.orderId));

/** Returns the sent orders that the device has stored. */
export async function readSentOrders(platform: PlatformUtil): Promise<SentOrder[]> {
  const [, text] = await handle(platform.getFromLocalStorage(storageKeys.SENT_ORDERS));
  return readJson(text, isList) ?? [];
}

/** Whether the order was sent less than a day ago. */
export const isLookedFor = ({ sentAt }: SentOrder) => sentAt > Date.now() - aDay;
