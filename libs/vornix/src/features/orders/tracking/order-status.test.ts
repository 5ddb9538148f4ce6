import { expect, it, vi } from "vitest";
import { pageStores } from "vornix/features/page-stores";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { goTo, openPhone, placeOrder } from "../testing/placed-order";
import type { OrderStatus } from "./order-status";

async function openTracking() {
  const { orderStatus } = pageStores;
  const app = await openPhone({ factories: { orderStatus } });
  await app.root.initComponent("OrderStatus");
  const store = app.root.orderStatus as OrderStatus;
  const { orderStatusModel: model } = store;
  /** Returns each step's state and time. */
  const steps = () =>
    model.orderTrackingStatusStates.map(({ isCurrent, isCompleted, time }) =>
      [isCurrent ? "here" : isCompleted ? "done" : "", time].join(" ").trim(),
    );
  const dialog = () => {
    const { showErrorDialog, title } = app.root.appMessages;
    app.root.appMessages.showErrorDialog = false;
    return showErrorDialog ? title : null;
  };
  return { ...app, app, store, model, steps, dialog };
}

/** The order's number, which the sandbox derives from its id. */
const numberOf = ({ orderId }: { orderId: string }) =>
  `Order #${orderId.replace(/\D/g, "").padStart(8, "1")}`;

it.each(["America/New_York", "Asia/Tokyo"])(
  "each step shows the restaurant's time on a phone in %s",
  async (zone) => {
    vi.stubEnv("TZ", zone);
    const { app, store, model, steps } = await openTracking();
    const order = await placeOrder(app, "pickup");
    await store.loadCheck(order.token);
    expect([model.restaurantName, model.orderId]).toEqual(["Orlando Millenia", numberOf(order)]);
    expect([model.amount, model.isPayNowButtonEnabled]).toEqual(["$14.96", true]);
    const way = [steps()];
    for (const minutes of [-20, -5, 21]) {
      goTo(order.due, minutes);
      await store.loadCheck(model.tokenID, true);
      way.push(steps());
      if (minutes < 0) expect(model.timeMessageForPackingInProgress).toBe("See you at 5:45 PM.");
    }
    vi.unstubAllEnvs();
    expect(model.timeMessageForPackingInProgress).toBe("See you shortly.");
    // Orders that are picked up inside have no check-in.
    expect(model.orderTrackingStatusStates[2].title).toBe("Ready for Pickup");
    expect(way).toEqual([
      ["here 12:00 PM", "", "", ""],
      ["done 12:00 PM", "here 5:25 PM", "", ""],
      ["done 12:00 PM", "done 5:25 PM", "here 5:40 PM", ""],
      ["done 12:00 PM", "done 5:25 PM", "done 5:40 PM", "here 6:05 PM"],
    ]);
  },
);

it("the third step of a curbside order follows its check-in", async () => {
  const { app, store, model, steps } = await openTracking();
  const order = await placeOrder(app);
  const third = async (minutes: number) => {
    goTo(order.due, minutes);
    await store.loadCheck(order.token, true);
    return model.orderTrackingStatusStates[2].title;
  };
  await store.loadCheck(order.token);
  const titles = [await third(-60), await third(-15)];
  expect(steps()).toEqual(["done 12:00 PM", "done 5:25 PM", "here", ""]);
  order.record.checkIn = { at: Date.now() };
  titles.push(await third(-14), await third(-11), await third(1));
  expect(titles).toEqual([
    "Get Ready to Check In",
    "Check In",
    "You’re Checked In",
    "You’re Checked In",
    "Your Food Is on Its Way",
  ]);
  const bundle = { "label.ot_status.3": "Packing", "text.ot_status.3": "Soon" };
  await initi18n({ appConfigData: bundle });
  expect(await third(1)).toBe("Packing");
  forgetTexts();
});

it("a cancelled order shows a dialog, and none of its steps is current", async () => {
  const { app, store, steps, dialog } = await openTracking();
  const order = await placeOrder(app);
  await store.loadCheck(order.token);
  order.record.cancelled = true;
  goTo(order.due, -5);
  await store.loadCheck(order.token, true, true);
  expect([dialog(), steps()]).toEqual(["Your order was Cancelled", ["", "", "", ""]]);
  // Automatic refreshes show the dialog once, manual ones each time.
  await store.loadCheck(order.token, true, true);
  expect(dialog()).toBeNull();
  await store.loadCheck(order.token, true);
  expect(dialog()).toBe("Your order was Cancelled");
});

it("an automatic refresh without a connection keeps the order and shows no error", async () => {
  const { app, root, store, model, sandbox, dialog } = await openTracking();
  const order = await placeOrder(app);
  await store.loadCheck(order.token);
  sandbox.faults.add({ effect: "unreachable" });
  await store.loadCheck(order.token, true, true);
  expect([root.network.networkFailed, dialog()]).toEqual([false, null]);
  expect(model.orderId).toBe(numberOf(order));

  void store.loadCheck(order.token, true);
  await vi.waitFor(() => expect(root.network.networkFailed).toBe(true));
});

it("an order can be refreshed after each failure until all its data has loaded", async () => {
  const { app, store, model, sandbox, dialog } = await openTracking();
  const order = await placeOrder(app);
  await store.loadCheck("");
  expect([dialog(), model.isCheckSummaryLoading]).toEqual(["Something went wrong", false]);
  const endpoint = "CURBSIDE_CHECK_SUMMARY_API";
  sandbox.faults.add({ effect: "refused", endpoint, times: 3 });
  await store.loadCheck(order.token);
  expect([dialog(), model.isCheckSummaryLoading]).toEqual(["Something went wrong", false]);

  sandbox.faults.add({ effect: "refused", endpoint: "RESTAURANT_DETAILS", times: 1 });
  vi.setSystemTime(Date.now() + 60_000);
  await store.loadCheck(model.tokenID, true);
  expect([model.orderId, model.restaurantName]).toEqual([numberOf(order), undefined]);
  await store.loadCheck(model.tokenID, true);
  expect([model.restaurantName, dialog()]).toEqual(["Orlando Millenia", null]);
  const asked = sandbox.calls.to("RESTAURANT_DETAILS").length;
  vi.setSystemTime(Date.now() + 60_000);
  await store.loadCheck(model.tokenID, true);
  expect(sandbox.calls.to("RESTAURANT_DETAILS")).toHaveLength(asked);
});

it("a late response doesn't replace the order that was opened last", async () => {
  const { app, store, model, sandbox, dialog } = await openTracking();
  const [first, second] = [await placeOrder(app), await placeOrder(app)];
  const endpoint = "CURBSIDE_CHECK_SUMMARY_API";
  first.record.cancelled = true;
  sandbox.faults.add({ effect: "slow", delay: 40, endpoint, times: 1 });
  const late = store.loadCheck(first.token);
  const newest = store.loadCheck(second.token);
  await newest;
  expect(model.isCheckSummaryLoading).toBe(false);
  await late;
  const number = `Order #${second.orderId.replace(/\D/g, "").padStart(8, "1")}`;
  expect([model.orderId, dialog()]).toEqual([number, null]);
  await store.loadCheck("unknown");
  expect([model.orderId, model.pickUpTime]).toEqual(["Check # ", "-:-"]);
});
