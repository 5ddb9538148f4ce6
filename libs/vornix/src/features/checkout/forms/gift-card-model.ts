import { action, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { actionWrite } from "vornix/core/action-write";
import { DEFAULT_MAX_CC_NUMBER_LENGTH } from "vornix/foundation/card-form";
import { InputAction } from "vornix/foundation/input-action";
import { insertDelimiters } from "vornix/foundation/insert-delimiters";
import type { GiftCardModelInterface } from "./gift-card-model-interface";

const hyphens = [4, 8, 12];
const withoutHyphens = (number: string) => number.replaceAll("-", "");

/** The form for entering a gift card, and the state of the list of saved gift cards. */
export class GiftCardModel implements GiftCardModelInterface {
  @observable accessor _gcNumber = "";
  @observable accessor _giftCardPin = "";
  @observable accessor isCaptchaValid = false;
  @observable accessor captchaToken: string | null = null;
  /** In dollars. Null until the balance has loaded. */
  @observable accessor gcBalance: number | null = null;
  @observable accessor saveGiftCardToProfile = false;
  /** The id that the card gets when it is saved in the account. */
  @observable accessor giftCardID: string | null = null;

  /** Three errors: shown under the number, under the PIN, and above both fields. */
  @observable accessor errorMessage = "";
  @observable accessor giftCardPinErrorMessage = "";
  @observable accessor giftCardNumberAndPinErrorMessage = "";

  /** The saved card that `deleteGiftCard()` deletes. Ask the guest first. */
  @observableRef accessor giftCardToDelete: { id?: string } | null = null;
  /** The index of the opened saved card. */
  @observable accessor cardIndexToLoadDetails: number | null = null;
  @observable accessor isRefreshingBalance = false;

  /** The length of a complete number with its hyphens. */
  readonly maxLength = DEFAULT_MAX_CC_NUMBER_LENGTH + hyphens.length;

  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  get gcNumber(): string {
    return this._gcNumber;
  }

  /**
   * Adds hyphens between groups of four digits. Ignores input with characters other than digits and
   * hyphens.
   */
  @actionWrite set gcNumber(value: string | null) {
    const typed = value ?? "";
    const isDeleting = typed.length < this._gcNumber.length;
    const direction = isDeleting ? InputAction.DELETE : InputAction.ADD;
    const number = insertDelimiters(typed, hyphens, "-", direction);
    if (!typed || /^\d+$/.test(withoutHyphens(number))) this._gcNumber = number;
  }

  get rawGCNumber() {
    return withoutHyphens(this._gcNumber);
  }

  get isGCNumberValid() {
    return this._gcNumber.length === this.maxLength;
  }

  get giftCardPin() {
    return this._giftCardPin;
  }

  @actionWrite set giftCardPin(typed: string) {
    if (/^\d*$/.test(typed)) this._giftCardPin = typed;
  }

  get giftCardPinMaxLength() {
    return Number(this._appAttributes?.configs.giftCardPinMaxLength) || 4;
  }

  /** An empty PIN is valid, too. */
  get isGiftCardPinValid() {
    const { length } = this._giftCardPin;
    return length === 0 || length === this.giftCardPinMaxLength;
  }

  get isValid() {
    return this.isCaptchaValid && (this.gcBalance ?? 0) > 0;
  }

  @action reset() {
    this._gcNumber = "";
    this._giftCardPin = "";
    this.isCaptchaValid = false;
    this.captchaToken = null;
    this.gcBalance = null;
    this.saveGiftCardToProfile = false;
    this.errorMessage = "";
    this.giftCardPinErrorMessage = "";
    this.giftCardNumberAndPinErrorMessage = "";
    this.giftCardToDelete = null;
    this.cardIndexToLoadDetails = null;
    this.isRefreshingBalance = false;
  }
}
