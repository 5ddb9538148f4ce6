import { expect, test } from "vitest";
import { pastOrderPrices } from "./past-order-prices";

const order = { orderId: "o1", orderType: 0 };

test("an amount that the order doesn't name counts as nothing, and no total stays none", () => {
  expect(pastOrderPrices({ ...order, priceInfo: { total: 20.1 } })).toMatchObject({
    orderTotal: 20.1,
    taxesAndFees: 0,
  });
  expect(pastOrderPrices({ ...order, totalTipAmount: 4 }).orderTotal).toBeUndefined();
});

test("a delivery has its own fee", () => {
  const fees = { deliveryFee: 9, priceInfo: { fixedFee: 5, tax: 1.1, variableFee: 2.2 } };
  const { deliveryFee, taxesAndFees } = pastOrderPrices({ ...order, ...fees, orderType: 6 });
  expect([deliveryFee, taxesAndFees]).toEqual([5, 3.3]);
});
