import { expect, it } from "vitest";
import { locationGranted } from "vornix/core/testing/memory-platform";
import {
  goTo,
  openPhone,
  placeOrder,
  rememberOrder,
} from "vornix/features/orders/testing/placed-order";
import { pageStores } from "vornix/features/page-stores";
import { GeoFenceNotificationRegionState } from "vornix/foundation/curbside";
import { replaceEnvProps } from "vornix/foundation/environment";
import { followArrival } from "./follow-arrival";
import { Startup } from "./startup";

const orlando = { coords: { latitude: 28.4772, longitude: -81.4588 } };

it("an arrival with the app closed reminds the guest and notifies the restaurant before it resolves", async () => {
  replaceEnvProps({ NOTIFY_GUEST_ARRIVAL: "true" });
  const reminders: unknown[] = [];
  const app = await openPhone({
    factories: pageStores,
    platform: {
      getForegroundLocationPermissions: async () => locationGranted,
      getCurrentGeoCoords: async () => orlando,
      showLocalNotification: async (reminder) => String(reminders.push(reminder)),
    },
  });
  const order = await placeOrder(app);
  rememberOrder(app, order);
  goTo(order.due, -5);

  const { root, sandbox } = app;
  root.clearAll();
  const load = async () => {};
  const startup = new Startup(root, { loadAssets: load, loadScreens: load, hideSplash() {} });
  const region = { latitude: 28.5, longitude: -81.4, radius: 200, identifier: "1" };
  const state = GeoFenceNotificationRegionState.Inside;
  await followArrival({ event: "enter", region: { ...region, state } }, root, startup.runStartup);

  expect(reminders).toHaveLength(1);
  expect(sandbox.calls.to("GUEST_AT_RESTAURANT_VICINITY")).toHaveLength(1);
});
