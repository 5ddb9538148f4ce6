import { createInstance } from "vornix/api/api-services";
import { categoryRecord } from "../../sandbox/domains/menu-records";
import { brands } from "../../sandbox/world/brands";
import { catalogueOf } from "../../sandbox/world/menu/catalogue";
import { localTime, restaurantsOf } from "../../sandbox/world/restaurants";

const wanted = 300;

/**
 * Returns a menu of the sandbox as the app decodes it. Repeats some dishes to make the menu longer.
 */
export async function longMenu() {
  const [restaurant] = restaurantsOf("PQ");
  const table = { now: localTime(restaurant, Date.now()), origin: "", warnsOfSodium: false };
  const categories = catalogueOf(brands.PQ).categories.map((one) => categoryRecord(one, table));
  const count = JSON.stringify(categories).match(/"isSimpleProduct"/g)?.length ?? 0;
  const [first] = categories;
  const more = (first.products ?? []).slice(0, Math.max(wanted - count, 0));
  first.products?.push(...more.map((dish) => ({ ...dish, id: `${dish.id} again` })));
  return createInstance().Menu.processMenuAPIResponse({ categories });
}
