// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { press, renderPayment } from "../testing/render-payment";
import { Gratuity } from "./gratuity";
import { readTypedTip } from "./typed-tip";

/** Types the keys one by one. Returns the amount that is shown in the end. */
function typed(keys: string, limits = {}) {
  let text = "";
  for (const key of keys) {
    const next = (text + key).slice(0, 5);
    if (readTypedTip(next, limits) !== null) text = next;
  }
  return readTypedTip(text, limits);
}

test.each([
  ["1250", {}, "12.50"],
  ["999001", {}, "999.00"],
  ["99999", {}, "99.99"],
  ["59900", { orderTypeValue: 6 }, "599.00"],
  ["59901", { orderTypeValue: 6 }, "59.90"],
  ["5001", { orderTypeValue: 6, deliveryThreshold: "50" }, "5.00"],
  [".", {}, "0.00"],
  ["5.50", {}, "5.50"],
  ["1.567", {}, "1.56"],
  ["", {}, "0.00"],
])("typing %s with the limits %j gives a tip of %s", (keys, limits, amount) => {
  expect(typed(keys, limits)).toBe(amount);
});

test("the tip is a percentage, a custom amount or turned off", async () => {
  const { payment } = await renderPayment(<Gratuity />, {
    prepare(payment) {
      payment.tippableAmount = 50;
      Object.assign(payment.gratuityModel, { maxTipPercentage: 25, tipLabelStep: 5 });
    },
  });
  press("20%");
  expect(payment.gratuity).toBe(10);
  press("Custom");
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "725" } });
  expect([payment.gratuity, screen.getByText("$ 7.25")]).toEqual([7.25, expect.anything()]);
  fireEvent.click(screen.getByRole("button", { name: "close" }));
  expect(payment.gratuity).toBe(10);
  fireEvent.click(screen.getByRole("checkbox"));
  expect([payment.gratuity, screen.queryByText("20%")]).toEqual([0, null]);
});

test("a delivery in the cart doesn't change the limit or the explanation of a check's tip", async () => {
  await renderPayment(<Gratuity />, {
    prepare(payment) {
      const { rootStore, gratuityModel } = payment;
      payment.flow = "TLQ";
      gratuityModel.showCustomAmount = true;
      const checkout = { orderInstructionModel: { isToGoDeliveryOrder: true }, async dispose() {} };
      const sessionDetails = { orderContext: { orderTypeValue: ORDER_TYPES.TOGO_DELIVERY } };
      Object.assign(rootStore, { checkout });
      Object.assign(rootStore.user, { sessionDetails });
    },
  });
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "9000" } });
  expect(screen.queryByText("$ 90.00")).not.toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "tooltip" }));
  await screen.findByText(/before discounts, inclusive of tax/);
});
