import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { askBeforePreOrder, beginPreOrder } from "../begin-pre-order";

/** What a link to the menu says of the table. Some pages know the restaurant by its long id only. */
type Link = Partial<Record<"restaurantNum" | "restID" | "visitId" | "source" | "kind", string>>;

async function numberOf(restaurantId?: string) {
  const [, restaurants] = await handle(ApiServices.Restaurant.getAllRestaurants());
  return restaurants?.find(({ atgRestaurantId }) => atgRestaurantId === restaurantId)
    ?.restaurantNumber;
}

/** Begins an order for a table, or goes on with it. */
export async function orderAhead(root: Root, link: Link) {
  const { restID, ...visit } = link;
  const openMenu = () => root.platformUtil.redirectToURL("/menu");
  const restaurantNum = link.restaurantNum || (await numberOf(restID));
  if (!restaurantNum) return openMenu();
  const begin = () => inBackground(beginPreOrder(root, { ...visit, restaurantNum }));
  askBeforePreOrder(root, begin, openMenu);
}
