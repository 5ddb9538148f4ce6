import type { ComponentType } from "react";
import {
  OverlayErrorBoundary,
  type OverlayErrorBoundaryProps,
} from "vornix/ui/overlay/overlay-error-boundary";
import { lazyComponent } from "./lazy-component";

/**
 * Loads the code of a sheet or dialog when it first renders. If loading or rendering fails, an
 * error message takes its place.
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
