import { computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import type { Root } from "vornix/core/root";
import { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import { EmailReceiptModel } from "vornix/features/checkout/forms/email-receipt-model";
import { Payment } from "vornix/features/checkout/payment/payment";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { PlatformType } from "vornix/foundation/platform-type";
import { CheckModel } from "./check/check-model";
import { Route } from "./route";

/** The service's settings for Mobile Pay. */
export interface MobilePayAttributes {
  /** Sent with the payment, as its `correlationId`. */
  paymentCorrelationId?: string;
  savedGiftCardMaxLimit?: number;
  /** The address of the script that fingerprints the browser, against fraud. */
  dfpJSURL?: string;
}

/** The state of Mobile Pay: the check, its payment, and what the screen shows. */
export class MobilePayState extends Base {
  readonly appMessages: Messages;
  readonly analyticsModel: AnalyticsModel;
  /** Replaced when the guest leaves Mobile Pay. */
  @observableRef accessor payment: Payment;

  readonly checkModel = new CheckModel();
  readonly emailReceiptModel: EmailReceiptModel;
  readonly breadSticksModel = new BreadSticksModel();

  @observable accessor route: Route = Route.CODE;
  @observable accessor formState = {
    /** How many times the validation has failed. */
    submitCount: 0,
    apiFiredCount: 0,
    isFailed: false,
    isSubmitting: false,
    isSuccess: false,
  };
  /** Whether the check has a coupon or accepts one. */
  @observable accessor couponCodeWidgetEnabled = true;
  /** Whether the guest has opened the check's payment page. */
  @observable accessor shownInitialCheckForMPAY = false;
  @observable accessor showExitMobilePayDialogue = false;

  @observableRef accessor appAttributes: AppAttributes | null | undefined;
  @observableRef accessor mobilePayAppAttributes: MobilePayAttributes | undefined;
  @observableRef accessor restaurantDetails: RestaurantDetails | undefined;

  /** Whether an error has been reported since `forgetCheck()`. */
  receivedError = false;
  /** Whether the check must be loaded again before the guest can pay. */
  isCheckInDoubt = false;
  /** Whether another screen covers Mobile Pay. */
  @observable accessor isCovered = false;
  /** The token in the link of an order. */
  shortToken: string | null | undefined;

  // Guards against late responses and double payments

  /** The requests that replace the check: look-ups, coupons and payments. */
  readonly checkRequests = new LatestRequest();
  readonly walletChecks = new LatestRequest();
  readonly restaurantLoads = new LatestRequest();
  /** Resolves when the payment in progress has its outcome. */
  sending = Promise.resolve();

  constructor(readonly rootStore: Root) {
    super();
    const { platformUtil, appMessages, user } = rootStore;
    this.appMessages = appMessages;
    this.analyticsModel = user.analyticsModel;
    this.payment = new Payment(rootStore);
    this.emailReceiptModel = new EmailReceiptModel(platformUtil);
  }

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }

  /** Whether the brand offers Mobile Pay on this platform. */
  get isOffered() {
    const { isAppMobilePayEnabled, isWebMobilePayEnabled } =
      this.rootStore.common.appAttributes ?? {};
    return Boolean(this.isApp ? isAppMobilePayEnabled : isWebMobilePayEnabled);
  }

  /** `MPAY_CLQ` is the flow for the codes of printed checks. */
  get isPrintedCheck() {
    return this.payment.flow === PaymentFlow.MPAY_CLQ;
  }

  /** Whether Mobile Pay is open and no other screen covers it. */
  get isInFront() {
    return this.payment.isMobilePayFlowActive && !this.isCovered;
  }

  /**
   * True while a payment is in progress. Don't load the check again then: that would reset the tip
   * and the payment method.
   */
  get isBeingPaid() {
    return this.payment.isSheetOpen || this.formState.isSubmitting;
  }

  @computed get isValid(): boolean {
    const { payment, emailReceiptModel } = this;
    return payment.isValid && emailReceiptModel.isValid && payment.gratuityModel.isValid;
  }

  @computed get canLoadCheck(): boolean {
    const { common, user } = this.rootStore;
    return this.checkModel.isValid && (!common.mobilePayLoginEnforced || user.isMobilePayAvailable);
  }

  @computed get restaurantPhoneNumber() {
    const phones = this.restaurantDetails?.contactDetail?.phoneDetail;
    return formatPhoneNumber(phoneOfType(phones, "Primary")?.phoneNumber);
  }
}
