import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";

/** What a link to the menu says of the table. Some pages know the restaurant by its long id only. */
type Link = Partial<Record<"restaurantNum" | "restID" | "visitId" | "source" | "kind", string>>;

async function numberOf(restaurantId?: string) {
  const [, restaurants] = await handle(ApiServices.Restaurant.getAllRestaurants());
  return restaurants?.find(({ atgRestaurantId }) => atgRestaurantId === restaurantId)
    ?.restaurantNumber;
}

/** Begins an order for a table, or goes on with it. */
export async function orderAhead({ dineInOrder, platformUtil }: Root, link: Link) {
  const { restaurantNum, restID, visitId, source, kind } = link;
  const number = restaurantNum || (await numberOf(restID));
  if (number) await dineInOrder?.initiateDineInOrder(number, visitId, source, kind);
  else platformUtil.redirectToURL("/menu");
}
