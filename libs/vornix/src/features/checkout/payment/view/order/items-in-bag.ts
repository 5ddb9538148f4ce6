import type { Root } from "vornix/core/root";
import { t } from "vornix/foundation/texts";

const itemWord = (count = 0) => (count > 1 ? "items" : "item");

/** How many dishes the order holds. The session may still count those of an older one. */
export function dishesInBag({ checkout, user }: Root): number | undefined {
  const { commerceItems } = checkout?.cartOrder ?? {};
  return commerceItems
    ? commerceItems.reduce((count, { quantity }) => count + quantity, 0)
    : user.sessionDetails?.orderContext?.itemCount;
}

/** "3 items" */
export const countedItems = (count = 0) => `${count} ${itemWord(count)}`;

/** "3 items in Bag" */
export const itemsInBag = (count?: number) =>
  `${countedItems(count)} ${t("text.checkout_order_info_banner_in_bag", "in Bag")}`;
