import { expect, test } from "vitest";
import { remainingPayment, splitPayment } from "./auth-and-tip";
import { shareAmongGiftCards } from "./gift-card-shares";

const due = (auth: number, tip: number) => ({ auth, tip });

test.each([
  [
    "two that cover the total",
    [3000, 5000],
    due(4000, 800),
    ["3000 = 2500 + 500", "1800 = 1500 + 300"],
  ],
  ["one that covers a part", [1000], due(2500, 500), ["1000 = 833 + 167"]],
  ["one more than needed", [9000, 100], due(4000, 800), ["4800 = 4000 + 800", "0 = 0 + 0"]],
  ["a balance that splits into half cents", [1005], due(10000, 2000), ["1005 = 837 + 168"]],
  ["a check of which only the tip is unpaid", [500], due(-200, 1000), ["500 = 1 + 499"]],
  ["nothing to pay", [500], due(0, 0), ["0 = 0 + 0"]],
  ["more paid than owed", [500], due(-300, 0), ["0 = 0 + 0"]],
])("gift cards pay one after another: %s", (_, balances, toPay, expected) => {
  const shares = shareAmongGiftCards(balances, toPay);
  expect(shares.map(({ used, auth, tip }) => `${used} = ${auth} + ${tip}`)).toEqual(expected);
});

test("all payments add up exactly to the order and the tip", () => {
  for (let order = 1; order < 6000; order += 37) {
    const toPay = due(order, Math.round((order * ((order % 26) + 0.5)) / 100));
    const balances = [order % 700, order % 1300, order % 2100];
    const shares = shareAmongGiftCards(balances, toPay);
    const paid = shares.reduce(
      (sum, { auth, tip }) => due(sum.auth + auth, sum.tip + tip),
      due(0, 0),
    );
    const rest = remainingPayment(toPay, paid);
    expect(due(paid.auth + rest.auth, paid.tip + rest.tip)).toEqual(toPay);
    for (const { auth, tip } of [...shares, rest])
      expect(Math.min(auth, tip)).toBeGreaterThanOrEqual(0);
  }
});

test("a tip that is larger than its payment leaves one cent for the authorisation", () => {
  expect(splitPayment(500, 1.25)).toEqual(due(1, 499));
  expect(remainingPayment(due(-200, 1000), due(1, 499))).toEqual(due(1, 299));
});
