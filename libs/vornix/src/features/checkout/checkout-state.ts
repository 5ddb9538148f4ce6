import { computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { UserProfile } from "vornix/api/types/user-types";
import { AgeConfirmModel } from "vornix/core/account/age-confirm-model";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import type { Root } from "vornix/core/root";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { OneAfterAnother } from "vornix/foundation/guards/one-after-another";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { PlatformType } from "vornix/foundation/platform-type";
import { BreadSticksModel } from "../cart/items/bread-sticks-model";
import { UnavailableItemsModel } from "../cart/items/unavailable-items-model";
import { TimeModel } from "../cart/times/time-model";
import { ContactInfoModel } from "./forms/contact-info-model";
import { LocationModel } from "./forms/location-model";
import { OrderInstructionModel } from "./forms/order-instruction-model";
import { PickupInfoModel } from "./forms/pickup-info-model";
import { PickupMethodModel } from "./forms/pickup-method-model";
import type { Payment } from "./payment/payment";
import { OrderGate } from "./submission/order-gate";

/** What the checkout holds: the order as the services know it, and the forms of the page. */
export class CheckoutState extends Base {
  readonly analyticsModel: AnalyticsModel;
  @observableRef accessor payment: Payment;

  // The forms. Times and unavailable items are the menu's own, so that both show the same.

  readonly orderInstructionModel: OrderInstructionModel;
  readonly pickupInfoModel: PickupInfoModel;
  readonly pickupMethodModel = new PickupMethodModel();
  readonly contactInfoModel: ContactInfoModel;
  readonly locationModel = new LocationModel();
  readonly breadSticksModel = new BreadSticksModel();
  readonly ageConfirmModel = new AgeConfirmModel();
  readonly timeModel: TimeModel;
  readonly unavailableItemsModel: UnavailableItemsModel;

  /** The account that has filled in the contact. */
  knownProfile: UserProfile | null = null;

  // The order

  @observableRef accessor cartOrder: CommerceOrder | null = null;
  /** Of the restaurant that the page names for it. */
  restaurantNumber: string | number | undefined;
  /** Where its delivery goes. */
  deliveryAddress: string | undefined;
  @observableRef accessor appAttributes: AppAttributes | null | undefined;
  /** What the services allow for this order. */
  @observableRef accessor checkoutAttributes: CheckoutAttributes | null = null;
  @observable accessor formState = {
    /** How often the guest has tried to go on in vain; from then on fields show their errors. */
    submitCount: 0,
    /** The partner's offer for a to-go delivery still holds. */
    _isQuoteValid: true,
    /** It was asked for anew in this checkout. */
    _isQuoteUpdated: false,
  };

  // What keeps answers in their order, and an order from going out twice

  readonly starts = new LatestRequest();
  readonly restaurantLoads = new LatestRequest();
  readonly walletQuestions = new LatestRequest();
  readonly timeLoads = new LatestRequest();
  readonly quotes = new LatestRequest();
  readonly orderChanges = new OneAfterAnother();
  readonly orderGate = new OrderGate();

  constructor(readonly rootStore: Root) {
    super();
    const { platformUtil, user, menuList } = rootStore;
    this.analyticsModel = user.analyticsModel;
    // The root store makes it before the checkout.
    this.payment = rootStore.orderPayment as Payment;
    this.orderInstructionModel = new OrderInstructionModel(platformUtil);
    this.pickupInfoModel = new PickupInfoModel(platformUtil);
    this.contactInfoModel = new ContactInfoModel(platformUtil);
    this.timeModel = menuList?.timeModel ?? new TimeModel(platformUtil);
    this.unavailableItemsModel =
      menuList?.unavailableItemsModel ?? new UnavailableItemsModel(platformUtil);
  }

  /** Those that the app draws now: it may start anew while an order is on its way. */
  get appMessages(): Messages {
    return this.rootStore.appMessages;
  }

  /** After a reload of the app, no page shows this checkout any more. */
  get isReplaced() {
    const current: object | null = this.rootStore.checkout;
    return current !== this;
  }

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }

  /** Who signs in on the open page goes on with what they have entered. */
  get isPageOpen() {
    return this.payment.flow === PaymentFlow.CHECKOUT;
  }

  /** Our partner brings it from the restaurant to the guest's door. */
  get isToGoDelivery() {
    return this.cartOrder?.orderType === ORDER_TYPES.TOGO_DELIVERY;
  }

  /** Minutes that the guest has from the beginning of the checkout. */
  @computed get checkExpirationThreshold() {
    return Number(this.appAttributes?.configs?.checkExpirationThreshold || 15);
  }
}
