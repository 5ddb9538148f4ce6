import type { DialogOptions } from "vornix/core/messages/dialog-options";
import { t } from "vornix/foundation/texts";
import type { MenuList } from "./menu-list";

/** An error dialog that a failure calls for. */
export interface DialogDescription {
  title?: string | null;
  message?: string | null;
  additionalMessages?: string[] | null;
  options?: DialogOptions;
  /** It offers the days and times of a scheduled order. */
  showDateTimeSelection?: boolean;
  /** It asks whether the dish stays out, or the order comes later. */
  showLeadTimeRadioSelection?: boolean;
}

export function showDialog({ appMessages }: MenuList, dialog?: DialogDescription | null) {
  if (!dialog) return;
  appMessages.showError(
    dialog.title,
    dialog.message,
    dialog.additionalMessages,
    dialog.options,
    dialog.showDateTimeSelection,
    dialog.showLeadTimeRadioSelection,
  );
}

/** A service's own words. A gateway that answers in its place has none for guests. */
export const wordsOf = (message?: string) => message || "Please try again.";

/** The server's own words, with a button that only closes. */
export const genericDialog = (message?: string): DialogDescription => ({
  title: "Something Went Wrong",
  message: wordsOf(message),
  options: { undismissible: true, okBtnText: "Ok" },
});

/** The guest stays without the restaurant that they have chosen. */
export const changeFailed = (): DialogDescription => ({
  title: t("restaurant_update_failure_heading", "Something Went Wrong"),
  message: t("restaurant_update_failure_message", "Unable to change your location"),
});
