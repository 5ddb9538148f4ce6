import type { Root } from "vornix/core/root";
import { t } from "vornix/foundation/texts";

const itemWord = (count = 0) => (count > 1 ? "items" : "item");

/**
 * Counts the order's dishes. Uses the session's count, which may be outdated, until the order has
 * loaded.
 */
export function dishesInBag({ checkout, user }: Root): number | undefined {
  const { commerceItems } = checkout?.cartOrder ?? {};
  return commerceItems
    ? commerceItems.reduce((count, { quantity }) => count + quantity, 0)
    : user.sessionDetails?.orderContext?.itemCount;
}

/** For example "3 items". */
export const countedItems = (count = 0) => `${count} ${itemWord(count)}`;

/** For example "3 items in Bag". */
export const itemsInBag = (count?: number) =>
  `${countedItems(count)} ${t("text.checkout_order_info_banner_in_bag", "in Bag")}`;
