import { action, computed, observable, observableRef } from "mobx";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { actionWrite } from "vornix/core/action-write";
import { type FieldErrors, fieldErrors, hasErrors } from "vornix/core/forms/field-errors";
import { KVFormBaseModel } from "vornix/core/forms/kv-form-base-model";
import { showField } from "vornix/core/forms/show-field";
import { lookUpRules } from "./look-up-rules";
import {
  creditCardProviders,
  digitsHints,
  PAYMENT_OPTIONS_LABEL,
  type PaymentOption,
  paymentOptions,
} from "./payment-options";

type Text = string | null | undefined;

/** The form for looking up a receipt. */
export class LookUpForm extends KVFormBaseModel {
  @observableRef accessor dateOfOrder: Date | null | undefined;
  @observable accessor _orderAmount: Text = "";
  @observableRef accessor cardType: (typeof creditCardProviders)[number] | undefined;
  @observable accessor _lastFourDigits: Text = "";
  @observableRef accessor paymentMethod: PaymentOption | null | undefined;
  @observableRef accessor location: RestaurantRecord | null | undefined;
  @observable accessor emailAddressToSendReceipt = "";
  /** Counts the presses on SUBMIT. The form shows its errors after the first press. */
  @observable accessor _submitCount = 0;

  readonly paymentOptions_KVDropdownList = paymentOptions;
  readonly creditCardProviders_KVDropdownList = creditCardProviders;

  get orderAmount() {
    return this._orderAmount;
  }
  /** Accepts only amounts in dollars, such as "50.65". */
  @actionWrite set orderAmount(typed: Text) {
    if (!typed || /^\d+(\.\d{0,2})?$/.test(typed)) this._orderAmount = typed;
  }

  get lastFourDigits() {
    return this._lastFourDigits;
  }
  @actionWrite set lastFourDigits(typed: Text) {
    if (!typed || /^\d+$/.test(typed)) this._lastFourDigits = typed;
  }

  @action reset() {
    this.dateOfOrder = undefined;
    this.orderAmount = "";
    this.cardType = undefined;
    this.lastFourDigits = "";
    this.paymentMethod = undefined;
    this.location = undefined;
    this.emailAddressToSendReceipt = "";
    this._submitCount = 0;
  }
  @action incrementSubmitCount() {
    this._submitCount += 1;
  }

  @computed private get faults(): FieldErrors {
    return fieldErrors(lookUpRules, this);
  }
  get isValid() {
    return !hasErrors(this.faults);
  }
  get errors(): FieldErrors {
    return this._submitCount ? this.faults : {};
  }
  handleInvalidForm() {
    showField(this, Object.keys(this.errors)[0]);
  }

  get isPaymentMethodCreditCard() {
    return this.paymentMethod?.label === PAYMENT_OPTIONS_LABEL.CREDIT_CARD;
  }
  /**
   * Explains where to find the last digits of a wallet's card. Undefined for other payment methods.
   */
  get infoIconTooltipData() {
    const hints: Partial<Record<string, (typeof digitsHints)["Apple Pay"]>> = digitsHints;
    return hints[this.paymentMethod?.label ?? ""];
  }
  get showInfoToolTip() {
    const { defaultValue, i18Key } = this.infoIconTooltipData?.body ?? {};
    return Boolean(defaultValue || i18Key);
  }
}
