// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the app's texts contain such placeholders
import { expect, test } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { PlatformType } from "vornix/foundation/platform-type";
import { createMemoryPlatform } from "../testing/memory-platform";
import { AnalyticsModel } from "./analytics-model";

/**
 * The events array belongs to the platform and collects what the model sends. The concept code has
 * to be set because some events start their texts with it in lower case, as in
 * "pq|recommendation|add".
 */
function newModel(replaced = {}) {
  const { platform, events } = createMemoryPlatform(replaced);
  const model = new AnalyticsModel(platform);
  model.setAppAttributes({ concept: { conceptCode: "PQ" } } as AppAttributes);
  return { model, events };
}

// A row holds a title, the call, and the kind, name and data of the event it must send. Some rows
// cover conversions: restaurant 0 becomes null, 4 guests become "4", and a logo without a known
// brand is sent unchanged.
test.each<[string, (model: AnalyticsModel) => void, string, string, object]>([
  [
    "a page",
    (model) => model.dispatchPageViewEvent("Menu Listing"),
    "AnalyticsEvent",
    "PageView",
    { pageName: "Menu Listing" },
  ],
  [
    "the data that a caller made",
    (model) => model.dispatchMenuBrowseEvent({ "&&events": "event163=1" }),
    "AnalyticsEvent",
    "MenuBrowse",
    { "&&events": "event163=1" },
  ],
  ["a purchase", (model) => model.dispatchPurchase(), "AnalyticsTransaction", "Purchase", {}],
  [
    "a press",
    (model) => model.dispatchTrackableEventForApp("recommendation|add"),
    "AnalyticsEvent",
    "generalClick",
    { dataLinkInfo: "pq|recommendation|add" },
  ],
  [
    "the choice of delivery",
    (model) => model.dispatchDeliveryModalSelection("pickup"),
    "AnalyticsEvent",
    "generalClick",
    { cta: "pq|menu|togo delivery modal|pickup cta" },
  ],
  [
    "a position",
    (model) => model.dispatchLocationSearchModalEvent({ latitude: 28.5, longitude: -81.4 }),
    "AnalyticsEvent",
    "LocationSearchModal",
    { coordinates: "28.5, -81.4" },
  ],
  [
    "an account without a restaurant",
    (model) => model.dispatchOrderConfirmationAccCreat("32801", "FL", "US", "1990"),
    "AnalyticsForm",
    "CreateAccountComplete",
    { zipCode: "32801", state: "FL", country: "US", birthYear: "1990", hasAddress: "false" },
  ],
  [
    "clubs by their brands",
    (model) => model.processEClubEvent(["general-mallow-logo", "general-PQ-logo"], "APP"),
    "AnalyticsForm",
    "eClubOptinComplete",
    { brands: ["MQ", "general-PQ-logo"], signupChannel: "APP" },
  ],
  [
    "all that a dialog says",
    (model) => {
      // The expected text "First, Ann, now" shows three steps: tags are removed, the placeholder
      // is filled from the values, and the parts are joined with commas.
      const html = "<b>now</b>";
      const values = { name: "Ann" };
      model.dispatchPopupAppearedEvent("Done", "", 1003, ["First"], "<i>${name}</i>", html, values);
    },
    "AnalyticsEvent",
    "ModalPageview",
    { modalName: "Done", modaltext: "First, Ann, now", restNum: 1003 },
  ],
  [
    "a reservation without a restaurant",
    (model) => model.dispatchReservationTimeNotAvailable(0, "7:00 PM", "07/31/2027", 4, "u1"),
    "AnalyticsEvent",
    "ReservationTimeNotAvailable",
    {
      reservationLocation: null,
      reservationTime: "7:00 PM",
      reservationDate: "07/31/2027",
      reservationGuests: "4",
      userProfileId: "u1",
    },
  ],
])("It sends %s", (_what, dispatch, kind, name, data) => {
  const { model, events } = newModel();
  dispatch(model);
  // Comparing the whole array also proves that the call sends exactly one event.
  expect(events).toEqual([{ kind, name, data }]);
});

test("An added item's own data overrides the caller's extra fields", () => {
  const { model, events } = newModel();
  // The product key collides with the event's own on purpose and must lose, while "&&events" has
  // no rival and must survive.
  const extra = { "&&events": "event158=1", product: "lost" };
  // The arguments are positional, and these groups follow their order: six for the place, four for
  // the prices, seven for the product. The const tuples keep their lengths, so the compiler can
  // check the spread call.
  const place = ["menu-detail", "Menu", "menu", "entrees", "pasta", null] as const;
  const prices = [10.74, 12.99, "USD", []] as const;
  const product = ["p1", "Pasta", "Long", "s1", true, false, false] as const;
  // The last argument, an empty special instruction, is expected as false in the event.
  model.dispatchAddToCartEvent(...place, ...prices, ...product, 1, 6, extra, "menu", "");
  expect(events).toMatchObject([
    {
      name: "AddToCart",
      data: {
        "&&events": "event158=1",
        product: [
          {
            category: { pageType: "Menu", subCategory2: "pasta" },
            price: { basePrice: 10.74, totalPrice: 12.99 },
            productInfo: { productSku: "s1", specialInstructions: false },
            recommended: true,
          },
        ],
        breadsticks: 1,
        totalBreadCount: 6,
        cartAddLocation: "menu",
      },
    },
  ]);
});

// Each call has its own reason for silence: the platform is the web and not the app, the cart
// closes instead of opening, and no club was chosen. One shared array is enough, as it must stay
// empty throughout.
test("A web press, a closed cart and an empty list of clubs send no event", () => {
  const { model, events } = newModel({ PLATFORM_TYPE: PlatformType.WEB });
  model.dispatchTrackableEventForApp("logo");
  model.dispatchShowCartEvent(false);
  model.processEClubEvent([], "APP");
  expect(events).toEqual([]);
});
