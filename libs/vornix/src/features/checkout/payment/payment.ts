import { action, reaction, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { UserProfile } from "vornix/api/types/user-types";
import type { Store } from "vornix/core/base";
import type { PayPalApproval } from "vornix/core/platform-util";
import { BrandRules } from "vornix/foundation/brand-rules";
import { Errors } from "vornix/foundation/error-texts";
import { inBackground } from "vornix/foundation/guards/in-background";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { handle } from "vornix/foundation/handle";
import { rewritePrice, writePrice } from "../../menu/listing/menu-prices";
import { findSentOrders } from "../after-order/find-sent-orders";
import { chooseAgain, chosenCards } from "./cards/chosen-cards";
import { shareCards } from "./cards/shared-cards";
import type { PaymentPurpose } from "./gateway/purposes";
import { checkSecurityCode } from "./gateway/security-code";
import { tokenizeCard } from "./gateway/tokenize-card";
import { tokenizePayPal } from "./gateway/tokenize-pay-pal";
import { type CardPayment, editedCard } from "./payloads/card-payments";
import type { PaymentInterface } from "./payment-interface";
import { PaymentRequests } from "./payment-requests";
import { followZipCode, lookUpPlace } from "./profile/billing-place";
import { cardToSave, deleteCard, type SaveMode, saveCard } from "./profile/credit-cards";
import * as giftCards from "./profile/gift-cards";
import { showFailure } from "./profile/show-failure";

declare module "vornix/core/page-stores" {
  interface PageStores {
    orderPayment: Payment;
  }
}

/**
 * How the guest pays. The root store's `orderPayment` serves the checkout, the purchase of gift cards and
 * the account, each of which sets `flow` when it starts. Mobile Pay creates its own for each visit.
 * Both list the same saved cards, each with its own selection. Widgets get their screen's payment with
 * `usePayment`; `rootStore.payment` is that of the screen in front.
 *
 * This class lists what the store can do. Its fields are in `PaymentState`, the sums in
 * `PaymentAmounts`, the guest's choice in `PaymentChoice`, the requests' contents in
 * `PaymentRequests`, and the logic in the folders beside it.
 */
export class Payment extends PaymentRequests implements Store, PaymentInterface {
  // Life cycle

  setupReactions() {
    const { common, user } = this.rootStore;
    this.installReactions([
      reaction(
        () => common.appAttributes,
        (attributes) => this._processAppAttributes(attributes),
      ),
      reaction(
        () => [user.userProfile, user.isLoggedIn],
        () => {
          this._processUserProfile(user.isLoggedIn, user.userProfile);
          void this.fetchAndUpdatePaymentMethods();
        },
      ),
      reaction(
        () => {
          const { isLoggedIn, userProfile, sessionDetails } = user;
          return [isLoggedIn, userProfile?.userId, sessionDetails?.orderContext?.orderId].join();
        },
        () => inBackground(this.findSentOrders()),
        { fireImmediately: true },
      ),
    ]);
  }

  /** The reset is done when this returns, so that the next store to start can set the flow. */
  async init() {
    const { common, user, platformUtil } = this.rootStore;
    void this.reset();
    this.forgetChosenCards();
    // Only the tip of an order is stored.
    if (this !== this.rootStore.mobilePay?.payment) {
      await this.persist(platformUtil, "Session", "GRATUITY_INFO", this.gratuityModel);
    }
    this._processAppAttributes(common.appAttributes);
    this._processUserProfile(user.isLoggedIn, user.userProfile);
    void this.fetchAndUpdatePaymentMethods();
  }

  async refresh() {}

  protected override shareCards() {
    shareCards(this);
  }

  @action _processAppAttributes(attributes?: AppAttributes | null) {
    if (!attributes) return;
    const needsCode = attributes.configs?.paymentCVV_enabled;
    if (needsCode) this.paymentCVVEnabled = needsCode === "true";
    this.savedGiftCardsLimit = attributes.SavedGiftCardMaxLimit;
    this.giftCardInfo.setAppAttributesData(attributes);
  }

  /** Guests with an account give the whole address of a new card, and save it. */
  @action _processUserProfile(isLoggedIn: boolean, profile?: UserProfile | null) {
    if (!isLoggedIn || !profile) return;
    this.creditCardInfo.fullAVSEnabled = true;
    this.creditCardInfo.saveCreditCard = true;
    this.creditCardInfo.saveCardMandateEnabled = true;
    this.creditCardInfo.agreeDisclaimer = true;
    this.userProfile = profile;
  }

  /** Looks for orders that were paid, but never confirmed. */
  findSentOrders = () => findSentOrders(this.rootStore);

  // Cards at the gateway. These reject with one of `ERRORS`, which the callers tell apart.

  /** Swaps the entered card for a token; `creditCardInfo.paymentToken` then holds it. */
  tokenizeCreditCardPayment(
    merchantId: string | undefined,
    paymentCorrelationId: string | undefined,
    orderId: string,
    purpose: PaymentPurpose,
  ) {
    return tokenizeCard(this, paymentCorrelationId, orderId, merchantId, purpose);
  }

  /** Proves a saved card by its security code. The order's id plays no part. */
  validateSecurityCode(
    paymentCorrelationId: string | undefined,
    _orderId: string,
    purpose: PaymentPurpose,
    card: CardPayment,
    merchantId: string | undefined,
  ) {
    return checkSecurityCode(this, paymentCorrelationId, purpose, card, merchantId);
  }

  /** Fills `payPalData`. The gateway's own failure reaches the caller as it is. */
  tokenizePayPalRSA(
    paymentCorrelationId: string | undefined,
    approval: PayPalApproval["approval"],
    deviceData: string | undefined,
    merchantId: string | undefined,
    purpose: PaymentPurpose,
  ) {
    return tokenizePayPal(this, paymentCorrelationId, approval, deviceData, merchantId, purpose);
  }

  /** For the wallet of a browser. */
  async getApplePayMerchantSession(_validationAddress?: string) {
    const { user, platformUtil } = this.rootStore;
    const token = user.isLoggedIn ? await user.ensureAuth() : null;
    return ApiServices.Payment.getApplePaySessionToken(
      token,
      this.trackingIdWRTFlow ?? "",
      this.flow ?? "",
      platformUtil.getHostName(),
    );
  }

  // The account's means of payment

  /** Never rejects: the guest is told of a failure, and the lists stay. */
  fetchAndUpdatePaymentMethods = oneAtATime(async () => {
    const { user } = this.rootStore;
    if (!user.isLoggedIn) return;
    const areNewestCards = this.creditCardLoads.start();
    const areNewestGiftCards = this.giftCardLoads.start();
    this.cardLoads += 1;
    const [failure, saved] = await handle(
      user.ensureAuth().then((token) => ApiServices.Payment.getPaymentMethods(token)),
    );
    this.cardLoads -= 1;
    if (failure) {
      if (!areNewestCards()) return;
      this.areCardsUnknown = true;
      this.showFailure(failure, Errors.GET_PAYMENT_METHODS_FAILED);
      return;
    }
    runInAction(() => {
      const chosen = chosenCards(this);
      if (areNewestGiftCards()) this.setGiftCards(saved.giftCards);
      if (areNewestCards()) {
        this.areCardsUnknown = false;
        this.setCreditCards(saved.creditCards);
        this.setDefaultCreditCard(saved.creditCards);
      }
      chooseAgain(this, chosen);
    });
  }, "join");

  async fetchAndUpdateGiftCards() {
    const { user } = this.rootStore;
    const form = this.giftCardInfo;
    const areNewest = this.giftCardLoads.start();
    form.isRefreshingBalance = true;
    const [failure, saved] = await handle(
      user.ensureAuth().then((token) => ApiServices.Payment.getGiftCards(token)),
    );
    form.isRefreshingBalance = false;
    if (!areNewest()) return;
    if (failure) this.showFailure(failure, Errors.GET_GIFT_CARDS_FAILED);
    else this.setGiftCards(saved.giftCards);
  }

  /** Looks up what the entered gift card still holds. Rejects on failure, as the next one does. */
  getGiftCardBalance = () => giftCards.checkBalance(this);
  saveGiftCardToProfile = oneAtATime(
    (isFromCheckout?: boolean) => giftCards.saveGiftCard(this, Boolean(isFromCheckout)),
    "join",
  );
  deleteGiftCard = () => giftCards.deleteGiftCard(this);

  saveCreditCardToProfile = oneAtATime(() => saveCard(this, "Save"), "join");
  updateCreditCardAndSaveToUserProfile = oneAtATime(() => saveCard(this, "Update"), "join");
  deleteCreditCardFromUserProfile = ({ cardIndex }: { cardIndex: number }) =>
    deleteCard(this, cardIndex);
  prepareSaveEditCreditCardPayload = (mode: SaveMode) => cardToSave(this, mode);
  prepareEditCreditCardValidationPayload = () =>
    editedCard(this.creditCardInfo, this.rootStore.acceptClientType);

  updateCityStateCountryFromZip = () => {
    this.placeOfZipCode = followZipCode(this.creditCardInfo, this.rootStore.user);
    return this.placeOfZipCode;
  };
  /**
   * For a press right after the zip code, before the card is judged or sent: its city may still be on
   * the way, or not asked for, because a phone's guest can press without leaving the field.
   */
  completeAddress = async () => {
    await this.placeOfZipCode;
    const { city, fullAVSEnabled, zipCode } = this.creditCardInfo;
    if (fullAVSEnabled && zipCode && !city) await this.updateCityStateCountryFromZip();
  };
  resolveStateAndCountryFromZip = () => lookUpPlace(this.creditCardInfo, this.rootStore.user);

  private showFailure(failure: unknown, ownWords: Error) {
    showFailure(this.appMessages, failure, ownWords);
  }

  // Prices

  formatPrice(amount: number) {
    return writePrice(amount, this.pricingFormat);
  }

  /** A text of the servers keeps its sign: "-$4.5" gives "-$4.50". */
  showFormattedPrice(price?: number | string | null) {
    if (price === undefined || price === null || price === "") return "";
    if (typeof price === "number") return this.formatPrice(price);
    return rewritePrice(price, this.pricingFormat);
  }

  private get pricingFormat() {
    return new BrandRules(this.appAttributes?.currentConceptCode).pricingFormat();
  }
}
