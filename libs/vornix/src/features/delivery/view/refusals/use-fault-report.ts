import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";

/** Reports a dialog's error to analytics each time that the dialog opens. */
export function useFaultReport(isOpen: boolean, fault?: [code: string, description: string]) {
  const { analyticsModel } = useStore().user;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    if (isOpen && fault) analyticsModel.dispatchTogoDeliveryErrorEvent(...fault);
  }, [isOpen]);
}
