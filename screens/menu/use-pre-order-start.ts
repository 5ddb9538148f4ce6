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

/** What a link to the menu, or another screen, asks for. */
type Start = Partial<Visit> & { orderType?: string };

const isStart = (value: unknown): value is Start =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Links hand over a text; screens a list whose first entry holds one. */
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

/**
 * Begins an order for a table when the guest comes here for one, each time anew. Whatever else
 * brings the guest here begins nothing.
 */
export function usePreOrderStart(params: unknown) {
  const root = useStore();
  const [isStarting, setIsStarting] = useState(() => asksForOrder(readStart(params)));
  useEffect(() => {
    const start = readStart(params);
    // The tabs below have to stand still, or they miss which of them the guest wants.
    if (!asksForOrder(start)) return setIsStarting(false);
    async function begin() {
      setIsStarting(true);
      const [failure] = await handle(prepare(root, start));
      if (failure) Logger.log(failure);
      setIsStarting(false);
    }
    if (!isForTable(start)) return void begin();
    // The order in hand stands beneath the question.
    setIsStarting(false);
    askBeforePreOrder(root, begin);
  }, [params, root]);
  return { isStarting, isDineIn: readStart(params).orderType === "dinein" };
}
