import { bodyOf, type Call } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";
import { brands } from "../world/brands";
import { beers } from "../world/menu/beers";
import { catalogueOf, type Dish, dishId } from "../world/menu/catalogue";
import { findRestaurant, localTime, type Restaurant, restaurantsOf } from "../world/restaurants";
import { readTable } from "../world/table";
import type { World } from "../world/world";
import { categoryRecord, type MenuContext, productDetail } from "./menu-records";
import { signedIn } from "./signed-in-guest";

const menuOf = ({ session }: Call) => catalogueOf(brands[session.brand]);

/** Uses the restaurant in the request, or else the brand's first one. */
function contextOf(call: Call): MenuContext {
  const { restaurantNum } = call.query;
  const restaurant =
    findRestaurant(call.session.brand, restaurantNum) ?? restaurantsOf(call.session.brand)[0];
  return {
    now: localTime(restaurant, call.world.clock.now()),
    origin: call.origin,
    warnsOfSodium: restaurant.is("sodium warnings"),
  };
}

/** Dishes and options that every restaurant has sold out when the sandbox starts. */
const soldOutAtFirst = [
  "lobster-bisque",
  "first-side:asparagus",
  "starter.soup.soup-kind:sausage-kale",
];

/** Returns the codes of a restaurant's sold-out dishes and options. */
export function soldOutAt(world: World, restaurant: Restaurant) {
  let soldOut = world.soldOut.get(restaurant.number);
  if (!soldOut) {
    soldOut = new Set(soldOutAtFirst);
    world.soldOut.set(restaurant.number, soldOut);
  }
  return soldOut;
}

const soldOutItems = (call: Call, key: string | undefined) => {
  const restaurant = findRestaurant(call.session.brand, key);
  const soldOut = restaurant ? [...soldOutAt(call.world, restaurant)] : [];
  const isOption = (code: string) => code.includes(":");
  return {
    products: soldOut.filter((code) => !isOption(code)).map(dishId),
    skus: soldOut.filter(isOption),
  };
};

const favoriteRecord = (productId: string) => ({
  productId,
  giftListId: "favorites",
  giftItemId: `fav-${productId}`,
  giftListItemId: `fav-${productId}`,
});

/** Returns guest favorites and new dishes, without those in the request or the cart. */
function recommend(call: Call) {
  const cart = call.world.orders.get(call.session.orderId ?? "");
  const known = JSON.stringify([call.body, cart?.lines]);
  const wanted = ({ id, marks }: Dish) =>
    (marks.includes("GF") || marks.includes("NI")) && !known.includes(`"${id}"`);
  return {
    recommendations: {
      products: [...menuOf(call).dishes.values()]
        .filter(wanted)
        .slice(0, 16)
        .map(({ id }) => ({ id })),
    },
  };
}

function orderedOften(call: Call, guestId: string) {
  const counts = new Map<string, number>();
  for (const { placed, lines, guestId: owner, brand } of call.world.orders.values()) {
    if (!placed || owner !== guestId || brand !== call.session.brand) continue;
    for (const { productId, quantity } of lines) {
      counts.set(productId, (counts.get(productId) ?? 0) + quantity);
    }
  }
  return [...counts].sort(([, a], [, b]) => b - a).map(([id]) => id);
}

/** Writes Ambervale's prices without a dollar sign. */
function formatPrices<T>({ session }: Call, menu: T): T {
  if (session.brand !== "A38") return menu;
  return JSON.parse(JSON.stringify(menu), function (key, value) {
    return key === "formattedPrice" ? String(this.value) : value;
  });
}

export const menuRoutes: Routes = {
  "GET CATEGORY_MENU_ITEMS": (call) => {
    const context = contextOf(call);
    return formatPrices(call, {
      categories: menuOf(call).categories.map((category) => categoryRecord(category, context)),
    });
  },

  "GET MENU_ITEM_DETAILS": (call) => {
    const dish = menuOf(call).dishes.get(call.params.productId);
    if (!dish) return apiFailure(404, "MENU404", "This item is no longer on the menu.");
    return formatPrices(call, { product: productDetail(dish, contextOf(call)) });
  },

  "GET ITEM_86ED": (call) => ({
    statusMessage: "Success",
    "86editems": soldOutItems(call, call.query.restaurantNum),
  }),
  "GET MENU_DAY_PART_API": () => ({ successResponse: { productsDayPartInfo: [] } }),

  "POST RECOMMENDATION_LIST_API": recommend,
  "GET FREQUENTLY_ORDERED_ITEM": signedIn((call, guest) => ({
    productList: orderedOften(call, guest.id),
  })),

  "GET LIST_FAVORITES_API": signedIn((_, guest) => ({
    successResponse: { favorites: guest.favoriteProducts.map(favoriteRecord) },
  })),
  "POST SAVE_FAVORITES": signedIn((call, guest) => {
    const { productId = "" } = bodyOf<{ productId: string }>(call);
    guest.favoriteProducts = [...new Set([...guest.favoriteProducts, productId])];
    return { successResponse: { status: "success", ...favoriteRecord(productId) } };
  }),
  "POST REMOVE_FAVORITES": signedIn((call, guest) => {
    const { giftItemId } = bodyOf<{ giftItemId: string }>(call);
    guest.favoriteProducts = guest.favoriteProducts.filter((id) => `fav-${id}` !== giftItemId);
    return { successResponse: { status: "success" } };
  }),

  /** A partner's service has the beer menus. Returns the query for each restaurant's menu there. */
  "GET GET_BEER_MENU_WIDGET": ({ session: { brand } }) => ({
    resourceBundleData: Object.fromEntries(
      restaurantsOf(brand).map(({ number }) => [number, `location=${number}`]),
    ),
  }),
  "GET /API/Widget/GetMenus": () => ({
    data: { menus: [{ code: "beer", sections: beerSections }] },
  }),
};

const slug = (text: string) => text.toLowerCase().replace(/[^a-z0-9]+/g, "-");

const beerSections = Object.entries(beers).map(([header, table]) => ({
  digital_display_name: header,
  header,
  slug: slug(header),
  items: readTable(table).map(([title, style, abv, origin, description]) => ({
    id: slug(title),
    title,
    slug: slug(title),
    description,
    fields: { style, abv, origin },
  })),
}));
