import { runInAction } from "mobx";
import type { TableCheck } from "vornix/api/types/check-types";
import { DialogueCodes } from "vornix/foundation/dialogue-codes";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import type { MobilePay } from "../mobile-pay";

/** Stores a check from a response, and sets the payment's amounts. */
export function receiveCheck(store: MobilePay, check: TableCheck | null | undefined) {
  if (!check) return;
  const { checkModel, payment } = store;
  const { order, couponDiscount } = check;
  runInAction(() => {
    if (check.isCheckLockedForFraudSuspicion) {
      checkModel.dialogueCode = DialogueCodes.FRAUD_SUSPICION_LOCK;
      payment.isCCPaymentDisabled = true;
    } else allowCardsAgain(store);
    checkModel.order = check;
    const { cumulativeAmount, cumulativeTip } = checkModel.preAppliedPayments;
    payment.tippableAmount = order?.tippableAmount?.value;
    payment.orderPriceInfo = {
      rawSubTotal: order?.subTotal?.value,
      tax: order?.taxAmount?.value,
      discountAmount: couponDiscount,
      amountAlreadyPaid: cumulativeAmount,
      gratuityAlreadyPaid: cumulativeTip,
    };
    receiveCoupon(store, check, cumulativeAmount > 0);
  });
}

/** Accepts cards again after a locked check, unless they are disabled for another reason. */
export function allowCardsAgain({ checkModel, payment }: MobilePay) {
  if (!checkModel.order?.isCheckLockedForFraudSuspicion) return;
  payment.isCCPaymentDisabled = payment.isOrderSessionRSARetryCountExhausted;
}

/** Sets the coupon from the check. A partly paid check accepts no new coupon. */
function receiveCoupon(store: MobilePay, check: TableCheck, isPartlyPaid: boolean) {
  const { couponModel, flow } = store.payment;
  const { couponCode, couponDiscount } = check;
  couponModel.couponCode = null;
  couponModel.appliedCouponCode = couponDiscount ? (couponCode?.toUpperCase() ?? null) : null;
  couponModel.couponDiscount = couponDiscount || null;
  couponModel.showCouponCode = !couponDiscount;
  store.couponCodeWidgetEnabled = Boolean(couponDiscount) || !isPartlyPaid;
  const isOrder = flow === PaymentFlow.MPAY_OPCIO;
  couponModel.canRemoveCoupon = !check.stackedCoupons && (!isOrder || Boolean(couponCode));
}
