import { describe, expect, it, onTestFinished, vi } from "vitest";
import type { PickupTimes } from "vornix/api/types/times-types";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { openMenuList, openOrder, timeOfOrder, until } from "../testing/open-menu-list";
import { offerDay } from "./another-day";

const daysAsked = ({ sandbox }: Awaited<ReturnType<typeof openMenuList>>) =>
  sandbox.calls.to("PICKUP_TIMES").map(({ query }) => query.pickupDate?.slice(0, 5));

describe("fetching times", () => {
  it("skips a day on which the restaurant is closed, unless the guest selects it", async () => {
    // Denver's restaurant doesn't open today.
    const app = await openMenuList({ restaurant: "1011" });
    const { store } = app;
    await until(() => expect(daysAsked(app)).toEqual(["05/01", "05/02"]));
    await until(() => expect(store.timeModel.selectedCalendarDate.getDate()).toBe(2));
    expect(store.timeModel.areSlotsAvailable).toBe(true);

    expect(await store.fetchTimes(new Date("2026-05-01T12:00:00"), "user-action")).toBe(true);
    expect(store.timeModel.areSlotsAvailable).toBe(false);
    expect(daysAsked(app)).toEqual(["05/01", "05/02", "05/01"]);
  });

  it("returns to today if the next day has no times yet", async () => {
    const app = await openMenuList({ restaurant: "1011" });
    const { store, sandbox, dialog } = app;
    await until(() => expect(daysAsked(app)).toHaveLength(2));
    const fault = { effect: "refused", status: 400, code: "CRT425", times: 1 } as const;
    sandbox.faults.add({ ...fault, endpoint: "PICKUP_TIMES" });
    const isNextDay = true;
    expect(await store.fetchTimes(undefined, undefined, isNextDay)).toBe(true);
    expect(daysAsked(app).slice(2)).toEqual(["05/02", "05/01"]);
    expect(dialog.showErrorDialog).toBe(false);
  });

  it("starts with the restaurant's date, not the phone's", async () => {
    vi.stubEnv("TZ", "Asia/Tokyo");
    onTestFinished(() => void vi.unstubAllEnvs());
    const app = await openMenuList({ restaurant: "1001" });
    await until(() => expect(daysAsked(app)).toEqual(["05/01"]));
    expect(app.store.timeModel.firstAvailableSlot?.startTime).toBe("12:30 PM");
  });

  it("starts with today again after an order for another day", async () => {
    const { store } = await openMenuList({ restaurant: "1001" });
    await store.fetchTimes(new Date("2026-05-02T12:00:00"), "user-action");
    await store.init();
    await until(() => expect(store.timeModel.firstAvailableSlot?.startTime).toBe("12:30 PM"));
  });

  it("keeps the times that were requested last, and resolves with false after a failure", async () => {
    const { store, sandbox } = await openMenuList({ restaurant: "1001" });
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "PICKUP_TIMES", times: 1 });
    const late = store.fetchTimes(new Date("2026-05-03T12:00:00"), "user-action");
    expect(await store.fetchTimes(new Date("2026-05-02T12:00:00"), "user-action")).toBe(true);
    expect(await late).toBe(false);
    expect(store.timeModel.selectedCalendarDate.getDate()).toBe(2);
    sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES", times: 1 });
    expect(await store.fetchTimes()).toBe(false);
  });
});

describe("an order in the cart", () => {
  it("moves to today in a page that has been open for two days", async () => {
    const { store, sandbox } = await openOrder();
    await store.setOrderPickupTime(new Date("2026-05-01T18:00:00"));
    vi.setSystemTime(Date.now() + 48 * 60 * 60_000);
    onTestFinished(() => void vi.useRealTimers());
    await store.fetchTimes();
    expect(timeOfOrder(store)).toMatch(/^Sun/);
    expect(sandbox.calls.to("PICKUP_TIMES").at(-1)?.query.pickupDate).toBe("05/03/2026");
  });

  it("keeps its time while the guest looks at other days", async () => {
    const { store, sandbox } = await openOrder();
    await store.setOrderPickupTime(new Date("2026-05-01T18:00:00"));
    await store.fetchTimes(new Date("2026-05-04T12:00:00"), "user-action");
    await store.fetchTimes();
    await store.deleteCartItem(store.cartModel.cartItems[0]);
    expect([...sandbox.world.orders.values()].at(-1)?.due).toBe(Date.parse("2026-05-01T22:00:00Z"));
  });

  it("keeps its time at another restaurant, even if it was for as soon as possible before", async () => {
    const { store, sandbox } = await openOrder();
    store.timeModel.isAsapOptionSelected = true;
    await store.setOrderPickupTime();
    await store.setOrderPickupTime(new Date("2026-05-04T17:15:00"));
    await store.selectRestaurant("1002");
    await until(() => expect(store.restaurantNumber).toBe("1002"));
    const due = Date.parse("2026-05-04T21:15:00Z");
    expect([...sandbox.world.orders.values()].at(-1)).toMatchObject({ asap: false, due });
    expect(timeOfOrder(store)).toBe("Mon 5:15 PM");
  });

  it("keeps its time when sold-out dishes are removed, even if the restaurant's times can't be loaded", async () => {
    const { store, sandbox } = await openOrder();
    await store.setOrderPickupTime(new Date("2026-05-01T18:00:00"));
    sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES" });
    await store.selectRestaurant("1002");
    await until(() => expect(store.timeModel.availableSlots).toEqual([]));
    await store.handleUnavailableItemsModalCTAClick([]);
    expect(timeOfOrder(store)).toBe("Fri 6:00 PM");
  });

  it("keeps another device's time at another restaurant, even if it was confirmed for as soon as possible", async () => {
    const { root, store, sandbox } = await openOrder();
    store.timeModel.isAsapOptionSelected = true;
    await store.onLocationTimeConfirm();
    const order = [...sandbox.world.orders.values()].at(-1);
    const elsewhere = { asap: false, due: Date.parse("2026-05-01T21:00:00Z") };
    Object.assign(order ?? {}, elsewhere);
    await root.user.updateSession();
    await store.selectRestaurant("1002");
    expect(order).toMatchObject({ ...elsewhere, restaurant: 1002 });
  });

  it("shows the newly selected time, even if an older session loads after it", async () => {
    const { root, store, sandbox } = await openOrder();
    const { timeModel } = store;
    timeModel.selectedCalendarDate = new Date("2026-05-04T12:00:00");
    await store.fetchTimes(timeModel.selectedCalendarDate, "user-action");
    timeModel.onTimeSlotSelection("5:15 PM");
    sandbox.faults.add({ effect: "late", delay: 100, endpoint: "INIT_DETAILS", times: 1 });
    const before = root.user.updateSession();
    await until(() => expect(sandbox.calls.to("INIT_DETAILS").at(-1)?.fault).toBe("late"));
    await store.onLocationTimeConfirm();
    await before;
    expect(timeOfOrder(store)).toBe("Mon 5:15 PM");
  });

  it("shows its own time again after another one was rejected", async () => {
    const { store, sandbox } = await openOrder();
    const { timeModel } = store;
    const before = timeModel.currentTimeSlot;
    await offerDay(store, new Date("2026-05-04T12:00:00"));
    timeModel.onTimeSlotSelection("5:15 PM");
    sandbox.world.fullSlots.add("1001 2026-05-04 17:15");
    expect(await store.setOrderPickupTime()).toBe(false);
    await until(() => expect(timeModel.currentTimeSlot).toEqual(before));
  });

  it("moves to the next free time if its own has filled up, and a message says so", async () => {
    const { store, sandbox, dialog } = await openOrder();
    await store.setOrderPickupTime(new Date("2026-05-01T18:00:00"));
    sandbox.world.fullSlots.add("1001 2026-05-01 18:00");
    await store.fetchTimes();
    expect(timeOfOrder(store)).toBe("Fri 6:15 PM");
    expect(dialog.subTitles?.join()).toContain("updated to\n 06:15 PM");
  });

  it("moves to the next day if a page of the group's own finds no times left on its day", async () => {
    const { store } = await openOrder();
    const closed = { restaurantClosed: true } as PickupTimes;
    await store.advanceDateIfNeeded(false, undefined, new Date("2026-05-01T12:00:00"), closed);
    expect(timeOfOrder(store)).toBe("Sat 11:15 AM");
  });

  it("moves to the first free time if its own has passed while the app was in the background", async () => {
    const { root, store, sandbox } = await openOrder();
    await store.setOrderPickupTime(new Date("2026-05-01T13:00:00"));
    const now = Date.now();
    vi.mocked(Date.now).mockImplementation(() => now + 3 * 3_600_000);
    await root.user.updateSession();
    await until(() => expect(timeOfOrder(store)).toBe("Fri 3:30 PM"));
    expect([...sandbox.world.orders.values()].at(-1)?.due).toBe(Date.parse("2026-05-01T19:30:00Z"));
  });
});

it("confirming restaurant and time adds the waiting dish once, or nothing if the sheet was closed before", async () => {
  const { store, cart } = await openMenuList({ restaurant: "1001" });
  const { orderSettingsModel } = store;
  await store.addRecommendedItemToCart(dishId("garlic-breadsticks"), true);
  expect(orderSettingsModel.showOrderSettingsConfirmationModal).toBe(true);
  orderSettingsModel.showOrderSettingsConfirmationModal = false;
  await store.onLocationTimeConfirm();
  expect(cart()).toEqual([]);

  orderSettingsModel.setLocationTimeConfirmData(false);
  await store.addRecommendedItemToCart(dishId("garlic-breadsticks"), true);
  await Promise.all([store.onLocationTimeConfirm(), store.onLocationTimeConfirm()]);
  await store.onLocationTimeConfirm();
  expect(cart()).toEqual([["garlic-breadsticks", 1]]);
});

it("a new order is for the confirmed time, even if that has filled up since", async () => {
  const { store, sandbox } = await openMenuList({ restaurant: "1001" });
  store.timeModel.setLocaldateTimeSelection(new Date("2026-05-01T18:00:00"));
  sandbox.world.fullSlots.add("1001 2026-05-01 18:00");
  await store.fetchTimes(null, "user-action");
  const request = store._getLocationTimePayloadForAddToCart();
  expect(request).toMatchObject({ requestedPickupTime: "06:00 PM" });
});

it("the sheet shows the next free time if the confirmed one has just filled up", async () => {
  const { store, sandbox, cart } = await openMenuList({ restaurant: "1001" });
  await store.addRecommendedItemToCart(dishId("garlic-breadsticks"), true);
  const { startTime } = store.timeModel.currentTimeSlot ?? {};
  expect(startTime).toBe("12:30 PM");
  sandbox.world.fullSlots.add("1001 2026-05-01 12:30");
  await store.onLocationTimeConfirm();
  expect(cart()).toEqual([]);
  await until(() => expect(store.timeModel.currentTimeSlot?.startTime).toBe("12:45 PM"));
  await store.onLocationTimeConfirm();
  expect(cart()).toEqual([["garlic-breadsticks", 1]]);
  expect(timeOfOrder(store)).toBe("Fri 12:45 PM");
});

it("switching to pickup opens the menu only if the switch succeeds", async () => {
  const { store, sandbox, phone, dialog } = await openOrder();
  const opened = phone.openedRoutes.length;
  sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES", times: 1 });
  expect(await store.deliveryToPickupSwitch(true)).toBe(false);
  expect(dialog.subTitles).toEqual(["Delivery to pickup switch failed"]);
  expect(phone.openedRoutes).toHaveLength(opened);
  expect(await store.deliveryToPickupSwitch(true)).toBe(true);
  expect(phone.openedRoutes.at(-1)?.path).toBe("/menu");
});
