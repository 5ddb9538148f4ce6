import { useStore } from "vornix/core/use-store";
import type { ReceiptPortal } from "./receipt-portal";

export function useReceiptPortal(): ReceiptPortal {
  const { receiptPortal } = useStore();
  if (!receiptPortal) throw new Error("The receipt pages need their store");
  return receiptPortal;
}
