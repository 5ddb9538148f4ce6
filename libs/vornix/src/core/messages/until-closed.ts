import { autorun } from "mobx";
import type { DialogOptions } from "./dialog-options";
import type { Messages } from "./messages";

const both = ["_showErrorDialog", "_showSuccessDialog"] as const;

/**
 * Shows what nobody may miss: resolves when the guest has closed the dialog that has these options. All
 * dialogs share one text, so this one gives way to another, and returns once that is closed.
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
        // Closing it as the guest does would take the other one's buttons away.
        if (isOtherOpen) messages[own] = false;
      } else if (!isShown && !isOpen && !isOtherOpen) {
        isShown = true;
        show();
      }
    });
  });
}
