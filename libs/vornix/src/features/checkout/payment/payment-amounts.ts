import { action, computed } from "mobx";
import type { SavedGiftCard } from "vornix/api/types/payment-types";
import { PaymentFlow, PaymentMethods } from "vornix/foundation/payment-flow";
import { GiftCardModel } from "../forms/gift-card-model";
import { type AuthAndTip, remainingPayment, splitPayment } from "./amounts/auth-and-tip";
import { toCents, toDollars } from "./amounts/cents";
import { shareAmongGiftCards } from "./amounts/gift-card-shares";
import { percentageTip, totalsOf } from "./amounts/order-amounts";
import {
  enteredGiftCard,
  type GiftCardEntry,
  renewGiftCard,
  savedGiftCard,
} from "./cards/gift-card-entry";
import { cardRequestsOf } from "./cards/shared-cards";
import { PaymentState } from "./payment-state";

/** The two amounts of a payment, in dollars. */
export interface AuthAndTipAmounts {
  authAmount: number;
  tipAmount: number;
}

const inDollars = ({ auth, tip }: AuthAndTip): AuthAndTipAmounts => ({
  authAmount: toDollars(auth),
  tipAmount: toDollars(tip),
});

/** Identifies a gift card by its number. */
export interface NamedGiftCard {
  card: Pick<SavedGiftCard, "giftCardNumber">;
}

const isNumber = (number: string) => (entry: GiftCardEntry) => entry.card.giftCardNumber === number;

/** Calculates the total, what the gift cards pay of it, and what remains to pay. */
export class PaymentAmounts extends PaymentState {
  protected readonly giftCardLoads = cardRequestsOf(this.rootStore).giftCards;

  /** Copies the card lists to the other payment store. `Payment` implements this. */
  protected shareCards() {}

  get isPayAtRest() {
    return this.activePaymentTab === PaymentMethods.PAY_AT_RESTAURANT;
  }

  // The total

  @computed private get totals() {
    return totalsOf(this.orderPriceInfo);
  }

  /** The tip in cents. */
  @computed private get tip() {
    if (this.isPayAtRest) return 0;
    const { showCustomAmount, tipAmount, selectedTipPercentage } = this.gratuityModel;
    if (showCustomAmount) return toCents(tipAmount);
    if (this.restOfTip?.percentage === selectedTipPercentage) return this.restOfTip.amount;
    return percentageTip(this.tippableAmount, selectedTipPercentage);
  }

  /** What is left to pay, and the tip. In cents. */
  private get due(): AuthAndTip {
    return { auth: this.totals.remaining, tip: this.tip };
  }

  get gratuity() {
    return toDollars(this.tip);
  }
  get orderAmount() {
    return toDollars(this.totals.orderAmount);
  }
  get orderTotal() {
    return toDollars(this.totals.orderTotal);
  }
  get amountPaid() {
    return toDollars(this.totals.amountPaid);
  }
  get remainingOrderTotal() {
    return toDollars(this.totals.remaining);
  }
  get orderTotalIncludingGratuity() {
    return toDollars(this.totals.remaining + this.tip);
  }
  /** What remains to pay after the gift cards. */
  get toPay() {
    return toDollars(this.totals.remaining + this.tip - toCents(this.totalGCPaidAmount));
  }

  getAuthAndTipAmounts(amount: number, tipShare: number) {
    return inDollars(splitPayment(toCents(amount), tipShare));
  }

  // Gift cards

  /** None is selected while the guest pays at the restaurant. `_giftCards` keeps the selection. */
  @computed get giftCards(): GiftCardEntry[] {
    if (!this.isPayAtRest) return this._giftCards;
    return this._giftCards.map((entry) => ({ ...entry, isSelected: false }));
  }

  /** Replaces all gift cards with the saved ones, and ignores pending loads of the list. */
  @action setGiftCards(cards?: SavedGiftCard[] | null) {
    this.giftCardLoads.start();
    this._giftCards = (cards ?? []).map(savedGiftCard);
    this.shareCards();
  }

  /** Adds the entered gift card, selects it if the limit allows, and starts an empty form. */
  @action addNewGiftCard(isSavedCard = false) {
    const form = this.giftCardInfo;
    const { rawGCNumber: giftCardNumber } = form;
    if (!giftCardNumber) return true;
    const known = this._giftCards.find(isNumber(giftCardNumber));
    if (known) renewGiftCard(known, form, isSavedCard);
    else this._giftCards.push(enteredGiftCard(form, isSavedCard));
    // Set this first: `isMaxGCLimit` counts no cards while the guest pays at the restaurant.
    this.activePaymentTab = PaymentMethods.ONLINE;
    if (!this.isMaxGCLimit) this.selectGiftCard({ card: { giftCardNumber } }, true);
    if (isSavedCard) this.shareCards();
    this.startGiftCardForm();
    return true;
  }

  @action startGiftCardForm() {
    const form = new GiftCardModel();
    form.setAppAttributesData(this.appAttributes);
    this.giftCardInfo = form;
  }

  /** The card that was selected last also pays last. */
  @action selectGiftCard({ card }: NamedGiftCard, isSelected: boolean) {
    const entry = this._giftCards.find(isNumber(card.giftCardNumber));
    if (!entry) return;
    entry.isSelected = isSelected;
    if (!isSelected) return;
    entry.selectionOrder = 1 + Math.max(...this._giftCards.map((other) => other.selectionOrder));
  }

  @action removeGiftCard({ card }: NamedGiftCard) {
    const isRemoved = isNumber(card.giftCardNumber);
    this._giftCards = this._giftCards.filter((entry) => !isRemoved(entry));
  }

  @action deSelectGiftCards() {
    for (const entry of this._giftCards) entry.isSelected = false;
  }

  /** Reduces the balances of the selected gift cards by what they pay. */
  @action spendGiftCards() {
    for (const { card, amountUsed } of this.appliedGiftCards) {
      const entry = this._giftCards.find(isNumber(card.giftCardNumber));
      if (!entry) continue;
      const left = toCents(card.giftCardBalance) - toCents(amountUsed);
      entry.card = { ...entry.card, giftCardBalance: toDollars(left) };
      if (left <= 0) entry.isSelected = false;
    }
    this.shareCards();
  }

  /** The selected gift cards in the order in which they pay, each with its amounts. */
  @computed get appliedGiftCards(): GiftCardEntry[] {
    const selected = this.giftCards
      .filter((entry) => entry.isSelected)
      .sort((a, b) => a.selectionOrder - b.selectionOrder);
    const balances = selected.map(({ card }) => toCents(card.giftCardBalance));
    const shares = shareAmongGiftCards(balances, this.due);
    return selected.map((entry, index) => ({
      ...entry,
      amountUsed: toDollars(shares[index].used),
      proratedAmount: toDollars(shares[index].auth),
      proratedTip: toDollars(shares[index].tip),
    }));
  }

  @computed private get paidByGiftCards(): AuthAndTip {
    const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + toCents(amount), 0);
    return {
      auth: sumOf(this.appliedGiftCards.map((entry) => entry.proratedAmount)),
      tip: sumOf(this.appliedGiftCards.map((entry) => entry.proratedTip)),
    };
  }

  get totalGCPaidAmount() {
    return toDollars(this.paidByGiftCards.auth + this.paidByGiftCards.tip);
  }
  get totalGCAuthAndTipAmounts() {
    return inDollars(this.paidByGiftCards);
  }
  /** What the card, the wallet or the restaurant has to charge. */
  get remainingAuthAndTipAmounts() {
    return inDollars(remainingPayment(this.due, this.paidByGiftCards));
  }

  get isAnyGiftCardSelected() {
    return this.giftCards.some((entry) => entry.isSelected);
  }

  /** Negative if the selected gift cards don't cover what is left to pay. */
  @computed get selectedGCRemainingBal() {
    const balance = this.giftCards
      .filter((entry) => entry.isSelected)
      .reduce((sum, { card }) => sum + toCents(card.giftCardBalance), 0);
    return toDollars(balance - this.totals.remaining - this.tip);
  }

  get isSelectedGiftCardsSufficient() {
    return this.selectedGCRemainingBal >= 0;
  }

  // Rules for gift cards

  @computed get maximumGCAllowedPerOrder() {
    const configs = this.appAttributes?.configs;
    const isTableCheck = this.flow === PaymentFlow.MPAY_CLQ || this.flow === PaymentFlow.MPAY_TLQ;
    const limit = isTableCheck
      ? configs?.maximumGCAllowedPerCheck || "1"
      : configs?.maximumGCAllowedPerOrder || "3";
    return Number.parseInt(limit, 10);
  }

  get isMaxGCLimit() {
    return this.appliedGiftCards.length >= this.maximumGCAllowedPerOrder;
  }

  showMaxGCExceededPopup() {
    const limit = this.maximumGCAllowedPerOrder;
    this.appMessages.showError(
      `Max ${limit} gift card(s) allowed per order`,
      `You can only select ${limit} gift card(s) for online payment of this order. If you would like to use more than ${limit} gift card(s) please contact your server.`,
      null,
      { okBtnText: "OK" },
    );
  }

  get canAddGiftCard() {
    return this._giftCards.length < (this.savedGiftCardsLimit ?? 0);
  }

  get cardAlreadySaved() {
    const isEntered = isNumber(this.giftCardInfo.rawGCNumber);
    return this._giftCards.some((entry) => entry.isSavedCard && isEntered(entry));
  }

  get isGiftCardPinFeatureEnable() {
    return Boolean(this.appAttributes?.paymentFlagInfo?.gcCheckBalanceWithPINEnable);
  }
}
