import { runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { toInteger } from "vornix/foundation/conversions";
import type { Checkout } from "../checkout";
import type { GratuityModel } from "../forms/gratuity-model";

/** Returns the range of tip percentages to choose from, and the preselected one (`usual`). */
export function tipSettings(isToGoDelivery: boolean, configs: Partial<AppAttributes["configs"]>) {
  if (isToGoDelivery) {
    return {
      least: toInteger(configs.togo_delivery_min_tip_percentage) || 10,
      most: toInteger(configs.togo_delivery_max_tip_percentage) || 25,
      step: toInteger(configs.togo_delivery_label_step) || 5,
      usual: toInteger(configs.defaultTogoDeliveryTipPercentage) || 15,
    };
  }
  return {
    least: toInteger(configs.min_tip_percentage) || 0,
    most: toInteger(configs.max_tip_percentage) || 25,
    step: toInteger(configs.max_tip_label_step) || 5,
    usual: Number(configs.defaultTipPercentage) || 15,
  };
}

/** Forgets a tip that was chosen for another type of order. */
export function forgetOtherTip(gratuityModel: GratuityModel, orderType: number | undefined) {
  if (gratuityModel.orderType === orderType) return;
  gratuityModel.reset();
  gratuityModel.setOrderType(orderType);
}

/**
 * Applies the tip settings. Selects the default if the tip is 0 % or the type of order has changed.
 */
export function setTipDefaults({ payment, rootStore, isToGoDelivery, appAttributes }: Checkout) {
  const { gratuityModel } = payment;
  const orderType = rootStore.user.sessionDetails?.orderContext?.orderTypeValue;
  const { least, most, step, usual } = tipSettings(isToGoDelivery, appAttributes?.configs ?? {});
  runInAction(() => {
    forgetOtherTip(gratuityModel, orderType);
    gratuityModel.minTipPercentage = least;
    gratuityModel.maxTipPercentage = most;
    gratuityModel.tipLabelStep = step;
    if (gratuityModel.selectedTipPercentage === 0) gratuityModel.selectedTipPercentage = usual;
  });
}
