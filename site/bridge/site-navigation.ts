import { hosts } from "vornix/api/hosts";
import type { Navigation } from "vornix/core/platform-util";
import { pageOfScreen } from "vornix/features/web/page-of-screen";
import { getEnvProps } from "vornix/foundation/environment";
import { isSafeToOpen } from "vornix/foundation/links";
import type { SiteRouter } from "../router/site-router";

function load(url?: string | null) {
  // "settings" means the phone's settings, which the site can't open.
  if (!url || url === "settings" || !isSafeToOpen(url)) return;
  // Replaces a page that redirects before the guest has pressed anything, so that the back button
  // skips it.
  if (navigator.userActivation?.hasBeenActive === false) location.replace(inSandbox(url));
  else location.assign(inSandbox(url));
}

/** Replaces the host of the group's privacy portal with the sandbox's address. */
function inSandbox(url: string) {
  const { SANDBOX_ADDRESS: sandbox } = getEnvProps();
  return sandbox ? url.replace(hosts.privacyPortal, sandbox) : url;
}

export const siteNavigation = (router: SiteRouter): Navigation => ({
  /** Ignores route names of the phone app, which don't begin with a slash. */
  navigateToRoute(path) {
    if (path.startsWith("/")) router.push(pageOfScreen(path));
  },
  getLocationPathName: () => location.pathname,
  goBack: router.back,
  navHistory: () => history,
  navReload: () => location.reload(),
  /** Opens directions to a place. */
  navigate(latitude, longitude) {
    const place = `${latitude},${longitude}`;
    window.open(
      `https://www.google.com/maps/dir/?api=1&destination=${place}`,
      "_blank",
      "noopener",
    );
    return null;
  },
  redirectToURL: load,
  goToURL: load,
  openNewUrlTab: (url, target = "_blank") => {
    if (url) window.open(url, target, "noopener");
  },
  async openLink(url) {
    if (!isSafeToOpen(url)) return false;
    if (/^https?:/.test(url)) window.open(url, "_blank", "noopener");
    else location.assign(url);
    return true;
  },
  getBaseDomainURL: () => location.origin,
});
