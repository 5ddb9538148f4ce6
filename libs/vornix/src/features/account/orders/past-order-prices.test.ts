import { expect, test } from "vitest";
import { pastOrderPrices } from "./past-order-prices";

const order = { orderId: "o1", orderType: 0 };

test("a missing amount counts as 0, and a missing total stays undefined", () => {
  expect(pastOrderPrices({ ...order, priceInfo: { total: 20.1 } })).toMatchObject({
    orderTotal: 20.1,
    taxesAndFees: 0,
  });
  expect(pastOrderPrices({ ...order, totalTipAmount: 4 }).orderTotal).toBeUndefined();
});

test("the delivery fee of a to-go delivery is its fixed fee", () => {
  const fees = { deliveryFee: 9, priceInfo: { fixedFee: 5, tax: 1.1, variableFee: 2.2 } };
  const { deliveryFee, taxesAndFees } = pastOrderPrices({ ...order, ...fees, orderType: 6 });
  expect([deliveryFee, taxesAndFees]).toEqual([5, 3.3]);
});
