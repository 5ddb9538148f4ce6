// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { DialogOptions } from "vornix/core/messages/dialog-options";
import { PlatformType } from "vornix/foundation/platform-type";
import { Text } from "vornix/ui/elements/text";
import { renderWidget } from "../testing/render-widget";
import { ErrorDialog } from "./error-dialog";
import { SuccessDialog } from "./success-dialog";

const dialogs = (
  <>
    <ErrorDialog dateTimeForm={<Text>date form</Text>} />
    <SuccessDialog />
  </>
);
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const buttons = () => screen.queryAllByRole("button").map((button) => button.textContent);

test("an error's buttons close it before their callback runs, and the next error has its own buttons", () => {
  vi.useFakeTimers();
  const { store } = renderWidget(dialogs);
  const { appMessages } = store;
  const next: DialogOptions = { cancelBtnText: "No", cancelBtnOnClick: vi.fn() };
  const okBtnOnClick = vi.fn(() => {
    expect(appMessages.showErrorDialog).toBe(false);
    appMessages.showError("Second", "b", null, next);
  });
  act(() => appMessages.showError("First", "a", null, { okBtnText: "Yes", okBtnOnClick }));
  press("Yes");
  act(() => vi.runAllTimers());
  expect(okBtnOnClick).toHaveBeenCalledWith("1");
  expect(screen.getByRole("dialog", { name: "Second" })).toBeTruthy();
  expect(buttons()).toEqual(["No"]);
  press("No");
  expect(next.cancelBtnOnClick).toHaveBeenCalled();
  expect(screen.queryByRole("dialog")).toBeNull();
  vi.useRealTimers();
});

test("an error that replaces another one gets the focus, so that screen readers read it", () => {
  const { store } = renderWidget(dialogs);
  act(() => store.appMessages.showError("First", "a"));
  screen.getByRole("button", { name: "OK" }).focus();
  act(() => store.appMessages.showError("Second", "b"));
  expect(document.activeElement).toBe(screen.getByRole("dialog", { name: "Second" }));
});

test("the backdrop and the back action close an error, unless it is undismissible", () => {
  const { store } = renderWidget(dialogs);
  const leave = {
    backdrop: () => fireEvent.click(screen.getByTestId("backdrop")),
    back: () => fireEvent.keyDown(document, { key: "Escape" }),
  };
  for (const way of ["backdrop", "back"] as const) {
    act(() => store.appMessages.showError("Plain", "a"));
    leave[way]();
    expect(screen.queryByRole("dialog")).toBeNull();
    act(() => store.appMessages.showError("Held", "a", null, { undismissible: true }));
    leave[way]();
    expect(buttons()).toEqual(["OK"]);
    press("OK");
    expect(screen.queryByRole("dialog")).toBeNull();
  }
});

test("choosing another time shows the date form, and the choice is passed to the callback", () => {
  const { store } = renderWidget(dialogs);
  const okBtnOnClick = vi.fn();
  const open = () =>
    store.appMessages.showError("Late", "a", null, { okBtnText: "Go", okBtnOnClick }, false, true);
  act(open);
  expect(screen.queryByText("date form")).toBeNull();
  fireEvent.click(screen.getByRole("radio", { name: "Select a future date & time" }));
  expect(screen.getByText("date form")).toBeTruthy();
  press("Go");
  act(open);
  press("Go");
  expect(okBtnOnClick.mock.calls).toEqual([["2"], ["1"]]);

  // The button's callback opens the next dialog.
  act(open);
  fireEvent.click(screen.getByRole("radio", { name: "Select a future date & time" }));
  okBtnOnClick.mockImplementationOnce(open);
  press("Go");
  expect(screen.queryByText("date form")).toBeNull();
  press("Go");
  expect(okBtnOnClick.mock.calls.slice(2)).toEqual([["2"], ["1"]]);
});

test("an error's code contains the platform and the payment flow", () => {
  const { store } = renderWidget(dialogs);
  act(() => store.appMessages.showError("Failed", "a", null, null, false, false, "011"));
  expect(screen.getByText("12011")).toBeTruthy();
});

test("a success is reported to analytics once, and the back action closes even an undismissible one", () => {
  const { store, phone } = renderWidget(dialogs);
  const closeIconOnClick = vi.fn();
  const options = { undismissible: true, closeIconOnClick };
  act(() => store.appMessages.showSuccess("Sent", "To Ann", ["Soon"], options));
  const seen = phone.events.filter((event) => event.name === "ModalPageview");
  expect(seen.map((event) => event.data)).toMatchObject([
    { modalName: "Sent", modaltext: "To Ann, Soon" },
  ]);
  fireEvent.click(screen.getByTestId("backdrop"));
  press("Close");
  expect(closeIconOnClick).toHaveBeenCalled();
  expect(screen.getByRole("dialog", { name: "Sent" })).toBeTruthy();
  fireEvent.keyDown(document, { key: "Escape" });
  expect(screen.queryByRole("dialog")).toBeNull();
});

test("on the web, an error has a close icon, and the back action closes even an undismissible one", () => {
  const { store } = renderWidget(dialogs, { PLATFORM_TYPE: PlatformType.WEB });
  const closeIconOnClick = vi.fn();
  act(() => store.appMessages.showError("", "a", null, { closeIconOnClick }));
  press("Close");
  expect(closeIconOnClick).toHaveBeenCalled();
  act(() => store.appMessages.showError("Held", "a", null, { undismissible: true }));
  expect(buttons()).toEqual(["OK"]);
  fireEvent.keyDown(document, { key: "Escape" });
  expect(screen.queryByRole("dialog")).toBeNull();
});
