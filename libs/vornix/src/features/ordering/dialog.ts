import type { DialogOptions } from "vornix/core/messages/dialog-options";
import { t } from "vornix/foundation/texts";
import type { MenuList } from "./menu-list";

/** The content of an error dialog. */
export interface DialogDescription {
  title?: string | null;
  message?: string | null;
  additionalMessages?: string[] | null;
  options?: DialogOptions;
  /** Shows inputs for the order's day and time. */
  showDateTimeSelection?: boolean;
  /** Lets the guest choose between leaving out the dish and ordering for later. */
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

export const messageOrDefault = (message?: string) => message || "Please try again.";

/** A dialog with a message, and a button that only closes it. */
export const genericDialog = (message?: string): DialogDescription => ({
  title: "Something Went Wrong",
  message: messageOrDefault(message),
  options: { undismissible: true, okBtnText: "Ok" },
});

/** The dialog that says that the restaurant couldn't be changed. */
export const changeFailed = (): DialogDescription => ({
  title: t("restaurant_update_failure_heading", "Something Went Wrong"),
  message: t("restaurant_update_failure_message", "Unable to change your location"),
});
