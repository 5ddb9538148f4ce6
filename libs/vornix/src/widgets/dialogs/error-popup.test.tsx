// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "../testing/render-widget";
import { ErrorPopup } from "./error-popup";
import { UserLoginPopUp } from "./user-login-popup";

const buttons = () => screen.getAllByRole("button").map((button) => button.textContent);

test("only its screen closes it, and labels that are missing have defaults", () => {
  const handleConfirm = vi.fn();
  const { rerender } = renderWidget(
    <ErrorPopup dualButtons handleConfirm={handleConfirm} isOpen popupDetails={{}} />,
  );
  expect(buttons()).toEqual(["CANCEL", "CONFIRM"]);
  fireEvent.click(screen.getByText("CANCEL"));
  fireEvent.click(screen.getByText("CONFIRM"));
  fireEvent.click(screen.getByTestId("backdrop"));
  fireEvent.keyDown(document, { key: "Escape" });
  expect(handleConfirm).toHaveBeenCalledExactlyOnceWith();

  rerender(<ErrorPopup isOpen popupDetails={{ title: "Late" }} />);
  expect(buttons()).toEqual(["OK"]);
});

test("a guest who isn't signed in can do that or leave", () => {
  const [login, leave] = [vi.fn(), vi.fn()];
  renderWidget(<UserLoginPopUp isOpen onClose={leave} primaryButtonAction={login} />);
  expect(screen.getByRole("dialog", { name: "Login to continue." })).toBeTruthy();
  fireEvent.click(screen.getByText("LOGIN"));
  fireEvent.click(screen.getByText("CANCEL"));
  expect([login, leave].map((action) => action.mock.calls.length)).toEqual([1, 1]);
});

test("the next free time can be looked at by date or by hour, one at a time", () => {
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
  const rows = () => [/\d{4}$/, /[AP]M$/].map((text) => screen.queryAllByText(text).length);
  expect(rows()).toEqual([1, 1]);
  fireEvent.click(screen.getByText(/\d{4}$/));
  expect(rows()).toEqual([1, 0]);
  fireEvent.click(screen.getByText("CONFIRM"));
  expect(handleConfirm).toHaveBeenCalledExactlyOnceWith();
});
