// @vitest-environment jsdom
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { ResetPassword } from "./reset-password";

test("each link opens an empty form", () => {
  const { store, rerender } = renderWidget(<ResetPassword fptoken="first" uid="1" />);
  act(() => {
    store.user.userProfileModel.resetPasswordNewPassword = "Secret12";
    store.user.userProfileModel.resetPasswordConfirmNewPassword = "Secret12";
  });
  rerender(null);
  rerender(<ResetPassword fptoken="second" uid="2" />);
  for (const label of ["New Password", "Confirm New Password"]) {
    expect(screen.getByLabelText(label)).toHaveProperty("value", "");
  }
});
