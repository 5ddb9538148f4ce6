import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep } from "../reports";
import { showDialog } from "../show-dialog";

/** Shows that the session has expired, with a button that loads the check again. */
export function showSessionExpired(store: MobilePay) {
  const { isApp, rootStore } = store;
  const message = "Your session has expired due to an extended period of inactivity.";
  showDialog(store, "Session Expired", message, {
    undismissible: true,
    okBtnText: "Refresh",
    okBtnOnClick: () => void (isApp ? store.loadCheck() : rootStore.platformUtil.refreshPage()),
  });
  reportFailedStep(store, "MobilePay", "Session Expired");
  recordError(store, "MobilePay Session Expired");
}
