import { getLocalISODateString } from "vornix/foundation/dates";
import type { ServiceClient } from "../../service-client";
import type {
  GiftCardOrderCard,
  GiftCardOrderPayment,
  GiftCardOrderRequest,
} from "../../types/cart-types";
import { typedList } from "../typed-records";

/** Identifies the device that makes a payment, for fraud checks. */
export interface FraudFields {
  correlationId?: string;
  customerLocalDate?: string;
}

/** An order of gift cards, in the typed form that the commerce server reads. */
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

/** A payment by card as the commerce server reads it; null for one without a card. */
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

/**
 * Drops the security code, which has been checked by now. The server only needs to know that there
 * was one.
 */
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
