// @vitest-environment jsdom
import { act, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { pageStores } from "vornix/features/page-stores";
import { goTo, openPhone, placeOrder } from "../../testing/placed-order";
import { press, renderOrder } from "../../testing/render-order";
import { OrderTracking } from "./order-tracking";

const openApp = () => openPhone({ factories: { orderStatus: pageStores.orderStatus } });
const follow = (app: Awaited<ReturnType<typeof openApp>>, tkn: string) =>
  renderOrder(app, <OrderTracking key={tkn} onPayNow={() => {}} tkn={tkn} />);

/** Changes the settings for automatic refreshes. */
function setCounter({ root }: Awaited<ReturnType<typeof openApp>>, configs: object) {
  const attributes = root.common.appAttributes;
  const changed = { ...attributes, configs: { ...attributes?.configs, ...configs } };
  act(() =>
    runInAction(() => {
      root.common._appAttributes = changed as never;
    }),
  );
}

test("the page refreshes automatically until the pickup, or by a button if that is switched off", async () => {
  const app = await openApp();
  const { due, token } = await placeOrder(app);
  setCounter(app, { orderTrackingTimeCounter: "true", orderTracingCounterThreshold: "1" });
  follow(app, token);
  await screen.findByText("Refreshing in 1 second");
  const checkIn = screen.getByRole("button", { name: "Check In When You Arrive" });
  expect(checkIn.getAttribute("aria-disabled")).toBe("true");
  goTo(due, -10);
  await vi.waitFor(() => expect(checkIn.getAttribute("aria-disabled")).not.toBe("true"), 5_000);
  goTo(due, 25);
  await vi.waitFor(() => expect(screen.queryByText(/^Refreshing/)).toBeNull(), 5_000);
  expect(screen.queryByRole("button", { name: "Check In When You Arrive" })).toBeNull();

  setCounter(app, { orderTrackingTimeCounter: "false" });
  const asked = () => app.sandbox.calls.all.filter(({ path }) => /checksummary/.test(path)).length;
  const before = asked();
  press("REFRESH");
  await vi.waitFor(() => expect(asked()).toBe(before + 1));
});

test("an order that fails to load doesn't show the previous one, and loads on the next try", async () => {
  const app = await openApp();
  const first = await placeOrder(app);
  const second = await placeOrder(app, "pickup");
  follow(app, first.token).unmount();
  await vi.waitFor(() => expect(app.root.orderStatus?.orderStatusModel.tokenID).toBeTruthy());
  const name = app.root.orderStatus?.orderStatusModel.orderId ?? "";

  app.sandbox.faults.add({ effect: "refused", endpoint: "CURBSIDE_CHECK_SUMMARY_API", times: 3 });
  follow(app, second.token);
  await screen.findByText("We can't show your order now");
  expect(screen.queryByText(name)).toBeNull();
  press("Ok");
  press("Try again");
  expect(await screen.findByText(/^Order #/)).not.toBe(name);
});
