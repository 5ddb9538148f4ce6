import { runInAction } from "mobx";
import type { Root } from "vornix/core/root";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";

const { ERROR_DELIVERY_UNAVAILABLE, ERROR_ORDER_FAILED, NONE } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;

/**
 * Returns the type of the error dialog to show, or `NONE`. Either `common` or the delivery's model
 * can set it.
 */
export function currentDeliveryError({ common, delivery }: Root): TOGO_DELIVERY_ERROR_POP_UP_TYPE {
  if (common.deliveryErrorPopUp !== NONE) return common.deliveryErrorPopUp;
  const model = delivery?.deliveryModel;
  if (model?.showTogoDeliveryUnavailableErrorModal) return ERROR_DELIVERY_UNAVAILABLE;
  return model?.showTogoDeliveryFetchTimesErrorModal ? ERROR_ORDER_FAILED : NONE;
}

export const isDeliveryErrorShown = (root: Root) =>
  currentDeliveryError(root) !== NONE ||
  Boolean(root.delivery?.deliveryModel.isUnableDeliveryModelOpen);

/** Closes the dialog of `currentDeliveryError`, whichever flag has opened it. */
export function closeDeliveryError({ common, delivery }: Root) {
  runInAction(() => {
    delivery?.deliveryModel.setShowTogoDeliveryUnavailableErrorModal(false);
    delivery?.deliveryModel.setShowTogoDeliveryFetchTimesErrorModal(false);
    common.showDeliveryErrorPopUp(NONE);
  });
}
