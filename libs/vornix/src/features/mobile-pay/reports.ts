import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";
import { getDialogueCode } from "vornix/foundation/dialogue-codes";
import { MPAnalyticsPaymentMethod, PaymentFlow } from "vornix/foundation/payment-flow";
import type { MobilePay } from "./mobile-pay";

/** Analytics expects booleans as texts. */
const yesOrNo = (isTrue: unknown) => (isTrue ? "true" : "false");

const whatIsOffered = ({ checkModel }: MobilePay) => ({
  CLQEnabled: "true",
  OPCIOEnabled: "true",
  TLQEnabled: yesOrNo(checkModel.order?.mobilePayEnable?.tableMobilePayEnable),
});

/** Identifies the check by its number, or else by its order's id. */
const nameOfCheck = ({ checkModel: { order: check } }: MobilePay) =>
  check?.checkNumber
    ? { checkNumber: check.checkNumber }
    : { orderId: check?.order?.orderIDs?.orderID?.[1]?.id };

/**
 * Returns the number of the check's restaurant. Until the check has loaded, takes the first four
 * characters of the table's code.
 */
export function restaurantNumber({ checkModel, payment }: MobilePay): string | null {
  const { restNumber } = checkModel.order ?? {};
  if (restNumber) return String(restNumber);
  return payment.flow === PaymentFlow.MPAY_TLQ ? checkModel.paymentCode.slice(0, 4) : null;
}

export const reportScan = (store: MobilePay, scanType: "link" | "manual") =>
  store.analyticsModel.dispatchMobilePayScan({
    mobilePayType: store.payment.flow,
    paymentCode: store.checkModel.paymentCode,
    restNum: restaurantNumber(store),
    scanType,
    ...whatIsOffered(store),
  });

/**
 * Returns the payment method to report: a gift card if there is one, else that of the last payment.
 */
function paidWith({ checkModel }: MobilePay) {
  const payments = checkModel.order?.order?.paymentItems?.paymentItem ?? [];
  const methods: Partial<Record<string, string>> = MPAnalyticsPaymentMethod;
  const names = payments.map(({ paymentClassification = "" }) => methods[paymentClassification]);
  if (!names.length) return null;
  const { GIFT } = MPAnalyticsPaymentMethod;
  return names.includes(GIFT) ? GIFT : names.at(-1);
}

export function reportCompletion(store: MobilePay) {
  const { checkModel, payment, analyticsModel } = store;
  const { order: check } = checkModel;
  const { discountAmount, tax, gratuityAlreadyPaid } = payment.orderPriceInfo ?? {};
  analyticsModel.dispatchMobilePayComplete({
    mobilePayType: payment.flow,
    paymentMethod: paidWith(store),
    restNum: check?.restNumber,
    checkNumber: String(check?.checkNumber ?? ""),
    receivedError: yesOrNo(store.receivedError),
    paymentCode: check?.paymentCode,
    discount: String(discountAmount ?? 0),
    // This is an amount, despite its name.
    tipPercentage: String(gratuityAlreadyPaid ?? 0),
    tax: String(tax ?? 0),
    total: String(toDollars(toCents(payment.orderTotal) + toCents(gratuityAlreadyPaid))),
    ...whatIsOffered(store),
  });
}

export function reportError(store: MobilePay, errorCode: string, description = "") {
  const { checkModel, payment, analyticsModel, isApp } = store;
  analyticsModel.dispatchMobilePayError({
    ...nameOfCheck(store),
    errorCode: description ? `${errorCode}: ${description}` : errorCode,
    mobilePayType: payment.flow,
    paymentCode: checkModel.order?.paymentCode,
    dialogCode: getDialogueCode({
      errorCodeToAppend: checkModel.dialogueCode ?? "",
      isPlatformMobileApp: isApp,
      paymentFlow: payment.flow,
    }),
    restNum: restaurantNumber(store),
  });
}

/** Reports an error to analytics, and notes it for the report of the paid check. */
export function recordError(store: MobilePay, errorCode: string, description?: string) {
  store.receivedError = true;
  reportError(store, errorCode, description);
}

export function reportPress(store: MobilePay, CTAName: string) {
  const { checkModel, payment, analyticsModel } = store;
  analyticsModel.dispatchMobilePayCTAClick({
    ...nameOfCheck(store),
    CTAName,
    mobilePayType: payment.flow,
    paymentCode: checkModel.order?.paymentCode,
    restNum: String(checkModel.order?.restNumber ?? ""),
  });
}

type StepName = "MobilePay" | "Payment" | "applyCoupon";

/** Reports the result of a step, such as the look-up. */
export const reportStep = ({ rootStore }: MobilePay, name: StepName, data: object) =>
  rootStore.platformUtil.dispatchEvent("AnalyticsEvent", name, data);

export const reportFailedStep = (
  store: MobilePay,
  name: StepName,
  message: string,
  paymentCode = store.checkModel.paymentCode,
) =>
  reportStep(store, name, {
    paymentCode,
    success: false,
    restNum: store.checkModel.order?.restNumber,
    message,
  });

/** The amounts to pay, and the payment method. */
export function sumsOf({ payment }: MobilePay) {
  const { tax, discountAmount: discount } = payment.orderPriceInfo ?? {};
  const { activeOtherOptionTab: paymentType, orderTotalIncludingGratuity: total } = payment;
  return { paymentType, total, tip: payment.gratuity, tax, discount };
}
