import { Service, type Token } from "./service";

interface StartedOrder {
  statusCode?: number;
  order?: { orderId: string; orderType: number };
}

export class DineInOrderService extends Service {
  /** Starts an order, or continues the given one. */
  initiateDineInOrder(
    orderId: string | null | undefined,
    restaurantNum: string | number,
    visitId?: string,
    source?: string,
    kind?: string,
    token?: Token,
  ) {
    return this.call<StartedOrder>("GET INIT_DINE_IN_ORDER", {
      query: { restaurantNum, visitId, source, kind, ...(orderId && { orderId }) },
      token,
    });
  }
}
