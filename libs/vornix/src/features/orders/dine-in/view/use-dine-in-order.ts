import { useStore } from "vornix/core/use-store";
import type { DineInOrder } from "../dine-in-order";

/** Returns the store of dine-in orders, which the page must have created before. */
export function useDineInOrder(): DineInOrder {
  const { dineInOrder } = useStore();
  if (!dineInOrder) throw new Error("This widget needs the store of dine-in orders");
  return dineInOrder;
}
