import { computed, runInAction } from "mobx";
import type { GetQuoteUIError, UIError } from "vornix/api/errors/ui-error";
import type { Token } from "vornix/api/services/service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import type { Store } from "vornix/core/base";
import type { PayPalApproval } from "vornix/core/platform-util";
import { loadQuotedRestaurant } from "vornix/features/delivery/quoted-restaurant";
import { FETCH_TIME_TYPE } from "vornix/features/ordering/fetch-time-type";
import { watchArrival } from "vornix/features/orders/arrival/watch-arrival";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { FallbackReasonCode, type PickupMethod } from "vornix/foundation/payment-flow";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { cleanUpAfterOrder } from "./after-order/clean-up";
import { reportEclubOptIn } from "./after-order/eclub-report";
import { leaveWithoutOrder, openCart } from "./after-order/leave-checkout";
import { openConfirmation } from "./after-order/open-confirmation";
import { rateVisit } from "./after-order/rate-visit";
import { keepRecentOrder } from "./after-order/recent-orders";
import type { CheckoutInterface } from "./checkout-interface";
import { CheckoutState } from "./checkout-state";
import { applyCoupon, removeCoupon } from "./choice/coupons";
import { setTipDefaults } from "./choice/tip-settings";
import { offerWallets } from "./choice/wallet-offer";
import type { Payment } from "./payment/payment";
import { readReason } from "./payment/wallets/read-reason";
import type { WalletResult } from "./payment/wallets/wallet-results";
import { changeBagFee } from "./start/bag-fee";
import { isCheckExpired, showCheckExpired } from "./start/check-expiry";
import { checkoutReactions } from "./start/reactions";
import { startCheckout } from "./start/start-checkout";
import * as models from "./start/sync-models";
import * as fullSlot from "./submission/full-slot";
import { showPaymentFailure } from "./submission/payment-failures";
import { showRefusal } from "./submission/refusals";
import { submitOrder } from "./submission/submit-order";
import { tokenizationAttributes, tokenizeOnCardPage } from "./submission/tokenize-card";
import * as validation from "./submission/validation";
import * as approvals from "./submission/wallet-approvals";
import * as walletFailures from "./submission/wallet-failures";
import { offerPickupMethods, reloadCurbside } from "./times/curbside";
import * as quotes from "./times/delivery-quote";
import { fetchTimes } from "./times/fetch-times";
import { setPickupTime, showRefusedTime } from "./times/set-pickup-time";
import { leaveOrder, switchToPickup } from "./times/switch-order";

declare module "vornix/core/page-stores" {
  interface PageStores {
    checkout: Checkout;
  }
}

/**
 * The store of the checkout page, on which guests enter their contact details, choose how they get
 * their food and how they pay, and place the order.
 *
 * Most of its methods are implemented in the folders beside this file. Its state is in
 * `CheckoutState`.
 */
export class Checkout extends CheckoutState implements Store, CheckoutInterface {
  // Life cycle

  setupReactions() {
    this.installReactions(checkoutReactions(this));
  }

  async init() {
    await this.reset();
    await this.restoreForms();
    this.payment = this.rootStore.orderPayment as Payment;
    await startCheckout(this);
  }

  async refresh() {}

  async reset() {
    // A quote that is still loading is for what the page has shown before.
    this.quotes.start();
    runInAction(() => {
      if (!this.isPageOpen) this.ageConfirmModel.isOrderContainAlcoholItem = false;
      this.timeModel.setTimeModalShown(false);
      this.timeModel.isCapacityError = false;
      this.timeModel.choice.drop();
      this.formState._isQuoteValid = true;
      this.formState._isQuoteUpdated = false;
    });
  }

  private async restoreForms() {
    const { platformUtil } = this.rootStore;
    await this.persist(platformUtil, "Local", "CHECKOUT_CONTACT_INFO", this.contactInfoModel);
    await this.persist(platformUtil, "Local", "CHECKOUT_PICKUP_INFO", this.pickupInfoModel);
    await this.persist(platformUtil, "Session", "ORDER_INS_INFO", this.orderInstructionModel);
    await this.persist(platformUtil, "Session", "CHECKOUT_PICKUP_METHOD", this.pickupMethodModel);
    await this.persist(platformUtil, "Session", "LOCATION_MODEL", this.locationModel);
    this.quotedRestaurant = await loadQuotedRestaurant(platformUtil);
  }

  // The order and its forms

  _processAppAttributes = (attributes?: AppAttributes | null) =>
    models.syncAppAttributes(this, attributes);
  _processSessionDetails = (session?: SessionDetails | null) => models.syncSession(this, session);
  _processUserProfile = (isLoggedIn: boolean, profile?: UserProfile | null) =>
    models.syncProfile(this, isLoggedIn, profile);
  _processPickupMethod = (method?: PickupMethod) => models.syncPickupMethod(this, method);
  _processCartResponse = (order?: CommerceOrder | null) => models.syncOrder(this, order);

  private readonly changeBagFee = oneAtATime(
    (wantsBag: boolean) => changeBagFee(this, wantsBag),
    "join",
  );
  applyBagFee = () => this.changeBagFee(true);
  removeBagFee = () => this.changeBagFee(false);

  _validateIsCheckExpired = () => isCheckExpired(this);
  _showSessionExpire = () => showCheckExpired(this);
  _redirectToCartPage = () => openCart(this);

  // Payment

  determinePaymentMethods = () => offerWallets(this);
  _setDefaultTipAndGratuityValues = () => setTipDefaults(this);
  applyCoupon = oneAtATime(() => applyCoupon(this));
  removeCoupon = oneAtATime(() => removeCoupon(this));

  // Time, pickup and delivery

  /** The result of the newest `fetchTimes`. Outdated calls resolve to it, too. */
  newestTimes = Promise.resolve(false);

  /** Resolves to true if the times have loaded. */
  fetchTimes(isRealTime = false, date?: ClockTime, reason?: FETCH_TIME_TYPE, triesNextDay = false) {
    const isForPickup = reason === FETCH_TIME_TYPE.PICKUP_SWITCH;
    this.newestTimes = fetchTimes(this, { isRealTime, date, isForPickup, triesNextDay });
    return this.newestTimes;
  }

  setNewPickupTime = (ignoresAsap = false, time?: number) => setPickupTime(this, ignoresAsap, time);
  _handleOrderPickupTimeError = (error: UIError, _token?: Token) => showRefusedTime(this, error);
  lotSideApiHandler = () => reloadCurbside(this);
  handleCurbsideAvailability = (atCar: boolean, inRestaurant: boolean, notifies: boolean) =>
    offerPickupMethods(this, atCar, inRestaurant, notifies);

  _createQuote = (time: ClockTime) => quotes.requestQuote(this, time);
  _handleCreateQuote = () => quotes.renewQuote(this);
  _handleCreateQuoteError = (error: GetQuoteUIError) => quotes.showQuoteError(this, error);
  deliveryToPickupSwitch = (opensMenu = true, byAddress = false) =>
    switchToPickup(this, opensMenu, byAddress);
  updateDeliveryCookieAndRedirectToMenu = () => leaveOrder(this);

  // Validation

  @computed get isValid(): boolean {
    return validation.isPageValid(this);
  }
  @computed get isOrderDetailsValid(): boolean {
    return validation.areDetailsValid(this);
  }
  validateOrderDetails = () => validation.checkDetails(this);
  validateSubmitOrder = () => validation.checkOrder(this);

  // Placing the order

  /** Further calls get the first one's result, unless the order has failed. */
  submitOrder = (_isRepeated?: boolean) => submitOrder(this);
  parseSubmitOrderAPIErrors = (error: UIError) => showRefusal(this, error);
  processTheProcessingError = (error?: unknown) => showPaymentFailure(this, error);
  capacityErrorHandle = () => fullSlot.offerFreeSlot(this);
  cancelCapacityError = () => fullSlot.closeFullSlotSheet(this);
  resubmitOrderFromCapacityError = () => fullSlot.resubmitAtFreeSlot(this);
  getCreditCardTokenizationAttributes = (checksWholeAddress: boolean) =>
    tokenizationAttributes(this, checksWholeAddress);
  tokenizeCreditCardAndHandleErrors = () => tokenizeOnCardPage(this);
  analyticsFailedSubmitOrderEvent = () =>
    this.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "Payment", { success: false });

  // Wallets

  onApplePayAuthorized = (approval?: { payment?: WalletResult | null }, setsTimeFirst = false) =>
    approvals.payByApplePay(this, approval?.payment, setsTimeFirst);
  onGooglePayAuthorized = (approved?: WalletResult | null, setsTimeFirst = false) =>
    approvals.payByGooglePay(this, approved, setsTimeFirst);
  payPalSubmitOrder = (approval?: PayPalApproval["approval"] | null, deviceData?: string | null) =>
    approvals.payByPayPal(this, approval, deviceData);

  applePayCancel = async () => walletFailures.afterCancel(this, "Apple Pay");
  googlePayCancel = async (_?: walletFailures.SheetStatus) =>
    walletFailures.afterCancel(this, "Google Pay");
  payPalCancel = async (status?: walletFailures.SheetStatus) =>
    walletFailures.afterPayPalCancel(this, status);

  async applePayErrored(status?: walletFailures.SheetStatus) {
    this.payment.applePayErrored = true;
    walletFailures.logStatus("Apple Pay failed", status);
    await this.showSmartPayErrorMessage("Apple Pay", FallbackReasonCode.APPLEPAY_INIT_FAILURE);
  }
  async googlePayErrored(status?: walletFailures.SheetStatus) {
    this.payment.googlePayErrored = true;
    walletFailures.logStatus("Google Pay failed", status);
    await this.showSmartPayErrorMessage("Google Pay", FallbackReasonCode.GOOGLEPAY_INIT_FAILURE);
  }
  async payPalErrored(status?: walletFailures.SheetStatus) {
    this.payment.payPalErrored = true;
    walletFailures.logStatus("PayPal failed", status);
    await this.showSmartPayErrorMessage("PayPal", FallbackReasonCode.PAYPAL_INIT_FAILURE);
  }

  showSmartPayErrorMessage = async (
    walletName: string,
    fallbackReason: FallbackReasonCode,
    reason?: string,
  ) => walletFailures.offerPayAtRestaurant(this, walletName, fallbackReason, reason);
  isSmartPayFailure = approvals.isWalletFailure;
  decodeAuthError = readReason;

  // After the checkout

  cleanupAfterCheckoutSucess = () =>
    cleanUpAfterOrder(this.rootStore, this.cartOrder?.orderId ?? "");
  analyticsEclubCheck = () => reportEclubOptIn(this);
  createGeoFence = (checkReference: string | undefined, orderId: string, email?: string) =>
    watchArrival(this.rootStore, checkReference, orderId, email);
  redirectToConfirmationPage = (orderId: string) => void openConfirmation(this.rootStore, orderId);
  redirectToEmptyCartPage = () => leaveWithoutOrder(this);
  dispatchCheckoutEvent = () =>
    this.analyticsModel.dispatchCheckoutEvent({ "&&events": "event166=1" });
  rateUserVisit = (feedback: object) => rateVisit(this, feedback);
  saveOrderDataInLocalStorage = (id: string, emailId: string, orderTime: number) =>
    keepRecentOrder(this, { id, emailId, orderTime });
}
