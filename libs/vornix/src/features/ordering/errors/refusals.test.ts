import { describe, expect, it } from "vitest";
import { openOrder, putTogether, timeOfOrder, until } from "../testing/open-menu-list";

/** Opens the app with a dish in the cart. */
async function openCart() {
  const app = await openOrder();
  const { store, dialog } = app;
  const dishes = () => app.cart().map(([dish]) => dish);
  const add = async (dish: string, size = "regular") => {
    dialog.showErrorDialog = false;
    await putTogether(store, dish, size);
    await store.addToCart();
  };
  const isAsked = () => until(() => expect(dialog.showErrorDialog).toBe(true));
  const press = async (button: "ok" | "cancel", choice?: string) => {
    const { okBtnOnClick, cancelBtnOnClick } = dialog.dialogOptions ?? {};
    dialog.showErrorDialog = false;
    await (button === "ok" ? okBtnOnClick?.(choice) : cancelBtnOnClick?.());
  };
  return { ...app, dishes, add, isAsked, press };
}

describe("a dish that can't be ready in time", () => {
  it("moves the order to the dish's first day, if it must be ordered ahead", async () => {
    const { store, add, isAsked, press, dialog, dishes } = await openCart();
    await add("seafood-paella");
    await isAsked();
    expect(dialog.showDateTimeSelection).toBe(true);
    await until(() => expect(store.timeModel.selectedCalendarDate.getDate()).toBe(2));
    await press("ok");
    expect(dishes()).toEqual(["minestrone", "seafood-paella"]);
    expect(timeOfOrder(store)).toMatch("Sat");
  });

  it("moves the order to the time that the kitchen names, if it takes longer", async () => {
    const { store, add, isAsked, press, dialog, dishes } = await openCart();
    await add("salad-tray", "serves-8");
    await isAsked();
    expect(dialog.dialogOptions?.normalHtml).toMatch(/^<p>[^<]*3:15 PM\.<\/p>$/);
    await press("ok");
    expect(dishes()).toEqual(["minestrone", "salad-tray"]);
    expect(timeOfOrder(store)).toBe("Fri 3:15 PM");
  });

  it.each([
    ["is left out", "1", ["minestrone"], "Fri"],
    ["comes tomorrow, with the whole order", "2", ["minestrone", "salad-tray"], "Sat"],
  ])("%s, if it takes too long for today", async (_, choice, expected, day) => {
    const { store, sandbox, add, isAsked, press, dialog, dishes } = await openCart();
    const fault = { effect: "refused", status: 400, endpoint: "CART", times: 1 } as const;
    sandbox.faults.add({ ...fault, code: "CRT481" });
    await add("salad-tray", "serves-8");
    await isAsked();
    expect(dialog.showLeadTimeRadioSelection).toBe(true);
    expect(store.timeModel.canCheckoutWithTodaysDate).toBe(false);
    // The order doesn't change until the guest has chosen.
    expect(sandbox.calls.to("SETPICKUP_TIME")).toEqual([]);
    await press("ok", choice);
    expect(dishes()).toEqual(expected);
    await until(() => expect(timeOfOrder(store)).toMatch(day));
    await until(() => expect(store.timeModel.canCheckoutWithTodaysDate).toBe(choice === "1"));
  });
});

it("a rejected dish shows the reason", async () => {
  const { add, isAsked, dialog, dishes, sandbox } = await openCart();
  const refusals: [dish: string, title: string, code?: string][] = [
    ["lobster-bisque", "Something Went Wrong"],
    ["minestrone", "This item cannot be added to cart", "CRT482"],
    ["minestrone", "Max Quantity Exceeded Error", "CRT417"],
    ["minestrone", "Max Amount Exceeded", "CRT419"],
    ["minestrone", "Missing Selection", "CRT412"],
  ];
  for (const [dish, title, code] of refusals) {
    const fault = { effect: "refused", status: 400, endpoint: "CART", times: 1 } as const;
    if (code) sandbox.faults.add({ ...fault, code });
    await add(dish, "bowl");
    await isAsked();
    expect(dialog.title).toBe(title);
  }
  expect(dishes()).toEqual(["minestrone"]);
});

describe("the checkout", () => {
  const begin = async () => {
    const app = await openCart();
    app.phone.openedRoutes.length = 0;
    return app;
  };

  it("continues without dishes that are sold out by now", async () => {
    const { store, sandbox, phone, add, isAsked, press, dishes } = await begin();
    await add("tomato-soup", "bowl");
    sandbox.world.soldOut.set(1001, new Set(["minestrone"]));
    await store.tryCheckout();
    await isAsked();
    await press("ok");
    expect(dishes()).toEqual(["tomato-soup"]);
    await until(() => expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/checkout"));
  });

  it("offers to remove a coupon for which the order is too small", async () => {
    const { store, sandbox, phone, isAsked, press, dialog } = await begin();
    const order = [...sandbox.world.orders.values()].at(-1);
    Object.assign(order ?? {}, { coupon: "SAVE5" });
    await store._loadCart();
    await store.tryCheckout();
    await isAsked();
    expect(dialog.subTitles).toEqual(["Your order is smaller than this coupon wants."]);
    await press("ok");
    await until(() => expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/checkout"));
    expect(order?.coupon).toBeUndefined();
  });

  it("shows a default message for a gateway's error", async () => {
    const { store, sandbox, isAsked, dialog } = await begin();
    sandbox.faults.add({ effect: "abandoned", delay: 0, endpoint: "INITIATE_CHECKOUT" });
    await store.tryCheckout();
    await isAsked();
    expect(dialog.subTitles).toEqual(["Please try again."]);
  });

  it.each<[string, hours: number, full: string | null, time: string, due: string]>([
    ["has passed", 2, null, "02:30 PM", "18:30"],
    ["is too soon by now", 0.25, null, "12:45 PM", "16:45"],
    ["is full", 0, "1001 2026-05-01 12:30", "12:45 PM", "16:45"],
  ])("moves an order whose time %s, and shows the new time", async (...given) => {
    const [, hours, full, time, due] = given;
    const { store, sandbox, isAsked, dialog } = await begin();
    await store.setOrderPickupTime(new Date("2026-05-01T12:30:00"));
    if (full) sandbox.world.fullSlots.add(full);
    sandbox.clock.advance({ hours });
    await store.tryCheckout();
    await isAsked();
    expect(dialog.title).toBe("New pickup time");
    expect(dialog.subTitles?.[0]).toMatch(time);
    expect([...sandbox.world.orders.values()].at(-1)?.due).toBe(Date.parse(`2026-05-01T${due}Z`));
  });

  it.each([
    ["has passed", 11],
    ["is too soon by now", 10.5],
  ])("shows that the new time is tomorrow, if today's last one %s", async (_, hours) => {
    const { store, sandbox, isAsked, dialog } = await begin();
    await store.setOrderPickupTime(new Date("2026-05-01T22:45:00"));
    sandbox.clock.advance({ hours });
    await store.tryCheckout();
    await isAsked();
    expect(dialog.subTitles?.[0]).toMatch("Tomorrow, 11:15 AM");
  });

  it("moves an order for as soon as possible to the day that the guest selects", async () => {
    const { store, sandbox, phone, isAsked, press } = await begin();
    store.timeModel.isAsapOptionSelected = true;
    await store.setOrderPickupTime();
    sandbox.clock.advance({ hours: 11 });
    await store.tryCheckout();
    await isAsked();
    await press("ok");
    await until(() => expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/checkout"));
    expect([...sandbox.world.orders.values()].at(-1)).toMatchObject({
      asap: false,
      due: Date.parse("2026-05-02T15:15:00Z"),
    });
  });

  it("shows an empty cart if it was emptied on another device", async () => {
    const { store, sandbox, isAsked, dishes } = await begin();
    for (const order of sandbox.world.orders.values()) order.lines = [];
    await store.tryCheckout();
    await isAsked();
    expect(dishes()).toEqual([]);
  });

  it("asks for another time if the order's own is full, and then continues", async () => {
    const { store, sandbox, phone, isAsked, press, dialog } = await begin();
    await store.setOrderPickupTime(new Date("2026-05-01T18:00:00"));
    sandbox.world.fullSlots.add("1001 2026-05-01 18:00");
    await store.tryCheckout();
    await isAsked();
    expect([dialog.showDateTimeSelection, dialog.showLeadTimeRadioSelection]).toEqual([
      true,
      false,
    ]);
    await press("ok");
    await until(() => expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/checkout"));
    expect(store.cartModel.cartItems).toHaveLength(1);
  });

  it("moves the order to the next free time of its day if the guest cancels", async () => {
    const { store, sandbox, phone, isAsked, press } = await begin();
    await store.setOrderPickupTime(new Date("2026-05-01T18:00:00"));
    sandbox.world.fullSlots.add("1001 2026-05-01 18:00");
    await store.tryCheckout();
    await isAsked();
    await press("cancel");
    await until(() => expect(timeOfOrder(store)).toMatch(/^Fri (?!6:00 PM)/));
    await isAsked();
    await press("ok");
    await store.tryCheckout();
    expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/checkout");
  });
});
