import { useStore } from "vornix/core/use-store";
import type { MobilePay } from "./mobile-pay";

/** For widgets that only show while a check is being paid. */
export function useMobilePay(): MobilePay {
  const { mobilePay } = useStore();
  if (!mobilePay) throw new Error("This widget needs Mobile Pay's store");
  return mobilePay;
}
