import { autorun } from "mobx";
import moment from "moment";
import { afterEach, beforeEach, describe, expect, it, onTestFinished, test, vi } from "vitest";
import type { UIError } from "vornix/api/errors/ui-error";
import { pageStores } from "vornix/features/page-stores";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { PlatformType } from "vornix/foundation/platform-type";
import {
  acceptDeliveryTime,
  beginCheckout,
  noonInOrlando,
  soon,
  waysToPay,
} from "../testing/checkout-guest";
import { closeWithoutSaving } from "../view/time-sheet/time-sheet";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

const dayOf = (time?: number) => moment(time).format("MM/DD");

describe("the times of a day", () => {
  it.each([
    ["first", 0, 100],
    ["last", 40, 0],
  ])("are those of the chosen day, even if a former one's come %s", async (_, ...delays) => {
    const { store, sandbox } = await beginCheckout();
    const { timeModel } = store;
    for (const delay of delays) {
      sandbox.faults.add({ effect: "late", endpoint: "PICKUP_TIMES", delay, times: 1 });
    }
    const monday = new Date("2026-05-04T12:00:00");
    const loads = [new Date("2026-05-03T12:00:00"), monday].map((day) => {
      timeModel.selectedCalendarDate = day;
      return store.fetchTimes();
    });
    const shown: string[] = [];
    onTestFinished(autorun(() => void shown.push(dayOf(timeModel.selectedDay.getTime()))));
    expect(await Promise.all(loads)).toEqual([true, true]);
    expect(shown).toEqual(["05/04"]);
    const asked = sandbox.calls.to("PICKUP_TIMES").map(({ query }) => query.pickupDate);
    expect(asked.slice(-2)).toEqual(["05/03/2026", "05/04/2026"]);
    expect(timeModel.capacitySlotsResponse?.capacitySlots?.capacityDate).toBe("2026-05-04");
  });

  it("are missing if they can't be loaded, but the order's own time stays", async () => {
    const { store, sandbox, dialog } = await beginCheckout();
    const { timeModel } = store;
    timeModel.choice.isSoonest = true;
    await store.setNewPickupTime();
    await store.newestTimes;
    const before = timeModel.displayDate;
    expect(before).toContain("ASAP");
    timeModel.setTimeModalShown(true);
    sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES" });
    timeModel.choice.lookAt(new Date("2026-05-02T12:00:00"));
    await store.fetchTimes();
    expect(timeModel.availableSlots).toEqual([]);
    expect(dialog()).toBe("Error: Error Fetching Time Slots.");
    closeWithoutSaving(store);
    expect(timeModel.displayDate).toBe(before);
  });

  it.each(["pickup", "catering delivery"] as const)(
    "can fail to load once after a look at another day, and the %s is ordered all the same",
    async (way) => {
      const checkout = await beginCheckout(way);
      const { store, sandbox, orders } = checkout;
      const { timeModel } = store;
      waysToPay["new card"].choose(checkout);
      const time = moment(timeModel.due?.time).format("hh:mm A");
      timeModel.setTimeModalShown(true);
      timeModel.choice.lookAt(new Date("2026-05-03T12:00:00"));
      await store.fetchTimes();
      sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES", times: 1 });
      closeWithoutSaving(store);
      expect(await store.newestTimes).toBe(false);
      expect(await store.submitOrder()).toEqual({ status: "SUCCESS" });
      expect(JSON.stringify(orders()[0].body)).toContain(time);
    },
  );

  it("stay on the screen if the menu store's older request is answered later", async () => {
    const { store, root, sandbox } = await beginCheckout("pickup", { factories: pageStores });
    sandbox.faults.add({ effect: "slow", endpoint: "PICKUP_TIMES", delay: 100, times: 1 });
    const late = root.menuList?.fetchTimes(null, undefined, false, 1001);
    store.timeModel.selectedCalendarDate = new Date("2026-05-03T12:00:00");
    await store.fetchTimes();
    await late;
    expect(dayOf(store.timeModel.availableSlots[0]?.startTimeInMs)).toBe("05/03");
  });

  it("are those of the next day if there are none left", async () => {
    const { store } = await beginCheckout();
    vi.setSystemTime(new Date("2026-05-02T02:30:00Z"));
    expect(await store.fetchTimes(false, new Date("2026-05-01T12:00:00"), undefined, true)).toBe(
      true,
    );
    expect(dayOf(store.timeModel.availableSlots[0]?.startTimeInMs)).toBe("05/02");
  });
});

describe("a new time for the order", () => {
  it("is the selected one instead of the soonest", async () => {
    const { store, sandbox } = await beginCheckout();
    const { timeModel } = store;
    timeModel.isAsapOptionSelected = true;
    timeModel.onTimeSlotSelection("8:15 PM");
    expect(await store.setNewPickupTime(true)).toBe(true);
    expect(sandbox.calls.to("SETPICKUP_TIME").at(-1)?.body).toMatchObject({
      asapSelected: false,
      requestedPickupTime: "08:15 PM",
    });
  });

  it("is the one that the services have set, even if the guest has chosen an earlier one", async () => {
    const { store, sandbox, payment, orders } = await beginCheckout();
    const actualPickupTime = { time: "2026-05-01 20:45:00" };
    const body = { response: { actualPickupTime, moreCookTimeFlag: true } };
    sandbox.faults.add({ effect: "refused", endpoint: "SETPICKUP_TIME", status: 200, body });
    store.timeModel.onTimeSlotSelection("8:15 PM");
    await store.setNewPickupTime();
    expect(store.timeModel.displayDate).toBe("Today, 8:45 PM");
    payment.activePaymentTab = "payatrest";
    await store.submitOrder();
    expect(orders()[0].body).toMatchObject({ requestedPickupTime: "08:45 PM" });
  });

  it("from another device replaces the one that was set here", async () => {
    const { store, sandbox, root } = await beginCheckout();
    store.timeModel.onTimeSlotSelection("8:15 PM");
    await store.setNewPickupTime();
    const order = sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
    Object.assign(order ?? {}, { due: Date.parse("2026-05-02T01:00:00Z") });
    await root.user.updateSession();
    expect(store.timeModel.displayDate).toBe("Today, 9:00 PM");
  });

  it("isn't sent if another device has chosen ASAP since", async () => {
    const { store, sandbox, payment, orders } = await beginCheckout();
    const order = sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
    Object.assign(order ?? {}, { asap: true });
    sandbox.faults.add({ effect: "lost", endpoint: "INIT_DETAILS", times: 1 });
    payment.activePaymentTab = "payatrest";
    expect(await store.submitOrder()).toMatchObject({ faultCode: "ORDER_MOVED" });
    expect(orders()).toEqual([]);
  });

  it("can still be ASAP on the site without the dishes that aren't available then", async () => {
    const platform = { PLATFORM_TYPE: PlatformType.WEB };
    const { store, sandbox, dialog, answer } = await beginCheckout("pickup", { platform });
    sandbox.world.soldOut.set(1001, new Set(["minestrone"]));
    store.timeModel.isAsapOptionSelected = true;
    expect(await store.setNewPickupTime()).toBe(false);
    expect(dialog()).toMatch("Item(s) Not Available.");
    answer();
    const order = sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
    await vi.waitFor(() => expect(order).toMatchObject({ asap: true, lines: [] }));
  });

  it.each([
    ["with a reason", "CRT471", "This time is no longer available."],
    ["without a reason", undefined, "We couldn't change the time of your order. Please try again."],
  ])("that is rejected %s leaves the old time, for which the order is sent", async (...given) => {
    const [, code, message] = given;
    const { store, sandbox, payment, orders, dialog } = await beginCheckout();
    const { timeModel } = store;
    const before = timeModel.currentTimeSlot?.startTime;
    const body = code ? undefined : {};
    sandbox.faults.add({
      effect: "refused",
      endpoint: "SETPICKUP_TIME",
      status: 400,
      code,
      message,
      body,
    });
    timeModel.setTimeModalShown(true);
    timeModel.selectedCalendarDate = new Date("2026-05-02T12:00:00");
    await store.fetchTimes();
    timeModel.onTimeSlotSelection("8:15 PM");
    expect(await store.setNewPickupTime()).toBe(false);
    expect(timeModel.isTimeModalShown).toBe(false);
    expect(dialog()).toBe(`Something Went Wrong: ${message}`);

    await store.newestTimes;
    payment.activePaymentTab = "payatrest";
    await store.submitOrder();
    expect(orders()[0].body).toMatchObject({
      requestedPickupDate: "05/01/2026",
      requestedPickupTime: before?.padStart(8, "0"),
    });
  });

  it("opens the site's menu without the sold-out dishes, even if it is refused again", async () => {
    const redirectToURL = vi.fn();
    const platform = { PLATFORM_TYPE: PlatformType.WEB, redirectToURL };
    const { store, root, sandbox, answer } = await beginCheckout("pickup", { platform });
    const unavailableItems = store.cartOrder?.commerceItems;
    store._handleOrderPickupTimeError({ errors: [{ unavailableItems }] } as UIError, null);
    sandbox.faults.add({ effect: "refused", endpoint: "SETPICKUP_TIME", times: 1 });
    answer();
    await soon(() => expect(redirectToURL).toHaveBeenCalledExactlyOnceWith("/menu"));
    // The browser is still loading the menu.
    expect(root.refreshInProgress).toBe(true);
  });
});

test.each([
  [true, true, "IN_RESTAURANT", "IN_RESTAURANT", [true, true]],
  [true, true, undefined, "LOTSIDE", [true, true]],
  [true, false, "IN_RESTAURANT", "LOTSIDE", [true, false]],
  [false, false, "LOTSIDE", "IN_RESTAURANT", [false, true]],
] as const)(
  "with curbside pickup %s, pickup inside %s and %s selected, the method becomes %s",
  async (car, inside, chosen, then, offered) => {
    const { store } = await beginCheckout();
    const { pickupMethodModel, pickupInfoModel, contactInfoModel } = store;
    pickupMethodModel.pickupMethod = chosen;
    store.handleCurbsideAvailability(car, inside, true);
    const { lotSidePickupAvailable, inRestaurantPickupAvailable } = pickupInfoModel;
    expect(pickupMethodModel.pickupMethod).toBe(then);
    expect([lotSidePickupAvailable, inRestaurantPickupAvailable]).toEqual(offered);
    expect(contactInfoModel.phoneNumberVisible).toBe(then === "IN_RESTAURANT");
  },
);

describe("a delivery", () => {
  it.each(["to-go delivery", "catering delivery"] as const)(
    "requires no car after its time has changed: %s",
    async (way) => {
      const { store } = await beginCheckout(way);
      expect(await store.setNewPickupTime()).toBe(true);
      await store.lotSideApiHandler();
      expect(store.pickupInfoModel.errors).toEqual({});
    },
  );

  it("has a renewed quote only after a successful request", async () => {
    const app = await beginCheckout("to-go delivery");
    const { store, sandbox, dialog, root, orders } = app;
    const quote = { effect: "refused", endpoint: "EXTERNAL_DELIVERY_CREATE_QUOTE" } as const;
    sandbox.faults.add({ ...quote, times: 1, status: 422, code: "ORD-421" });
    expect(await store._handleCreateQuote()).toBeNull();
    expect(root.common.deliveryErrorPopUp).toBe(1);
    sandbox.faults.add({ ...quote, times: 1, message: "No driver." });
    expect(await store._handleCreateQuote()).toBeNull();
    expect(dialog()).toBe("Unexpected error!: No driver.");
    expect(store.formState._isQuoteUpdated).toBe(false);

    const renewed = store._handleCreateQuote();
    await acceptDeliveryTime(app);
    expect(await renewed).toBeNull();
    expect(store.formState._isQuoteUpdated).toBe(true);
    const { quoteId } = store.orderInstructionModel.togoDeliveryQuote ?? {};
    await store.applyBagFee();
    waysToPay["new card"].choose(app);
    await store.submitOrder();
    expect(orders()[0].body).toMatchObject({ quote: { quoteId } });
  });

  it.each([
    ["has left the checkout", undefined],
    ["has then opened that of a pickup", { type: 0, delivery: undefined }],
  ])("shows no new time if the guest %s", async (_, change) => {
    const { store, root, payment, sandbox } = await beginCheckout("to-go delivery");
    const endpoint = "EXTERNAL_DELIVERY_CREATE_QUOTE";
    sandbox.faults.add({ effect: "slow", endpoint, delay: 500 });
    const renewed = store._handleCreateQuote();
    await vi.waitFor(() => expect(sandbox.calls.to(endpoint)).toHaveLength(2));
    await payment.init();
    if (change) {
      Object.assign(sandbox.world.orders.get(root.common.orderID ?? "") ?? {}, change);
      await store.init();
    }
    expect(await renewed).toBeNull();
    expect(root.common.deliveryErrorPopUp).toBe(TOGO_DELIVERY_ERROR_POP_UP_TYPE.NONE);
  });

  it.each(["America/New_York", "America/Los_Angeles"])(
    "is scheduled in the restaurant's time zone if the phone's is %s",
    async (zone) => {
      vi.stubEnv("TZ", zone);
      onTestFinished(() => void vi.unstubAllEnvs());
      const app = await beginCheckout("to-go delivery");
      const { store, root, sandbox, orders } = app;
      const order = [...sandbox.world.orders.values()].at(-1);
      const quote = { ...order?.quote, dropOffEta: "2026-05-01T22:05:00Z" };
      Object.assign(order ?? {}, { scheduled: true, quote });
      await root.user.updateSession();
      await store.init();
      const renewed = store._handleCreateQuote();
      await acceptDeliveryTime(app);
      await renewed;
      expect(sandbox.calls.to("EXTERNAL_DELIVERY_CREATE_QUOTE").at(-1)?.body).toMatchObject({
        pickupDate: "05/01/2026",
        pickupTime: "06:05 PM",
      });

      // The new session still has the first quote's time.
      await root.user.updateSession();
      expect(store.orderInstructionModel.timeEstimate).toBe("May 1 at 6:30 PM");
      waysToPay["new card"].choose(app);
      await store.submitOrder();
      expect(orders()[0].body).toMatchObject({ requestedPickupTime: "06:30 PM" });
    },
  );

  it("can be changed to a pickup, and shows an error if that fails", async () => {
    const { store, sandbox, routes, dialog } = await beginCheckout("to-go delivery");
    sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES", times: 1 });
    await store.deliveryToPickupSwitch();
    expect(dialog()).toBe("Something went wrong: Delivery to pickup switch failed");

    const closed = { response: { times: {}, capacitySlots: {}, restaurantClosed: true } };
    sandbox.faults.add({
      effect: "refused",
      endpoint: "PICKUP_TIMES",
      status: 200,
      times: 2,
      body: closed,
    });
    expect(routes()).toEqual([]);
    await store.deliveryToPickupSwitch();
    expect(dialog()).toBe("Error: No pickup time available.");
    expect(routes()).toEqual(["/menu"]);
    expect(sandbox.calls.to("LOCATION_TIME", "PUT")).toHaveLength(1);

    await store.deliveryToPickupSwitch();
    expect(sandbox.calls.to("LOCATION_TIME", "PUT").at(-1)?.body).toMatchObject({ orderType: 0 });
  });
});
