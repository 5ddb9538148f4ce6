import { computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import type { Root } from "vornix/core/root";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { PlatformType } from "vornix/foundation/platform-type";
import { BreadSticksModel } from "../cart/items/bread-sticks-model";
import { EmailReceiptModel } from "../checkout/forms/email-receipt-model";
import { Payment } from "../checkout/payment/payment";
import { phoneOfType } from "../restaurants/phone-of-type";
import { CheckModel } from "./check/check-model";
import { Route } from "./route";

/** What the services say of Mobile Pay at the beginning. */
export interface MobilePayAttributes {
  /** By it the payment is known at the gateway. */
  paymentCorrelationId?: string;
  savedGiftCardMaxLimit?: number;
  /** The script that knows a browser again. */
  dfpJSURL?: string;
}

/** What is known of the check that a guest pays at the table, and what the screen shows. */
export class MobilePayState extends Base {
  readonly appMessages: Messages;
  readonly analyticsModel: AnalyticsModel;
  /** Each visit has a new one. */
  @observableRef accessor payment: Payment;

  readonly checkModel = new CheckModel();
  readonly emailReceiptModel: EmailReceiptModel;
  readonly breadSticksModel = new BreadSticksModel();

  @observable accessor route: Route = Route.CODE;
  @observable accessor formState = {
    /** How often the guest has tried to pay in vain; from then on fields show their errors. */
    submitCount: 0,
    apiFiredCount: 0,
    isFailed: false,
    isSubmitting: false,
    isSuccess: false,
  };
  /** The check takes a coupon. */
  @observable accessor couponCodeWidgetEnabled = true;
  /** The guest has been on the payment page. */
  @observable accessor shownInitialCheckForMPAY = false;
  @observable accessor showExitMobilePayDialogue = false;

  @observableRef accessor appAttributes: AppAttributes | null | undefined;
  @observableRef accessor mobilePayAppAttributes: MobilePayAttributes | undefined;
  /** Of the check. */
  @observableRef accessor restaurantDetails: RestaurantDetails | undefined;

  /** Something has failed in this visit, which analytics hears when the check is paid. */
  receivedError = false;
  /** What the check really is should be looked up before the guest pays again. */
  isCheckInDoubt = false;
  /** Another screen lies over that of the check. */
  @observable accessor isCovered = false;
  /** Of the order whose link has brought the check. */
  shortToken: string | null | undefined;

  // What keeps a check's answers in their order, and a check from being paid twice

  /** Whatever replaces the check: its look-ups, coupons and payments. */
  readonly checkAnswers = new LatestRequest();
  readonly walletQuestions = new LatestRequest();
  readonly restaurantLoads = new LatestRequest();
  /** Resolves when the service has answered the payment that is on its way. */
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

  /** The brand lets its guests pay on this platform. */
  get isOffered() {
    const { isAppMobilePayEnabled, isWebMobilePayEnabled } =
      this.rootStore.common.appAttributes ?? {};
    return Boolean(this.isApp ? isAppMobilePayEnabled : isWebMobilePayEnabled);
  }

  /** The guest has typed or scanned the code of a printed check. */
  get isPrintedCheck() {
    return this.payment.flow === PaymentFlow.MPAY_CLQ;
  }

  /** The guest is paying a check, and no other screen covers it. */
  get isInFront() {
    return this.payment.isMobilePayFlowActive && !this.isCovered;
  }

  /** To load the check anew now would set back the tip and the way to pay that the guest has chosen. */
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
