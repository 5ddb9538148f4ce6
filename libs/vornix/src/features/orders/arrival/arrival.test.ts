import { beforeEach, describe, expect, it, vi } from "vitest";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { pageStores } from "vornix/features/page-stores";
import { GeoFenceNotificationRegionState as RegionState } from "vornix/foundation/curbside";
import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import type { Curbside } from "../curbside/curbside";
import { goTo, openPhone, placeOrder, rememberOrder } from "../testing/placed-order";

const { Inside, Outside } = RegionState;
const settings = getEnvProps();
beforeEach(() => replaceEnvProps({ ...settings, NOTIFY_GUEST_ARRIVAL: "true" }));

/** Places a curbside order on a phone with a running geofence, and records the reminders. */
async function openWatch() {
  const watch = { isRunning: true, reminders: [] as unknown[] };
  const platform: Partial<PlatformUtil> = {
    isGeoFenceStarted: async () => watch.isRunning,
    stopGeoFence: async () => {
      watch.isRunning = false;
    },
    async scheduleLocalNotification(_, time) {
      watch.reminders.push(time);
      return `at ${time}`;
    },
    async showLocalNotification() {
      watch.reminders.push("now");
      return "now";
    },
    async cancelScheduledNotification(id) {
      watch.reminders.push(`not ${id}`);
    },
  };
  const app = await openPhone({ platform, factories: { menuList: pageStores.menuList } });
  const store = app.root.menuList as MenuList;
  const order = await placeOrder(app);
  rememberOrder(app, order);
  await vi.waitFor(() => expect(app.root.restaurant?.detail?.restaurantNumber).toBe("1001"));
  await vi.waitFor(() => expect(store.restaurantNumber).toBe("1001"));
  const { latitude = 0, longitude = 0 } =
    app.root.restaurant?.detail?.contactDetail.address.coordinates ?? {};
  app.root.user.currentUserLocation = { coords: { latitude, longitude } };
  const move = (state: RegionState) => store.validateGeoFence(null, { state });
  const isAwaited = () => app.phone.texts.local.has("POS_TOKEN");
  const notices = () => app.sandbox.calls.to("GUEST_AT_RESTAURANT_VICINITY");
  return { ...app, app, store, order, watch, move, isAwaited, notices };
}

describe("a guest near the restaurant", () => {
  it.each(["America/New_York", "America/Los_Angeles"])(
    "is reminded in time on a phone in %s",
    async (zone) => {
      vi.stubEnv("TZ", zone);
      const { order, watch, move } = await openWatch();
      const outcomes = [];
      for (const minutes of [-15, -5, 10, 11]) {
        goTo(order.due, minutes);
        watch.reminders = [];
        await move(Inside);
        outcomes.push(watch.reminders);
      }
      vi.unstubAllEnvs();
      expect(outcomes).toEqual([[order.due - 600_000], ["now"], ["now"], []]);
    },
  );

  it("is reminded and reported in time on a phone whose clock is wrong", async () => {
    const { order, watch, move, notices, root, sandbox } = await openWatch();
    const now = order.due - 20 * 60_000;
    for (const lead of [3_600_000, -3_600_000]) {
      vi.setSystemTime(now + lead);
      sandbox.clock.moveTo(now);
      await root.user.updateSession();
      watch.reminders = [];
      await move(Inside);
      expect(watch.reminders.at(-1)).toBe(order.due - 600_000 + lead);
    }
    expect(notices()).toHaveLength(2);
  });

  it("isn't reminded a day too early", async () => {
    const { order, sandbox, watch, move } = await openWatch();
    Object.assign(sandbox.world.orders.get(order.orderId) ?? {}, { due: order.due + 86_400_000 });
    await move(Inside);
    expect(watch.reminders).toEqual([]);
  });

  it("has one reminder at most, and none after leaving", async () => {
    const { order, watch, move } = await openWatch();
    goTo(order.due, -20);
    const due = order.due - 600_000;
    for (const state of [Inside, Inside, Outside]) await move(state);
    expect(watch.reminders).toEqual([due, `not at ${due}`, due, `not at ${due}`]);
    goTo(order.due, -5);
    await move(Outside);
    expect(watch.reminders).toHaveLength(4);
  });

  it("isn't reminded after checking in", async () => {
    const { order, watch, move, root } = await openWatch();
    goTo(order.due, -20);
    await move(Inside);
    const curbside = root.curbside as Curbside;
    await curbside.openPage(order.token);
    curbside.curbsideModel.parkingSpotValue = 7;
    await curbside.checkin();
    const due = order.due - 600_000;
    await vi.waitFor(() => expect(watch.reminders).toEqual([due, `not at ${due}`]));
  });

  it("is reported near the pickup time, and to the order's restaurant only", async () => {
    const { order, move, notices, store, root } = await openWatch();
    goTo(order.due, -45);
    await move(Inside);
    goTo(order.due, -25);
    await move(Inside);
    await vi.waitFor(() => expect(notices()).toHaveLength(1));
    expect(notices()[0].body).toMatchObject({
      corporationID: "7",
      locationNumber: "1001",
      action: "In",
      header: { source: { user: "Ana Ortega" } },
    });
    await store.selectRestaurant("1002");
    await vi.waitFor(() => expect(root.restaurant?.detail?.restaurantNumber).toBe("1002"));
    await move(Inside);
    expect(notices()).toHaveLength(1);
  });

  it("gets no reminder after a check-in, or for an order that isn't curbside", async () => {
    const { order, watch, move, notices } = await openWatch();
    goTo(order.due, -5);
    order.record.checkIn = { at: Date.now() };
    await move(Inside);
    order.record.checkIn = undefined;
    order.record.request.carType = undefined;
    await move(Inside);
    expect([watch.reminders, notices()]).toEqual([[], []]);
  });
});

describe("the geofence", () => {
  it("stops once the order is over", async () => {
    const { order, watch, store, isAwaited } = await openWatch();
    goTo(order.due, 30);
    store.byPassGeofenceOrderStatus = true;
    await store.whenAppActive();
    expect([isAwaited(), watch.isRunning]).toEqual([true, true]);
    store.byPassGeofenceOrderStatus = false;
    await store.whenAppActive();
    expect([isAwaited(), watch.isRunning, watch.reminders]).toEqual([false, false, []]);
  });

  it.each(["{broken", "{}", "null"])(
    "stops if the stored order is broken or empty: %s",
    async (text) => {
      const { phone, watch, move, isAwaited } = await openWatch();
      phone.texts.local.set("POS_TOKEN", text);
      await move(Outside);
      expect([isAwaited(), watch.isRunning]).toEqual([false, false]);
    },
  );

  it("keeps running for a newer order when the response about the previous one is late", async () => {
    const { app, order, watch, move, sandbox, isAwaited } = await openWatch();
    order.record.cancelled = true;
    const endpoint = "CURBSIDE_CHECK_SUMMARY_API";
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint, times: 1 });
    const late = move(Inside);
    rememberOrder(app, { orderId: "next", token: "T2" });
    await late;
    expect([isAwaited(), watch.isRunning]).toEqual([true, true]);
  });

  it("restarts only while the order's restaurant is selected", async () => {
    const { watch, move, root, store, order } = await openWatch();
    const fences: unknown[][] = [];
    const createGeoFence = async (...fence: unknown[]) => void fences.push(fence);
    Object.assign(root, { checkout: { createGeoFence, dispose() {} } });
    watch.isRunning = false;
    await move(Outside);
    expect(fences).toEqual([[order.token, order.orderId, "ana@example.com"]]);
    await store.selectRestaurant("1002");
    await vi.waitFor(() => expect(root.restaurant?.detail?.restaurantNumber).toBe("1002"));
    await move(Outside);
    expect(fences).toHaveLength(1);
  });
});

it("pressing the notification opens the awaited order's check-in", async () => {
  const { app, store, phone, order, root } = await openWatch();
  const source = { name: "checkInSource", value: "KV_GEO_FENCE_PUSH" };
  await root.onDeviceNotification();
  rememberOrder(app, order, false);
  await store.handleOnDeviceNotification();
  phone.texts.local.delete("POS_TOKEN");
  await store.handleOnDeviceNotification();
  expect(phone.openedRoutes.map(({ params }) => params)).toEqual([
    [source, { name: "tokenId", value: order.token }],
    [source],
  ]);
});
