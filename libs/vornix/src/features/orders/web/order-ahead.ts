import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { askBeforePreOrder, beginPreOrder } from "../begin-pre-order";

/**
 * The query of a link that starts a dine-in order. Some links have only the restaurant's long id
 * (`restID`).
 */
type Link = Partial<Record<"restaurantNum" | "restID" | "visitId" | "source" | "kind", string>>;

async function numberOf(restaurantId?: string) {
  const [, restaurants] = await handle(ApiServices.Restaurant.getAllRestaurants());
  return restaurants?.find(({ atgRestaurantId }) => atgRestaurantId === restaurantId)
    ?.restaurantNumber;
}

/**
 * Starts or continues a dine-in order. Opens the menu if the restaurant is unknown or the guest
 * declines.
 */
export async function orderAhead(root: Root, link: Link) {
  const { restID, ...visit } = link;
  const openMenu = () => root.platformUtil.redirectToURL("/menu");
  const restaurantNum = link.restaurantNum || (await numberOf(restID));
  if (!restaurantNum) return openMenu();
  const begin = () => inBackground(beginPreOrder(root, { ...visit, restaurantNum }));
  askBeforePreOrder(root, begin, openMenu);
}
