import { describe, expect, it, vi } from "vitest";
import type { PlatformUtil } from "vornix/core/platform-util";
import { pageStores } from "vornix/features/page-stores";
import { openPhone, placeOrder, rememberOrder } from "../testing/placed-order";
import type { OrderConfirmation } from "./order-confirmation";

const ownOrders = "RECENT_ORDER_DETAILS_CLOUD";

async function openConfirmation(platform: Partial<PlatformUtil> = {}) {
  const { orderConfirmation, menuList } = pageStores;
  const app = await openPhone({ factories: { orderConfirmation, menuList }, platform });
  const open = async () => {
    await app.root.initComponent("OrderConfirmation");
    return app.root.orderConfirmation as OrderConfirmation;
  };
  const kept = (key = ownOrders) => JSON.parse(app.phone.texts.local.get(key) ?? "null");
  const purchases = () =>
    app.phone.events.filter(({ kind }) => kind === "AnalyticsTransaction").map(({ name }) => name);
  return { ...app, app, store: await open(), open, kept, purchases };
}

const card = { paymentCardToken: "4000003000001111", creditCardType: "VISA" };

describe("a placed order", () => {
  it("is shown, reported as a purchase once, and stored without full card numbers", async () => {
    const { app, store, open, kept, purchases, root } = await openConfirmation();
    const order = await placeOrder(app, "curbside", card);
    rememberOrder(app, order);
    await store.getLastOrderData(order.orderId);
    const { orderConfirmationModel: model } = store;
    await vi.waitFor(() => expect(model.isCurbsideTogo).toBe(true));
    expect(model.lastOrderData?.orderId).toBe(order.orderId);
    expect([model.itemsTotalQuantity, model.cartItems.length]).toEqual([2, 1]);
    await vi.waitFor(() => expect(purchases()).toEqual(["OrderConfirmation", "Purchase"]));
    await vi.waitFor(() => expect(root.curbside?.curbsideModel.orderSummary).toBeTruthy());

    model.resetModel();
    await store.getLastOrderData(order.orderId);
    expect(model.showEclubField).toBe(true);
    root.clearAll();
    await root.init();
    await (await open()).getLastOrderData(order.orderId);
    await vi.waitFor(() => expect(kept()).toHaveLength(1));
    expect(purchases()).toHaveLength(2);
    const again = () => root.menuList?.orderHistoryModel.orderHistoryForReorder;
    await vi.waitFor(() => expect(again()).toMatchObject([{ orderId: order.orderId }]));
    for (const { order: each } of [kept()[0], kept(order.token)]) {
      for (const [payment] of [each.paymentGroup, each.paymentDetails]) {
        expect(payment).toMatchObject({ creditCardType: "VISA", paymentCardToken: "1111" });
      }
    }
  });

  it("is stored with the orders of the last six months, even if the stored list is broken", async () => {
    const { app, store, kept, phone } = await openConfirmation();
    const order = await placeOrder(app);
    const sixMonths = new Date().setMonth(new Date().getMonth() - 6);
    for (const [text, ids] of [
      ["{broken", [order.orderId]],
      ['{"a":1}', [order.orderId]],
      [
        JSON.stringify([
          { order: { orderId: "old", submittedDate: sixMonths - 60_000 } },
          { order: { orderId: "recent", submittedDate: sixMonths + 60_000 } },
        ]),
        ["recent", order.orderId],
      ],
    ] as const) {
      phone.texts.local.set(ownOrders, text);
      await store.getLastOrderData(order.orderId);
      await vi.waitFor(() =>
        expect(kept().map((each: { order: { orderId: string } }) => each.order.orderId)).toEqual(
          ids,
        ),
      );
    }
  });

  it("isn't replaced by a late response about a previous order", async () => {
    const { app, store, sandbox } = await openConfirmation();
    const [former, next] = [await placeOrder(app), await placeOrder(app)];
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "CART_ORDER_DETAILS", times: 1 });
    const late = store.getLastOrderData(former.orderId);
    await store.getLastOrderData(next.orderId);
    await late;
    expect(store.orderConfirmationModel.lastOrderData?.orderId).toBe(next.orderId);
  });
});

it("without an order the menu opens, and a failed request rejects", async () => {
  const { app, store, phone, sandbox, purchases } = await openConfirmation();
  await store.getLastOrderData("");
  const body = { response: { order: { orderId: "o1", priceInfo: { amount: 0 } } } };
  const endpoint = "CART_ORDER_DETAILS";
  sandbox.faults.add({ effect: "refused", endpoint, status: 200, body, times: 1 });
  await store.getLastOrderData("o1");
  expect(phone.openedRoutes.map(({ path }) => path)).toEqual(["/menu", "/menu"]);
  const order = await placeOrder(app);
  sandbox.faults.add({ effect: "refused", endpoint, times: 1 });
  await expect(store.getLastOrderData(order.orderId)).rejects.toHaveProperty("errors");
  expect([store.shareText, purchases()]).toEqual(["", []]);
});

it("joining the eClub twice at once sends one request, and shows the result", async () => {
  const { store, sandbox, root, phone } = await openConfirmation();
  const join = () => store.setJoinEClub("ana@example.com", undefined, ["general-mallow-logo"]);
  await Promise.all([join(), join()]);
  const requests = sandbox.calls.to("JOIN_ECLUB");
  expect(requests.map(({ body }) => body)).toMatchObject([
    { signUpSource: "KORVEL", subscriptionStatus: "P", userInfo: { email: "ana@example.com" } },
  ]);
  expect(root.appMessages.subTitles).toEqual(["You have been subscribed to the eClub."]);
  const joined = () => phone.events.filter(({ name }) => name === "eClubOptinComplete").length;
  expect(joined()).toBe(1);
  const code = "EC402";
  sandbox.faults.add({ effect: "refused", endpoint: "JOIN_ECLUB", code, times: 1 });
  expect(await join()).toBeUndefined();
  expect([root.appMessages.title, joined()]).toEqual(["Great news!", 1]);
});
