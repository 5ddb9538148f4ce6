import { action, computed, observableRef } from "mobx";
import moment from "moment";
import type { CheckLine, ReceiptResponse } from "vornix/api/types/check-types";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { inDollars } from "./in-dollars";
import { LookUpForm } from "./look-up-form";
import { receiptLines } from "./receipt-lines";
import { receiptPayment, tipOf } from "./receipt-payments";
import type { ReceiptPortalModelInterface } from "./receipt-portal-model-interface";

/** Returns an empty text for zero, so that the receipt has no line for it. */
const unlessZero = (amount: number) => (amount ? inDollars(amount) : "");

/** The look-up form and its receipt. */
export class ReceiptPortalModel extends LookUpForm implements ReceiptPortalModelInterface {
  @observableRef accessor _receiptData: ReceiptResponse | null | undefined;
  /** The receipt's restaurant. The form may already have another one for the next look-up. */
  receiptRestaurant: RestaurantRecord | null | undefined;

  get receiptData() {
    return this._receiptData;
  }
  @action setReceiptData(response: ReceiptResponse | null | undefined, restaurant = this.location) {
    this._receiptData = response;
    this.receiptRestaurant = restaurant;
  }
  @action override reset() {
    super.reset();
    this._receiptData = undefined;
  }

  /** Undefined if the response has no receipt, or an empty one. */
  private get receipt() {
    const { receipt } = this._receiptData ?? {};
    return receipt && Object.keys(receipt).length ? receipt : undefined;
  }
  /** True if there is a receipt with an amount. */
  get hasReceipt() {
    return Boolean(this.receipt?.amount);
  }

  @computed get receiptDetails() {
    const { receipt } = this;
    if (!receipt) return {};
    // Keeps the restaurant's time zone.
    const paidAt = receipt.createDate ? moment.parseZone(receipt.createDate) : undefined;
    return {
      managingPartnerName: receipt.managingPartnerName,
      serverName: receipt.employee?.name?.nickName,
      receiptRestaurantNumber: receipt.locationID?.number,
      receiptNumber: receipt.checkNumber,
      receiptCreationDate: paidAt?.format("MM/DD/YYYY"),
      receiptCreationTime: paidAt?.format("h:mm A"),
      receiptItems: receiptLines(receipt.orderItems?.orderItem?.[0]?.orderLineItems?.orderLineItem),
    };
  }
  /**
   * Returns one line for the receipt, or only an undefined price if the line isn't meant for
   * guests.
   */
  processCheckDetailItems(line: CheckLine) {
    return receiptLines([line])[0] ?? { itemPrice: undefined };
  }
  get orderType() {
    return this.receipt?.orderClassification;
  }

  @computed get paymentItems() {
    return this.payments.map(receiptPayment);
  }
  private get payments() {
    return this.receipt?.paymentItems?.paymentItem ?? [];
  }

  private get tips() {
    return this.payments.reduce((sum, payment) => sum + tipOf(payment), 0);
  }
  get subTotal() {
    return inDollars(this.receipt?.subTotal?.value);
  }
  get taxAmount() {
    return inDollars(this.receipt?.taxAmount?.value);
  }
  get deliveryFee() {
    return unlessZero(this.receipt?.deliveryFee?.value ?? 0);
  }
  get discountAmount() {
    const discount = unlessZero(this.receipt?.totalAdjustmentAmount?.value ?? 0);
    return discount && `-${discount}`;
  }
  get tipAmount() {
    return unlessZero(this.tips);
  }
  get totalAmount() {
    return inDollars((this.receipt?.amount?.value ?? 0) + this.tips);
  }
  /**
   * The total as calculated from subtotal, tax, tip and discount. A receipt opens only if this
   * equals `totalAmount`.
   */
  get totalValidation() {
    const { subTotal, taxAmount, tipAmount, discountAmount } = this;
    const discount = discountAmount?.replace("-", "");
    return inDollars(
      Number(subTotal ?? 0) + Number(taxAmount ?? 0) + Number(tipAmount) - Number(discount),
    );
  }
}
