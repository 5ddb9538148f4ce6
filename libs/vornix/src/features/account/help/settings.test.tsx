// @vitest-environment jsdom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { openTestApp } from "vornix/core/testing/test-app";
import { StoreProvider } from "vornix/core/use-store";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { CollapsableDropdown } from "./collapsable-dropdown";
import { Settings } from "./settings";

const consent = "FINGERPRINT_BIOMETRIC_PERMISSIONS_GRANTED";

const isOn = (name: string) => screen.getByRole<HTMLInputElement>("switch", { name }).checked;
const flip = (name: string) => fireEvent.click(screen.getByRole("switch", { name }));

test("biometric sign-in is switched on only after the phone has recognised the guest", async () => {
  const performBiometricAuthentication = vi.fn(async () => false);
  const { phone } = renderWidget(<Settings />, {
    isAndroidOrAuthTypeFingerprint: () => true,
    isBiometricsEnabled: async () => false,
    isBiometricsPromptShown: async () => true,
    performBiometricAuthentication,
  });
  await screen.findByRole("switch", { name: "Use Biometrics" });
  flip("Use Biometrics");
  await act(async () => {});
  expect(isOn("Use Biometrics")).toBe(false);
  expect(phone.texts.local.get(consent)).toBeUndefined();

  performBiometricAuthentication.mockResolvedValue(true);
  flip("Use Biometrics");
  await vi.waitFor(() => expect(isOn("Use Biometrics")).toBe(true));
  expect(phone.texts.local.get(consent)).toBe("true");
});

test("switches for the phone's own settings only open those settings", async () => {
  const goToURL = vi.fn();
  const { store } = renderWidget(<Settings />, {
    goToURL,
    isAndroidOrAuthTypeFingerprint: () => false,
    isBiometricsPromptShown: async () => true,
  });
  act(() =>
    runInAction(() => {
      store.user.deviceAuth = { isEnrolled: true } as never;
    }),
  );
  await screen.findByRole("switch", { name: "Use Biometrics" });
  for (const name of ["Use Biometrics", "Push Notifications"]) {
    const before = isOn(name);
    flip(name);
    expect(isOn(name)).toBe(before);
  }
  expect(goToURL.mock.calls).toEqual([["settings"], ["settings"]]);
});

test("a notice that failed to load can be retried, and its sections expand", async () => {
  const { root, sandbox } = openTestApp();
  await root.init();
  sandbox.faults.add({ effect: "refused", endpoint: "GET_SETTING_DATA_API", times: 1 });
  render(
    <StoreProvider store={root}>
      <CollapsableDropdown settingType="privacy" />
    </StoreProvider>,
  );
  fireEvent.click(await screen.findByText("Try again"));
  const [first, second] = await screen.findAllByRole("button");
  expect(first.getAttribute("aria-expanded")).toBe("true");
  expect(second.getAttribute("aria-expanded")).toBe("false");
  fireEvent.click(second);
  await screen.findByText(/Ask us any time/);
});
