import moment from "moment-timezone";
import { beforeEach, describe, expect, it } from "vitest";
import { createInstance } from "vornix/api/api-services";
import { toBase64 } from "vornix/api/encryption/bytes";
import { encryptWithRSA } from "vornix/api/encryption/rsa";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { createSandbox, type Sandbox } from "../sandbox";
import { findGuest, issueToken } from "../world/guests";
import { dishId } from "../world/menu/catalogue";

let sandbox: Sandbox;
let services: ReturnType<typeof createInstance>;

beforeEach(() => {
  // Noon in Orlando, on a Friday.
  sandbox = createSandbox({ now: "2026-05-01T16:00:00Z" });
  services = createInstance();
  sandbox.connect().attach(services);
});

const sizeOf = (dish: string, size: string) => ({
  productId: dishId(dish),
  skuId: [`${dishId(dish)}/${size}`],
});

const lunch = {
  ...sizeOf("lunch-carbonara", "regular"),
  selectedIds: ["starter:neither", "sauce:marinara"],
};

/**
 * Returns a date whose local time on this machine is the restaurant's, as the API client expects.
 */
const clock = (time: string) => moment(`2026-05-01 ${time}`, "YYYY-MM-DD HH:mm").toDate();

const soup = { ...sizeOf("minestrone", "bowl"), selectedIds: [] as string[] };
const ribeye = {
  ...sizeOf("ribeye", "12-oz"),
  selectedIds: [
    "temperature:rare",
    "first-side:potatoes",
    "first-side.potatoes.potato-kind:baked",
    "first-side.potatoes.potato-kind.baked.potato-top:bacon",
  ],
};

const choose = (time = "18:00", number = "1001") =>
  services.Times.setOrderRestaurantAndPickupTime(clock(time), number, undefined, null);

const add = (item: typeof soup, more = {}) =>
  services.Cart.addItem(null, { ...item, quantity: 1, restaurantNum: "1001", ...more });

const refusedWith = (code: string) =>
  expect.objectContaining({ errors: [expect.objectContaining({ code })] });

describe("an order", () => {
  it("keeps its restaurant, time and items in the session", async () => {
    await choose();
    const { order } = await add(ribeye, { quantity: 2 });
    expect(order.commerceItems?.[0].subItem?.at(-1)).toMatchObject({ skuDisplayName: "Bacon" });
    expect(order.priceInfo).toMatchObject({ rawSubTotal: 79.96, tax: 5.6, total: 85.56 });
    const session = await services.User.getSessionDetails({ jwtToken: null });
    expect(session.orderContext).toMatchObject({
      orderId: order.orderId,
      itemCount: 2,
      actualPickupTime: "06:00 PM",
      pickupLocationTimeConfirmation: { confirmed: true },
    });
  });

  it("leaves its dishes out of the recommendations", async () => {
    const recommended = async () =>
      (await services.Menu.getRecommentation({}, "WEB"))?.products?.map(({ id }) => id);
    const favorite = { ...sizeOf("chicken-gnocchi-soup", "bowl"), selectedIds: [] };
    expect(await recommended()).toContain(favorite.productId);
    await add(favorite);
    expect(await recommended()).not.toContain(favorite.productId);
  });

  it("is rejected with an error code for each reason", async () => {
    await choose();
    const refusals: [string, typeof soup, object?][] = [
      ["CRT403", { ...soup, ...sizeOf("lobster-bisque", "bowl") }],
      ["CRT412", { ...ribeye, selectedIds: ["temperature:rare", "first-side:potatoes"] }],
      ["CRT417", soup, { quantity: 26 }],
      ["CRT482", lunch],
      ["CRT408", { ...soup, ...sizeOf("seafood-paella", "regular") }],
    ];
    for (const [code, item, more] of refusals) {
      await expect(add(item, more)).rejects.toEqual(refusedWith(code));
    }
    sandbox.world.fullSlots.add("1001 2026-05-01 19:00");
    await expect(choose("19:00")).rejects.toEqual(refusedWith("CRT473"));
  });

  it("can have only pickup times that haven't passed", async () => {
    const times = await services.Times.getPickupTimes(null, "1001", clock("12:00"));
    expect(times.times?.lunch).toMatchObject({ startTime: "12:30", endTime: "15:45" });
    sandbox.clock.advance({ hours: 11 });
    const late = await services.Times.getPickupTimes(null, "1001", clock("12:00"));
    expect(late.times).toEqual({ lunch: null, dinner: null });
    expect(late.restaurantClosed).toBe(false);
  });

  it.each([
    ["20:59", 2],
    ["21:00", 3],
  ])("for catering that is placed at %s UTC can be delivered from May %i on", async (time, day) => {
    sandbox.clock.moveTo(`2026-05-01T${time}:00Z`);
    const times = await services.Times.getPickupTimes(null, "1001", clock("12:00"), 2);
    expect(times.restaurantAvailableDate?.getDate()).toBe(day);
  });
});

describe("a checkout", () => {
  const begin = async () => {
    await choose();
    const { order } = await add(soup);
    await services.Cart.initiateCheckout({ orderId: order.orderId });
    return order;
  };

  const tokenize = async (number: string) => {
    const { rsaData } = await services.Payment.getRSAToken({ retryCount: 3 }, {});
    const key = rsaData.publicKey ?? "";
    const encrypt = (text: string) =>
      `ENC_[${toBase64(encryptWithRSA(new TextEncoder().encode(text), key))}]`;
    return services.Payment.getPaymentTokenRSA(rsaData, {
      referenceToken: { tokenType: "TRANS_ARMOR" },
      account: {
        type: "CREDIT",
        credit: {
          cardNumber: encrypt(number),
          securityCode: encrypt("123"),
          cardType: "VISA",
          expiryDate: { month: encrypt("12"), year: encrypt("30") },
        },
      },
    });
  };

  const submit = (
    order: CommerceOrder,
    paymentCardToken?: string,
    amount = order.priceInfo?.total,
  ) =>
    services.Cart.submitOrder(
      {
        orderId: order.orderId,
        paymentCollection: [{ creditCards: [{ paymentCardToken, amount, tipAmount: 1 }] }],
      },
      null,
    );

  it("charges an order only once, and leaves the session with an empty cart", async () => {
    const order = await begin();
    const { paymentToken } = await tokenize("4000003000001111");
    const placed = await submit(order, paymentToken);
    expect(placed).toMatchObject({ orderId: order.orderId, checkReferencePOS: expect.any(String) });
    expect(sandbox.world.payments.charges).toEqual([
      expect.objectContaining({
        subject: order.orderId,
        lastDigits: "1111",
        amount: 748,
        tip: 100,
      }),
    ]);
    await expect(submit(order, paymentToken)).rejects.toEqual(refusedWith("CRT443"));
    const session = await services.User.getSessionDetails({ jwtToken: null });
    expect(session.orderContext.itemCount).toBe(0);
  });

  it("doesn't restore an older cart of a guest who signed in with a new one", async () => {
    const ana = findGuest(sandbox.world, "ana@example.com");
    const jwtToken = ana ? issueToken(sandbox.world, ana) : null;
    const signIn = async () => (await services.User.getSessionDetails({ jwtToken })).orderContext;
    const startNewSession = () => {
      services = createInstance();
      sandbox.connect().attach(services);
    };
    const former = await begin();
    await signIn();
    startNewSession();
    await choose();
    expect(await signIn()).toMatchObject({ orderId: former.orderId, itemCount: 1 });

    startNewSession();
    const order = await begin();
    await signIn();
    const paymentCollection = [{ inStorePayment: { amount: order.priceInfo?.total } }];
    await services.Cart.submitOrder({ orderId: order.orderId, paymentCollection }, jwtToken);
    expect(await signIn()).toMatchObject({ itemCount: 0 });
  });

  it("includes no breadsticks if the guest declined them", async () => {
    const { orderId, priceInfo, commerceItems } = await begin();
    expect(commerceItems?.[0].breadCount).toBe(2);
    await services.Cart.submitOrder({
      orderId,
      utensilsBean: { breadIncluded: "false" },
      paymentCollection: [{ inStorePayment: { amount: priceInfo?.total } }],
    });
    const { order } = await services.Cart.getCartDetails({ orderId });
    expect(order.commerceItems?.[0].breadCount).toBe(0);
  });

  it("starts an order whose status changes from open to closed as time passes", async () => {
    const placed = await submit(await begin(), (await tokenize("4000003000001111")).paymentToken);
    const status = async () => {
      const summary = await services.Curbside.getCheckSummary(placed.checkReferencePOS);
      return summary?.orderSummary;
    };
    expect(await status()).toMatchObject({ orderStatus: "OPEN", checkInAvailable: false });
    sandbox.clock.moveTo("2026-05-01T21:50:00Z");
    expect(await status()).toMatchObject({ orderStatus: "FIREDTOKITCHEN", checkInAvailable: true });
    sandbox.clock.advance({ minutes: 31 });
    expect(await status()).toMatchObject({ orderStatus: "CLOSED", checkInAvailable: false });
  });

  it("rejects bad cards and wrong sums, and charges nothing", async () => {
    const order = await begin();
    await expect(tokenize("4000004000000400")).rejects.toMatchObject({ response: { status: 400 } });
    await expect(tokenize("4000008000000500")).rejects.toMatchObject({ response: { status: 500 } });
    const declined = await tokenize("4000003000000402");
    await expect(submit(order, declined.paymentToken)).rejects.toBeDefined();
    const { paymentToken } = await tokenize("4000003000001111");
    await expect(submit(order, paymentToken, 1)).rejects.toBeDefined();
    expect(sandbox.world.payments.charges).toEqual([]);
  });
});
