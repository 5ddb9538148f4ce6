import {
  type CardPayment,
  cardEntry,
} from "vornix/features/checkout/payment/payloads/card-payments";
import type { Payment } from "vornix/features/checkout/payment/payment";
import { pick } from "vornix/features/checkout/request/pick";
import { applePayContact, googlePayContact } from "vornix/features/checkout/request/wallet-contact";
import { applePayEntry, googlePayEntry } from "vornix/features/checkout/request/wallet-entries";
import { getLocalISODateString } from "vornix/foundation/dates";
import { ERRORS } from "vornix/foundation/errors";
import { OnlinePaymentTypes, PaymentMethods } from "vornix/foundation/payment-flow";
import type { MobilePay } from "../mobile-pay";
import { tokenizeEnteredCard } from "./tokenize-card";

export type PaymentRequest = Awaited<ReturnType<typeof paymentRequest>>;

/** Builds the request that pays the check. Rejects if the selected payment method can't be used. */
export async function paymentRequest(store: MobilePay) {
  const { checkModel, emailReceiptModel, mobilePayAppAttributes } = store;
  const { paymentCode } = checkModel;
  const customerLocalDate = getLocalISODateString(new Date());
  const { paymentCollection, email } = await collectPayments(store);
  return {
    customerLocalDate,
    emailId: emailReceiptModel.emailId || email,
    paymentCode,
    correlationId: mobilePayAppAttributes?.paymentCorrelationId,
    paymentCollection,
  };
}

interface Entries {
  paymentCollection: object[];
  /** The email address in the wallet, for the receipt. */
  email?: string;
}

async function collectPayments(store: MobilePay): Promise<Entries> {
  const { payment } = store;
  if (payment.orderTotalIncludingGratuity <= 0) throw ERRORS.INVALID_ORDER_TOTAL;
  if (payment.activePaymentTab !== PaymentMethods.ONLINE) {
    throw ERRORS.PAY_AT_RESTAURANT_NOT_SUPPORTED;
  }
  const { selectedCreditCard, activeOtherOptionTab } = payment;
  if (selectedCreditCard?.paymentCVV) await checkSecurityCode(store);
  if (activeOtherOptionTab === OnlinePaymentTypes.CREDIT_CARD) await provideToken(store);
  // Don't await anything below: the amounts must add up.
  const giftCards = payment.isAnyGiftCardSelected ? [payment.gcPaymentPayload] : [];
  if (payment.isSelectedGiftCardsSufficient) return { paymentCollection: giftCards };
  const { entry, email } = payTheRest(payment);
  return { paymentCollection: [...giftCards, entry], email };
}

function checkSecurityCode({ payment, appAttributes, checkModel }: MobilePay) {
  const { paymentCorrelationId, partialAVSmerchantID } = appAttributes ?? {};
  return payment.validateSecurityCode(
    paymentCorrelationId,
    checkModel.voskCheckId ?? "",
    "MOBILE_PAY",
    payment.savedCCPaymentPayload as CardPayment,
    partialAVSmerchantID,
  );
}

async function provideToken(store: MobilePay) {
  const card = store.payment.creditCardInfo;
  if (!card.isValid) throw new Error("The card is incomplete");
  await tokenizeEnteredCard(store);
  if (card.isCCError) throw new Error("The card has no token");
}

function payTheRest(payment: Payment): { entry: object; email?: string } {
  const savedCard = payment.savedCCPaymentPayload;
  if (savedCard) return { entry: cardEntry(savedCard) };
  switch (payment.activeOtherOptionTab) {
    case OnlinePaymentTypes.CREDIT_CARD:
      return { entry: cardEntry(payment.formCCPaymentPayload) };
    case OnlinePaymentTypes.PAYPAL:
      if (!payment.payPalData) throw new Error("PayPal hasn't approved");
      return { entry: payPalEntry(payment) };
    case OnlinePaymentTypes.APPLE_PAY:
      if (!payment.applePayAuthorization) throw new Error("Apple Pay hasn't approved");
      return { entry: applePayEntry(payment), email: applePayContact(payment).emailId };
    case OnlinePaymentTypes.GOOGLE_PAY:
      if (!payment.googlePayAuthorization) throw new Error("Google Pay hasn't approved");
      return { entry: googlePayEntry(payment), email: googlePayContact(payment).emailId };
    default:
      throw new Error("Nothing is chosen to pay with");
  }
}

/** Builds the entry for PayPal. Only to-go orders have `tokenData`. */
function payPalEntry({ payPalPaymentPayloadMP: payment, payPalData }: Payment) {
  const { billingInfo, transcationInfo } = payment;
  const { alias, expiryMonth, expiryYear, paypalToken } = payPalData?.tokenData ?? {};
  const token = payPalData?.tokenData && {
    cardAlias: alias,
    expirationMonth: expiryMonth,
    expirationYear: expiryYear,
    paymentCardToken: paypalToken,
  };
  return {
    wallet: {
      transType: "PPP",
      billingInfo: pick(billingInfo, payPalAccount),
      transactionInfo: {
        ...transcationInfo,
        ...token,
        firstName: billingInfo.firstName ?? "",
        lastName: billingInfo.lastName ?? "",
      },
      ...pick(payment, ["amount", "tipAmount", "currencyCode"]),
    },
  };
}

const payPalAccount = [
  "firstName",
  "lastName",
  "email",
  "phone",
  "line1",
  "city",
  "postalCode",
  "state",
  "countryCode",
];
