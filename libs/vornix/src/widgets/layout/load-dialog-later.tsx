import type { ComponentType } from "react";
import { FailureGuard } from "vornix/ui/overlay/failure-guard";
import { loadLater } from "./load-later";

/**
 * A sheet or dialog whose code loads when it first opens. Should that fail, or what it draws, the
 * screen beneath stays.
 */
export function loadDialogLater<Props extends object>(
  importDialog: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  const Dialog = loadLater(importDialog);
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each dialog, at the start
  return function LoadedDialog(props: Props) {
    return (
      <FailureGuard>
        <Dialog {...props} />
      </FailureGuard>
    );
  };
}
