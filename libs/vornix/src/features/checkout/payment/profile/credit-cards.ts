import ApiServices from "vornix/api/api-services";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { checkSecurityCode } from "../gateway/security-code";
import { tokenizeCard } from "../gateway/tokenize-card";
import type { Payment } from "../payment";
import { showFailure } from "./show-failure";

/** "Save" adds a new card. "Update" changes a saved one. */
export type SaveMode = "Save" | "Update";

/** Requests the token of a new card, or validates the security code of a saved one. */
async function provideToken(store: Payment, mode: SaveMode) {
  const { paymentCorrelationId, fullAVSmerchantID, partialAVSmerchantID } =
    store.appAttributes ?? {};
  const isFullAddress = store.creditCardInfo.fullAVSEnabled;
  const merchantId = isFullAddress ? fullAVSmerchantID : partialAVSmerchantID;
  if (mode === "Save") {
    await tokenizeCard(store, paymentCorrelationId, "", merchantId, "PROFILE");
    return;
  }
  const card = store.prepareEditCreditCardValidationPayload();
  await checkSecurityCode(store, paymentCorrelationId, "PROFILE", card, merchantId);
}

export async function cardToSave(store: Payment, mode: SaveMode) {
  // Keep this form: the store may get another one meanwhile.
  const form = store.creditCardInfo;
  const [failure] = await handle(provideToken(store, mode));
  if (failure) {
    const reason =
      ApiServices.Common.checkAndGetErrorDescription(failure) ??
      Errors.SAVE_CREDIT_CARD_TO_PROFILE_FAILED;
    store.appMessages.showError(ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG, reason.message);
    throw reason;
  }
  const { address1, address2, city, country, postalCode, state } = form.billingAddress;
  const { firstName, lastName, card, paymentToken } = form;
  const isNew = mode === "Save";
  return {
    creditCard: {
      acceptClientType: "app-profile-addcard",
      isDefault: form.isDefault,
      creditCardType: isNew ? paymentToken?.cardType : form.savedCardType,
      expirationMonth: card.expMonth,
      expirationYear: card.expYear,
      paymentCardToken: isNew ? paymentToken?.paymentToken : form.savedCardPaymentToken,
      billingAddress: { address1, address2, city, country, firstName, lastName, postalCode, state },
    },
  };
}

async function send(store: Payment, mode: SaveMode) {
  const request = await cardToSave(store, mode);
  const token = await store.rootStore.user.ensureAuth();
  return ApiServices.Payment.saveCreditCard(token, request);
}

/** If this fails, shows an error and keeps the saved cards as they are. */
export async function saveCard(store: Payment, mode: SaveMode) {
  const form = store.creditCardInfo;
  const [failure, response] = await handle(send(store, mode));
  if (failure) {
    const fallback =
      mode === "Save"
        ? Errors.SAVE_CREDIT_CARD_TO_PROFILE_FAILED
        : Errors.UPDATE_CREDIT_CARD_AND_SAVE_TO_PROFILE_FAILED;
    return showCardFailure(store, form, failure, fallback);
  }
  if (mode === "Save") {
    store.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "credit card added", {});
  }
  form.resetCreditCardModel();
  store.setCreditCards(response.creditCards);
}

export async function deleteCard(store: Payment, cardIndex: number) {
  const form = store.creditCardInfo;
  const paymentCardToken = store.creditCards[cardIndex]?.card.paymentCardToken ?? "";
  const [failure, response] = await handle(
    store.rootStore.user
      .ensureAuth()
      .then((token) => ApiServices.Payment.deleteCreditCard(token, { paymentCardToken })),
  );
  if (failure)
    return showCardFailure(store, form, failure, Errors.DELETE_CREDIT_CARD_FROM_USER_PROFILE);
  store.setCreditCards(response.creditCards);
}

function showCardFailure(store: Payment, form: CreditCardModel, failure: unknown, fallback: Error) {
  showFailure(store.appMessages, failure, fallback);
  form.resetCreditCardFormFlow();
}
