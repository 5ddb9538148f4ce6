import { runInAction } from "mobx";
import type { Root } from "vornix/core/root";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";

const { ERROR_DELIVERY_UNAVAILABLE, ERROR_ORDER_FAILED, NONE } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;

/**
 * Why the delivery can't go on. Some steps say so by the common pop-up, some by a flag of the
 * delivery's model, and some by both.
 */
export function refusalOf({ common, delivery }: Root): TOGO_DELIVERY_ERROR_POP_UP_TYPE {
  if (common.deliveryErrorPopUp !== NONE) return common.deliveryErrorPopUp;
  const model = delivery?.deliveryModel;
  if (model?.showTogoDeliveryUnavailableErrorModal) return ERROR_DELIVERY_UNAVAILABLE;
  return model?.showTogoDeliveryFetchTimesErrorModal ? ERROR_ORDER_FAILED : NONE;
}

export const isDeliveryRefused = (root: Root) =>
  refusalOf(root) !== NONE || Boolean(root.delivery?.deliveryModel.isUnableDeliveryModelOpen);

/** Closes the dialog for good: no other screen tells the guest the same again. */
export function closeRefusal({ common, delivery }: Root) {
  runInAction(() => {
    delivery?.deliveryModel.setShowTogoDeliveryUnavailableErrorModal(false);
    delivery?.deliveryModel.setShowTogoDeliveryFetchTimesErrorModal(false);
    common.showDeliveryErrorPopUp(NONE);
  });
}
