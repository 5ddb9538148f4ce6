// @vitest-environment jsdom
import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { MenuList } from "vornix/features/ordering/menu-list";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { breadSentence } from "../bread/bread-sentence";
import { OrderTotalSection } from "./order-total-section";
import { paymentLine } from "./payment-line";

test.each([
  ["PQ", 12, "breadsticks", "Total 12 breadsticks with this order"],
  ["PQ", 1, "breadsticks", "Total 1 breadstick with this order"],
  ["FW", 2, "breadsticks", "2 Total Breadsticks in Your Order"],
  ["PQC", 3, "breadsticks", "Total 3 breadsticks with this order"],
  ["MQ", 8, "", "8"],
])("brand %s describes %i pieces of bread (%j) as %j", (brand, count, product, sentence) => {
  expect(breadSentence(brand, count, product).join(String(count))).toBe(sentence);
});

test.each([
  [
    { paymentMethod: "creditCard", creditCardType: "visa", paymentCardToken: "991234" },
    "Card ending in 1234",
    "mobileVisaCardIcon",
  ],
  [{ paymentMethod: "creditCard", creditCardType: "Other" }, "Card ending in ", undefined],
  [
    { paymentMethod: "giftCard", giftCardNumber: "60064567" },
    "Gift Card ending in 4567",
    "oc-giftcard",
  ],
  [
    { paymentMethod: "digitalWalletPayPaymentGroup", walletType: "ApplePay" },
    "Apple Pay",
    "oc-applepay",
  ],
  [{ paymentMethod: "digitalWalletPayPaymentGroup", walletType: "Else" }, undefined, undefined],
  [{ paymentMethod: "barter" }, undefined, undefined],
])("the payment %j is called %j", (payment, name, icon) => {
  const line = paymentLine({ amount: 1, ...payment });
  expect([line?.name, line?.iconName]).toEqual([name, icon]);
});

const prices = { subtotal: 20, tax: 1.5, taxesAndFees: 4, deliveryFee: 0, couponDiscount: 12.5 };
test.each([
  [0, /^label\.?subtotal/, "Taxes and Fees", ["$20.00", "$1.50", "- $12.50", "$9.00"]],
  [6, /^Taxes and Fees/, "labeltaxes", ["$20.00", "$4.00", "- $12.50", "$9.00"]],
])("an order of type %i shows its prices", (orderType, shown, absent, amounts) => {
  const view = renderWidget(null);
  runInAction(() => {
    view.store.menuList = new MenuList(view.store);
  });
  view.rerender(
    <OrderTotalSection orderType={orderType} priceInfo={{ ...prices, orderTotal: 9 }} />,
  );
  expect(view.getByText(shown)).toBeTruthy();
  expect(view.queryByText(absent)).toBeNull();
  expect(view.getAllByText(/\$/).map(({ textContent }) => textContent)).toEqual(amounts);
});
