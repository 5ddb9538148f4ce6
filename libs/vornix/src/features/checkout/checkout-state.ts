import { computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { UserProfile } from "vornix/api/types/user-types";
import { AgeConfirmModel } from "vornix/core/account/age-confirm-model";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base } from "vornix/core/base";
import type { OrderChanges } from "vornix/core/common/order-changes";
import type { Messages } from "vornix/core/messages/messages";
import type { Root } from "vornix/core/root";
import { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import { UnavailableItemsModel } from "vornix/features/cart/items/unavailable-items-model";
import { TimeModel } from "vornix/features/cart/times/time-model";
import type { QuotedRestaurant } from "vornix/features/delivery/quoted-restaurant";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { PlatformType } from "vornix/foundation/platform-type";
import { ContactInfoModel } from "./forms/contact-info-model";
import { LocationModel } from "./forms/location-model";
import { OrderInstructionModel } from "./forms/order-instruction-model";
import { PickupInfoModel } from "./forms/pickup-info-model";
import { PickupMethodModel } from "./forms/pickup-method-model";
import type { Payment } from "./payment/payment";
import { OrderGate } from "./submission/order-gate";

/** The checkout's state, such as its order and its forms. */
export class CheckoutState extends Base {
  readonly analyticsModel: AnalyticsModel;
  @observableRef accessor payment: Payment;

  // Forms

  readonly orderInstructionModel: OrderInstructionModel;
  readonly pickupInfoModel: PickupInfoModel;
  readonly pickupMethodModel = new PickupMethodModel();
  readonly contactInfoModel: ContactInfoModel;
  readonly locationModel = new LocationModel();
  readonly breadSticksModel = new BreadSticksModel();
  readonly ageConfirmModel = new AgeConfirmModel();
  readonly timeModel: TimeModel;
  readonly unavailableItemsModel: UnavailableItemsModel;

  /** The profile that last filled in the contact form. */
  knownProfile: UserProfile | null = null;

  // The order

  @observableRef accessor cartOrder: CommerceOrder | null = null;
  /** The restaurant's number when the order was last updated. */
  restaurantNumber: string | number | undefined;
  /** The restaurant that the delivery's first quote was for, if this device has requested it. */
  quotedRestaurant: QuotedRestaurant | null = null;
  @observableRef accessor appAttributes: AppAttributes | null | undefined;
  /** The services' settings for this order, such as its payment methods. */
  @observableRef accessor checkoutAttributes: CheckoutAttributes | null = null;
  @observable accessor formState = {
    /** How many times the validation has failed. */
    submitCount: 0,
    /** Whether the delivery partner's quote still counts as valid. */
    _isQuoteValid: true,
    /** Whether a renewed quote is sent with the order. */
    _isQuoteUpdated: false,
  };

  // Guards for requests

  readonly starts = new LatestRequest();
  readonly restaurantLoads = new LatestRequest();
  readonly walletChecks = new LatestRequest();
  readonly timeLoads = new LatestRequest();
  readonly quotes = new LatestRequest();
  readonly orderChanges: OrderChanges;
  readonly orderGate = new OrderGate();

  constructor(readonly rootStore: Root) {
    super();
    const { common, platformUtil, user, menuList } = rootStore;
    this.orderChanges = common.orderChanges;
    this.analyticsModel = user.analyticsModel;
    // The root store creates the payment store before the checkout.
    this.payment = rootStore.orderPayment as Payment;
    this.orderInstructionModel = new OrderInstructionModel(platformUtil);
    this.pickupInfoModel = new PickupInfoModel(platformUtil);
    this.contactInfoModel = new ContactInfoModel(platformUtil);
    this.timeModel = menuList?.timeModel ?? new TimeModel(platformUtil);
    this.unavailableItemsModel =
      menuList?.unavailableItemsModel ?? new UnavailableItemsModel(platformUtil);
  }

  /** A getter, because a reload of the app replaces the root store's messages. */
  get appMessages(): Messages {
    return this.rootStore.appMessages;
  }

  /** True once the root store has dropped this store, as after a reload of the app. */
  get isReplaced() {
    const current: object | null = this.rootStore.checkout;
    return current !== this;
  }

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }

  /** Whether the checkout page is using the payment store. */
  get isPageOpen() {
    return this.payment.flow === PaymentFlow.CHECKOUT;
  }

  /** True if a delivery partner brings the order. */
  get isToGoDelivery() {
    return this.cartOrder?.orderType === ORDER_TYPES.TOGO_DELIVERY;
  }

  /** The number of minutes after which the order's check expires. */
  @computed get checkExpirationThreshold() {
    return Number(this.appAttributes?.configs?.checkExpirationThreshold || 15);
  }
}
