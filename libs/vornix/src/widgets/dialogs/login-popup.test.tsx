// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { Button } from "vornix/ui/elements/button";
import { renderWidget } from "../testing/render-widget";
import { LoginPopup } from "./login-popup";

test("the login popup can be closed, unless paying requires a login", () => {
  const { store } = renderWidget(
    <LoginPopup>
      <Button>The form</Button>
    </LoginPopup>,
  );
  const { loginModal } = store.user;
  // Sets the three flags in one MobX action, so the popup never renders a mix of old and new
  // values. `act` lets React finish the render before the next expectation.
  const open = (isLoginEnforced: boolean) =>
    act(() =>
      runInAction(() => {
        Object.assign(loginModal, {
          showLoginModal: true,
          allowDismiss: !isLoginEnforced,
          isLoginEnforced,
        });
      }),
    );
  // The popup doesn't render its children while it is closed.
  expect(screen.queryByText("The form")).toBeNull();
  open(false);
  expect(screen.getByRole("dialog", { name: "Log In" })).toBeTruthy();
  // The click lands on the icon and bubbles up to the button around it.
  fireEvent.click(screen.getByRole("img", { name: "close" }));
  expect(loginModal.showLoginModal).toBe(false);

  open(true);
  expect(screen.getByText("Please log in in to make the payment")).toBeTruthy();
  expect(screen.queryByRole("img", { name: "close" })).toBeNull();
  // With `allowDismiss` false, neither the backdrop nor Escape may change the flag in the store.
  fireEvent.click(screen.getByTestId("backdrop"));
  fireEvent.keyDown(document, { key: "Escape" });
  expect(loginModal.showLoginModal).toBe(true);
});
