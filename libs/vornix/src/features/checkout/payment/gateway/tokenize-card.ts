import moment from "moment";
import ApiServices from "vornix/api/api-services";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import { ERRORS } from "vornix/foundation/errors";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import type { Payment } from "../payment";
import { encryptAccount } from "./encrypt-account";
import type { PaymentPurpose } from "./purposes";
import { refuse, requestCardKey } from "./session-key";

/** The gateway's names for card types. Any other type is sent as "VISA". */
const gatewayTypes: Record<string, string | undefined> = {
  mastercard: "MASTERCARD",
  "american-express": "AMEX",
  amex: "AMEX",
  discover: "DISCOVER",
  jcb: "DISCOVER",
  "diners-club": "DISCOVER",
};

type GatewayFailure = Error & { response?: { status?: number; data?: { code?: unknown } } };

/** Exchanges the entered card for a gateway token, and stores the token in the card's form. */
export async function tokenizeCard(
  store: Payment,
  paymentCorrelationId: string | undefined,
  orderId: string,
  merchantId: string | undefined,
  purpose: PaymentPurpose,
) {
  // Keep this form: the store may get another one meanwhile.
  const { creditCardInfo: card } = store;
  const typed = typedTexts(card);
  const key = await requestCardKey(store, paymentCorrelationId, purpose);
  const request = await tokenRequest(store, card, merchantId, key.publicKey);
  const [failure, token] = await handle<CardResponse, GatewayFailure>(
    ApiServices.Payment.getPaymentTokenRSA(key, request),
  );
  // The form has changed meanwhile: a token would be for the previous card.
  if (typedTexts(card) !== typed) throw ERRORS.CC_TOKENIZATION_BUSINESS_FAULT;
  if (token?.paymentToken) {
    const { paymentToken, provider, cardType } = token;
    card.paymentToken = { paymentToken, provider, cardType };
    return;
  }
  await report(store, card, orderId, failure?.response?.data?.code);
  const isCardAtFault = !failure || failure.response?.status === 400;
  if (isCardAtFault) refuse(store, ERRORS.CC_TOKENIZATION_BUSINESS_FAULT, false);
  refuse(store, ERRORS.CC_TOKENIZATION_TECHNICAL_FAILURE, true);
}

const typedTexts = ({ cNumber, expiry, cvv }: CreditCardModel) => [cNumber, expiry, cvv].join();

type CardResponse = Awaited<ReturnType<typeof ApiServices.Payment.getPaymentTokenRSA>>;

async function tokenRequest(
  store: Payment,
  card: CreditCardModel,
  merchantId: string | undefined,
  publicKey: string,
) {
  const { credit } = card.cardAccountRSA;
  const { billingAddress } = credit;
  const secrets = await encryptAccount(
    store.rootStore.platformUtil,
    {
      paymentCardToken: credit.cardNumber,
      securityCode: credit.securityCode,
      expirationMonth: credit.expiryDate.month,
      expirationYear: credit.expiryDate.year,
    },
    publicKey,
  );
  return {
    merchantId,
    account: {
      type: "CREDIT",
      credit: {
        securityCode: secrets.securityCode,
        cardType: gatewayTypes[credit.cardType.toLowerCase()] ?? "VISA",
        expiryDate: { year: secrets.expirationYear, month: secrets.expirationMonth },
        cardNumber: secrets.paymentCardToken,
        nameOnCard: credit.nameOnCard,
        billingAddress: billingAddress.streetAddress
          ? billingAddress
          : { postalCode: billingAddress.postalCode },
      },
    },
    referenceToken: { tokenType: "TRANS_ARMOR" },
  };
}

/**
 * Reports to the services that the card got no token. Sends neither its full number nor its
 * security code.
 */
async function report(store: Payment, form: CreditCardModel, orderId: string, code: unknown) {
  const { user, platformUtil } = store.rootStore;
  const { card, cardType, zipCode, saveCreditCard } = form;
  const record = {
    BIN: Number(card.cardNumber.slice(0, 6)),
    last4Digits: Number(card.cardNumber.slice(-4)),
    cardType,
    zipCode: Number(zipCode),
    expMonth: Number(card.expMonth),
    expYear: Number(card.expYear),
    orderId,
    status: code === undefined ? null : String(code),
    name: card.nameOnCard,
    savedCard: saveCreditCard,
    transactionType: store.flow,
    localTime: moment().format("YYYY-MM-DDTHH:mm:ss.SSS[Z]"),
    referer: platformUtil.getHostName(),
  };
  const token = await user.getTokenSilentIfLoggedIn();
  await ignoreFailure(ApiServices.Payment.logCCTokenizationFailure(record, token));
}
