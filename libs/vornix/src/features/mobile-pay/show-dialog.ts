import type { DialogOptions } from "vornix/core/messages/dialog-options";
import type { MobilePay } from "./mobile-pay";

/** Shows an error dialog with `dialogueCode`. */
export const showDialog = (
  { appMessages, checkModel }: MobilePay,
  title: string,
  message: string,
  options?: DialogOptions,
) => appMessages.showError(title, message, null, options, false, false, checkModel.dialogueCode);
