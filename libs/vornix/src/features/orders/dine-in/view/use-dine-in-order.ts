import { useStore } from "vornix/core/use-store";
import type { DineInOrder } from "../dine-in-order";

/** The store, for the parts of a page: the page makes it before it shows them. */
export function useDineInOrder(): DineInOrder {
  const { dineInOrder } = useStore();
  if (!dineInOrder) throw new Error("This widget needs the store of dine-in orders");
  return dineInOrder;
}
