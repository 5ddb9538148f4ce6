import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import type { Payment } from "../payment";
import { showFailure } from "./show-failure";

/**
 * The entered card, for the requests that load its balance or save it. An incomplete PIN is sent as
 * null.
 */
async function enteredCard(store: Payment) {
  const { user, platformUtil } = store.rootStore;
  const { rawGCNumber, captchaToken, giftCardPin, giftCardPinMaxLength } = store.giftCardInfo;
  const isPinComplete = giftCardPin.length === giftCardPinMaxLength;
  return {
    giftCardNumber: rawGCNumber,
    gRecaptchaResponse: captchaToken,
    event: store.gcEventWRTFlow,
    trueClientIP: await platformUtil.getIpAddress(),
    restaurantNumber: user.sessionDetails?.restaurantDetails?.restaurantNumber,
    ...(store.isGiftCardPinFeatureEnable && { giftCardPIN: isPinComplete ? giftCardPin : null }),
  };
}

/** Shows the error at the fields, and throws it again. */
function refuseCard(store: Payment, failure: unknown, fallback: Error): never {
  const { message } = ApiServices.Common.handleUIErrorAndOverride(failure, {
    message: fallback.message,
  });
  if (store.isGiftCardPinFeatureEnable) {
    store.giftCardInfo.giftCardNumberAndPinErrorMessage = message;
  } else store.giftCardInfo.errorMessage = message;
  throw failure;
}

async function loadBalance(store: Payment) {
  const request = { ...(await enteredCard(store)), trackingId: store.trackingIdWRTFlow };
  const token = await store.rootStore.user.getTokenSilentIfLoggedIn();
  const { data } = await ApiServices.Payment.getGiftCardBalance(request, token);
  const balance = data?.giftCardBalance;
  if (balance === 0) throw Errors.NO_BALANCE_ON_GIFT_CARD;
  if (!balance || !(balance > 0)) throw Errors.UNABLE_TO_PROCESS_REQUEST_AT_THIS_TIME;
  return balance;
}

export async function checkBalance(store: Payment) {
  const form = store.giftCardInfo;
  const [failure, balance] = await handle(loadBalance(store));
  if (failure) refuseCard(store, failure, Errors.GET_GIFT_CARDS_BALANCE_FAILED);
  runInAction(() => {
    form.gcBalance = balance;
    form.errorMessage = "";
  });
}

async function save(store: Payment) {
  const { user, checkout } = store.rootStore;
  const card = await enteredCard(store);
  const orderId = (checkout as OrderHolder | null)?.cartOrder?.orderId ?? null;
  const request = { ...card, giftCardName: card.giftCardNumber, orderId };
  return ApiServices.Payment.saveGiftCard(await user.ensureAuth(), request);
}

interface OrderHolder {
  cartOrder?: { orderId?: string } | null;
}

/** Saves the entered card in the account. Does nothing if the account can't hold another one. */
export async function saveGiftCard(store: Payment, isFromCheckout: boolean) {
  if (!store.canAddGiftCard) return;
  const form = store.giftCardInfo;
  const [failure, response] = await handle(save(store));
  if (failure) refuseCard(store, failure, Errors.SAVE_GIFT_CARD_TO_PROFILE_FAILED);
  store.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "gift card added", {});
  if (!isFromCheckout) {
    store.setGiftCards(response.giftCards);
    return store.startGiftCardForm();
  }
  const saved = response.giftCards?.find(
    ({ giftCardNumber }) => giftCardNumber === form.rawGCNumber,
  );
  runInAction(() => {
    if (saved) {
      form.gcBalance = saved.giftCardBalance;
      form.giftCardID = saved.giftCardInfoId;
      form.gcNumber = saved.giftCardNumber;
    }
    store.addNewGiftCard(true);
  });
}

export async function deleteGiftCard(store: Payment) {
  const { user } = store.rootStore;
  const form = store.giftCardInfo;
  const giftCardInfoId = form.giftCardToDelete?.id ?? "";
  form.isRefreshingBalance = true;
  const [failure, response] = await handle(
    user
      .ensureAuth()
      .then((token) => ApiServices.Payment.deleteGiftCard(token, { giftCardInfoId })),
  );
  form.isRefreshingBalance = false;
  if (failure) showFailure(store.appMessages, failure, Errors.DELETE_GIFT_CARD);
  else store.setGiftCards(response.giftCards);
}
