import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { OrderConfirmationModel } from "./order-confirmation-model";
import { shareText } from "./share-text";

const { TOGO_PICKUP, TOGO_DELIVERY, CATERING_DELIVERY } = ORDER_TYPES;

function openModel(order: Partial<CommerceOrder>, configs = {}, currentConceptCode = "PQ") {
  const model = new OrderConfirmationModel();
  model.setAppAttributes({ currentConceptCode, configs } as AppAttributes);
  model.setRestaurantDetailData({ features: { orderTrackingEnabled: true } } as RestaurantDetails);
  model.setLastOrderData({ order: { orderId: "o1", orderType: TOGO_PICKUP, ...order } });
  return model;
}

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 4, 1, 12), toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

it("the total includes the tip, if there is one", () => {
  const price = { total: 10.1, tax: 0.1, variableFee: 0.2, fixedFee: 4 };
  const plain = openModel({ priceInfo: price, deliveryFee: 9 }).priceInfo;
  expect([plain.orderTotal, plain.taxesAndFees, plain.deliveryFee]).toEqual([10.1, 0.3, 9]);
  const delivered = { priceInfo: price, totalTipAmount: 0.2, orderType: TOGO_DELIVERY };
  const { orderTotal, deliveryFee } = openModel(delivered).priceInfo;
  expect([orderTotal, deliveryFee]).toEqual([10.3, 4]);
  expect(new OrderConfirmationModel().priceInfo.orderTotal).toBeNaN();
});

it.each([
  ["05/01/2026", "PQ", "Today, May 1ˢᵗ, 6:00 PM", "Today, May 1, 6:00 PM"],
  ["05/02/2026", "PQ", "Tomorrow, May 2ⁿᵈ, 6:00 PM", "Tomorrow, May 2, 6:00 PM"],
  ["05/09/2026", "PQ", "May 9ᵗʰ, 6:00 PM", "May 9th, 6:00 PM"],
  ["05/09/2026", "FW", "May 9, 6:00 PM", "May 9, 6:00 PM"],
])("the pickup day %s is formatted for brand %s", (pickupDate, brand, onWeb, onPhone) => {
  const { addressDetails } = openModel({ pickupDate, pickupTime: "06:00 PM" }, {}, brand);
  expect([addressDetails.pickupTime, addressDetails.pickupTimeForMobile]).toEqual([onWeb, onPhone]);
});

it("a delivery has an estimated arrival", () => {
  const quote = {
    quoteId: "q",
    created: "2026-05-01T12:00:00Z",
    dropOffEta: "2026-05-01T12:37:00Z",
  };
  expect(openModel({ shippingGroup: { quote } }).timeEstimate).toBe("30-45 Minutes");
  const scheduled = { quote, scheduledSelected: true, deliveryDropOffDateTime: "2026-05-02T17:30" };
  expect(openModel({ shippingGroup: scheduled }).timeEstimate).toBe("May 2 at 5:30 PM");
  expect(openModel({}).timeEstimate).toBeNull();
});

describe("the lines with special requests", () => {
  const itemsOf = (order: Partial<CommerceOrder>) =>
    openModel(order).orderInfo.items.map(({ subTitle }) => subTitle);

  it("list the requested items, without counts and declined items", () => {
    const answers = { plates: "2 Plates", ice: "No ice", cups: "12", bread: "Warm bread" };
    const specialInstruction = { silverwareOption: "YES", noOfGuests: "4", ...answers };
    expect(itemsOf({ specialInstruction })).toEqual([
      "Include Silverware (Forks, Knives, Spoons and Napkins), Plates, Warm bread.",
    ]);
  });

  it("have a fixed order", () => {
    const order = {
      specialInstruction: { instructionText: "Ring twice" },
      deliveryOccasion: "Birthday",
      driverInstructions: "Blue door",
      shippingGroup: { deliveryDropOffOption: "LEAVE_AT_DOOR" },
    };
    expect(itemsOf(order)).toEqual(["Ring twice", "Birthday", "Blue door", "Leave at my door"]);
  });
});

it("marketing cards and pickup steps are read from loose JSON", async () => {
  await initi18n({ appConfigData: { "step.1": "Park", "step.3": "Call" } });
  const model = openModel(
    {},
    {
      orderconf_marketing_data: "[{title: 'Hi', imageFileName: 'https://a.b/c.png'}]",
      orderconf_ext_delivery_marketing_data: "broken",
      pickupMyOrderDetails:
        "{curbsideEnabled: [{text: 'step.1', imageURL: 'pic', heading: 'A'}, {text: 'step.2'}]}",
      pic: "/park.png",
    },
  );
  expect(model.marketingSectionData).toEqual([{ title: "Hi", imageFileName: "https://a.b/c.png" }]);
  expect(model.pickupMyOrderDetails).toEqual({
    inRest: [],
    curbsideEnabled: [{ text: "step.1", imageURL: "/park.png", heading: "A" }],
    curbsideDisabled: undefined,
  });
  forgetTexts();
  const delivery = openModel({ orderType: TOGO_DELIVERY }, { pickupMyOrderDetails: "{" });
  expect([delivery.marketingSectionData, delivery.pickupMyOrderDetails]).toEqual([[], {}]);
  expect([delivery.isOrderTrackingEnabled, model.isOrderTrackingEnabled]).toEqual([false, true]);
});

it("the text for sharing describes the order", () => {
  const order = {
    orderNumber: "77",
    restaurantName: "Lake Street",
    restaurantAddres: {
      address: {
        street1: "1 Main",
        city: "Orlando",
        stateCode: "FL",
        zipCode: "32801-1234",
        country: "US",
      },
      phoneDetail: [{ type: "Primary", phoneNumber: "4075550100" }],
    },
    shippingGroup: { firstName: " Ana ", pickupBy: " " },
    priceInfo: { total: 12.5 },
  };
  const pickup = { ...order, pickupDate: "05/01/2026", pickupTime: "06:00 PM" };
  expect(shareText(openModel(pickup), "Pennafor")).toBe(
    "Your Pennafor VoZe Pickup Order #77 will be ready:\n\nToday, May 1ˢᵗ, 6:00 PM\n-at-\nLake Street, 1 Main, Orlando, FL 32801\n\nPicking up Order: Ana\nTotal Paid: $12.50 \n\nFor car-side pickup, please call the restaurant at (407) 555-0100 upon arrival.",
  );
  const unpaid = shareText(openModel({ ...pickup, payInRestaurant: true }));
  expect(unpaid).toContain("\nTotal: $12.50 \n");
  const catering = shareText(openModel({ ...order, orderType: CATERING_DELIVERY }), "Pennafor");
  expect(catering).toContain(
    "Catering Delivery Order #77 \n\n-from-\nLake Street, 1 Main, Orlando, FL 32801\n\nReceiving the Order: Ana\n",
  );
});
