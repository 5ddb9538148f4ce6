import { action, computed } from "mobx";
import type { SavedCreditCard } from "vornix/api/types/payment-types";
import { actionWrite } from "vornix/core/action-write";
import type { Messages } from "vornix/core/messages/messages";
import { getCardTypeInfo } from "vornix/foundation/card-types";
import { OnlinePaymentTypes, PaymentMethods } from "vornix/foundation/payment-flow";
import { PlatformType } from "vornix/foundation/platform-type";
import { t } from "vornix/foundation/texts";
import { reportMissingDetails } from "../forms/missing-details";
import { type SavedCardEntry, savedCardEntries } from "./cards/saved-card-entry";
import { cardRequestsOf } from "./cards/shared-cards";
import { PaymentAmounts } from "./payment-amounts";

const { CREDIT_CARD, PAYPAL, GOOGLE_PAY, APPLE_PAY, NONE } = OnlinePaymentTypes;
const wallets: OnlinePaymentTypes[] = [PAYPAL, GOOGLE_PAY, APPLE_PAY];

/** The guest's choice of how to pay. */
export class PaymentChoice extends PaymentAmounts {
  protected readonly creditCardLoads = cardRequestsOf(this.rootStore).creditCards;

  // Saved cards

  /** None is selected while the payment needs no saved card. */
  @computed get creditCards(): SavedCardEntry[] {
    const isUnused =
      this.isPayAtRest || this.isOnlinePaySelected || this.isSelectedGiftCardsSufficient;
    if (!isUnused) return this._creditCards;
    return this._creditCards.map((entry) => ({ ...entry, isSelected: false }));
  }

  /** Replaces the saved cards, and ignores pending loads of the list. */
  @action setCreditCards(cards?: SavedCreditCard[] | null) {
    this.creditCardLoads.start();
    this._creditCards = savedCardEntries(cards ?? []);
    this.shareCards();
  }

  @action selectCreditCard({ card }: Pick<SavedCardEntry, "card">) {
    for (const entry of this._creditCards) {
      entry.isSelected = entry.card.paymentCardToken === card.paymentCardToken;
    }
    this._activeOtherOptionTab = NONE;
  }

  @action deSelectCreditCards() {
    for (const entry of this._creditCards) entry.isSelected = false;
  }

  @action forgetChosenCards() {
    this.deSelectGiftCards();
    this.deSelectCreditCards();
    for (const entry of this._creditCards) entry.paymentCVV = null;
  }

  /** Returns the stored entry, not a copy. */
  get selectedCreditCard(): SavedCardEntry | null {
    return this.creditCards.find((entry) => entry.isSelected) ?? null;
  }

  get isSavedCreditCardSelected() {
    return this.selectedCreditCard !== null;
  }

  /** Selects the default card on web pages. In the app, the guest chooses. */
  setDefaultCreditCard(cards?: SavedCreditCard[] | null) {
    if (this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP) return;
    const card = cards?.find(({ isDefault }) => isDefault);
    if (card) this.selectCreditCard({ card });
  }

  // Other ways to pay online

  get onlinePaymentsOrder() {
    const order: OnlinePaymentTypes[] = [CREDIT_CARD];
    if (this.isPayPalEnabled) order.push(PAYPAL);
    if (this.isApplePayEnabled) order.push(APPLE_PAY);
    if (this.isGooglePayEnabled) order.push(GOOGLE_PAY);
    return order;
  }

  /** NONE while the stored choice isn't needed, for example if gift cards cover the total. */
  get activeOtherOptionTab(): OnlinePaymentTypes {
    const isUnused = this.isPayAtRest || this.isSavedCreditCardSelected || this.toPay <= 0;
    return isUnused ? NONE : this._activeOtherOptionTab;
  }

  @actionWrite set activeOtherOptionTab(option: OnlinePaymentTypes) {
    this._activeOtherOptionTab = option;
    if (option !== NONE) this.deSelectCreditCards();
  }

  private isPayingOnlineBy(options: OnlinePaymentTypes[]) {
    const isOnline = this.activePaymentTab === PaymentMethods.ONLINE;
    return isOnline && options.includes(this._activeOtherOptionTab) && this.toPay > 0;
  }

  get isSmartPaySelected() {
    return this.isPayingOnlineBy(wallets);
  }

  get isOnlinePaySelected() {
    return this.isPayingOnlineBy([CREDIT_CARD, ...wallets]);
  }

  // Validation

  @computed get isValid() {
    if (this.isPayAtRest) return true;
    const saved = this.selectedCreditCard;
    if (saved) return !this.paymentCVVEnabled || hasSecurityCode(saved);
    return (
      this.isSelectedGiftCardsSufficient ||
      this.creditCardInfo.isValid ||
      wallets.includes(this.activeOtherOptionTab)
    );
  }

  /**
   * True if the guest hasn't chosen how to pay what is left. `isValid` can be true all the same,
   * because of a card that was entered earlier.
   */
  get lacksChoice() {
    return (
      !this.isPayAtRest &&
      this.orderTotalIncludingGratuity > 0 &&
      !this.isSelectedGiftCardsSufficient &&
      !this.isSavedCreditCardSelected &&
      this.activeOtherOptionTab === NONE
    );
  }

  handleInvalidModel(appMessages: Messages, isMobile = false) {
    const { platformUtil } = this.rootStore;
    const prefix = "checkout.payment.paymentDetailsInvalid";
    const isChosen = this.isSavedCreditCardSelected || this.activeOtherOptionTab !== NONE;
    const message = isChosen
      ? t(`${prefix}.message`, "Please enter all required fields.")
      : t(`${prefix}.noOnlinePaymentTypeSelected.message`, "Please select a Payment method.");
    appMessages.showError(t(`${prefix}.title`, "Missing Details"), message, null, {
      okBtnText: "OK",
      okBtnOnClick: () =>
        void platformUtil.scrollToElement(this.errorsYPosition.cvvError, isMobile ? 50 : 0),
    });
    const intent = "Error modal for missing payment";
    reportMissingDetails(platformUtil, intent, "PaymentInfo-Error-Modal");
  }
}

/** Only the code's length is checked: three digits if the card's type is unknown. */
const hasSecurityCode = ({ card, paymentCVV }: SavedCardEntry) =>
  paymentCVV?.length === (getCardTypeInfo(card.creditCardType)?.code.size ?? 3);
