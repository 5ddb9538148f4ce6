// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { ActiveInputField } from "vornix/core/account/active-input-field";
import { StoreProvider } from "vornix/core/use-store";
import { openShop } from "vornix/features/checkout/testing/checkout-guest";
import { MyAccountTabs } from "vornix/foundation/my-account";
import { PlatformType } from "vornix/foundation/platform-type";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { MyAccount } from "./my-account";

afterEach(cleanup);

/** Sets the window's width. */
function resizeTo(value: number) {
  const size = { configurable: true, value };
  Object.defineProperty(document.documentElement, "clientWidth", size);
  act(() => void dispatchEvent(new Event("resize")));
}

/** Opens a section on a phone. Returns a function that opens the form for a field of the profile. */
async function openAccount(tab: MyAccountTabs) {
  resizeTo(390);
  const { root, mockSignIn } = await openShop({ platform: { PLATFORM_TYPE: PlatformType.WEB } });
  await root.initComponent("MyAccount");
  mockSignIn("ana@example.com");
  await root.user.doLogin();
  const { userProfileModel: model } = root.user;
  model.activeTab = tab;
  render(
    <StoreProvider store={root}>
      <ThemeProvider platform="web" theme={{ colors: {} }}>
        <OverlayHost>
          <MyAccount />
        </OverlayHost>
      </ThemeProvider>
    </StoreProvider>,
  );
  return (field: ActiveInputField) =>
    act(() => {
      model.setActiveInputField(field);
      model.setModalProgress({ isEditing: true, isConfirming: false, isCompleted: false });
    });
}

test("turning the phone keeps what the guest has typed in a form of the profile", async () => {
  const edit = await openAccount(MyAccountTabs.ACCOUNT_PROFILE);
  edit(ActiveInputField.FIRST_NAME);
  const findField = () => screen.findByLabelText("New First Name");
  fireEvent.change(await findField(), { target: { value: "Anna" } });
  resizeTo(844);
  expect(await findField()).toHaveProperty("value", "Anna");
});

test("the form for the birthday opens without the day that was chosen but not saved", async () => {
  const edit = await openAccount(MyAccountTabs.ACCOUNT_PROFILE);
  edit(ActiveInputField.DOB);
  const chosenDays = () => document.querySelectorAll("[aria-label][aria-pressed=true]");
  fireEvent.click(await screen.findByLabelText(/ 2, 20/));
  expect(chosenDays()).toHaveLength(1);
  fireEvent.click(screen.getByLabelText(/close/i));
  await waitFor(() => expect(screen.queryByLabelText(/ 2, 20/)).toBeNull());
  edit(ActiveInputField.DOB);
  await screen.findByLabelText(/ 2, 20/);
  expect(chosenDays()).toHaveLength(0);
});

test("turning the phone keeps what the guest has typed in a saved card's form", async () => {
  await openAccount(MyAccountTabs.PAYMENT_OPTIONS);
  fireEvent.click(await screen.findByText(/1111/));
  const name = await screen.findByLabelText("Name on Card*");
  fireEvent.change(name, { target: { value: "Ana M. Ortega" } });
  resizeTo(844);
  await waitFor(() => expect(name.isConnected).toBe(false));
  expect(screen.getByLabelText("Name on Card*")).toHaveProperty("value", "Ana M. Ortega");
  expect(screen.getByLabelText("City*")).toHaveProperty("value", "Orlando");
});
