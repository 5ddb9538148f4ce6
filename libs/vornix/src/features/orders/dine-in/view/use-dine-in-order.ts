import { useStore } from "vornix/core/use-store";
import type { DineInOrder } from "../dine-in-order";

/**
 * Returns the store of dine-in orders. The page must have created it before it renders its widgets.
 */
export function useDineInOrder(): DineInOrder {
  const { dineInOrder } = useStore();
  if (!dineInOrder) throw new Error("This widget needs the store of dine-in orders");
  return dineInOrder;
}
