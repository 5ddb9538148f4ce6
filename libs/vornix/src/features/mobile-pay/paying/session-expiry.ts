import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep } from "../reports";
import { showDialog } from "../show-dialog";

/** The service has forgotten the check. Whoever calls this has said why, by the dialogue's code. */
export function tellSessionExpired(store: MobilePay) {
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
