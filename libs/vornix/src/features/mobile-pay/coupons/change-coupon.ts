import ApiServices from "vornix/api/api-services";
import type { Token } from "vornix/api/services/service";
import type { TableCheck } from "vornix/api/types/check-types";
import { DialogueCodes } from "vornix/foundation/dialogue-codes";
import { handle } from "vornix/foundation/handle";
import { receiveCheck } from "../lookup/receive-check";
import type { MobilePay } from "../mobile-pay";
import { balanceOf } from "../paying/send-payment";
import { recordError, reportFailedStep, reportStep, sumsOf } from "../reports";
import { Route } from "../route";
import { showDialog } from "../show-dialog";
import { showCouponRefusal, unable } from "./refusals";

/**
 * Sends a change of the coupon. Resolves to the changed check or the failure, or to null if a newer
 * request has started.
 */
async function change(
  store: MobilePay,
  send: (token: Token) => Promise<TableCheck | null | undefined>,
) {
  const isNewest = store.checkRequests.start();
  const token = await store.rootStore.user.getTokenSilentIfLoggedIn();
  const [failure, check] = await handle(send(token));
  return isNewest() ? { failure, check } : null;
}

export async function applyCoupon(store: MobilePay) {
  const { checkModel, payment } = store;
  const { couponModel } = payment;
  const couponCode = couponModel.couponCode ?? "";
  couponModel.isCouponLoading = true;
  const response = await change(store, (token) =>
    ApiServices.Check.applyCoupon(checkModel.paymentCode, couponCode.trim(), token),
  );
  couponModel.isCouponLoading = false;
  if (!response) return;
  const { failure, check } = response;
  const report = (success: boolean, discount = 0) =>
    reportStep(store, "applyCoupon", { success, couponCode, discount, couponType: "Coupon" });
  if (failure) {
    report(false);
    showCouponRefusal(store, failure);
    return;
  }
  couponModel.isCouponValid = Boolean(check);
  if (!check) {
    report(false);
    return;
  }
  receiveCheck(store, check);
  report(true, Math.abs(check.couponDiscount ?? 0));
  if ((balanceOf(check) ?? 1) > 0) return;
  reportStep(store, "Payment", {
    success: true,
    ...sumsOf(store),
    base: payment.remainingOrderTotal,
  });
  checkModel.paymentCode = "";
  store.route = Route.CONFIRMATION;
}

export async function removeCoupon(store: MobilePay) {
  const { checkModel, payment } = store;
  const applied = payment.couponModel.appliedCouponCode ?? "";
  const response = await change(store, (token) =>
    ApiServices.Check.removeCoupon(checkModel.paymentCode, token, applied),
  );
  if (!response) return;
  const { failure, check } = response;
  if (failure) showCouponRefusal(store, failure);
  else if (check) receiveCheck(store, check);
  else {
    checkModel.dialogueCode = DialogueCodes.ERROR_REMOVE_COUPON;
    showDialog(store, unable.title, unable.message);
    reportFailedStep(store, "applyCoupon", unable.message);
    recordError(store, "APPLY_COUPON", unable.message);
  }
}
