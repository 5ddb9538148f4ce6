import type { ComponentType } from "react";
import {
  OverlayErrorBoundary,
  type OverlayErrorBoundaryProps,
} from "vornix/ui/overlay/overlay-error-boundary";
import { lazyComponent } from "./lazy-component";

/**
 * A sheet or dialog whose code loads when it first opens. Should that fail, or what it draws, the
 * screen beneath stays. `onClose` must then take back what has opened it.
 */
export function lazyDialog<Props extends object>(
  importDialog: () => Promise<ComponentType<Props>>,
): ComponentType<Props & Omit<OverlayErrorBoundaryProps, "children">> {
  const Dialog = lazyComponent(importDialog);
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each dialog, at the start
  return function LoadedDialog(props) {
    return (
      <OverlayErrorBoundary isOpen={props.isOpen} onClose={props.onClose}>
        <Dialog {...props} />
      </OverlayErrorBoundary>
    );
  };
}
