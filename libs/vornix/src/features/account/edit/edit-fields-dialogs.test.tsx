// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { ActiveInputField } from "vornix/core/account/active-input-field";
import {
  press,
  renderPayment as renderAsGuest,
  type,
} from "vornix/features/checkout/payment/view/testing/render-payment";
import { ChangeFirstName } from "./change-name";
import { EditFieldsDialogs } from "./edit-fields-dialogs";

test("a rejected change keeps the form open, and a saved one closes it once", async () => {
  const { root, phone, sandbox } = await renderAsGuest(
    <>
      <ChangeFirstName />
      <EditFieldsDialogs />
    </>,
    { login: "ana@example.com" },
  );
  const goBack = vi.spyOn(root.platformUtil, "goBack");
  const endpoint = "EDIT_PROFILE_NAME";
  sandbox.faults.add({ effect: "refused", endpoint, times: 1 });
  act(() => root.user.userProfileModel.setActiveInputField(ActiveInputField.FIRST_NAME));
  type("New First Name", "Anna");
  const save = () => {
    press("SAVE");
    const confirm = screen.getByLabelText("Confirm");
    fireEvent.click(confirm);
    fireEvent.click(confirm);
  };
  const outcome = () => [sandbox.calls.to(endpoint).length, goBack.mock.calls.length];
  save();
  await vi.waitFor(() => expect(root.appMessages.showErrorDialog).toBe(true));
  act(() => root.appMessages.dialogOptions?.okBtnOnClick?.());
  expect(outcome()).toEqual([1, 0]);
  expect(screen.getByLabelText("New First Name")).toHaveProperty("value", "Anna");

  save();
  await screen.findByText("First Name Changed");
  expect(outcome()).toEqual([2, 1]);
  expect(root.user.userProfile).toMatchObject({ firstName: "Anna", lastName: "Ortega" });
  const changes = phone.events.filter(({ name }) => name.startsWith("change "));
  expect(changes.map(({ name }) => name.split(" | ")[1])).toEqual([
    "open modal",
    "faliure",
    "success",
  ]);
});
