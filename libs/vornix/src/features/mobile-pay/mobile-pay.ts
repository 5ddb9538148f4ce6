import { action, reaction, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { TableCheck } from "vornix/api/types/check-types";
import type { UserProfile } from "vornix/api/types/user-types";
import type { Store } from "vornix/core/base";
import type { PayPalApproval } from "vornix/core/platform-util";
import { copyCards } from "vornix/features/checkout/payment/cards/shared-cards";
import type { PayingStore } from "vornix/features/checkout/payment/view/paying-store";
import { readReason } from "vornix/features/checkout/payment/wallets/read-reason";
import type { WalletResult } from "vornix/features/checkout/payment/wallets/wallet-results";
import { DialogueCodes } from "vornix/foundation/dialogue-codes";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { handle } from "vornix/foundation/handle";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { isSwitchedOn } from "vornix/foundation/switches";
import { clearSession } from "./clear-session";
import { applyCoupon, removeCoupon } from "./coupons/change-coupon";
import { showCouponRefusal } from "./coupons/refusals";
import { fetchSettings } from "./lookup/fetch-settings";
import { flowOf, loadCheck } from "./lookup/load-check";
import { allowCardsAgain, receiveCheck } from "./lookup/receive-check";
import { loadCheckOfOrder } from "./lookup/short-token";
import { offerWallets } from "./lookup/wallet-offer";
import type { MobilePayInterface } from "./mobile-pay-interface";
import { MobilePayState } from "./mobile-pay-state";
import { notPaid, payCheck } from "./paying/pay-check";
import { showPreparationError } from "./paying/preparation-errors";
import { showSessionExpired } from "./paying/session-expiry";
import { tokenizationAttributes, tokenizeOnCardPage } from "./paying/tokenize-card";
import { checkPage } from "./paying/validation";
import * as wallets from "./paying/wallets";
import { sendReceipt } from "./receipt";
import * as reports from "./reports";
import { Route } from "./route";

declare module "vornix/core/page-stores" {
  interface PageStores {
    mobilePay: MobilePay;
  }
}

/**
 * Pays a restaurant's check online: looks it up by its code, shows it, and pays it. `route` says
 * what the screen shows.
 */
export class MobilePay extends MobilePayState implements Store, PayingStore, MobilePayInterface {
  // Life cycle

  setupReactions() {
    const { common, user } = this.rootStore;
    this.installReactions([
      reaction(
        () => common.appAttributes,
        (attributes) => this.processAppAttributes(attributes),
      ),
      reaction(
        () => this.formState.submitCount,
        (count) => {
          this.payment.formSubmitted = count > 0;
        },
      ),
      reaction(
        () => [user.isLoggedIn, user.userProfile],
        () => this._processUserProfile(user.isLoggedIn, user.userProfile),
      ),
      reaction(
        () => this.checkModel.order,
        (check) => {
          if (check?.restNumber) inBackground(this._getRestaurantDetails(String(check.restNumber)));
        },
      ),
    ]);
  }

  async init() {
    const { payment } = this;
    const { common, orderPayment, user } = this.rootStore;
    payment.flow = PaymentFlow.MPAY_CLQ;
    if (orderPayment) copyCards(orderPayment, payment);
    payment._processUserProfile(user.isLoggedIn, user.userProfile);
    this.processAppAttributes(common.appAttributes);
    if (user.isLoggedIn) this.emailReceiptModel.setUserData(user.userProfile?.login);
  }

  async refresh() {}

  /** Returns to the empty field for a code. On the site, this also reloads the page. */
  async reset() {
    const reload = setTimeout(() => this.rootStore.platformUtil.refreshPage(), 200);
    this.own("page reload", () => clearTimeout(reload));
    await this.forgetCheck();
  }

  private ignorePendingResponses() {
    this.checkRequests.start();
    this.walletChecks.start();
  }

  async forgetCheck() {
    if (this.isDropped) return;
    const { payment, checkModel, rootStore } = this;
    const { platformUtil } = rootStore;
    this.ignorePendingResponses();
    runInAction(() => {
      allowCardsAgain(this);
      checkModel.resetValues();
      this.route = Route.CODE;
      this.shownInitialCheckForMPAY = false;
      this.showExitMobilePayDialogue = false;
      this.receivedError = false;
      this.isCheckInDoubt = false;
      this.shortToken = null;
      payment.deSelectGiftCards();
      payment.flow = PaymentFlow.MPAY_CLQ;
    });
    platformUtil.removeUrlParam("paymentCode");
    await ignoreFailure(clearSession(platformUtil));
  }

  @action processAppAttributes(attributes?: AppAttributes | null) {
    this.appAttributes = attributes;
    this.breadSticksModel.setAppAttributesData(attributes);
    const { payment } = this;
    payment._processAppAttributes(attributes);
    const { configs } = attributes ?? {};
    payment.requestPhoneNumberFromAppleOrGooglePay = false;
    payment.requestShippingFieldsFromAppleOrGooglePay = false;
    payment.isPayPalEnabled = isSwitchedOn(configs?.isPaypalMobilePayEnabled);
    payment.isApplePayEnabled = isSwitchedOn(configs?.isApplePayMobilePayEnabled);
    payment.isGooglePayEnabled = isSwitchedOn(configs?.isGooglePayMobilePayEnabled);
    payment.creditCardInfo.fullAVSEnabled = false;
  }

  /** For members, this also opens the payment of the entered code, if the code is valid. */
  _processUserProfile(isLoggedIn: boolean, profile?: UserProfile | null) {
    this.payment._processUserProfile(isLoggedIn, profile);
    if (!isLoggedIn || !profile || this.route === Route.CONFIRMATION) return;
    const { checkModel, emailReceiptModel, rootStore } = this;
    emailReceiptModel.setUserData(profile.login);
    if (!rootStore.user.isMobilePayAvailable) {
      checkModel.dialogueCode = DialogueCodes.CHARGE_BACK_GUEST;
      this.route = Route.SITE_MOBILE_PAY_UNAVAIALABLE;
    } else if (this.isOffered && checkModel.isValid && !this.isBeingPaid) void this.loadCheck(true);
  }

  // Finding the check

  @action setPaymentFlow(paymentCode?: string) {
    if (paymentCode) this.payment.flow = flowOf(paymentCode);
  }

  loadCheck = (goToPayment = false) => loadCheck(this, goToPayment);
  loadCheckForShortToken = (token?: string | null) => loadCheckOfOrder(this, token);
  processCheckResponse = (check?: TableCheck | null) => receiveCheck(this, check);
  getDefaultTipPercentage = () => fetchSettings(this, () => true);
  determinePaymentMethods = (check: TableCheck) => offerWallets(this, check);
  getRestNumFromOrderOrPaymentCode = () => reports.restaurantNumber(this);

  /** Returns whether the check can be paid on this platform, and whether on the other one. */
  checkForMobilePayAvailability(isOnWeb: boolean, isInApp: boolean) {
    const web = { isAvailable: isOnWeb, isWeb: true };
    const app = { isAvailable: isInApp, isWeb: false };
    return this.isApp
      ? { primaryMobilePay: app, secondaryMobilePay: web }
      : { primaryMobilePay: web, secondaryMobilePay: app };
  }

  checkForSavedSettlementInformation(payments?: NonNullable<TableCheck["order"]>["paymentItems"]) {
    const items = payments?.paymentItem ?? [];
    return items.some(({ settlementInformation }) => settlementInformation?.status === "SAVED");
  }

  async _getRestaurantDetails(restaurantNumber: string) {
    const isNewest = this.restaurantLoads.start();
    if (this.restaurantDetails?.restaurantNumber !== restaurantNumber) {
      this.restaurantDetails = undefined;
    }
    const [failure, details] = await handle(
      ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNumber),
    );
    if (failure) throw new Error("Error loading location details.", { cause: failure });
    if (isNewest()) this.restaurantDetails = details;
  }

  // Paying it

  validateSubmitOrder = () => checkPage(this);

  private readonly payOnce = oneAtATime(() => payCheck(this));
  /** Ignores a second press while a payment is in progress. */
  payCheck = async () => (await this.payOnce()) ?? notPaid;

  getCreditCardTokenizationAttributes = (checksWholeAddress: boolean) =>
    tokenizationAttributes(this, checksWholeAddress);
  tokenizeCreditCardAndHandleErrors = () => tokenizeOnCardPage(this);
  processTheProcessingError = (error?: unknown) => showPreparationError(this, error);
  handleSessionExpiry = () => showSessionExpired(this);

  /** Closes the message about a failed payment. If the check is in doubt, loads it again. */
  closePaymentFailure() {
    const isInDoubt = this.isCheckInDoubt;
    this.isCheckInDoubt = false;
    if (isInDoubt) void this.loadCheck();
    else this.route = Route.CHECK;
  }

  applyCoupon = oneAtATime(() => applyCoupon(this));
  removeCoupon = oneAtATime(() => removeCoupon(this));
  handleCouponErrors = (failure: unknown) => showCouponRefusal(this, failure);

  sendEmailReceiptRequest = () => sendReceipt(this);

  // Wallets

  onApplePayAuthorized = async ({ payment }: { payment?: WalletResult | null } = {}) =>
    (await wallets.payByWallet(this, "Apple Pay", payment)) === "PAID";

  /** Returns "ERROR" only if there is no approval. */
  async onGooglePayAuthorized(approved?: WalletResult | null, _setsTimeFirst = false) {
    const outcome = await wallets.payByWallet(this, "Google Pay", approved);
    return { transactionState: outcome === "NOT_APPROVED" ? "ERROR" : "SUCCESS" };
  }

  payPalSubmitOrder = (approval?: PayPalApproval["approval"] | null, deviceData?: string | null) =>
    wallets.payByPayPal(this, approval, deviceData);

  applePayCancel = () => wallets.afterCancel(this, "Apple Pay");
  googlePayCancel = (status?: wallets.SheetStatus) =>
    wallets.afterCancel(this, "Google Pay", status);
  payPalCancel = (status?: wallets.SheetStatus) => wallets.afterCancel(this, "PayPal", status);

  applePayErrored(status?: wallets.SheetStatus) {
    this.payment.applePayErrored = true;
    wallets.afterFailure(this, "APPLE_PAY_ERRORED", status);
  }
  googlePayErrored(status?: wallets.SheetStatus) {
    this.payment.googlePayErrored = true;
    wallets.afterFailure(this, "GOOGLE_PAY_ERRORED", status);
  }
  payPalErrored(status?: wallets.SheetStatus) {
    this.payment.payPalErrored = true;
    wallets.afterFailure(this, "PayPal_ERRORED", status);
  }
  decodeAuthError = readReason;

  // Analytics and navigation

  dispatchMobilePayScan = (scanType: "link" | "manual") => reports.reportScan(this, scanType);
  dispatchMobilePayComplete = () => reports.reportCompletion(this);
  dispatchMobilePayError = (errorCode: string, description?: string) =>
    reports.reportError(this, errorCode, description);
  dispatchMobilePayCTAClick = (name: string) => reports.reportPress(this, name);

  _redirectToHome() {
    const { platformUtil } = this.rootStore;
    if (this.isApp) platformUtil.navigateToRoute("/home");
    else platformUtil.redirectToURL("/home");
  }
}
