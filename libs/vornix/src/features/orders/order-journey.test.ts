import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { locationGranted } from "vornix/core/testing/memory-platform";
import {
  beginCheckout,
  noonInOrlando,
  press,
  waysToPay,
} from "vornix/features/checkout/testing/checkout-guest";
import { pageStores } from "vornix/features/page-stores";
import { GeoFenceNotificationRegionState } from "vornix/foundation/curbside";
import { PushNotificationAuthorizationStatus } from "vornix/foundation/permission-status";
import { goTo } from "./testing/placed-order";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

it("a curbside order goes from payment through tracking, reminder and check-in to pickup", async () => {
  let fence: object | null = null;
  const reminders: number[] = [];
  const checkout = await beginCheckout("curbside", {
    factories: pageStores,
    platform: {
      isGeoFenceCapable: async () => true,
      isGeoFenceStarted: async () => fence !== null,
      async startGeoFence(region) {
        fence = region;
      },
      async stopGeoFence() {
        fence = null;
      },
      async scheduleLocalNotification(_, time) {
        reminders.push(time);
        return "r1";
      },
    },
  });
  const { root, phone, sandbox, routes } = checkout;
  root.user.pushNotificationAuthorizationStatus = PushNotificationAuthorizationStatus.AUTHORIZED;
  root.user.backGroundLocationPermissions = locationGranted;
  await vi.waitFor(() => expect(root.restaurant?.detail).toBeTruthy());
  waysToPay["new card"].choose(checkout);
  await press(checkout, waysToPay["new card"]);
  await vi.waitFor(() => expect(routes()).toEqual(["/commerce/order-confirmation"]));

  // Loads the order as the confirmation page does.
  const [{ value: orderId }] = phone.openedRoutes[0].params as { value: string }[];
  await root.initComponent("OrderConfirmation");
  await root.orderConfirmation?.getLastOrderData(orderId);
  const token = root.orderConfirmation?.orderConfirmationModel.posCheckReference;
  const held = root.curbside?.curbsideModel;
  await vi.waitFor(() => expect(held?.orderSummary?.order?.orderId).toBe(orderId));
  expect([held?.curbsideToken, held?.showCurbsideBanner]).toEqual([token, true]);
  await root.initComponent("OrderStatus");
  await root.orderStatus?.loadCheck(token);
  const steps = () =>
    root.orderStatus?.orderStatusModel.orderTrackingStatusStates.map(({ isCurrent }) => isCurrent);
  expect(steps()).toEqual([true, false, false, false]);

  // The guest arrives near the restaurant and presses the notification.
  const { due = 0 } = sandbox.world.orders.get(orderId) ?? {};
  goTo(due, -15);
  expect(fence).toMatchObject({ radius: 150 });
  await root.onGeoFenceStateChange("enter", { state: GeoFenceNotificationRegionState.Inside });
  expect(reminders).toEqual([due - 600_000]);
  await root.onDeviceNotification();
  expect(phone.openedRoutes.at(-1)).toMatchObject({
    path: "/CurbsideCheckin",
    params: [{ name: "checkInSource" }, { name: "tokenId", value: token }],
  });
  await root.curbside?.openPage(token);
  if (held) held.parkingSpotValue = 4;
  await root.curbside?.checkin();
  expect(held?.orderStatus).toBe("JUST_CHECKED_IN");
  await root.curbside?.closePage();
  expect(held?.orderStatus).toBe("CHECKED_IN");

  goTo(due, 5);
  await root.orderStatus?.loadCheck(token, true);
  expect(steps()).toEqual([false, false, false, true]);
  root.user.currentUserLocation = { coords: { latitude: 28, longitude: -81 } };
  await root.menuList?.whenAppActive();
  expect([fence, phone.texts.local.has("POS_TOKEN")]).toEqual([null, false]);
  expect(sandbox.calls.submittedTwice()).toEqual([]);
});
