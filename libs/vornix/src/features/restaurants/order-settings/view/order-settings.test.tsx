// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import moment from "moment";
import { useState } from "react";
import { expect, test } from "vitest";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { putTogether, timeOfOrder, until } from "vornix/features/ordering/testing/open-menu-list";
import { ConfirmationSheet } from "./confirmation-sheet";
import { OrderSettings } from "./order-settings";

/** The sheet, with a button that opens it. */
function FromHeader() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <button aria-label="open" onClick={() => setIsOpen(true)} type="button" />
      <OrderSettings fromHeader isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
/** Presses "Confirm" once the button is enabled. */
async function confirm() {
  const button = () => screen.getByRole("button", { name: "Confirm" });
  await waitFor(() => expect(button().getAttribute("aria-disabled")).not.toBe("true"));
  press("Confirm");
}
const pass = (milliseconds: number) =>
  act(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));
/** Waits longer than "Confirm" delays its action. */
const afterConfirm = () => pass(1_100);
const timeRow = /^\d+:\d\d (AM|PM)$/;
const shownTime = () => screen.getByRole("button", { name: timeRow }).textContent;

/** Opens the time wheel and turns it by `steps` quarters of an hour. */
async function turnWheel(steps: number) {
  press(timeRow);
  const wheel = screen.getByRole("slider", { name: "Time" });
  const scroller = wheel.querySelector("[aria-hidden]") as HTMLElement;
  const row = () => Number(wheel.getAttribute("aria-valuenow"));
  const wanted = row() + steps;
  scroller.scrollTop += steps * 40;
  fireEvent.scroll(scroller);
  await waitFor(() => expect(row()).toBe(wanted));
  // The wheel reports its value shortly after it has stopped.
  await pass(100);
}

type App = Awaited<ReturnType<typeof renderInMenu>>;
const idle = ({ root }: App) => waitFor(() => expect(root.network.isBusy).toBe(false));

/** Puts a soup for Friday, 12:30 PM, into the cart, and opens the sheet from the header. */
async function openWithOrder() {
  const app = await renderInMenu(<FromHeader />);
  await act(async () => {
    await putTogether(app.store, "minestrone", "bowl");
    await app.store.addToCart();
    await app.store.onLocationTimeConfirm();
  });
  app.sandbox.calls.clear();
  press("open");
  await idle(app);
  /** The server's order. Its time is in UTC, four hours ahead of Orlando. */
  const order = () => {
    const { due = 0, ...order } = [...app.sandbox.world.orders.values()].at(-1) ?? {};
    return { ...order, due: new Date(due).toISOString().slice(0, 16) };
  };
  return { ...app, order };
}

test("confirming twice saves the chosen time once, and closing the sheet first saves nothing", async () => {
  const app = await openWithOrder();
  const { store, sandbox, order } = app;
  const saved = () => sandbox.calls.to("SETPICKUP_TIME").length;
  await turnWheel(19);
  await confirm();
  press("close_pickup_details");
  await afterConfirm();
  expect([order().due, saved()]).toEqual(["2026-05-01T16:30", 0]);
  await waitFor(() => expect(screen.queryByRole("button", { name: "Confirm" })).toBeNull());

  press("open");
  await idle(app);
  expect(shownTime()).toBe("12:30 PM");
  await turnWheel(19);
  await confirm();
  press("Confirm");
  await afterConfirm();
  await until(() => expect(timeOfOrder(store)).toBe("Fri 5:15 PM"));
  expect([order().due, saved()]).toEqual(["2026-05-01T21:15", 1]);
});

test("if the chosen time fills up, its replacement is saved only after another confirmation", async () => {
  const app = await openWithOrder();
  const { store, sandbox, order } = app;
  await turnWheel(19);
  await confirm();
  sandbox.world.fullSlots.add("1001 2026-05-01 17:15");
  await act(() => store.fetchTimes());
  await afterConfirm();
  expect(order().due).toBe("2026-05-01T16:30");
  press("pickup_date");
  press("pickup_date");
  const time = shownTime();
  expect(time).not.toBe("5:15 PM");
  await confirm();
  await afterConfirm();
  await until(() => expect(timeOfOrder(store)).toBe(`Fri ${time}`));
});

test("a day and an ASAP choice that aren't confirmed don't change the order", async () => {
  const app = await openWithOrder();
  const { store, order } = app;
  press("pickup_date");
  fireEvent.click(screen.getByText("4"));
  await idle(app);
  expect(screen.getByText("May 4, 2026")).toBeTruthy();
  act(() => {
    store.timeModel.isAsapOptionSelected = true;
  });
  press("close_pickup_details");
  await until(() => expect(store.timeModel.selectedCalendarDate.getDate()).toBe(1));
  await act(() => store.selectRestaurant("1002"));
  expect(order()).toMatchObject({ restaurant: 1002, asap: false });
});

test("confirming with catering selected keeps the order a pickup and saves the shown time", async () => {
  const app = await openWithOrder();
  const { store, order } = app;
  fireEvent.click(screen.getByRole("tab", { name: "Catering Delivery" }));
  await turnWheel(2);
  await confirm();
  await afterConfirm();
  await until(() => expect(order()).toMatchObject({ due: "2026-05-01T17:00", type: 0 }));
  expect(store.orderSettingsModel.currentOrderType).toBe(0);
});

test("after a rejected confirmation the sheet keeps its time, and the next confirmation saves it", async () => {
  const app = await renderInMenu(<ConfirmationSheet />);
  const { store, sandbox, cart } = app;
  await act(async () => {
    await putTogether(store, "minestrone", "bowl");
    await store.addToCart();
  });
  await idle(app);
  await turnWheel(19);
  sandbox.faults.add({ effect: "refused", status: 400, endpoint: "LOCATION_TIME", times: 1 });
  await confirm();
  await afterConfirm();
  await until(() => expect(app.dialog.showErrorDialog).toBe(true));
  expect(cart()).toEqual([]);

  await idle(app);
  expect(screen.getByRole("slider").getAttribute("aria-valuetext")).toBe("5:15 PM");
  await confirm();
  await afterConfirm();
  await until(() => expect(cart()).toEqual([["minestrone", 1]]));
  expect(timeOfOrder(store)).toBe("Fri 5:15 PM");
  expect(store.orderSettingsModel.showOrderSettingsConfirmationModal).toBe(false);
});

test("if no time is left after a rejected confirmation, the sheet says so", async () => {
  const app = await renderInMenu(<ConfirmationSheet />);
  const { store, sandbox } = app;
  await act(async () => {
    await putTogether(store, "minestrone", "bowl");
    await store.addToCart();
  });
  await idle(app);
  await turnWheel(19);
  for (const { startTimeInMs } of store.timeModel.availableSlots)
    sandbox.world.fullSlots.add(`1001 ${moment(startTimeInMs).format("YYYY-MM-DD HH:mm")}`);
  await confirm();
  await afterConfirm();
  await until(() => expect(store.timeModel.availableSlots).toEqual([]));
  // Browsers and iPhones scroll a wheel back whose rows are gone.
  const scroller = screen.queryByRole("slider")?.querySelector("[aria-hidden]");
  if (scroller) fireEvent.scroll(scroller, { target: { scrollTop: 0 } });
  await pass(100);
  expect(screen.getByRole("button", { name: "No Slots Available" })).toBeTruthy();
});
