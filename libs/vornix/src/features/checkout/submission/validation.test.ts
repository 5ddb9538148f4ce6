import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { Delivery } from "vornix/features/delivery/delivery";
import { pickAddress, suggestedPlaces } from "vornix/features/delivery/view/address/pick-address";
import { reserveAt } from "vornix/features/restaurants/search/choose-restaurant";
import {
  acceptDeliveryTime,
  beginCheckout,
  fillCart,
  noonInOrlando,
  openCheckout,
  openShop,
  soon,
  storesWithoutMenu,
  waysToPay,
} from "../testing/checkout-guest";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

it("shows the first missing detail, and counts the attempt", async () => {
  const { store, payment, dialog, phone } = await beginCheckout();
  const modals = () =>
    phone.events
      .filter(({ name }) => name === "DisplayModal")
      .map(({ data }) => (data as { modalName: string }).modalName);
  payment.activeOtherOptionTab = "cc";
  store.contactInfoModel.phoneNumber = "";
  expect(store.validateSubmitOrder()).toBe(false);
  expect([modals(), store.formState.submitCount]).toEqual([["ContactInfo-Error-Modal"], 1]);

  store.contactInfoModel.phoneNumber = "(407) 555-0142";
  store.validateSubmitOrder();
  expect(modals().at(-1)).toBe("PaymentInfo-Error-Modal");

  payment.activePaymentTab = "payatrest";
  store.ageConfirmModel.isOrderContainAlcoholItem = true;
  store.validateSubmitOrder();
  expect(dialog()).toBe("Missing Details: Please certify your age");
  store.ageConfirmModel.isAgeConfirmed = true;
  expect(store.validateSubmitOrder()).toBe(true);
});

it("requires no phone number if the guest pays with PayPal", async () => {
  const { store, payment, dialog } = await beginCheckout();
  payment.activeOtherOptionTab = "paypal";
  store.contactInfoModel.phoneNumber = "";
  expect(store.validateSubmitOrder()).toBe(true);
  store.ageConfirmModel.isOrderContainAlcoholItem = true;
  store.validateSubmitOrder();
  expect(dialog()).toBe("Missing Details: Please certify your age");
});

it("a delivery's details are valid without a payment method, but not without a phone number", async () => {
  const { store } = await beginCheckout("to-go delivery");
  expect(store.validateOrderDetails()).toBe(true);
  store.contactInfoModel.phoneNumber = "";
  expect(store.validateOrderDetails()).toBe(false);
  expect(store.contactInfoModel.showPhoneErrorForExternalDelivery).toBe(true);
});

it("renews a delivery's quote before the order is sent", async () => {
  const app = await beginCheckout("to-go delivery");
  const { store } = app;
  waysToPay["new card"].choose(app);
  expect(store.validateSubmitOrder()).toBe(false);
  await acceptDeliveryTime(app);
  expect(store.formState._isQuoteUpdated).toBe(true);
  expect(store.validateSubmitOrder()).toBe(true);
});

it("sends no delivery with the quote of its previous restaurant", async () => {
  const app = await openShop({ factories: storesWithoutMenu });
  await fillCart(app, "to-go delivery");
  const order = app.sandbox.world.orders.get(app.root.common.orderID ?? "");
  // Moving to another restaurant also ends "as soon as possible".
  Object.assign(order ?? {}, { asap: false, restaurant: 1003 });
  app.sandbox.faults.add({ effect: "refused", endpoint: "RESTAURANT_DETAILS" });
  const checkout = await openCheckout(app, "to-go delivery");
  waysToPay["new card"].choose(checkout);
  expect(checkout.store.validateSubmitOrder()).toBe(false);
  const { appMessages } = app.root;
  await soon(() => expect(appMessages.subTitles).toEqual(["This address is out of reach."]));
});

it.each([
  ["can be sent if a reservation is at its restaurant", 1001, true],
  ["needs a new quote if a reservation has moved it to another restaurant", 1003, false],
])("a delivery at a chosen time %s", async (_, number, canBeSent) => {
  const app = await openShop();
  const { root } = app;
  await fillCart(app, "pickup");
  await root.initComponent("ToGoDelivery");
  const delivery = root.delivery as Delivery;
  await delivery.searchAddressSuggestions("12 Main Street, Orlando");
  pickAddress(delivery.deliveryModel, suggestedPlaces(delivery.deliveryModel)[0]);
  await delivery.onDeliveryAddressContinue();
  delivery.deliveryModel.deliveryMode = "later";
  delivery.timeModel.onTimeSlotSelection("6:00 PM");
  await delivery.confirmTogoDelivery();
  // In the app, the order moves to the reservation's restaurant.
  await reserveAt(root, number);
  const checkout = await openCheckout(app, "to-go delivery");
  waysToPay["new card"].choose(checkout);
  expect(checkout.store.validateSubmitOrder()).toBe(canBeSent);
});
