// @vitest-environment jsdom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { PaymentContext } from "vornix/core/use-screen-payment";
import { StoreProvider } from "vornix/core/use-store";
import { soon } from "vornix/features/checkout/testing/checkout-guest";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { Payment } from "../../payment";
import { press, renderPayment, type } from "../testing/render-payment";
import { AddEditCreditCard } from "./add-edit-credit-card";
import { AddEditCreditCardActionSheet } from "./add-edit-credit-card-action-sheet";

/**
 * Lists the fields in document order. A password input has no textbox role, so the security code
 * never appears here.
 */
const labels = () =>
  screen.getAllByRole("textbox").map((field) => field.getAttribute("aria-label"));
/**
 * Reads what the guest sees, which can differ in format from the text that was typed.
 */
const value = (label: string) => (screen.getByLabelText(label) as HTMLInputElement).value;

/**
 * Typing alone doesn't finish the entry; the field also has to lose the focus. It is focused first
 * because `blur` fires no event on an element without focus.
 */
function enterZipCode(zipCode: string) {
  const field = screen.getByLabelText("Billing Zip/Postal Code*");
  type("Billing Zip/Postal Code*", zipCode);
  field.focus();
  field.blur();
}

test("typing a card groups its digits and detects its type, and the zip code sets the country", async () => {
  const { payment } = await renderPayment(<AddEditCreditCard source="PAYMENT" />);
  const { creditCardInfo: card } = payment;
  expect(labels()).toEqual([
    "Name on Card*",
    "Card Number*",
    "expiry month and year",
    "Billing Zip/Postal Code*",
  ]);
  // The quotes and the "#" should be dropped, the spaces kept.
  type("Name on Card*", 'Ana "O" Ortega#');
  type("Card Number*", "378282246310005");
  type("expiry month and year", "1229");
  expect(value("Card Number*")).toBe("3782-822463-10005");
  expect([card.firstAndLastName, value("expiry month and year")]).toEqual([
    "Ana O Ortega",
    "12/29",
  ]);
  // The security code of this type of card has four digits and is called CID.
  expect(screen.getByLabelText("CID*").getAttribute("maxlength")).toBe("4");
  // The limit follows the entry: five characters at first, then seven for "K1A 0B1", counting the
  // space.
  const zip = screen.getByLabelText("Billing Zip/Postal Code*");
  expect(zip.getAttribute("maxlength")).toBe("5");
  enterZipCode("K1A 0B1");
  expect(zip.getAttribute("maxlength")).toBe("7");
  // The country isn't there right after the blur, so the test waits for it.
  await soon(() => expect(card.country).toBe("CA"));
});

test("pressing the button of an incomplete form shows its errors and sends nothing", async () => {
  const { sandbox } = await renderPayment(<AddEditCreditCard source="PAYMENT" />);
  // An untouched form is already invalid, but must not say so before the first press.
  expect(screen.queryByText("Please enter a valid card number")).toBeNull();
  press("CONTINUE");
  expect(await screen.findByText("Please enter a valid card number")).toBeTruthy();
  expect(screen.getByText("Please enter a valid zip or postal code")).toBeTruthy();
  // Without a request for this token, the press ended at the form's own checks.
  expect(sandbox.calls.to("RSA_TOKEN")).toEqual([]);
});

test("a double press saves a member's card once, after consent, and closes the form once", async () => {
  const form = <AddEditCreditCard source="USER_PROFILE" />;
  const { payment, phone, sandbox } = await renderPayment(form, { login: "ana@example.com" });
  const goBack = vi.spyOn(phone.platform, "goBack");
  payment.flow = "PROFILE";
  const cards = payment.creditCards.length;
  type("Name on Card*", "Ana Ortega");
  type("Card Number*", "4000003000001111");
  type("expiry month and year", "1235");
  type("CVV*", "737");
  type("Address Line 1*", "120 Lake Avenue");
  // Takes the consent away, so that the first press of ADD has to be refused although the fields
  // above are filled in.
  act(() => void Object.assign(payment.creditCardInfo, { saveCreditCard: false }));
  press("ADD");
  expect(sandbox.calls.to("ADD_CREDIT_CARD")).toEqual([]);
  press(/By checking the box/);
  // The delay of 60 ms holds back the answer to the zip code lookup, so the clicks below arrive
  // while it is still under way.
  sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "GET_CITY_STATE_BY_ZIPCODE" });
  enterZipCode("32801");
  const button = screen.getByRole("button", { name: "ADD" });
  // One click for each letter, so three in a row, with nothing awaited between them.
  for (const _ of "two") fireEvent.click(button);
  await soon(() => expect(goBack).toHaveBeenCalled());
  // However many clicks there were, one request goes out, the list grows by one card and the form
  // closes once.
  expect(sandbox.calls.to("ADD_CREDIT_CARD")).toHaveLength(1);
  expect(payment.creditCards).toHaveLength(cards + 1);
  expect(goBack).toHaveBeenCalledOnce();
});

test("a saved card's number is masked, and the card is deleted only after a confirmation", async () => {
  const { payment, phone, sandbox } = await renderPayment(<AddEditCreditCard cardIndex={0} />, {
    login: "ana@example.com",
    // Puts the form in the state for editing the first card. Its token gives the mask its last
    // digits, and it is the card that `cardIndex` 0 points to.
    prepare({ creditCardInfo: form, creditCards: [{ card }] }) {
      form.setIsEditingCreditCard();
      form.savedCardPaymentToken = card.paymentCardToken;
    },
  });
  const goBack = vi.spyOn(phone.platform, "goBack");
  expect(value("Card Number*")).toBe("xxxx-xxxx-xxxx-1111");
  press("DELETE");
  // Cancelling must leave the button usable, since the same button is pressed again below.
  press("Cancel");
  expect(sandbox.calls.to("DELETE_CREDIT_CARD")).toEqual([]);
  press("DELETE");
  press("Confirm");
  await soon(() => expect(goBack).toHaveBeenCalledOnce());
  // The remaining token belongs to the other card, which shows that the index picked the right
  // one.
  expect(payment.creditCards.map(({ card }) => card.paymentCardToken)).toEqual([
    "5555444433332222",
  ]);
  // The reset follows `navigateBack` without a pause, so it has happened by the time the wait
  // above ends.
  expect(payment.creditCardInfo.isEditingCreditCard).toBe(false);
});

/**
 * Owns the open state like a real parent, so that the close button leads to a render with `isOpen`
 * false, which the sheet's effect needs.
 */
function Sheet({ source }: { source: "USER_PROFILE" | "PAYMENT" }) {
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  return <AddEditCreditCardActionSheet isOpen={isOpen} onClose={close} source={source} />;
}

// In the account case, "payatrest" is simply the starting value, so it shows that the tabs were
// left alone. In the payment case, the number is kept with its dashes.
test.each([
  { source: "USER_PROFILE", number: "", tab: "payatrest" },
  { source: "PAYMENT", number: "4000-0030-0000-1111", tab: "online" },
] as const)(
  "closing the sheet with the source $source keeps the number $number and selects the tab $tab",
  async ({ source, number, tab }) => {
    const { payment } = await renderPayment(<Sheet source={source} />);
    // Differs from "online", so a switch of the tab can be noticed.
    payment.activePaymentTab = "payatrest";
    type("Card Number*", "4000003000001111");
    fireEvent.click(screen.getByRole("button", { name: "close" }));
    expect([payment.creditCardInfo.cNumber, payment.activePaymentTab]).toEqual([number, tab]);
  },
);

test("on a screen with its own payment store, closing the sheet selects the card in that store", async () => {
  const { payment, root } = await renderPayment(null);
  // A second payment over the same root store. Only the context below makes the sheet use this
  // one.
  const own = new Payment(root);
  own.activePaymentTab = "payatrest";
  // Some card detail is needed, because closing an empty form selects nothing.
  own.creditCardInfo.cNumber = "4000003000001111";
  payment.activePaymentTab = "payatrest";
  render(
    <StoreProvider store={root}>
      <OverlayHost>
        <PaymentContext value={own}>
          <AddEditCreditCardActionSheet isOpen={false} onClose={() => {}} source="PAYMENT" />
        </PaymentContext>
      </OverlayHost>
    </StoreProvider>,
  );
  // The second value proves that the root's payment kept its tab while the screen's own store
  // changed.
  expect([own.activePaymentTab, payment.activePaymentTab]).toEqual(["online", "payatrest"]);
});
