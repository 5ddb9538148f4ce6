import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";

export const awaitedOrderKey = storageKeys.POS_TOKEN;

/** The awaited order is a placed one, stored for the geofence and the check-in. */
export interface AwaitedOrder {
  /** The order's token at the restaurant's till. */
  checkReference?: string;
  orderId?: string;
  email?: string;
  /** "true" if the restaurant is known to offer curbside pickup. */
  curbsideEnabled?: string;
}

const isOrder = (value: unknown): value is AwaitedOrder =>
  typeof value === "object" && value !== null;

export async function readAwaitedOrder(platformUtil: PlatformUtil) {
  const [, text] = await handle(platformUtil.getFromLocalStorage(awaitedOrderKey));
  return readJson(text, isOrder);
}
