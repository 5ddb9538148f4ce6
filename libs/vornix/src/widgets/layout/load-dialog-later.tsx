import type { ComponentType } from "react";
import { FailureGuard, type FailureGuardProps } from "vornix/ui/overlay/failure-guard";
import { loadLater } from "./load-later";

/**
 * A sheet or dialog whose code loads when it first opens. Should that fail, or what it draws, the
 * screen beneath stays. `onClose` must then take back what has opened it.
 */
export function loadDialogLater<Props extends object>(
  importDialog: () => Promise<ComponentType<Props>>,
): ComponentType<Props & Omit<FailureGuardProps, "children">> {
  const Dialog = loadLater(importDialog);
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each dialog, at the start
  return function LoadedDialog(props) {
    return (
      <FailureGuard isOpen={props.isOpen} onClose={props.onClose}>
        <Dialog {...props} />
      </FailureGuard>
    );
  };
}
