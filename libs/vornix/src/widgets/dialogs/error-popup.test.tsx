// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "../testing/render-widget";
import { ErrorPopup } from "./error-popup";
import { UserLoginPopUp } from "./user-login-popup";

/**
 * Labels in document order, so the expectations below check the order of the buttons as well as
 * their texts. `getAllByRole` throws if there is no button.
 */
const buttons = () => screen.getAllByRole("button").map((button) => button.textContent);

test("an error popup is closed only by its screen, and its buttons have default labels", () => {
  // There is no `handleCancel` here, so pressing CANCEL also shows that a missing handler does no
  // harm.
  const handleConfirm = vi.fn();
  const { rerender } = renderWidget(
    <ErrorPopup dualButtons handleConfirm={handleConfirm} isOpen popupDetails={{}} />,
  );
  expect(buttons()).toEqual(["CANCEL", "CONFIRM"]);
  fireEvent.click(screen.getByText("CANCEL"));
  fireEvent.click(screen.getByText("CONFIRM"));
  fireEvent.click(screen.getByTestId("backdrop"));
  fireEvent.keyDown(document, { key: "Escape" });
  // The empty argument list matters: the press event must not reach the caller's handler. Backdrop
  // and Escape must not count as a confirmation either.
  expect(handleConfirm).toHaveBeenCalledExactlyOnceWith();

  rerender(<ErrorPopup isOpen popupDetails={{ title: "Late" }} />);
  expect(buttons()).toEqual(["OK"]);
});

test("a guest who isn't signed in can log in or cancel", () => {
  const [login, leave] = [vi.fn(), vi.fn()];
  renderWidget(<UserLoginPopUp isOpen onClose={leave} primaryButtonAction={login} />);
  expect(screen.getByRole("dialog", { name: "Login to continue." })).toBeTruthy();
  fireEvent.click(screen.getByText("LOGIN"));
  fireEvent.click(screen.getByText("CANCEL"));
  expect([login, leave].map((action) => action.mock.calls.length)).toEqual([1, 1]);
});

test("the popup for the next free slot opens only one picker at a time", () => {
  const handleConfirm = vi.fn();
  renderWidget(
    <ErrorPopup
      confirmText="Later"
      handleConfirm={handleConfirm}
      isDateAndTimePicker
      isOpen
      popupDetails={{ title: "Busy" }}
    />,
  );
  // Counts the texts that end in four digits, as a date with its year does, and those that end in
  // AM or PM.
  const rows = () => [/\d{4}$/, /[AP]M$/].map((text) => screen.queryAllByText(text).length);
  expect(rows()).toEqual([1, 1]);
  fireEvent.click(screen.getByText(/\d{4}$/));
  // Pressing the date hides the time, so the counts go from [1, 1] to [1, 0].
  expect(rows()).toEqual([1, 0]);
  // The label is CONFIRM although `confirmText` is "Later", because the picker variant ignores
  // that prop.
  fireEvent.click(screen.getByText("CONFIRM"));
  expect(handleConfirm).toHaveBeenCalledExactlyOnceWith();
});
