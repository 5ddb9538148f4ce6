import { useEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { beginPreOrder } from "vornix/features/orders/begin-pre-order";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";

/** What a link to the menu, or another screen, asks for. */
interface Start {
  restaurantNum?: string | number;
  visitId?: string;
  source?: string;
  kind?: string;
  orderType?: string;
}

const isStart = (value: unknown): value is Start =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Links hand over a text; screens a list whose first entry holds one. */
function readStart(params: unknown): Start {
  const text = Array.isArray(params)
    ? params[0]?.value
    : (params as { params?: unknown } | undefined)?.params;
  return (typeof text === "string" && readJson(text, isStart)) || {};
}

async function startPreOrder(root: Root, start: Start) {
  const { restaurantNum, orderType } = start;
  if (orderType === "dinein" && restaurantNum)
    await beginPreOrder(root, { ...start, restaurantNum });
  else if (restaurantNum || orderType) await root.initComponent("DineInOrder");
}

/**
 * Begins an order for a table when the guest comes here for one, each time anew. Whatever else
 * brings the guest here begins nothing.
 */
export function usePreOrderStart(params: unknown) {
  const root = useStore();
  const [isStarting, setIsStarting] = useState(true);
  useEffect(() => {
    handle(startPreOrder(root, readStart(params))).then(([failure]) => {
      if (failure) Logger.log(failure);
      setIsStarting(false);
    });
  }, [params, root]);
  return { isStarting, isDineIn: readStart(params).orderType === "dinein" };
}
