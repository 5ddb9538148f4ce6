// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { ActiveInputField } from "vornix/core/account/active-input-field";
import { renderPayment as renderAsGuest } from "vornix/features/checkout/payment/view/testing/render-payment";
import { EditFieldsDialogs } from "./edit-fields-dialogs";

test("a refused change can be confirmed again; the form beneath closes only once", async () => {
  const { root, phone, sandbox } = await renderAsGuest(<EditFieldsDialogs />, {
    login: "ana@example.com",
  });
  const goBack = vi.spyOn(root.platformUtil, "goBack");
  const { userProfileModel: model } = root.user;
  const endpoint = "EDIT_PROFILE_NAME";
  sandbox.faults.add({ effect: "refused", endpoint, times: 1 });
  act(() =>
    runInAction(() => {
      model.setActiveInputField(ActiveInputField.FIRST_NAME);
      model.updatedUserFirstName = "Anna";
      model.setModalProgress({ isEditing: true, isConfirming: true, isCompleted: false });
    }),
  );
  const confirm = () => fireEvent.click(screen.getByLabelText("Confirm"));
  const sent = () => sandbox.calls.to(endpoint).length;
  confirm();
  confirm();
  await vi.waitFor(() => expect(model.inputErrorMsg).toBeTruthy());
  expect([sent(), goBack.mock.calls.length]).toEqual([1, 1]);
  expect(model.modalProgress.isConfirming).toBe(true);

  await screen.findByText("Confirm");
  confirm();
  await screen.findByText("First Name Changed");
  expect([sent(), goBack.mock.calls.length]).toEqual([2, 1]);
  expect(root.user.userProfile).toMatchObject({ firstName: "Anna", lastName: "Ortega" });
  const changes = phone.events.filter(({ name }) => name.startsWith("change "));
  expect(changes.map(({ name }) => name.split(" | ")[1])).toEqual([
    "open modal",
    "faliure",
    "success",
  ]);
});
