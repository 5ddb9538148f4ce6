import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";

/*
 * The restaurant that the courier's quote is for. The services keep the quote if the order moves to
 * another restaurant, and don't say which one it is for.
 */

export interface QuotedRestaurant {
  quoteId: string;
  restaurantNumber: string;
}

const key = storageKeys.QUOTED_RESTAURANT;

const isQuotedRestaurant = (value: unknown): value is QuotedRestaurant =>
  typeof (value as QuotedRestaurant | null)?.quoteId === "string";

export const saveQuotedRestaurant = (platformUtil: PlatformUtil, quoted: QuotedRestaurant) =>
  ignoreFailure(platformUtil.saveInLocalStorage(key, JSON.stringify(quoted)));

export async function loadQuotedRestaurant(platformUtil: PlatformUtil) {
  const [, text] = await handle(platformUtil.getFromLocalStorage(key));
  return readJson(text, isQuotedRestaurant);
}
