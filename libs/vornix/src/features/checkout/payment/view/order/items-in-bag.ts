import { t } from "vornix/foundation/texts";

const itemWord = (count = 0) => (count > 1 ? "items" : "item");

/** "3 items" */
export const countedItems = (count = 0) => `${count} ${itemWord(count)}`;

/** "3 items in Bag" */
export const itemsInBag = (count?: number) =>
  `${countedItems(count)} ${t("text.checkout_order_info_banner_in_bag", "in Bag")}`;
