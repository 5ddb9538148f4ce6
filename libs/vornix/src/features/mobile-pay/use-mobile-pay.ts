import { useStore } from "vornix/core/use-store";
import type { MobilePay } from "./mobile-pay";

/** Returns the store of Mobile Pay. Throws on screens that don't have it. */
export function useMobilePay(): MobilePay {
  const { mobilePay } = useStore();
  if (!mobilePay) throw new Error("This widget needs Mobile Pay's store");
  return mobilePay;
}
