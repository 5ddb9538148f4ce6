import { reaction } from "mobx";
import { Persistence } from "vornix/core/persistence/persistence";
import { readBuildEnvironment } from "../../environment/read-build-environment";
import type { Device } from "./device";
import { showBanners } from "./preview/banners";
import { browserCookies, openSecureStore, openTextStore } from "./preview/browser-stores";
import { askPerson } from "./preview/dialogs";
import { installShareSheet } from "./preview/share-sheet";
import { signInPage } from "./preview/sign-in-page";
import "./preview/system.css";
import { simulatePhone } from "./simulated/simulate-phone";

/** Creates the preview's simulated phone. The person at the browser answers its dialogs. */
export function openDevice() {
  const brand = readBuildEnvironment().APP_CONCEPT_CODE;
  const os = new URLSearchParams(location.search).get("os") === "android" ? "android" : "ios";
  const simulated = simulatePhone({ os }, askPerson);
  const { phone, notificationCentre } = simulated;
  const states = new Persistence(openTextStore(`${brand}:phone`));
  void states.hydrate("state", phone);
  addEventListener("pagehide", () => void states.release("state", phone));
  followConnection(phone);
  showBanners(phone, notificationCentre);
  simulated.incomingLinks.opening = openingLink();
  installShareSheet();

  return {
    ...simulated,
    local: openTextStore(`${brand}:local`),
    session: openTextStore(`${brand}:session`),
    secure: openSecureStore(`${brand}:secure`),
    oldKeychain: { get: async () => null },
    cookies: browserCookies,
    connectivity: {
      onChange: (listener) =>
        reaction(() => phone.isConnected, listener, { fireImmediately: true }),
      getIpAddress: async () => "192.168.1.20",
    },
    fetch: (address, options) => fetch(address, options),
    pinnedRequests: { get: async (url) => void (await fetch(url)) },
    getRandomBytes: (length) => crypto.getRandomValues(new Uint8Array(length)),
    links: {
      open: async (url) => window.open(url, "_blank", "noopener"),
      async openSettings() {
        phone.isSettingsOpen = true;
      },
    },
    signInBrowser: signInPage,
  } satisfies Device & Record<string, unknown>;
}

/** When the browser goes offline or online, the simulated phone does, too. */
function followConnection(phone: { isConnected: boolean }) {
  const follow = () => {
    phone.isConnected = navigator.onLine;
  };
  follow();
  for (const change of ["online", "offline"]) addEventListener(change, follow);
}

/** The page's URL counts as the link that opened the app. */
function openingLink() {
  const address = new URL(location.href);
  for (const name of ["brand", "os"]) address.searchParams.delete(name);
  return address.href;
}
