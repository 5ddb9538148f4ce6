import { storageKeys } from "vornix/core/persistence/storage-keys";
import { AuthType } from "vornix/foundation/auth-types";
import type { Device } from "../../platform/device/device";
import {
  browserCookies,
  openSecureStore,
  openTextStore,
} from "../../platform/device/preview/browser-stores";
import { askPerson } from "../../platform/device/preview/dialogs";
import { signInPage } from "../../platform/device/preview/sign-in-page";
import "../../platform/device/preview/system.css";
import { simulatePhone } from "../../platform/device/simulated/simulate-phone";
import { browserLocation } from "./browser-location";

/** The browser as a device. Simulates what isn't replaced here. */
export function openBrowser(): Device {
  const simulated = simulatePhone({}, askPerson);
  simulated.phone.biometricType = AuthType.NONE;
  const texts = openSecureStore("secure");
  // Deletes a password that an earlier version may have stored.
  void texts.remove(storageKeys.APP_CRDS);
  return {
    ...simulated,
    location: browserLocation,
    local: openTextStore("local"),
    session: openTextStore("session", sessionStorage),
    beforeLeaving: (save) => addEventListener("pagehide", save),
    // Unavailable, so that no password is stored: any script on the page could read it.
    secure: { ...texts, isAvailable: async () => false },
    oldKeychain: { get: async () => null },
    cookies: browserCookies,
    connectivity: {
      onChange(listener) {
        const report = () => listener(navigator.onLine);
        const events = new AbortController();
        for (const change of ["online", "offline"]) {
          addEventListener(change, report, { signal: events.signal });
        }
        report();
        return () => events.abort();
      },
      getIpAddress: async () => undefined,
    },
    fetch: (address, options) => fetch(address, options),
    pinnedRequests: { get: async () => {} },
    getRandomBytes: (length) => crypto.getRandomValues(new Uint8Array(length)),
    links: {
      open: async (url) => window.open(url, "_blank", "noopener"),
      openSettings: async () => {},
    },
    signInBrowser: signInPage,
  };
}
