import { action, computed, observable, observableRef } from "mobx";
import type { BillingAddress } from "vornix/api/types/payment-types";
import type { CREDIT_CARD_FORM_FLOW } from "vornix/foundation/card-form";
import { getCardTypeInfo } from "vornix/foundation/card-types";
import { digitsOf } from "vornix/foundation/digits";
import { extractFromFullName } from "vornix/foundation/names";
import { COUNTRIES } from "vornix/foundation/regions";
import { isAddressValid, isCityValid, isZipValid } from "vornix/foundation/validation";
import { actionWrite } from "../action-write";
import { hasErrors } from "../forms/field-errors";
import { type CardField, cardErrors } from "./card-errors";
import { formatExpiry, isExpiryValid } from "./card-expiry";
import { gatewayAccount } from "./card-gateway-account";
import { cardNumbersOf, formatCardNumber, isCardNumber } from "./card-numbers";
import type { CreditCardModelInterface } from "./credit-card-model-interface";

/** The payment gateway's token for a card. */
export interface CardToken {
  paymentToken: string;
  provider?: string;
  cardType?: string;
}

type NameHandler = (firstName: string, lastName: string) => void;

const textFields = [
  "firstAndLastName",
  "_cNumber",
  "_expiry",
  "_cvv",
  "zipCode",
  "addressLine1",
  "addressLine2",
  "city",
  "state",
  "country",
] as const;

/** The form for a new or a saved payment card. */
export class CreditCardModel implements CreditCardModelInterface {
  @observable accessor firstAndLastName = "";
  @observable accessor _cNumber = "";
  @observable accessor _expiry = "";
  @observable accessor _cvv = "";

  @observable accessor zipCode = "";
  @observable accessor addressLine1 = "";
  @observable accessor addressLine2 = "";
  @observable accessor city = "";
  @observable accessor state = "";
  @observable accessor country = "";

  @observable accessor saveCreditCard = false;
  @observable accessor agreeDisclaimer = false;
  @observable accessor isDefault = false;
  @observable accessor saveCardMandateEnabled = false;
  /** Asks for the whole billing address, not only for the zip code. */
  @observable accessor fullAVSEnabled = false;
  /** Asks signed-in guests for the whole address even if they don't save the card. */
  @observable accessor fullAVSEnabledMandate = false;

  @observable accessor isEditingCreditCard = false;
  @observable accessor savedCardPaymentToken = "";
  @observable accessor savedCardType = "";
  /** The index of the saved card that a web page shows. */
  @observable accessor cardIndexToLoadDetails: number | null = null;
  /** The form's action that is in progress, such as adding the card. */
  @observable accessor creditCardFormFlow: CREDIT_CARD_FORM_FLOW | null = null;

  @observableRef accessor paymentToken: CardToken | null = null;
  /** The vertical position of each field. Only the group's own pages use this. */
  @observable accessor errorsYPosition: Partial<Record<CardField, number>> = {};

  private onNameChange?: NameHandler;

  get cNumber() {
    return this._cNumber;
  }

  /** Drops the token: it would still charge the previous number. */
  @actionWrite set cNumber(typed: string) {
    this._cNumber = formatCardNumber(typed);
    this.paymentToken = null;
  }

  get expiry() {
    return this._expiry;
  }

  @actionWrite set expiry(typed: string) {
    this._expiry = formatExpiry(typed);
    this.paymentToken = null;
  }

  get cvv() {
    return this._cvv;
  }

  @actionWrite set cvv(typed: string) {
    this._cvv = digitsOf(typed);
    this.paymentToken = null;
  }

  @computed get billingAddress(): BillingAddress {
    const { addressLine1: address1, addressLine2: address2, city, state, country } = this;
    return { address1, address2, city, state, country, postalCode: this.zipCode };
  }

  @actionWrite set billingAddress(address: BillingAddress | undefined) {
    this.addressLine1 = address?.address1 ?? "";
    this.addressLine2 = address?.address2 ?? "";
    this.city = address?.city ?? "";
    this.state = address?.state ?? "";
    this.country = address?.country ?? "";
    this.zipCode = address?.postalCode ?? "";
  }

  @computed get name() {
    return extractFromFullName(this.firstAndLastName);
  }

  get firstName() {
    return this.name.first;
  }

  get lastName() {
    return this.name.last;
  }

  @computed get numberValidationInfo() {
    return { card: { type: cardNumbersOf(this._cNumber).type } };
  }

  get cardType() {
    return this.isEditingCreditCard ? this.savedCardType : this.numberValidationInfo.card.type;
  }

  /** The maximum length of the number, hyphens included. */
  get maxLength() {
    const { digits, hyphens } = cardNumbersOf(this._cNumber);
    return digits + hyphens.length;
  }

  get cardCVVLabel() {
    return getCardTypeInfo(this.cardType)?.code.name ?? "CVV";
  }

  get cardCVVLength() {
    return getCardTypeInfo(this.cardType)?.code.size ?? 3;
  }

  @computed get card() {
    const [expMonth = "", expYear = ""] = this._expiry.split("/");
    const cardNumber = digitsOf(this._cNumber);
    return { cardNumber, expMonth, expYear, nameOnCard: this.firstAndLastName };
  }

  get cardAccount() {
    return { card: this.card };
  }

  @computed get cardAccountRSA() {
    return gatewayAccount(this);
  }

  get isCardNumberValid() {
    return isCardNumber(this._cNumber);
  }

  get isCardExpiryValid() {
    return isExpiryValid(this._expiry);
  }

  get isCardCVVValid() {
    return this._cvv.length === this.cardCVVLength;
  }

  /** Without a field for the country, the zip code may be of any of the `COUNTRIES`. */
  get checkIfZipValid() {
    const countries = this.fullAVSEnabled ? [this.country] : COUNTRIES.map(({ code }) => code);
    return countries.some((country) => isZipValid(this.zipCode, country));
  }

  get isAddressLine1Valid() {
    return isAddressValid(this.addressLine1);
  }

  get isCityValid() {
    return isCityValid(this.city);
  }

  @computed get errors() {
    return cardErrors(this);
  }

  @computed get isValid() {
    return !hasErrors(this.errors);
  }

  @computed get isCreditCardFormDetailsEmpty() {
    return textFields.every((name) => this[name] === "");
  }

  /** True if there is no payment token. Read it only after asking the gateway for one. */
  get isCCError() {
    return this.paymentToken === null;
  }

  @action setErrorsYPosition(field: CardField, position: number) {
    this.errorsYPosition[field] = position;
  }

  @action setIsEditingCreditCard() {
    this.isEditingCreditCard = true;
  }

  setPaymentTokenToNull() {
    this.paymentToken = null;
  }

  resetCreditCardFormFlow() {
    this.creditCardFormFlow = null;
  }

  registerOnCCNameChangeHandler(handler: NameHandler) {
    this.onNameChange = handler;
  }

  onUpdateCCName() {
    this.onNameChange?.(this.firstName, this.lastName.trim());
  }

  /** Clears the form, but it still asks for the whole address if it did before. */
  @action resetCreditCardModel() {
    for (const name of textFields) this[name] = "";
    this.saveCreditCard = false;
    this.agreeDisclaimer = false;
    this.isDefault = false;
    this.isEditingCreditCard = false;
    this.savedCardPaymentToken = "";
    this.savedCardType = "";
    this.creditCardFormFlow = null;
    this.paymentToken = null;
  }
}
