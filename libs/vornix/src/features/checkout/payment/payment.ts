import { action, reaction, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { UserProfile } from "vornix/api/types/user-types";
import type { Store } from "vornix/core/base";
import type { PayPalApproval } from "vornix/core/platform-util";
import { rewritePrice, writePrice } from "vornix/features/menu/listing/menu-prices";
import { BrandRules } from "vornix/foundation/brand-rules";
import { Errors } from "vornix/foundation/error-texts";
import { inBackground } from "vornix/foundation/guards/in-background";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { handle } from "vornix/foundation/handle";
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
 * The store for payments. Mobile Pay has a payment store of its own, and the root store's
 * `orderPayment` serves the other screens.
 *
 * The base classes contain the requests for payments (`PaymentRequests`), the guest's choice
 * (`PaymentChoice`), the amounts (`PaymentAmounts`) and the state (`PaymentState`).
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

  /** Resets the store synchronously, so that the caller can set the flow without waiting. */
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

  /** Prepares the card form for a signed-in guest. */
  @action _processUserProfile(isLoggedIn: boolean, profile?: UserProfile | null) {
    if (!isLoggedIn || !profile) return;
    this.creditCardInfo.fullAVSEnabled = true;
    this.creditCardInfo.saveCreditCard = true;
    this.creditCardInfo.saveCardMandateEnabled = true;
    this.creditCardInfo.agreeDisclaimer = true;
    this.userProfile = profile;
  }

  /** Looks for sent orders whose result the guest hasn't seen. */
  findSentOrders = () => findSentOrders(this.rootStore);

  // Requests while the guest pays

  /** Exchanges the entered card for a token, which is stored in `creditCardInfo.paymentToken`. */
  tokenizeCreditCardPayment(
    merchantId: string | undefined,
    paymentCorrelationId: string | undefined,
    orderId: string,
    purpose: PaymentPurpose,
  ) {
    return tokenizeCard(this, paymentCorrelationId, orderId, merchantId, purpose);
  }

  /** Checks a saved card's security code. */
  validateSecurityCode(
    paymentCorrelationId: string | undefined,
    _orderId: string,
    purpose: PaymentPurpose,
    card: CardPayment,
    merchantId: string | undefined,
  ) {
    return checkSecurityCode(this, paymentCorrelationId, purpose, card, merchantId);
  }

  /** Exchanges a PayPal approval for a token, which is stored in `payPalData`. */
  tokenizePayPalRSA(
    paymentCorrelationId: string | undefined,
    approval: PayPalApproval["approval"],
    deviceData: string | undefined,
    merchantId: string | undefined,
    purpose: PaymentPurpose,
  ) {
    return tokenizePayPal(this, paymentCorrelationId, approval, deviceData, merchantId, purpose);
  }

  /** Requests the merchant session that Apple Pay needs in browsers. */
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

  // Loading, saving and deleting cards

  /**
   * Loads the account's cards. On web pages, also selects the default card, unless a saved card was
   * selected. If the request fails, keeps the lists.
   */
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

  /** Loads the entered gift card's balance. Rejects on failure, like `saveGiftCardToProfile`. */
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
   * Waits until the zip code's city is looked up. Call this before the card is validated or sent.
   */
  completeAddress = async () => {
    await this.placeOfZipCode;
    const { city, fullAVSEnabled, zipCode } = this.creditCardInfo;
    if (fullAVSEnabled && zipCode && !city) await this.updateCityStateCountryFromZip();
  };
  resolveStateAndCountryFromZip = () => lookUpPlace(this.creditCardInfo, this.rootStore.user);

  private showFailure(failure: unknown, fallback: Error) {
    showFailure(this.appMessages, failure, fallback);
  }

  // Formatting

  formatPrice(amount: number) {
    return writePrice(amount, this.pricingFormat);
  }

  /** Formats a price as the brand's menu does. A text keeps its sign. */
  showFormattedPrice(price?: number | string | null) {
    if (price === undefined || price === null || price === "") return "";
    if (typeof price === "number") return this.formatPrice(price);
    return rewritePrice(price, this.pricingFormat);
  }

  private get pricingFormat() {
    return new BrandRules(this.appAttributes?.currentConceptCode).pricingFormat();
  }
}
