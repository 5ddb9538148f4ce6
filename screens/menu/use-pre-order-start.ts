import { useEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import {
  askBeforePreOrder,
  beginPreOrder,
  type Visit,
} from "vornix/features/orders/begin-pre-order";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";

/** The order that a link or another screen asks for. */
type Start = Partial<Visit> & { orderType?: string };

const isStart = (value: unknown): value is Start =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Links pass a JSON text. Screens pass a list whose first entry contains it. */
function readStart(params: unknown): Start {
  const text = Array.isArray(params)
    ? params[0]?.value
    : (params as { params?: unknown } | undefined)?.params;
  return (typeof text === "string" && readJson(text, isStart)) || {};
}

const asksForOrder = ({ restaurantNum, orderType }: Start) => Boolean(restaurantNum || orderType);

const isForTable = (start: Start): start is Start & Pick<Visit, "restaurantNum"> =>
  start.orderType === "dinein" && Boolean(start.restaurantNum);

async function prepare(root: Root, start: Start) {
  if (isForTable(start)) await beginPreOrder(root, start);
  else await root.initComponent("DineInOrder");
}

/** Starts an order for a table if the route's parameters ask for one. */
export function usePreOrderStart(params: unknown) {
  const root = useStore();
  const [isStarting, setIsStarting] = useState(() => asksForOrder(readStart(params)));
  useEffect(() => {
    const start = readStart(params);
    // The tabs must stay mounted in this case, or they miss which of them should open.
    if (!asksForOrder(start)) return setIsStarting(false);
    async function begin() {
      setIsStarting(true);
      const [failure] = await handle(prepare(root, start));
      if (failure) Logger.log(failure);
      setIsStarting(false);
    }
    if (!isForTable(start)) return void begin();
    // Ends a search for a restaurant that the guest has left by a link, and gives up its dish.
    if (root.menuList) root.menuList.orderSettingsModel.showRestaurantSearchModal = false;
    // If a question follows, the current order stays visible behind it.
    setIsStarting(false);
    askBeforePreOrder(root, begin);
  }, [params, root]);
  return { isStarting, isDineIn: readStart(params).orderType === "dinein" };
}
