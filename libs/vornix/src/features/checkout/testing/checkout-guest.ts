import { runInAction } from "mobx";
import moment from "moment";
import { expect, onTestFinished, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import type { StoreFactories } from "vornix/core/page-stores";
import { wait } from "vornix/core/testing/bad-network";
import { openTestApp, type TestAppOptions } from "vornix/core/testing/test-app";
import { pageStores } from "vornix/features/page-stores";
import { formatAMPM, formatDate } from "vornix/foundation/dates";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { hasRoom, slotsOn } from "../../../../../../sandbox/world/kitchen";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { findRestaurant, localTime } from "../../../../../../sandbox/world/restaurants";
import type { Checkout } from "../checkout";
import type { Payment } from "../payment/payment";
import { card, enterGiftCard } from "../payment/testing/open-payment";
import { sentOrdersOf } from "../submission/sent-orders";

const { TOGO_PICKUP, CATERING_PICKUP, CATERING_DELIVERY, TOGO_DELIVERY } = ORDER_TYPES;

const restaurantNum = "1001";

const home = {
  addressLine1: "12 Lake Street",
  addressLine2: "Apt 4",
  city: "Orlando",
  state: "FL",
  zipcode: "32801",
  country: "US",
  latitude: 28.54,
  longitude: -81.38,
};

/** The ways to get an order, with their order types. */
const waysToOrder = {
  pickup: TOGO_PICKUP,
  curbside: TOGO_PICKUP,
  "to-go delivery": TOGO_DELIVERY,
  "catering pickup": CATERING_PICKUP,
  "catering delivery": CATERING_DELIVERY,
} as const;
export type WayToOrder = keyof typeof waysToOrder;

export type TestApp = ReturnType<typeof openTestApp>;
export type TestCheckout = Awaited<ReturnType<typeof openCheckout>>;

/** Waits until the check passes. The timeout is long enough for a busy machine. */
export const soon = (check: () => void) => vi.waitFor(check, { timeout: 30_000 });

/** Noon in Orlando, on a Friday. */
export const noonInOrlando = new Date("2026-05-01T16:00:00Z");

/** Opens the app, by default on a phone with Apple Pay and Google Pay. */
export async function openShop({ platform, ...options }: TestAppOptions = {}) {
  const app = openTestApp({
    factories: pageStores,
    platform: {
      canMakeApplePayPayment: async () => true,
      canMakeGooglePayPayment: async () => true,
      ...platform,
    },
    ...options,
  });
  app.root.onAppLayout({ width: 390, height: 844 });
  await app.root.init();
  await app.root.initComponent("DOVU");
  return app;
}

/** Returns a free pickup time in the restaurant's local time. */
function freeTime({ sandbox }: TestApp, daysAhead: number) {
  const restaurant = findRestaurant("PQ", restaurantNum);
  if (!restaurant) throw new Error("No such restaurant");
  const day = localTime(restaurant, sandbox.clock.now()).add(daysAhead, "days");
  const slots = slotsOn(sandbox.world, restaurant, day).filter((slot) =>
    hasRoom(sandbox.world, restaurant, slot),
  );
  const slot = slots[Math.floor(slots.length / 2)].format("YYYY-MM-DD HH:mm");
  return moment(slot, "YYYY-MM-DD HH:mm");
}

/** The stores that a checkout needs. Without the menu store, tests are much faster. */
export const storesWithoutMenu: StoreFactories = {
  restaurant: pageStores.restaurant,
  orderPayment: pageStores.orderPayment,
  checkout: pageStores.checkout,
};

/** Adds dishes to the cart, and starts its checkout on the server. */
export async function fillCart(app: TestApp, way: WayToOrder, bowls = 2) {
  const { user } = app.root;
  const { Cart, Delivery, Restaurant, Times } = ApiServices;
  const token = await user.getTokenSilentIfLoggedIn();
  const orderType = waysToOrder[way];
  const time = freeTime(app, way.startsWith("catering") ? 1 : 0);
  const [date, clock] = [formatDate(time) ?? "", formatAMPM(time)];
  if (orderType === CATERING_DELIVERY) {
    await Restaurant.setDeliveryAddress({ ...home, restaurantNum }, token);
    await Restaurant.setDeliveryTime(date, clock, 12, 10, "3", null, token);
  } else {
    const type = orderType === TOGO_DELIVERY ? TOGO_PICKUP : orderType;
    const wish = [time, restaurantNum, undefined, token, false, false, type] as const;
    await Times.setOrderRestaurantAndPickupTime(...wish);
  }
  const productId = dishId("minestrone");
  const soup = { productId, skuId: [`${productId}/bowl`], selectedIds: [] };
  const { order } = await Cart.addItem(token, { ...soup, quantity: bowls, restaurantNum });
  if (orderType === TOGO_DELIVERY) {
    const choice = { dropOffAddress: home, scheduledSelected: false, asapSelected: true };
    const quote = await Delivery.getQuote(null, {
      ...choice,
      pickupRestaurantNumber: restaurantNum,
      pickupDate: date,
      pickupTime: clock,
    });
    await Delivery.createExternalDelivery({
      ...choice,
      restaurantNum,
      deliveryDate: date,
      deliveryTime: clock,
      quote,
    });
  }
  await Cart.initiateCheckout({ orderId: order.orderId, jwtToken: token });
  await user.updateSession();
}

/** Opens the checkout and fills in its forms, except the payment. */
export async function openCheckout({ root }: TestApp, way: WayToOrder) {
  await ignoreFailure(root.user.refreshSessionDetails());
  await root.initComponent("Checkout", true);
  const store = root.checkout as Checkout;
  await store.newestTimes;
  const payment = root.orderPayment as Payment;
  const { contactInfoModel, pickupInfoModel, orderInstructionModel } = store;
  contactInfoModel.fName = "Ana";
  contactInfoModel.lName = "Ortega";
  contactInfoModel.emailId = "ana@example.com";
  contactInfoModel.phoneNumber = "(407) 555-0142";
  const isAtCar = way === "curbside" || way === "catering pickup";
  if (!way.endsWith("delivery")) {
    store.pickupMethodModel.pickupMethod = isAtCar ? "LOTSIDE" : "IN_RESTAURANT";
  }
  if (isAtCar) {
    pickupInfoModel.vehicleType = "SUV";
    pickupInfoModel.vehicleColor = "Red";
    pickupInfoModel.curbSideMobile = "(407) 555-0142";
  }
  // Gift cards may still be selected from an earlier try.
  payment.deSelectGiftCards();
  orderInstructionModel.includeSilverware = true;
  orderInstructionModel.noOfGuest = 2;
  return { store, payment };
}

/** Opens an app whose guest has an order that is ready to be paid. */
export async function beginCheckout(way: WayToOrder = "pickup", options: TestAppOptions = {}) {
  const app = await openShop({ factories: storesWithoutMenu, ...options });
  onTestFinished(() => app.root.clearAll());
  await fillCart(app, way);
  const checkout = await openCheckout(app, way);
  return {
    ...app,
    ...checkout,
    app,
    /** The title and the text of the open error dialog, or null. */
    dialog() {
      const { showErrorDialog, title, subTitles } = app.root.appMessages;
      return showErrorDialog ? [title, ...(subTitles ?? [])].join(": ") : null;
    },
    /** Presses a button of the dialog, which closes it first. */
    answer(button: "ok" | "cancel" = "ok") {
      const { dialogOptions } = app.root.appMessages;
      app.root.appMessages.showErrorDialog = false;
      if (button === "ok") dialogOptions?.okBtnOnClick?.();
      else dialogOptions?.cancelBtnOnClick?.();
    },
    orders: () => app.sandbox.calls.to("SUBMIT_ORDER", "POST"),
    routes: () => app.phone.openedRoutes.map(({ path }) => path),
  };
}

const appleContact = {
  givenName: "Ana",
  familyName: "Ortega",
  emailAddress: "ana@example.com",
  countryCode: "us",
  addressLines: ["120 Lake Avenue"],
};
const googleInfo = {
  cardNetwork: "VISA",
  cardDetails: "1111",
  billingAddress: { name: "Ana Ortega", countryCode: "us", phoneNumber: "4075550142" },
};
const payPalAddress = { line1: "120 Lake Avenue", city: "Orlando", postalCode: "32801" };
const payPalApproval = {
  nonce: "nonce-1",
  type: "PayPalAccount" as const,
  details: {
    payerId: "payer-1",
    email: "ana@example.com",
    firstName: "Ana",
    lastName: "Ortega",
    billingAddress: payPalAddress,
    shippingAddress: payPalAddress,
  },
};

interface WayOfPaying {
  choose(checkout: TestCheckout): void;
  /** Undefined if no wallet has to approve the payment before the order is sent. */
  approve?(checkout: TestCheckout): Promise<unknown>;
}

const newCard = {
  choose({ payment }: TestCheckout) {
    payment.activeOtherOptionTab = "cc";
    Object.assign(payment.creditCardInfo, card("4000003000001111"));
  },
};

export const waysToPay = {
  "at the restaurant": {
    choose({ payment }) {
      payment.activePaymentTab = "payatrest";
    },
  },
  "new card": newCard,
  "saved card": {
    choose({ payment }) {
      payment.selectCreditCard(payment.creditCards[0]);
      runInAction(() => {
        if (payment.selectedCreditCard) payment.selectedCreditCard.paymentCVV = "123";
      });
    },
  },
  "gift card": {
    choose: ({ payment }) => enterGiftCard(payment, "6006491000000100", 100),
  },
  "gift card and new card": {
    choose(checkout) {
      enterGiftCard(checkout.payment, "6006491000000025", 5);
      newCard.choose(checkout);
    },
  },
  "Apple Pay": {
    choose({ payment }) {
      payment.activeOtherOptionTab = "ap";
    },
    approve({ store }) {
      const token = { paymentData: { data: "secret" }, transactionIdentifier: "apple-1" };
      return store.onApplePayAuthorized({ payment: { billingContact: appleContact, token } });
    },
  },
  "Google Pay": {
    choose({ payment }) {
      payment.activeOtherOptionTab = "gp";
    },
    approve({ store }) {
      const tokenizationData = { token: "secret" };
      const paymentMethodData = { type: "CARD", info: googleInfo, tokenizationData };
      return store.onGooglePayAuthorized({ email: "ana@example.com", paymentMethodData });
    },
  },
  PayPal: {
    choose({ payment }) {
      payment.activeOtherOptionTab = "paypal";
    },
    approve: ({ store }) => store.payPalSubmitOrder(payPalApproval, '{"correlation_id":"c1"}'),
  },
} satisfies Record<string, WayOfPaying>;
export type WayToPay = keyof typeof waysToPay;

/** Places the order in the same way as the page's button. */
export async function press(checkout: TestCheckout, { approve }: WayOfPaying) {
  const { store } = checkout;
  if (!approve) return store.submitOrder();
  if (!store.isToGoDelivery || store.validateSubmitOrder()) return approve(checkout);
}

/** Waits for the pop-up with the new delivery time, and accepts it. */
export async function acceptDeliveryTime({ root }: TestApp) {
  const { ERROR_TIME_UPDATED, NONE } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;
  await soon(() => expect(root.common.deliveryErrorPopUp).toBe(ERROR_TIME_UPDATED));
  root.common.showDeliveryErrorPopUp(NONE);
}

/**
 * Acts as the confirmation screen with these parameters: after a moment, marks the order as seen.
 * Returns the order's id, or null if the app was restarted before.
 */
export async function seeConfirmation(app: TestApp, params: unknown) {
  const { root } = app;
  const [{ value: orderId }] = params as [{ value: string }];
  await wait(0.3);
  if (root !== app.root) return null;
  await sentOrdersOf(root).forget(orderId);
  return orderId;
}

/** Returns how much the sandbox has charged for an order, in cents. */
export function chargedFor({ sandbox }: TestApp, orderId: string | undefined) {
  const charges = sandbox.world.payments.charges.filter(({ subject }) => subject === orderId);
  return charges.reduce((sum, { amount, tip }) => sum + amount + tip, 0);
}
