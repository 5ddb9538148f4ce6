import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { ERRORS } from "vornix/foundation/errors";
import { handle } from "vornix/foundation/handle";
import { OnlinePaymentTypes, PaymentMethods } from "vornix/foundation/payment-flow";
import { withinTime } from "vornix/foundation/timing";
import type { CardPayment } from "../../payment/payloads/card-payments";
import type { SubmitResult } from "../../submission/submit-result";
import type { GCCheckout } from "./gc-checkout";
import { showRefusal, showUnpaid } from "./purchase-failures";

/** Pays for the order's gift cards and places the purchase. */
export async function submitGiftCards(
  store: GCCheckout,
  paymentAlreadyProcessed: boolean,
): Promise<SubmitResult> {
  const { cartOrder, formState, rootStore } = store;
  if (!store.validateSubmitOrder()) {
    runInAction(() => {
      formState.isSubmitting = false;
    });
    return { status: "ERROR", faultCode: "FORM_INVALID" };
  }
  runInAction(() => {
    formState.apiFiredCount += 1;
    formState.isSubmitting = true;
  });
  const orderId = cartOrder?.orderId ?? "";
  const [, fingerprint] = await handle(withinTime(rootStore.platformUtil.getDFPSessionId(), 5_000));
  const [unpaid, payments] = await handle(collectPayments(store, orderId));
  if (unpaid) return fail(store, showUnpaid(store, unpaid));
  const request = {
    paymentAlreadyProcessed,
    orderName: `Order Name ${orderId}`,
    payments,
    ...(fingerprint && { bamsCorrelationId: fingerprint }),
  };
  const [refusal] = await handle(ApiServices.Cart.giftCardSubmitOrder(orderId, request));
  return refusal ? fail(store, showRefusal(store, refusal)) : { status: "SUCCESS" };
}

function fail({ formState }: GCCheckout, result: SubmitResult) {
  runInAction(() => {
    formState.isSubmitting = false;
    formState.isFailed = true;
  });
  return result;
}

/** Prepares the card's payment. Rejects if the guest can't pay as chosen. */
async function collectPayments(store: GCCheckout, orderId: string) {
  const { gcsessionAttributes: session, payment } = store;
  if (payment.orderTotalIncludingGratuity <= 0) throw ERRORS.INVALID_ORDER_TOTAL;
  if (payment.activePaymentTab !== PaymentMethods.ONLINE) {
    throw ERRORS.PAY_AT_RESTAURANT_NOT_SUPPORTED;
  }
  const { paymentCorrelationId, partialAVSmerchantID } = session ?? {};
  const saved = payment.savedCCPaymentPayload;
  if (saved) {
    if (saved.paymentCVV) {
      await payment.validateSecurityCode(
        paymentCorrelationId,
        orderId,
        "GIFTCARD",
        saved,
        partialAVSmerchantID,
      );
    }
    return [paymentEntry(saved, true)];
  }
  if (payment.activeOtherOptionTab !== OnlinePaymentTypes.CREDIT_CARD) return [];
  await provideToken(store, orderId);
  const entered = payment.formCCPaymentPayload;
  // Without the names, the services don't validate the address. The form stores them separately.
  const { firstName, lastName } = payment.creditCardInfo;
  const billingAddress = { firstName, lastName, ...entered.billingAddress };
  return [paymentEntry({ ...entered, billingAddress }, false)];
}

async function provideToken({ gcsessionAttributes: session, payment }: GCCheckout, id: string) {
  const card = payment.creditCardInfo;
  if (!card.isValid) throw new Error("The card is incomplete");
  if (!card.paymentToken) {
    const { fullAVSmerchantID, partialAVSmerchantID, paymentCorrelationId } = session ?? {};
    const merchantId = card.fullAVSEnabled ? fullAVSmerchantID : partialAVSmerchantID;
    await payment.tokenizeCreditCardPayment(merchantId, paymentCorrelationId, id, "GIFTCARD");
  }
  if (card.isCCError) throw new Error("The card has no token");
}

/**
 * In this request, the amounts are beside the card's data. In other orders, they are part of it.
 */
const paymentEntry = (payment: CardPayment, isVaulted: boolean) => {
  const { amount, tipAmount, billingAddress, isDefault, paymentCVV, ...card } = payment;
  const creditCard = {
    ...card,
    billingAddress: { ...billingAddress },
    default: isDefault,
    isVaulted,
    paymentCVV: paymentCVV ?? undefined,
  };
  return { amount, tipAmount, creditCard };
};
