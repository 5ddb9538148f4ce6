import type { Root } from "vornix/core/root";

interface Visit {
  restaurantNum: string | number;
  /** On the waitlist, if the guest stands there. */
  visitId?: string;
  source?: string;
  kind?: string;
}

/**
 * Begins an order for a table. It moves to the table's restaurant, so it takes its turn among the
 * changes of restaurant: another one at the same time would make a to-go order of it.
 */
export function beginPreOrder(root: Root, { restaurantNum, visitId, source, kind }: Visit) {
  const begin = async () => {
    await root.initComponent("DineInOrder");
    await root.dineInOrder?.initiateDineInOrder(restaurantNum, visitId, source, kind);
  };
  return root.menuList ? root.menuList.restaurantChanges.next(begin) : begin();
}
