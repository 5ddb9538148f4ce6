import { autorun, when } from "mobx";
import type { DialogOptions } from "./dialog-options";
import type { Messages } from "./messages";

const dialogs = {
  error: { own: "_showErrorDialog", other: "_showSuccessDialog", show: "showError" },
  success: { own: "_showSuccessDialog", other: "_showErrorDialog", show: "showSuccess" },
} as const;

type Texts = readonly [title: string, text: string];

interface Details {
  additionalMessages?: string[] | null;
  options?: DialogOptions;
  /** Waits until no other dialog is open, instead of replacing it. */
  waits?: boolean;
  /** Once this returns true, the dialog closes by itself. */
  isOutdated?: () => boolean;
}

const running = new WeakMap<Messages, Promise<void>>();

/**
 * Shows an important dialog, such as the outcome of a payment. Shows it again if another dialog has
 * replaced it. Resolves once it is closed.
 */
export async function showUntilClosed(
  messages: Messages,
  type: keyof typeof dialogs,
  texts: Texts,
  details: Details = {},
) {
  // Two important dialogs at a time would take turns.
  while (running.has(messages)) await running.get(messages);
  const closed = untilClosed(messages, type, texts, details);
  running.set(messages, closed);
  await closed;
  running.delete(messages);
}

/** Resolves once no dialog is open, and no important one waits. */
export async function untilAllClosed(messages: Messages) {
  const isOpen = () => messages._showErrorDialog || messages._showSuccessDialog;
  // The button that closes a dialog may open the next one.
  while (isOpen() || running.has(messages)) {
    await running.get(messages);
    await when(() => !isOpen());
  }
}

function untilClosed(
  messages: Messages,
  type: keyof typeof dialogs,
  [title, text]: Texts,
  { additionalMessages, options = {}, waits, isOutdated }: Details,
) {
  const { own, other, show } = dialogs[type];
  let isShown = false;
  const open = () => {
    isShown = true;
    messages[other] = false;
    messages[show](title, text, additionalMessages, options);
  };
  if (!waits) open();
  return new Promise<void>((resolve) => {
    autorun((watch) => {
      const { [own]: isOpen, [other]: isOtherOpen, dialogOptions } = messages;
      const isReplaced = isOpen && (isOtherOpen || dialogOptions !== options);
      if ((isShown && !isOpen) || isOutdated?.()) {
        watch.dispose();
        if (isShown && !isReplaced) messages[own] = false;
        resolve();
      } else if (isShown && isReplaced) {
        isShown = false;
        // Sets the field, not the accessor, which would remove the other dialog's buttons.
        if (isOtherOpen) messages[own] = false;
      } else if (!isShown && !isOpen && !isOtherOpen) open();
    });
  });
}
