// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { Text } from "vornix/ui/elements/text";
import { renderWidget } from "../testing/render-widget";
import { AddEditCreditCardActionSheet } from "./add-edit-credit-card-action-sheet";

const CardForm = ({ closeSheet }: { closeSheet: () => void }) => (
  <Text onPress={closeSheet}>Form</Text>
);

/**
 * Opens the sheet, closes it through the form's own `closeSheet`, and returns what the closing has
 * changed.
 */
function open(source: "USER_PROFILE" | "PAYMENT", isFormEmpty: boolean) {
  const resetCreditCardModel = vi.fn();
  const payment = {
    activePaymentTab: "payatrest",
    activeOtherOptionTab: null,
    creditCardInfo: { isCreditCardFormDetailsEmpty: isFormEmpty, resetCreditCardModel },
  };
  // `view` is read only when the sheet closes, by which time it has been assigned.
  const sheet = (isOpen: boolean) => (
    <AddEditCreditCardActionSheet
      cardForm={CardForm}
      isOpen={isOpen}
      onClose={() => view.rerender(sheet(false))}
      source={source}
    />
  );
  // Rendering nothing first yields the store, so that `payment` is in place before the sheet
  // mounts. Without it, the sheet's effect would return early.
  const view = renderWidget(null);
  runInAction(() => Object.assign(view.store, { payment }));
  view.rerender(sheet(true));
  expect(screen.getByRole("heading").textContent).toMatch(/Credit\/Debit Card/);
  // The effect must do nothing while the sheet is open.
  expect(resetCreditCardModel).not.toHaveBeenCalled();
  // The click leads through `onClose` to a render with `isOpen` false, which runs the effect.
  fireEvent.click(screen.getByText("Form"));
  expect(screen.queryByText("Form")).toBeNull();
  return { payment, resetCreditCardModel };
}

test("closing it empties the account's form, and chooses a card that was entered for an order", () => {
  expect(open("USER_PROFILE", false).resetCreditCardModel).toHaveBeenCalledOnce();
  // An empty form leaves the tab at its initial value.
  expect(open("PAYMENT", true).payment.activePaymentTab).toBe("payatrest");
  const { payment } = open("PAYMENT", false);
  // A filled form replaces both initial values, "payatrest" and null.
  expect([payment.activePaymentTab, payment.activeOtherOptionTab]).toEqual(["online", "cc"]);
});
