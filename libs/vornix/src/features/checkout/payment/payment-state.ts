import { action, computed, observable, observableRef } from "mobx";
import { GC_EVENT_TYPE } from "vornix/api/types/payment-types";
import type { UserProfile } from "vornix/api/types/user-types";
import { CreditCardModel } from "vornix/core/account/credit-card-model";
import { actionWrite } from "vornix/core/action-write";
import { Base } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import type { Root } from "vornix/core/root";
import { toInteger } from "vornix/foundation/conversions";
import { getEnvProps } from "vornix/foundation/environment";
import {
  type FallbackReasonCode,
  OnlinePaymentTypes,
  PaymentFlow,
  PaymentMethods,
} from "vornix/foundation/payment-flow";
import { CouponModel } from "../forms/coupon-model";
import { GiftCardModel } from "../forms/gift-card-model";
import { GratuityModel } from "../forms/gratuity-model";
import type { OrderPriceInfo } from "./amounts/order-amounts";
import type { GiftCardEntry } from "./cards/gift-card-entry";
import type { SavedCardEntry } from "./cards/saved-card-entry";
import type { PayPalData, WalletResult } from "./wallets/wallet-results";

const mobilePayFlows: (PaymentFlow | null)[] = [
  PaymentFlow.MPAY_CLQ,
  PaymentFlow.MPAY_TLQ,
  PaymentFlow.MPAY_OPCIO,
];

const keysAllowed = () => toInteger(getEnvProps().APP_ORDER_SESSION_TOKEN_RETRY_COUNT, 3);

/** The part of the Mobile Pay store that is read here. */
interface CheckHolder {
  checkModel?: {
    paymentCode: string;
    voskCheckId?: string | null;
    voskCheckNumber?: number | null;
  };
}

/** The payment store's state, and what is derived from its current flow. */
export class PaymentState extends Base {
  readonly appMessages: Messages;

  // Forms

  @observableRef accessor gratuityModel: GratuityModel;
  @observableRef accessor creditCardInfo = new CreditCardModel();
  protected placeOfZipCode: Promise<void> = Promise.resolve();
  @observableRef accessor couponModel = new CouponModel();
  /** Replaced by an empty form when a gift card has been added. */
  @observableRef accessor giftCardInfo = new GiftCardModel();

  // Settings

  @observable accessor flow: PaymentFlow | null = null;
  @observable accessor _allowedPaymentMethods = "PAY_ONLINE";
  @observable accessor isCCPaymentDisabled = false;
  @observable accessor isPayPalEnabled = false;
  @observable accessor isApplePayEnabled = false;
  @observable accessor isGooglePayEnabled = false;
  @observable accessor isGiftCardPaymentEnabled = true;
  @observable accessor requestPhoneNumberFromAppleOrGooglePay = true;
  @observable accessor requestShippingFieldsFromAppleOrGooglePay = true;
  /** Whether saved cards need their security code. */
  @observable accessor paymentCVVEnabled = false;
  /** How many gift cards an account may hold. */
  @observable accessor savedGiftCardsLimit: number | null | undefined;

  // Prices

  @observableRef accessor orderPriceInfo: OrderPriceInfo | null | undefined;
  @observable accessor _tippableAmount: number | null | undefined;
  /** For a partly paid check: what remains of the tip of `percentage`, in cents. */
  @observableRef accessor restOfTip: { percentage: number; amount: number } | null = null;
  /** Shown in the wallets' sheets. */
  @observable accessor subTotalWithoutItemDiscount: number | null | undefined;

  // Payment methods

  @observable accessor activePaymentTab: PaymentMethods = PaymentMethods.ONLINE;
  @observable accessor _activeOtherOptionTab: OnlinePaymentTypes = OnlinePaymentTypes.NONE;
  @observable accessor _giftCards: GiftCardEntry[] = [];
  @observable accessor _creditCards: SavedCardEntry[] = [];
  /** The number of running requests for both card lists. */
  @observable accessor cardLoads = 0;
  /** True if the account's cards couldn't be loaded. */
  @observable accessor areCardsUnknown = false;
  @observableRef accessor applePayAuthorization: WalletResult | null = null;
  @observableRef accessor googlePayAuthorization: WalletResult | null = null;
  @observableRef accessor payPalData: PayPalData | null = null;

  // Progress and failures

  /** True while the app waits for the guest's approval in a wallet's sheet. */
  isSheetOpen = false;
  @observable accessor formSubmitted = false;
  @observable accessor ccFormSubmitted = false;
  @observable accessor applePayErrored = false;
  @observable accessor googlePayErrored = false;
  @observable accessor payPalErrored = false;
  @observable accessor isGCFailureLimitReached = false;
  /**
   * The failure that made the guest pay at the restaurant, or empty. Also set as soon as Google Pay
   * couldn't be charged.
   */
  @observable accessor fallbackReasonCode: FallbackReasonCode | "" = "";
  /** How many more encryption keys can be requested. */
  @observable accessor orderSessionRSARetryCount = keysAllowed();
  /** The vertical positions to scroll to after an error. */
  @observable accessor errorsYPosition: Record<string, number> = {};

  @observableRef accessor userProfile: UserProfile | null = null;

  constructor(readonly rootStore: Root) {
    super();
    this.appMessages = rootStore.appMessages;
    this.gratuityModel = new GratuityModel(rootStore.platformUtil);
  }

  /** Prepares the store for the next flow. */
  @action async reset() {
    this.flow = null;
    this.allowedPaymentMethods = "PAY_ONLINE";
    this._activeOtherOptionTab = OnlinePaymentTypes.NONE;
    this.renewKeys();
    this.isPayPalEnabled = false;
    this.isApplePayEnabled = false;
    this.isGooglePayEnabled = false;
    this.isGiftCardPaymentEnabled = true;
    this.requestPhoneNumberFromAppleOrGooglePay = true;
    this.requestShippingFieldsFromAppleOrGooglePay = true;
    this.paymentCVVEnabled = false;
    this.savedGiftCardsLimit = null;

    this.formSubmitted = false;
    this.ccFormSubmitted = false;
    this.applePayErrored = false;
    this.googlePayErrored = false;
    this.payPalErrored = false;
    this.isGCFailureLimitReached = false;

    this.creditCardInfo.resetCreditCardModel();
    this.couponModel.resetModel();
  }

  /** Allows card payments again, with the full number of encryption keys. */
  @action renewKeys() {
    this.orderSessionRSARetryCount = keysAllowed();
    this.isCCPaymentDisabled = false;
  }

  get allowedPaymentMethods() {
    return this._allowedPaymentMethods;
  }

  /** `methods` is "PAY_ONLINE", "PAY_REST" or "BOTH". Also preselects an allowed method. */
  @actionWrite set allowedPaymentMethods(methods: string) {
    this._allowedPaymentMethods = methods;
    const { ONLINE, PAY_AT_RESTAURANT } = PaymentMethods;
    this.activePaymentTab = methods === "PAY_REST" ? PAY_AT_RESTAURANT : ONLINE;
  }

  get tippableAmount() {
    return this._tippableAmount;
  }

  /** Turns the tip off if there is nothing to tip on. */
  @actionWrite set tippableAmount(amount: number | null | undefined) {
    this._tippableAmount = amount;
    this.restOfTip = null;
    this.gratuityModel.hasNothingToTip = amount !== undefined && !(Number(amount) > 0);
  }

  get appAttributes() {
    return this.rootStore.common.appAttributes;
  }

  get giftCardRecaptchaSiteKey() {
    return this.appAttributes?.configs?.gcbalance_captcha_public_key;
  }

  get isOrderSessionRSARetryCountExhausted() {
    return this.orderSessionRSARetryCount <= 0;
  }

  /** Bound to the store, so that it can be passed on as a callback. */
  setErrorsYPosition = action((key: string, position: number) => {
    this.errorsYPosition[key] = position;
  });

  // Derived from the flow

  @computed get isMobilePayFlowActive() {
    return mobilePayFlows.includes(this.flow);
  }

  /** Tells the services what a request is for: the id of the account, the order or the check. */
  @computed get trackingIdWRTFlow(): string | undefined {
    const { user, mobilePay } = this.rootStore;
    if (this.flow === PaymentFlow.PROFILE) return user.userProfile?.userId;
    if (!this.isMobilePayFlowActive) return user.sessionDetails?.orderContext?.orderId;
    const check = (mobilePay as CheckHolder | null)?.checkModel;
    const isOrder = this.flow === PaymentFlow.MPAY_OPCIO;
    return `${check?.paymentCode}_${isOrder ? check?.voskCheckId : check?.voskCheckNumber}`;
  }

  @computed get gcEventWRTFlow() {
    if (this.flow === PaymentFlow.PROFILE) return GC_EVENT_TYPE.PROFILE;
    return this.isMobilePayFlowActive ? GC_EVENT_TYPE.MOBILE_PAY : GC_EVENT_TYPE.TOGO;
  }
}
