import { getLocalISODateString } from "vornix/foundation/dates";
import type { ServiceClient } from "../../service-client";
import type {
  GiftCardOrderCard,
  GiftCardOrderPayment,
  GiftCardOrderRequest,
} from "../../types/cart-types";
import { typedList } from "../typed-records";

/** Sent with a payment for fraud checks. */
export interface FraudFields {
  correlationId?: string;
  customerLocalDate?: string;
}

export function giftCardOrderBody(
  { payments, bamsCorrelationId, ...order }: GiftCardOrderRequest,
  { config, locale }: ServiceClient,
) {
  const fraud: FraudFields = bamsCorrelationId
    ? { correlationId: bamsCorrelationId, customerLocalDate: getLocalISODateString(new Date()) }
    : {};
  return {
    gcSubmitOrderRequest: order,
    paymentAlreadyProcessed: String(Boolean(order.paymentAlreadyProcessed)),
    locale,
    paymentCollection: typedList(
      "com.korvel.integration.paymentservice.bean.TransactionalDetail",
      payments.map((payment) => transactionalDetail(payment, fraud, config.getConceptCode())),
    ),
  };
}

/** Returns null for a payment without a credit card. */
export function transactionalDetail(
  payment: GiftCardOrderPayment,
  fraud: FraudFields,
  conceptCode?: string,
) {
  if (!payment.creditCard) return null;
  const { default: isDefault, isVaulted, saveCardToProfile, ...card } = payment.creditCard;
  return {
    ...payment,
    cardOnFile: Boolean(saveCardToProfile || isVaulted),
    makePayment: Boolean(isVaulted),
    validateBillingAddress: isCompleteAddress(card.billingAddress),
    transType: "TGC",
    default: isDefault,
    creditCard: {
      ...cardBean(card),
      ...fraud,
      ...(saveCardToProfile && {
        updateSavedCardMandate: card.updateSavedCardMandate,
        acceptClientType: card.acceptClientType,
        acceptConceptCode: conceptCode,
        saveCardToProfile: true,
      }),
    },
    authTransID: "",
    status: "SUCCESS",
  };
}

/** Tells the server whether the guest has entered a security code, but not the code itself. */
function cardBean({ billingAddress, paymentCVV, ...card }: GiftCardOrderCard) {
  return {
    "atg-rest-class-type": "com.korvel.commerce.order.purchase.CreditCardBean",
    ...card,
    billingAddress: { "atg-rest-class-type": "atg.core.util.Address", ...billingAddress },
    ...(paymentCVV && { paymentCVVEnabled: true }),
  };
}

const isCompleteAddress = (address: Record<string, unknown> = {}) =>
  ["address1", "postalCode", "firstName", "lastName"].every((field) => Boolean(address[field]));
