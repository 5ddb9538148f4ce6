// @vitest-environment jsdom
import { act, screen, waitFor } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { locationDenied, locationGranted } from "vornix/core/testing/memory-platform";
import { PushNotificationAuthorizationStatus } from "vornix/foundation/permission-status";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { GeofencePermissionSheet } from "./geofence-permission-sheet";

const { AUTHORIZED, DENIED } = PushNotificationAuthorizationStatus;
const askable = { ...locationDenied, canAskAgain: true };
const refused = { ...locationDenied, canAskAgain: false };

function show(
  push: PushNotificationAuthorizationStatus,
  background: typeof locationGranted,
  os = "android",
) {
  const asked = vi.fn(async () => locationGranted);
  const opened = vi.fn();
  const view = renderWidget(<GeofencePermissionSheet />, {
    platformDetails: () => ({ os, isMobile: true, name: "", description: "" }),
    requestBackgroundLocationPermission: asked,
    getBackgroundLocationPermissions: async () => background,
    redirectToURL: opened,
  });
  const { user } = view.store;
  const raise = () =>
    act(async () => {
      user.pushNotificationAuthorizationStatus = push;
      user.foreGroundLocationPermissions = locationGranted;
      user.backGroundLocationPermissions = background;
      view.store.showLocationPermissionPopup = true;
    });
  return { ...view, asked, opened, raise };
}

test.each([
  [AUTHORIZED, askable, /update your location settings to always.*time\.$/, "ALLOW"],
  [AUTHORIZED, refused, /update your location settings to always.*time\.$/, "SETTINGS"],
  [DENIED, locationGranted, /^Please enable push notifications/, "SETTINGS"],
  [DENIED, askable, /and enable push notifications\.$/, "SETTINGS"],
])(
  "the sheet asks for the missing permissions: text $2, button $3",
  async (push, background, text, button) => {
    const { raise, store, asked, opened } = show(push, background);
    await raise();
    await screen.findByText(text);
    act(() => screen.getByRole("button", { name: button }).click());
    await waitFor(() => expect(store.showLocationPermissionPopup).toBe(false));
    await waitFor(() =>
      expect([asked.mock.calls.length, opened.mock.calls.length]).toEqual(
        button === "ALLOW" ? [1, 0] : [0, 1],
      ),
    );
  },
);

test("on iOS, the first request opens the system's dialog, and the next one the sheet", async () => {
  const { store, asked, raise } = show(AUTHORIZED, askable, "iOS");
  await raise();
  await waitFor(() => expect(asked).toHaveBeenCalledTimes(1));
  expect([store.showLocationPermissionPopup, screen.queryByRole("dialog")]).toEqual([false, null]);
  await raise();
  await screen.findByRole("button", { name: "ALLOW" });
  expect(asked).toHaveBeenCalledTimes(1);
});
