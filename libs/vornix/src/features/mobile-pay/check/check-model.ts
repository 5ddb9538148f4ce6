import { action, computed, observable, observableRef } from "mobx";
import moment from "moment";
import { type CheckLine, PaymentMethod, type TableCheck } from "vornix/api/types/check-types";
import { actionWrite } from "vornix/core/action-write";
import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";
import type { DialogueCode } from "vornix/foundation/dialogue-codes";
import { type CheckItem, checkItems } from "./check-items";
import type { CheckModelInterface } from "./check-model-interface";
import { type PreAppliedPayment, preAppliedPayments } from "./check-payments";
import { formatPayCode } from "./pay-code";

/** Why a check can't be opened. Shown by `Route.CALL_IN_FLOW_ERROR`. */
export interface CallInError {
  title: string;
  message: string;
  icon: string;
}

export interface CheckDetails {
  managingPartnerName?: string;
  serverName?: string;
  checkRestaurantNumber?: number;
  /** For example "05/01/2026". */
  checkCreationDate: string;
  /** For example "9:05 AM". */
  checkCreationTime: string;
  checkLevelDiscount?: number;
  checkItems: CheckItem[];
}

/** The check that a guest pays online: its pay code, its contents and its errors. */
export class CheckModel implements CheckModelInterface {
  @observable accessor _paymentCode = "";
  /** Shown below the field for the pay code. */
  @observable accessor errorMessage: string | null = "";
  /** The check with its order, from a response. */
  @observableRef accessor order: TableCheck | null | undefined;
  @observableRef accessor callInError: CallInError | null = null;
  @observable accessor showHowMobilePayWorksModal = false;
  /** The error code for dialogs and analytics. */
  @observable accessor dialogueCode: DialogueCode | null = null;

  // The pay code

  get paymentCode() {
    return this._paymentCode;
  }

  @actionWrite set paymentCode(typed: string) {
    this._paymentCode = formatPayCode(typed, this._paymentCode);
  }

  get isValid() {
    return this._paymentCode.length > 12 && !this.errorMessage;
  }

  // The check's ids

  get voskCheckId() {
    return this.order?.order?.orderIDs?.orderID?.[0]?.id ?? null;
  }
  get voskCheckNumber() {
    return this.order?.checkNumber ?? this.order?.order?.checkNumber;
  }
  get voskTableNumber() {
    return this.order?.tableNumber;
  }
  get mpTransactionID() {
    return this.order?.transactionId;
  }

  // The check's contents

  @computed get checkDetails(): Partial<CheckDetails> {
    const { order: check } = this;
    const order = check?.order;
    if (!order || !Object.keys(order).length) return {};
    const created = order.createDate ? moment(order.createDate as Date) : null;
    return {
      managingPartnerName: order.managingPartnerName,
      serverName: order.employee?.name?.nickName,
      checkRestaurantNumber: check.restNumber,
      checkCreationDate: created?.format("MM/DD/YYYY") ?? "",
      checkCreationTime: created?.format("h:mm A") ?? "",
      checkLevelDiscount: check.couponDiscount,
      checkItems: checkItems(order.orderItems?.orderItem?.[0]?.orderLineItems?.orderLineItem),
    };
  }

  /** Converts one line of the check. The price is null if guests don't see the line. */
  processCheckDetailItems(line: CheckLine): CheckItem | { itemPrice: null } {
    return checkItems([line])[0] ?? { itemPrice: null };
  }

  get subtotalOnPrintedCheck() {
    const subtotal = toCents(this.order?.order?.subTotal?.value);
    return toDollars(subtotal - toCents(this.order?.couponDiscount));
  }

  get containsPreAppliedCoupons() {
    return (this.order?.couponDiscount ?? 0) > 0;
  }

  // Payments on the check

  private get paymentItems() {
    return this.order?.order?.paymentItems?.paymentItem;
  }

  @computed get preAppliedPayments() {
    return preAppliedPayments(this.paymentItems);
  }

  private paymentsOf(type: PreAppliedPayment["type"]) {
    return this.preAppliedPayments.payments.filter((payment) => payment.type === type);
  }

  get preAppliedCreditCardPayments() {
    return this.paymentsOf("CREDIT_CARD");
  }
  get preAppliedGiftCardPayments() {
    return this.paymentsOf("GIFT_CARD");
  }
  get preAppliedGooglePayPayments() {
    return this.paymentsOf("GOOGLEPAY");
  }
  get preAppliedApplePayPayments() {
    return this.paymentsOf("APPLEPAY");
  }
  get preAppliedPayPalPayments() {
    return this.paymentsOf("PAYPAL");
  }
  get preAppliedOtherPayments() {
    return this.paymentsOf("OTHER");
  }

  // The result of the last payment

  get showPaymentErrors() {
    return Boolean(this.order?.paymentErrors?.length);
  }

  private paymentErrorsOf(method: string) {
    return (this.order?.paymentErrors ?? []).filter((error) => error.paymentMethod === method);
  }

  get creditCardPaymentErrors() {
    return this.paymentErrorsOf(PaymentMethod.CREDIT_CARD);
  }
  get giftCardPaymentErrors() {
    return this.paymentErrorsOf(PaymentMethod.GIFT_CARD);
  }

  get containsSessionExpiredPaymentError() {
    return (this.order?.paymentErrors ?? []).some(
      ({ reasonCode, reasonDescription }) =>
        reasonCode === "AUTH_FAILED" && reasonDescription === "CONSUMER_DETAILS_NOT_FOUND",
    );
  }

  /**
   * True if the check isn't fully paid, but its list of payment errors is empty. False once
   * `clearPaymentErrors()` has removed the list.
   */
  private get isLeftOpen() {
    const balance = this.order?.order?.balance?.value ?? 0;
    return balance > 0 && this.order?.paymentErrors?.length === 0;
  }

  get containsPartialPayment() {
    return this.isLeftOpen && Boolean(this.paymentItems?.length);
  }

  get generalPaymentFailure() {
    return this.isLeftOpen && !this.paymentItems?.length;
  }

  @action clearPaymentErrors() {
    if (!this.order) return;
    const { paymentErrors: _, ...check } = this.order;
    this.order = check;
  }

  @action resetValues() {
    this._paymentCode = "";
    this.errorMessage = "";
    this.order = null;
    this.dialogueCode = null;
  }
}
