import { afterEach, beforeEach, describe, expect, it, test, vi } from "vitest";
import { locationGranted } from "vornix/core/testing/memory-platform";
import { pageStores } from "vornix/features/page-stores";
import { PushNotificationAuthorizationStatus } from "vornix/foundation/permission-status";
import { PlatformType } from "vornix/foundation/platform-type";
import { beginCheckout, noonInOrlando, soon, waysToPay } from "../testing/checkout-guest";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

test("a placed order empties the cart even if other services fail", async () => {
  const { store, payment, sandbox, root, phone, routes } = await beginCheckout("pickup", {
    factories: pageStores,
  });
  phone.texts.local.set("ORDER_HISTORY", "old");
  payment.activePaymentTab = "payatrest";
  for (const endpoint of ["INIT_DETAILS", "PROFILE", "PAYMENT_METHODS"] as const) {
    sandbox.faults.add({ effect: "refused", endpoint });
  }
  expect(await store.submitOrder()).toEqual({ status: "SUCCESS" });
  await soon(() => expect(routes()).toEqual(["/commerce/order-confirmation"]));
  expect(root.common.orderID).toBeUndefined();
  expect(root.menuList?.cartModel.noOfCartItems).toBe(0);
  expect(phone.texts.local.has("ORDER_HISTORY")).toBe(false);
});

test("a member's confirmation opens even if the past orders don't load", async () => {
  const { payment, root, sandbox, mockSignIn, routes, store } = await beginCheckout("pickup", {
    factories: pageStores,
  });
  mockSignIn("ana@example.com");
  await root.user.doLogin();
  await soon(() => expect(sandbox.calls.to("USER_PROFILE_ORDERS")).toHaveLength(1));
  await soon(() => expect(root.menuList?.isOrderHistoryLoading).toBe(false));
  payment.activePaymentTab = "payatrest";
  vi.useFakeTimers({ now: noonInOrlando });
  sandbox.faults.add({ effect: "silent", endpoint: "USER_PROFILE_ORDERS" });
  void store.submitOrder();
  await vi.advanceTimersByTimeAsync(8_000);
  expect(routes()).toEqual(["/commerce/order-confirmation"]);
  expect(root.menuList?.cartModel.noOfCartItems).toBe(0);
});

test("on the site, the checkout stays covered while the browser loads the confirmation", async () => {
  const redirectToURL = vi.fn();
  const { store, payment, root } = await beginCheckout("pickup", {
    platform: { PLATFORM_TYPE: PlatformType.WEB, redirectToURL },
  });
  payment.activePaymentTab = "payatrest";
  expect(await store.submitOrder()).toEqual({ status: "SUCCESS" });
  await soon(() => expect(redirectToURL).toHaveBeenCalledOnce());
  expect(root.refreshInProgress).toBe(true);
});

test("a failed analytics report doesn't fail the order, and the wallet's email is stored with it", async () => {
  const reports: string[] = [];
  const checkout = await beginCheckout("pickup", {
    platform: {
      dispatchEvent(_, name) {
        reports.push(name);
        if (name === "eClubOptinComplete") throw new Error("No analytics");
      },
    },
  });
  const { store, phone, routes } = checkout;
  waysToPay["Google Pay"].choose(checkout);
  store.contactInfoModel.emailId = "";
  vi.spyOn(store.contactInfoModel, "enableSpecialOffers", "get").mockReturnValue(true);
  await waysToPay["Google Pay"].approve(checkout);
  await soon(() => expect(routes()).toEqual(["/commerce/order-confirmation"]));
  await soon(() => expect(phone.texts.local.get("POS_TOKEN")).toMatch("ana@example.com"));
  expect(reports).toContain("eClubOptinComplete");
});

describe("watching for the guest's arrival", () => {
  const begin = async (isAllowed: boolean) => {
    const regions: { identifier?: string }[] = [];
    const checkout = await beginCheckout("pickup", {
      factories: pageStores,
      platform: {
        isGeoFenceCapable: async () => isAllowed,
        startGeoFence: async (region) => void regions.push(region),
      },
    });
    const { root } = checkout;
    root.user.pushNotificationAuthorizationStatus = PushNotificationAuthorizationStatus.AUTHORIZED;
    root.user.backGroundLocationPermissions = locationGranted;
    await soon(() => expect(root.restaurant?.detail).toBeTruthy());
    const record = () => JSON.parse(checkout.phone.texts.local.get("POS_TOKEN") ?? "null");
    return { ...checkout, regions, record };
  };

  it("stores the given order, not the current cart's", async () => {
    const { store, regions, record, phone } = await begin(true);
    await store.createGeoFence("T1", "o7", "ana@example.com");
    expect(regions).toMatchObject([{ identifier: "o7:91001", radius: 150 }]);
    expect(record()).toEqual({
      checkReference: "T1",
      orderId: "o7",
      email: "ana@example.com",
      curbsideEnabled: "true",
    });
    await store.createGeoFence(undefined, "o8");
    expect(phone.texts.local.has("POS_TOKEN")).toBe(false);
  });

  it("loads the order's check for the home screen once a late restaurant has loaded", async () => {
    const { store, payment, record, root } = await begin(false);
    const { restaurant, curbside } = root;
    if (!restaurant) throw new Error("No restaurant store");
    const { detail } = restaurant;
    restaurant.detail = null;
    payment.activePaymentTab = "payatrest";
    await store.submitOrder();
    await soon(() => expect(record()?.curbsideEnabled).toBe("false"));
    restaurant.detail = detail;
    const token = () => curbside?.curbsideModel.curbsideToken;
    await soon(() => expect(token()).toBe(record().checkReference));
  });

  it("opens the permission popup if the phone can't watch a region", async () => {
    const { store, regions, record, root } = await begin(false);
    await store.createGeoFence("T1", "o7");
    expect([regions, record().orderId, root.showLocationPermissionPopup]).toEqual([[], "o7", true]);
  });
});

test("recent orders are kept for half a year", async () => {
  const { store, phone } = await beginCheckout();
  phone.texts.local.set("RECENT_ORDER_DETAILS", "{broken");
  const now = noonInOrlando.getTime();
  for (const [id, time] of [
    ["o1", now - 200 * 86_400_000],
    ["o2", now],
  ] as const) {
    await store.saveOrderDataInLocalStorage(id, "ana@example.com", time);
  }
  const orders = JSON.parse(phone.texts.local.get("RECENT_ORDER_DETAILS") ?? "");
  expect(orders.map(({ id }: { id: string }) => id)).toEqual(["o2"]);
});

test("a failed rating of a visit shows an error", async () => {
  const { store, sandbox, dialog } = await beginCheckout();
  expect(await store.rateUserVisit({ stars: 5 })).toBe(true);
  sandbox.faults.add({ effect: "refused", endpoint: "RATE_YOUR_VISIT" });
  expect(await store.rateUserVisit({ stars: 5 })).toBe(false);
  expect(dialog()).toBe("Sorry, something went wrong: Unable to Rate your visit");
});
