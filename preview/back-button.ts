import { appUtil } from "../platform/current-phone";

/* Makes the browser's back button work like that of an Android phone. */

const historyMarker = "inside the app";

/** Adds a history entry, which the back button uses up instead of leaving the page. */
function addHistoryEntry() {
  if (history.state !== historyMarker) history.pushState(historyMarker, "");
}

/** Ignores the dialogs of covered screens, which stay in the page, but hidden. */
const isDialogOpen = () =>
  [...document.querySelectorAll("[role=dialog]")].some((dialog) => dialog.getClientRects().length);

function goBack() {
  const isInsideApp = history.state === historyMarker;
  if (isInsideApp) return;
  if (isDialogOpen()) {
    document.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape" }));
  } else if (appUtil.canGoBack()) {
    appUtil.goBack();
  } else {
    return history.back();
  }
  addHistoryEntry();
}

// Browsers skip history entries that a page adds before the first click.
window.addEventListener("click", addHistoryEntry, { capture: true });
window.addEventListener("popstate", goBack);
