// @vitest-environment jsdom
import { act, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import {
  press,
  renderPayment as renderAsGuest,
} from "vornix/features/checkout/payment/view/testing/render-payment";
import { CreateAccountConfirmation } from "./create-account-confirmation";

const restaurant = {
  restaurantName: "Orlando Millenia",
  restaurantNumber: "1001",
  contactDetail: { address: { street1: "1 Main Street", city: "Orlando", stateName: "florida" } },
};

test("SUBMIT saves all choices, and sends only a refused birthday again", async () => {
  const { root, sandbox } = await renderAsGuest(<CreateAccountConfirmation />, {
    login: "leo@example.com",
    // Another guest has entered this on the same phone before.
    prepare: ({ rootStore }) => {
      rootStore.user.signUpModel.dob = "01/02/1980";
    },
  });
  const goBack = vi.spyOn(root.platformUtil, "goBack");
  const { signUpModel } = root.user;
  // Rendering the page has emptied the form, so the birthday set in `prepare` is gone.
  expect(signUpModel.dob).toBe("");

  // Refuses the first birthday request only, so that the second SUBMIT can succeed.
  sandbox.faults.add({ effect: "refused", endpoint: "EDIT_PROFILE_DOB", times: 1 });
  act(() =>
    runInAction(() => {
      signUpModel.setPreferredLocationDetails(restaurant as never);
      // Months count from 0 in a `Date`, so 6 is July, which the profile holds as "7" at the end.
      signUpModel.dob = new Date(1990, 6, 4);
    }),
  );
  // The restaurant above has "florida" in lower case, so this also checks that the page
  // capitalises the state.
  screen.getByText(/Orlando, Florida/);
  press("SUBMIT");
  // A spinner replaces the label during the save, so the label's return marks the end of the first
  // attempt. Checking `goBack` earlier would prove nothing.
  await screen.findByText("SUBMIT");
  expect(goBack).not.toHaveBeenCalled();

  press("SUBMIT");
  await vi.waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
  const sent = (endpoint: "EDIT_PROFILE_DOB" | "ADD_RESTAURANT_TO_FAVORITES") =>
    sandbox.calls.to(endpoint).length;
  // The birthday goes out twice, refused and then accepted. The restaurant goes out once, because
  // `useNewAccount` remembers which parts were saved.
  expect([sent("EDIT_PROFILE_DOB"), sent("ADD_RESTAURANT_TO_FAVORITES")]).toEqual([2, 1]);
  expect(root.user.userProfile).toMatchObject({ dobDay: "4", dobMonth: "7", dobYear: "1990" });
});
