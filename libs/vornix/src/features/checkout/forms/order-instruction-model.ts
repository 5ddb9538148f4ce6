import { action, computed, observable, observableRef } from "mobx";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { actionWrite } from "vornix/core/action-write";
import { fieldErrors, hasErrors } from "vornix/core/forms/field-errors";
import {
  persisted,
  persistedFieldsOf,
  persistedUnderscored,
} from "vornix/core/persistence/persisted";
import type { PlatformUtil } from "vornix/core/platform-util";
import { toBoolean, toInteger } from "vornix/foundation/conversions";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import {
  dropOffText,
  getMinMaxQuotes,
  getQuoteDropOffETAPrePostThreshold,
} from "vornix/foundation/ordering/delivery-window";
import { PlatformType } from "vornix/foundation/platform-type";
import { boolean, number, object } from "yup";
import { ComplimentaryItems } from "./complimentary-items";
import { reportMissingDetails } from "./missing-details";
import { onlyWhile } from "./only-while";
import type { OrderInstructionModelInterface } from "./order-instruction-model-interface";

const count = () =>
  number().typeError("Please specify a number").required("Please specify a number");

const rules = () =>
  object({
    includeSilverware: onlyWhile(
      "isSilverwareAsked",
      boolean().required("Please select an option"),
    ),
    quantity: onlyWhile("isQuantityVisible", count()),
    noOfGuest: onlyWhile("isNoOfGuestsEnabled", count()),
  });

/**
 * The guest's instructions for the restaurant and the driver, such as free items and where to leave
 * a delivery. Also estimates when a delivery arrives.
 */
export class OrderInstructionModel
  extends ComplimentaryItems
  implements OrderInstructionModelInterface
{
  /** The id of the order that the instructions are for. */
  @persistedUnderscored @observable accessor orderId: string | null | undefined;
  @persisted @observable accessor _specialInstructions = "";
  @persistedUnderscored @observable accessor showSpecialInstructions = false;

  @persistedUnderscored @observable accessor driverInstructions = "";
  /** If false, the driver leaves the order at the door. */
  @persistedUnderscored @observable accessor meetAtDoor = true;
  /** Whether the order includes a bag, for a fee. Null if unknown. */
  @persistedUnderscored @observable accessor isBagFeeSelected: boolean | null = null;

  /** The occasions to choose from for a catering delivery. */
  @observableRef accessor occasionInfo: { deliveryOccasionType: string }[] | undefined;
  @persistedUnderscored @observable accessor occasionSelected: string | undefined;

  @observableRef accessor togoDeliveryQuote: DeliveryQuote | null | undefined;
  @observable accessor deliveryDropOffDateTime: string | number | null | undefined;
  @observableRef accessor order: CommerceOrder | null | undefined;

  @observable accessor showError = false;
  @observable accessor errorsYPosition: Record<string, number> = {};
  /** The element to scroll to on a web page. */
  componentRef: unknown;

  constructor(readonly platformUtil: PlatformUtil) {
    super();
  }

  /** Clears the extras of a catering order that has become another type of order. */
  @action setCheckoutAttributes(attributes?: CheckoutAttributes | null) {
    this._checkoutAttributes = attributes;
    this.isBagFeeSelected = attributes?.carryoutBagDetails?.cartHasBag ?? null;
    if (this.showAllItems) return;
    const extras = { plates: false, heatingkit: false, bowls: false, cups: false, ice: false };
    Object.assign(this, extras);
  }

  @action setTogoDeliveryQuote(quote?: DeliveryQuote | null) {
    this.togoDeliveryQuote = quote;
    this.deliveryDropOffDateTime = quote?.dropOffEta;
  }

  @action setDeliveryDropOffDateTime(time?: string | number | null) {
    this.deliveryDropOffDateTime = time;
  }

  @action setCartOrder(order?: CommerceOrder | null) {
    this.order = order;
  }

  @action setShowError(isShown: boolean) {
    this.showError = isShown;
  }

  @action setErrorsYPosition(key: string, position: number) {
    this.errorsYPosition[key] = position;
  }

  // Instructions and bag

  /** Clears everything that was chosen for the last order, except silverware and bread. */
  @action clearInstructions() {
    const { includeSilverware, isBreadIncluded, platformUtil } = this;
    const initial = new OrderInstructionModel(platformUtil);
    for (const [field] of persistedFieldsOf(this)) {
      Reflect.set(this, field, Reflect.get(initial, field));
    }
    Object.assign(this, { includeSilverware, isBreadIncluded });
    this.showSpecialInstructions = platformUtil.PLATFORM_TYPE !== PlatformType.APP;
  }

  get displaySpecialInstructions() {
    return Boolean(this._appAttributes?.orderDescEnabled);
  }

  /**
   * Empty while the instructions are turned off. The typed text returns when they are turned on.
   */
  get specialInstructions() {
    return this.showSpecialInstructions ? this._specialInstructions : "";
  }

  @actionWrite set specialInstructions(text: string) {
    this._specialInstructions = text;
  }

  get special_instruction_maxlength(): number {
    switch (this.orderTypeValue) {
      case ORDER_TYPES.CATERING_DELIVERY:
        return toInteger(this.configs?.delivery_checkout_special_instruction_maxlength) || 256;
      case ORDER_TYPES.CATERING_PICKUP:
        return toInteger(this.configs?.catering_checkout_special_instruction_maxlength) || 256;
      default:
        return toInteger(this.configs?.togo_checkout_special_instruction_maxlength) || 50;
    }
  }

  get isTogoBagFeeEnabled() {
    return Boolean(this._checkoutAttributes?.carryoutBagDetails?.isEnabled);
  }

  // The delivery

  get meetAtDoorLabel() {
    return this.meetAtDoor ? "Meet at my door" : "Leave at my door";
  }

  get extDeliveryScheduledEnabled() {
    return toBoolean(this.configs?.extDeliveryScheduledEnabled, false);
  }

  /** For example "30-45 mins", or "Mar 7 at 6:05 PM" for a delivery at a chosen time. */
  get timeEstimate(): string | null {
    const quote = this.togoDeliveryQuote;
    if (!quote) return null;
    if (this.order?.shippingGroup?.scheduledSelected) {
      const dropOff = this.deliveryDropOffDateTime;
      return dropOff ? dropOffText(dropOff, this._sessionDetails?.restaurantDetails) : null;
    }
    const { quoteDropOffETAPreThreshold: pre, quoteDropOffETAPostThreshold: post } =
      this.configs ?? {};
    const { minTime, maxTime } = getMinMaxQuotes(quote, {
      dropOffETAPreThreshold: getQuoteDropOffETAPrePostThreshold(pre, "PRE"),
      dropOffETAPostThreshold: getQuoteDropOffETAPrePostThreshold(post, "POST"),
    });
    return `${minTime}-${maxTime} mins`;
  }

  // Validity

  @computed get errors() {
    return fieldErrors(rules, this);
  }

  @computed get isValid() {
    return !hasErrors(this.errors);
  }

  handleInvalidModel(isMobile = false) {
    void this.platformUtil.scrollToElement(this.componentRef, isMobile ? 30 : 0);
    const intent = "Error modal for missing order instruction items";
    reportMissingDetails(this.platformUtil, intent, "OrderInfo-Error-Modal");
  }
}
