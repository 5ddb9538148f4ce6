import { appUtil } from "../platform/current-phone";

/**
 * Makes the browser's back button the phone's own: it closes what stands over the screen, then goes
 * back one screen, and leaves the app from its first one.
 */

const inside = "inside the app";

/** A place in the browser's history that a press on the button uses up, instead of leaving the page. */
function hold() {
  if (history.state !== inside) history.pushState(inside, "");
}

/** What a covered screen has opened waits in the page, out of sight. */
const isDialogOpen = () =>
  [...document.querySelectorAll("[role=dialog]")].some((dialog) => dialog.getClientRects().length);

function goBack() {
  const hasCome = history.state === inside;
  if (hasCome) return;
  if (isDialogOpen()) {
    document.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape" }));
  } else if (appUtil.canGoBack()) {
    appUtil.goBack();
  } else {
    return history.back();
  }
  hold();
}

// Browsers pass over places that a page has made before anyone used it.
window.addEventListener("click", hold, { capture: true });
window.addEventListener("popstate", goBack);
