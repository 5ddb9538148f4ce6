import moment from "moment";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { UIError } from "vornix/api/errors/ui-error";
import { sessionDetails } from "vornix/api/services/user/session-details";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { TimeModel } from "vornix/features/cart/times/time-model";
import {
  beginCheckout,
  soon,
  storesWithoutMenu,
} from "vornix/features/checkout/testing/checkout-guest";
import { showRefusedTime } from "vornix/features/checkout/times/set-pickup-time";
import type { Delivery } from "vornix/features/delivery/delivery";
import { DeliveryModel } from "vornix/features/delivery/delivery-model";
import { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import { describeCartError } from "vornix/features/ordering/errors/cart-errors";
import { openMenuList } from "vornix/features/ordering/testing/open-menu-list";
import type { DineInOrder } from "vornix/features/orders/dine-in/dine-in-order";
import { PlatformType } from "vornix/foundation/platform-type";
import { pageStores } from "./page-stores";

/** Friday afternoon at the restaurant in Orlando. On the guest's phone it is Saturday, 5 AM. */
const now = "2026-05-01T20:00:00Z";

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(now), toFake: ["Date"] });
  vi.stubEnv("TZ", "Asia/Tokyo");
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

const soldOut = [{ id: "11", displayName: "Soup" }];
const refusal = (error: object) => Object.assign(new UIError(null), { errors: [error] });

/** Opens the checkout of an order whose time is unknown. */
async function openSiteCheckout() {
  const app = await beginCheckout("pickup", { platform: { PLATFORM_TYPE: PlatformType.WEB } });
  const { order, offer } = app.store.timeModel;
  const { session } = order;
  if (!session) throw new Error("There is no session");
  const orderContext = { ...session.orderContext, actualPickupDateTime: null };
  order.session = { ...session, orderContext };
  order.change = null;
  offer.response = null;
  return app;
}

it.each([
  [
    "an order that is refused because of sold-out dishes",
    async () => {
      const app = await openSiteCheckout();
      const { timeModel, appMessages } = app.store;
      const errorResponse = { fault: { faultCode: "other" }, unavailableItems: soldOut };
      timeModel.submitErrorHandler(appMessages, { errorResponse });
      await soon(() => expect(app.dialog()).toMatch("Not Available"));
      app.answer();
      return app;
    },
  ],
  [
    "a new time that is refused because of sold-out dishes",
    async () => {
      const app = await openSiteCheckout();
      showRefusedTime(app.store, refusal({ unavailableItems: soldOut }));
      app.answer();
      return app;
    },
  ],
  [
    "a dish that is ready later, at an unknown time",
    async () => {
      const app = await openMenuList({ now, restaurant: "1001" });
      const dialog = await describeCartError(app.store, refusal({ code: "cart_TimeConflicts" }));
      await dialog?.options?.okBtnOnClick?.();
      return app;
    },
  ],
  [
    "a dine-in order whose times can't be loaded",
    async () => {
      const { dineInOrder } = pageStores;
      const app = await openMenuList({ now, restaurant: "1001", factories: { dineInOrder } });
      await app.root.initComponent("DineInOrder");
      app.sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES" });
      await (app.root.dineInOrder as DineInOrder).initiateDineInOrder("1001");
      return app;
    },
  ],
])("the restaurant's current time is sent for %s", async (_, act) => {
  const { calls } = (await act()).sandbox;
  await soon(() => {
    const sent = [...calls.to("LOCATION_TIME", "PUT"), ...calls.to("SETPICKUP_TIME", "PUT")];
    const now = { requestedPickupDate: "05/01/2026", requestedPickupTime: "04:00 PM" };
    expect(sent.at(-1)?.body).toMatchObject(now);
  });
});

it("the restaurant's local time decides whether wallets and couriers are offered", async () => {
  const { delivery } = pageStores;
  const app = await beginCheckout("pickup", { factories: { ...storesWithoutMenu, delivery } });
  const { store, payment, root } = app;
  // The sandbox allows wallets for orders up to five days ahead.
  for (const [day, isOffered] of [
    [6, true],
    [7, false],
  ] as const) {
    store.timeModel.setPickupTimeResponse({ actualPickupDateTime: `2026-05-0${day} 18:00:00` });
    store.determinePaymentMethods();
    await soon(() => expect(payment.isApplePayEnabled).toBe(isOffered));
  }

  await root.initComponent("ToGoDelivery");
  const courier = root.delivery as Delivery;
  const hoursInfo = [{ hourCode: "OTG", startTime: "11:00 AM", endTime: "09:00 PM" }];
  const details = { restaurantHours: [{ hoursInfo }] } as RestaurantDetails;
  courier.deliveryModel.setTogoDeliveryRestaurantDetails(details);
  expect([courier.isEarlyHours, courier.isAfterHours]).toEqual([false, false]);
});

it("the restaurant's local time decides which days and dishes are offered", () => {
  const { platform } = createMemoryPlatform();
  const restaurantDetails = { timeZone: "America/New_York", dayLightSavingTime: true };
  const [times, delivery, dish] = [
    new TimeModel(platform),
    new DeliveryModel(platform, true),
    new MenuDetailModel(platform),
  ];
  for (const model of [times, delivery, dish]) {
    model.setSessionDetails(sessionDetails({ restaurantDetails }));
  }
  expect(delivery.availableDates[0]).toMatchObject({ value: "2026-05-01", label: "Today, 5/1" });
  const days = times.calendarDates.map((date) => moment(date).format("MM/DD"));
  expect([days[0], days.at(-1)]).toEqual(["05/01", "05/30"]);
  const lunch = [6, 7].map((dayName) => ({ dayName, startTime: "11:00:00", endTime: "17:00:00" }));
  expect(dish.checkMenuItemAvailibility("soup", lunch).isUnavailable).toBe(false);
});

it("the order's time says Today on the restaurant's current day", () => {
  const { platform } = createMemoryPlatform();
  const times = new TimeModel(platform);
  const restaurantDetails = { timeZone: "America/New_York", dayLightSavingTime: true };
  times.setSessionDetails(sessionDetails({ restaurantDetails }));
  const read = (day: number) => times._getFormattedDate(new Date(2026, 4, day, 18));
  expect([read(1), read(2)]).toEqual(["Today, 6:00 PM", "Tomorrow, 6:00 PM"]);
});
