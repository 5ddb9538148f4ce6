import type { Navigation } from "vornix/core/platform-util";
import { getEnvProps } from "vornix/foundation/environment";
import { Logger } from "vornix/foundation/logger";
import { type Navigator, openDestination } from "../../navigation/open-route";
import { type Destination, findDestination } from "../../navigation/web-paths";
import type { Device } from "../device/device";
import { logFailure } from "../log-failure";
import { escapeLink } from "./escape-link";

/** Connects the app's navigators to the bridge. */
interface NavigatorLink {
  /** Sets the navigator, and opens the destination that was requested before, if any. */
  setNavigationProp(navigation: Navigator): void;
  setCurrentRoute(name: string): void;
  canGoBack(): boolean;
}

/** Navigates between screens, and opens links outside the app. */
export function navigation({ links }: Device): Navigation & NavigatorLink {
  let navigator: Navigator | undefined;
  let currentRoute = "";
  /** The destination requested before the screens were mounted. */
  let awaited: Destination | null = null;

  function open(destination: Destination) {
    if (navigator?.getState()) openDestination(navigator, destination);
    else awaited = destination;
  }

  const redirectToURL = (url?: string | null) => {
    const leave =
      url === "settings"
        ? links.openSettings()
        : url?.startsWith("http") && links.open(escapeLink(url));
    if (leave) leave.catch((failure) => logFailure("The link could not be opened:", failure));
  };

  return {
    setNavigationProp(navigation) {
      navigator = navigation;
      const destination = awaited;
      awaited = null;
      if (destination) open(destination);
    },
    setCurrentRoute(name) {
      currentRoute = name;
    },
    getLocationPathName: () =>
      ["OrderConfirmation", "Payment"].includes(currentRoute)
        ? "/commerce/order-confirmation"
        : "/",

    navigateToRoute(path, params) {
      const destination = findDestination(path, params);
      if (destination) open(destination);
      else Logger.log(`No screen has the path ${path}`);
    },
    canGoBack: () => navigator?.canGoBack() ?? false,
    goBack() {
      if (navigator?.canGoBack()) navigator.goBack();
    },
    navHistory() {
      return navigator?.getState()?.routes.at(-1);
    },
    navReload: () => {},
    navigate: () => null,

    redirectToURL,
    goToURL: redirectToURL,
    openNewUrlTab: redirectToURL,
    async openLink(url) {
      try {
        await links.open(escapeLink(url));
        return true;
      } catch (failure) {
        logFailure("The link could not be opened:", failure);
        return false;
      }
    },
    getBaseDomainURL() {
      const { APP_KV_SERVICES_ENV, APP_DEV_ENDPOINT_OVERRIDE, APP_PRD_ENDPOINT_OVERRIDE } =
        getEnvProps();
      return APP_KV_SERVICES_ENV === "development"
        ? APP_DEV_ENDPOINT_OVERRIDE
        : APP_PRD_ENDPOINT_OVERRIDE;
    },
  };
}
