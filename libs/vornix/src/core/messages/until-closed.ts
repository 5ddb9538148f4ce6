import { autorun } from "mobx";
import type { DialogOptions } from "./dialog-options";
import type { Messages } from "./messages";

const both = ["_showErrorDialog", "_showSuccessDialog"] as const;

/**
 * Opens an important dialog, and resolves once it is closed. Opens it again if another dialog has
 * replaced it. `options` identify the dialog.
 */
export function untilClosed(
  messages: Messages,
  own: (typeof both)[number],
  options: DialogOptions,
  show: () => void,
) {
  const [other] = both.filter((dialog) => dialog !== own);
  let isShown = messages.dialogOptions === options;
  return new Promise<void>((resolve) => {
    autorun((watch) => {
      const { [own]: isOpen, [other]: isOtherOpen, dialogOptions } = messages;
      if (isShown && !isOpen) {
        watch.dispose();
        resolve();
      } else if (isShown && (isOtherOpen || dialogOptions !== options)) {
        isShown = false;
        // Sets the field, not the accessor, which would remove the other dialog's buttons.
        if (isOtherOpen) messages[own] = false;
      } else if (!isShown && !isOpen && !isOtherOpen) {
        isShown = true;
        show();
      }
    });
  });
}
