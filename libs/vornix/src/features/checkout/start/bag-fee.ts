import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import type { Checkout } from "../checkout";
import { syncOrder } from "./sync-models";

/** Adds a bag to the order, or removes it. */
export async function changeBagFee(store: Checkout, wantsBag: boolean) {
  const { cartOrder, appMessages, orderInstructionModel } = store;
  if (!cartOrder) return;
  const { orderId } = cartOrder;
  const { Cart } = ApiServices;
  const [failure] = await handle(
    store.orderChanges.next(async (token) => {
      const { response } = wantsBag
        ? await Cart.applyBagFee({ orderId }, token)
        : await Cart.removeBagFee(orderId, token);
      const order = response?.order;
      if (!order) return;
      runInAction(() => {
        orderInstructionModel.isBagFeeSelected = wantsBag;
        void syncOrder(store, order);
      });
    }),
  );
  if (!failure) return;
  Logger.log(failure);
  const key = `checkout.${wantsBag ? "apply" : "remove"}BagFeeFailed`;
  appMessages.showError(
    t(`${key}.title`, "Error"),
    t(`${key}.message`, "Something went wrong, try again later."),
  );
}
