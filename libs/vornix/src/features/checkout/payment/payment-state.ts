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

/** The table's check, while one is paid. */
interface CheckHolder {
  checkModel?: {
    paymentCode: string;
    voskCheckId?: string | null;
    voskCheckNumber?: number | null;
  };
}

/** What the payment store holds, who uses it at the moment, and what follows from that alone. */
export class PaymentState extends Base {
  readonly appMessages: Messages;

  // Its forms

  @observableRef accessor gratuityModel: GratuityModel;
  @observableRef accessor creditCardInfo = new CreditCardModel();
  protected placeOfZipCode: Promise<void> = Promise.resolve();
  @observableRef accessor couponModel = new CouponModel();
  /** A fresh one follows each card that was taken into the payment. */
  @observableRef accessor giftCardInfo = new GiftCardModel();

  // For whom it works: the one who starts to use the store sets these

  @observable accessor flow: PaymentFlow | null = null;
  @observable accessor _allowedPaymentMethods = "PAY_ONLINE";
  @observable accessor isCCPaymentDisabled = false;
  @observable accessor isPayPalEnabled = false;
  @observable accessor isApplePayEnabled = false;
  @observable accessor isGooglePayEnabled = false;
  @observable accessor isGiftCardPaymentEnabled = true;
  @observable accessor requestPhoneNumberFromAppleOrGooglePay = true;
  @observable accessor requestShippingFieldsFromAppleOrGooglePay = true;
  /** A saved card needs its security code. */
  @observable accessor paymentCVVEnabled = false;
  /** How many gift cards an account may hold. */
  @observable accessor savedGiftCardsLimit: number | null | undefined;

  // What there is to pay, in dollars

  @observableRef accessor orderPriceInfo: OrderPriceInfo | null | undefined;
  @observable accessor _tippableAmount: number | null | undefined;
  /** In cents: what is left of a tip of so many percent, once a part of the bill has been paid. */
  @observableRef accessor restOfTip: { percentage: number; amount: number } | null = null;
  /** For the wallets' sheets. */
  @observable accessor subTotalWithoutItemDiscount: number | null | undefined;

  // How the guest pays

  @observable accessor activePaymentTab: PaymentMethods = PaymentMethods.ONLINE;
  @observable accessor _activeOtherOptionTab: OnlinePaymentTypes = OnlinePaymentTypes.NONE;
  @observable accessor _giftCards: GiftCardEntry[] = [];
  @observable accessor _creditCards: SavedCardEntry[] = [];
  /** How many loads of both lists are under way. */
  @observable accessor cardLoads = 0;
  /** The last load of both failed: an empty list then says nothing about the account. */
  @observable accessor areCardsUnknown = false;
  @observableRef accessor applePayAuthorization: WalletResult | null = null;
  @observableRef accessor googlePayAuthorization: WalletResult | null = null;
  @observableRef accessor payPalData: PayPalData | null = null;

  // How it went so far

  /** A wallet asks the guest for their approval. */
  isSheetOpen = false;
  @observable accessor formSubmitted = false;
  @observable accessor ccFormSubmitted = false;
  @observable accessor applePayErrored = false;
  @observable accessor googlePayErrored = false;
  @observable accessor payPalErrored = false;
  @observable accessor isGCFailureLimitReached = false;
  /** Why the order may be paid at the restaurant after all. */
  @observable accessor fallbackReasonCode: FallbackReasonCode | "" = "";
  /** How many more keys may be asked for to encrypt cards. */
  @observable accessor orderSessionRSARetryCount = keysAllowed();
  /** Where errors stand on the screen, to scroll to the first one. */
  @observable accessor errorsYPosition: Record<string, number> = {};

  @observableRef accessor userProfile: UserProfile | null = null;

  constructor(readonly rootStore: Root) {
    super();
    this.appMessages = rootStore.appMessages;
    this.gratuityModel = new GratuityModel(rootStore.platformUtil);
  }

  /** Ready for the next one who takes money. Cards, prices and wallet results stay. */
  @action async reset() {
    this.flow = null;
    this.allowedPaymentMethods = "PAY_ONLINE";
    this._activeOtherOptionTab = OnlinePaymentTypes.NONE;
    this.isCCPaymentDisabled = false;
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
    this.orderSessionRSARetryCount = keysAllowed();

    this.creditCardInfo.resetCreditCardModel();
    this.couponModel.resetModel();
  }

  get allowedPaymentMethods() {
    return this._allowedPaymentMethods;
  }

  /** "PAY_ONLINE", "PAY_REST" or "BOTH"; the guest begins with what is allowed. */
  @actionWrite set allowedPaymentMethods(methods: string) {
    this._allowedPaymentMethods = methods;
    const { ONLINE, PAY_AT_RESTAURANT } = PaymentMethods;
    this.activePaymentTab = methods === "PAY_REST" ? PAY_AT_RESTAURANT : ONLINE;
  }

  get tippableAmount() {
    return this._tippableAmount;
  }

  /** Where nothing can be tipped, the tip is off until there is another bill. */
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

  /** Screens hand it on without the store. */
  setErrorsYPosition = action((key: string, position: number) => {
    this.errorsYPosition[key] = position;
  });

  // What follows from the flow

  @computed get isMobilePayFlowActive() {
    return mobilePayFlows.includes(this.flow);
  }

  /** By this the services tell what a card is asked for. */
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
