/*
 * Runs the menu model through its public setters and checks the decoded dishes and categories that
 * come out. One test connects the service layer to a sandbox and decodes the menu that it serves;
 * the others build small records with the helpers below. The decoded menu is a snapshot, so the
 * tests set the session, sold-out dishes and favorites first and the menu last, or decode again
 * afterwards. Computed lists such as the recommendations follow later changes by themselves.
 */
import { expect, it } from "vitest";
import { createInstance } from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { MenuCategoryRecord, MenuItemRecord } from "vornix/api/types/menu-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { createSandbox } from "../../../../../../sandbox/sandbox";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { MenuListModel } from "./menu-list-model";

const { TOGO_PICKUP, ORDER_AHEAD, TOGO_DELIVERY } = ORDER_TYPES;

/**
 * The cast lets a test give just the order type and the restaurant details that matter to it.
 */
const session = (orderTypeValue: number, restaurantDetails = {}) =>
  ({ orderContext: { orderTypeValue }, restaurantDetails }) as SessionDetails;

const dish = (changes: Partial<MenuItemRecord> = {}) =>
  ({ id: "dish", name: "Dish", price: 5, formattedPrice: "$5.00", ...changes }) as MenuItemRecord;

/**
 * The slug is the name in lower case with its spaces kept, so "Happy Hour" becomes "happy hour"
 * and not "happy-hour".
 */
const category = (name: string, changes: Partial<MenuCategoryRecord> = {}) =>
  ({ name, slug: name.toLowerCase(), ...changes }) as MenuCategoryRecord;

/**
 * Creates a model without a session or a chosen restaurant. Dishes marked "TOGO_ONLY" are then
 * kept and "DINEIN_ONLY" ones dropped, until a test sets another order type.
 */
function openModel(configs: Record<string, string> = {}, conceptCode = "PQ") {
  const model = new MenuListModel(createMemoryPlatform().platform);
  const concept = { conceptCode, conceptCodeDesc: "" };
  model.setAppAttributesData({
    currentConceptCode: conceptCode,
    concept,
    configs,
    indicatorsMap: {},
  } satisfies AppAttributes);
  return model;
}

/** Sets a menu with a single dish, and returns that dish as decoded by the model. */
function decode(model: MenuListModel, changes: Partial<MenuItemRecord>) {
  // Replaces the whole menu, which also makes the model decode with whatever was set before this
  // call. A test can therefore change a setting and call this again to see the effect.
  model.setMenuDetailData({ subCategories: [category("Mains", { menu: [dish(changes)] })] });
  return model.menulistItems[0];
}

it("decodes a restaurant's menu for the current order", async () => {
  const services = createInstance();
  createSandbox({ now: "2026-05-01T16:00:00Z" }).connect().attach(services);
  const model = new MenuListModel(createMemoryPlatform().platform);
  model.setAppAttributesData(await services.Common.getAppAttributes());
  model.setReturantId(1001);
  model.setSessionDetails(session(TOGO_PICKUP, { isWineAllowedForToGo: true }));
  // Sold-out dishes and the pickup time have to be in place before the menu is set, because their
  // setters don't decode the menu again.
  model.setUnavailableItemsData(await services.Menu.get86edItemIds(1001));
  // A Friday evening.
  model.setPickupTimeData({ startTimeInMs: new Date(2026, 4, 1, 18).getTime() });
  // This call decodes the menu, so it comes after the other setters.
  model.setMenuDetailData(await services.Menu.getMenu({ restaurantNum: 1001 }));

  const find = (code: string) => model.menulistItems.find(({ id }) => id === dishId(code));
  expect(find("minestrone")).toMatchObject({
    displayPrice: "$6.99",
    calorieCount: "110 ",
    isUnavailable: false,
    slug: `soups/${dishId("minestrone")}`,
    breadCrumbSlug: "soups-salads/soups",
  });
  expect(find("calamari")?.indicators.topIndicators?.tooltipText).toBe("GUEST FAVORITE");
  expect(find("lobster-bisque")).toMatchObject({ isUnavailable: true, isNew: true });
  expect(find("seafood-paella")).toMatchObject({
    isUnavailable: true,
    isAdvanceOrderingProduct: true,
  });
  // The lunch category stays in the menu for a pickup at 18:00, but its first dish is marked as
  // unavailable.
  expect(model.categories.find(({ slug }) => slug === "lunch")?.items[0].isUnavailable).toBe(true);
  expect(model.defaultCategoryCode).toBe(model.categories[0].slug);
});

it("leaves out dishes that aren't offered for the order's type", () => {
  const model = openModel();
  const menu = [
    dish({ id: "any" }),
    dish({ id: "bar", applicableOrderTypes: "DINEIN_ONLY" }),
    dish({ id: "bag", applicableOrderTypes: "TOGO_ONLY" }),
    dish({ id: "tray", isBulkItem: true }),
  ];
  // The same four dishes are placed both in a category and in its child, to show that each place
  // gives entries of its own.
  const soups = category("Soups and Salads", { menu, menucategories: [category("Hot", { menu })] });
  const happyHour = category("Happy Hour", { menu: menu.slice(1, 2) });
  const starters = category("Starters", { menucategories: [soups] });
  model.setMenuDetailData({ subCategories: [starters, happyHour] });
  // "Happy Hour" holds just the dine-in dish, so nothing of it is left for this order and the
  // category disappears.
  expect(model.categories.map(({ name }) => name)).toEqual(["Starters"]);
  // The count is 4 although one of the four dishes is left out of the decoded items.
  expect(model.categories[0].subCategories[0]).toMatchObject({
    code: "soups and salads",
    slug: "Soups-and Salads",
    itemCount: 4,
  });
  expect(model.menulistItems.map(({ id }) => id)).toEqual("any bag tray any bag tray".split(" "));
  model.setSessionDetails(session(ORDER_AHEAD));
  // The new session alone leaves the categories as they were; this call applies it. "bag" and
  // "tray" then drop out, "bar" appears, and the happy hour returns with the last "bar".
  model.updateMenuItemsAvailabity();
  expect(model.menulistItems.map(({ id }) => id)).toEqual("any bar any bar bar".split(" "));
  model.setMenuDetailData(null);
  expect(model.menuListData).toEqual({ categories: [] });
});

// Each row holds a label, the order type, the restaurant's details, the dish's fields and the
// expected decoded fields. The decoded isBeverageItem isn't a copy of the record's flag: a soda
// has it set to false for pickup, and for an order ahead only if the restaurant allows that.
// Alcohol keeps it true even then.
it.each<[string, number, object, Partial<MenuItemRecord>, object]>([
  ["beer", TOGO_DELIVERY, {}, { isAlcohol: true }, { isAlcohol: true, isUnavailable: true }],
  ["beer", TOGO_PICKUP, {}, { isAlcohol: true }, { isAlcohol: true, isUnavailable: false }],
  ["a soda", TOGO_PICKUP, {}, { isBeverageItem: true }, { isBeverageItem: false }],
  ["a soda", ORDER_AHEAD, {}, { isBeverageItem: true }, { isBeverageItem: true }],
  [
    "a soda that may be ordered ahead",
    ORDER_AHEAD,
    { enableNABOrderAhead: true },
    { isBeverageItem: true },
    { isBeverageItem: false },
  ],
  [
    "wine if only sodas may be ordered ahead",
    ORDER_AHEAD,
    { enableNABOrderAhead: true },
    { isBeverageItem: true, isAlcohol: true },
    { isBeverageItem: true },
  ],
])("decides whether %s can be part of an order of type %i", (_, type, restaurant, item, shown) => {
  const model = openModel();
  // The session comes before decode, which reads the order type and the restaurant at the moment
  // it sets the menu.
  model.setSessionDetails(session(type, restaurant));
  expect(decode(model, item)).toMatchObject(shown);
});

it("hides prices of zero, and all prices until a restaurant is chosen", () => {
  const model = openModel({
    defaultMenuRestaurantNum: "1001",
    enableDefaultMenu: "true",
    hidePricingForDefaultMenu: "true",
  });
  // No restaurant number has been set yet, so the three settings together hide the price of a dish
  // that costs 5.
  expect(decode(model, {})).toMatchObject({ displayPrice: "", isPriceHidden: true });
  model.setReturantId("1001");
  expect(decode(model, {}).displayPrice).toBe("$5.00");
  // 0.004 isn't zero, but it would be written as "0.00" with two decimals, so it counts as no
  // price. The record's formattedPrice of "$5.00" doesn't bring it back.
  expect(decode(model, { price: 0.004 }).displayPrice).toBe("");
});

it("uses the brand's picture for dishes without one", () => {
  const pictures = { mediaRoot_stoneimage_url: "stone", mediaRoot_menulistingimage_url: "list" };
  // The record's type doesn't allow null, hence the cast. Null asks for the brand's picture,
  // whereas a missing field doesn't, as the last expectation shows.
  const none = { imageURL: null as unknown as undefined };
  expect(decode(openModel(pictures), none).imageUrl).toBe("stone");
  expect(decode(openModel(pictures, "DZ"), none).imageUrl).toBe("list");
  expect(decode(openModel(pictures), { imageURL: " a.png " }).imageUrl).toBe("a.png");
  expect(decode(openModel(pictures), {}).imageUrl).toBeUndefined();
});

it("recommends only available dishes, in the given order and up to the number in the settings", () => {
  const model = openModel({
    enableMenuItemsSmartRec: "true",
    menuBrowseSmartRecThreshold: "2",
    shoppingCartSmartRecThreshold: "many",
  });
  // Of these five, "gone" is sold out and "unknown" isn't in the menu. That leaves d, b and a, and
  // the limit of 2 cuts the list to d and b.
  const list = ["d", "gone", "unknown", "b", "a"].map((id) => ({ id }));
  model.setRecommendationData(list);
  model.setCheckoutSmartRecommendationList(list);
  model.setFrequentlyOrderItemData({ productList: ["a", "gone"] });
  model.setFavorites([{ productId: "a" }]);
  // Adds to the favorites set above instead of replacing them, so both a and b are marked.
  model.setFavorite({ productId: "b" });
  model.setUnavailableItemsData({ productsMap: { gone: true }, modifiersMap: {} });
  const menu = ["a", "b", "c", "d", "gone"].map((id) => dish({ id }));
  model.setMenuDetailData({ subCategories: [category("Mains", { menu })] });

  const ids = (items: { id: string }[]) => items.map(({ id }) => id).join();
  expect(ids(model.recommendations)).toBe("d,b");
  // "many" isn't a number, so the limit falls back to 0 and the list is empty.
  expect(ids(model.checkoutsmartrecommendations)).toBe("");
  expect(ids(model.frequentlyOrderedItems)).toBe("a");
  // Follows the menu's order, not the list's, and includes the sold-out dish: being suggested
  // doesn't depend on being available.
  expect(ids(model.menulistItems.filter(({ isSuggested }) => isSuggested))).toBe("a,b,d,gone");
  expect(ids(model.menulistItems.filter(({ isFavourite }) => isFavourite))).toBe("a,b");
  // On this route another setting gives the limit. It is absent here and counts as 0. No new
  // decoding is needed, since the list is computed.
  model.setRoute("recommendations");
  expect(model.recommendations).toEqual([]);
});

it("opens at the brand's default category, or else at the first one", () => {
  const model = openModel({}, "DZ");
  model.setSessionDetails(session(ORDER_AHEAD));
  const [soups, appetizers] = [category("Soups"), category("Appetizers")];
  model.setMenuDetailData({ subCategories: [soups, appetizers] });
  // Appetizers come second in the menu, so this shows that the brand's choice wins over the first
  // category as long as the menu contains it.
  expect(model.defaultCategoryCode).toBe("appetizers");
  model.setMenuDetailData({ subCategories: [soups] });
  expect(model.defaultCategoryCode).toBe("soups");
});

it("uses the session's order type unless setOrderTypeValue has set another one than pickup", () => {
  const model = openModel();
  model.setSessionDetails(session(TOGO_DELIVERY));
  // Pickup doesn't override the session, so the order remains a delivery. The order type set
  // further down does override it.
  model.setOrderTypeValue(TOGO_PICKUP);
  expect(model.isTogoDeliveryOrder).toBe(true);
  model.setOrderTypeValue(ORDER_AHEAD);
  expect(model.isDineinOrder).toBe(true);
});

it("treats the hint about guest picks as viewed until the stored flag has loaded", async () => {
  const { platform } = createMemoryPlatform();
  const model = new MenuListModel(platform);
  expect(model.isRecommendationAlreadyViewed).toBe(true);
  // Nothing has been stored yet, and a missing flag reads as false once loading is done.
  await model.getIsRecommendationAlreadyViewed();
  expect(model.isRecommendationAlreadyViewed).toBe(false);
  model.setIsRecommendationAlreadyViewed(true);
  // A second model on the same platform starts at true again, so it has to load the flag that the
  // first one saved.
  const next = new MenuListModel(platform);
  await next.getIsRecommendationAlreadyViewed();
  expect(next.isRecommendationAlreadyViewed).toBe(true);
});
