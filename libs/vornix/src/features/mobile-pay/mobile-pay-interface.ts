import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { TableCheck } from "vornix/api/types/check-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { UserProfile } from "vornix/api/types/user-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { Messages } from "vornix/core/messages/messages";
import type { PayPalApproval } from "vornix/core/platform-util";
import type { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import type { EmailReceiptModel } from "vornix/features/checkout/forms/email-receipt-model";
import type { Payment } from "vornix/features/checkout/payment/payment";
import type { WalletResult } from "vornix/features/checkout/payment/wallets/wallet-results";
import type { CheckModel } from "./check/check-model";
import type { MobilePayAttributes } from "./mobile-pay-state";
import type { PayResult } from "./paying/pay-check";
import type { SheetStatus } from "./paying/wallets";
import type { Route } from "./route";

/** The group's own pages use these members. */
export interface MobilePayInterface {
  readonly appMessages: Messages;
  readonly analyticsModel: AnalyticsModel;
  readonly payment: Payment;
  readonly checkModel: CheckModel;
  readonly emailReceiptModel: EmailReceiptModel;
  readonly breadSticksModel: BreadSticksModel;
  route: Route;
  formState: {
    submitCount: number;
    apiFiredCount: number;
    isFailed: boolean;
    isSubmitting: boolean;
    isSuccess: boolean;
  };
  couponCodeWidgetEnabled: boolean;
  shownInitialCheckForMPAY: boolean;
  showExitMobilePayDialogue: boolean;
  appAttributes: AppAttributes | null | undefined;
  mobilePayAppAttributes: MobilePayAttributes | undefined;
  restaurantDetails: RestaurantDetails | undefined;
  receivedError: boolean;
  readonly isValid: boolean;
  readonly canLoadCheck: boolean;
  readonly restaurantPhoneNumber: string | undefined;
  processAppAttributes: (attributes?: AppAttributes | null) => void;
  _processUserProfile: (isLoggedIn: boolean, profile?: UserProfile | null) => void;

  // Finding the check
  setPaymentFlow: (paymentCode?: string) => void;
  loadCheck: (goToPayment?: boolean) => Promise<void>;
  loadCheckForShortToken: (token?: string | null) => Promise<void>;
  processCheckResponse: (check?: TableCheck | null) => void;
  getDefaultTipPercentage: () => Promise<void>;
  determinePaymentMethods: (check: TableCheck) => Promise<void>;
  getRestNumFromOrderOrPaymentCode: () => string | null;
  checkForMobilePayAvailability: (
    isOnWeb: boolean,
    isInApp: boolean,
  ) => {
    primaryMobilePay: { isAvailable: boolean; isWeb: boolean };
    secondaryMobilePay: { isAvailable: boolean; isWeb: boolean };
  };
  checkForSavedSettlementInformation: (
    payments?: NonNullable<TableCheck["order"]>["paymentItems"],
  ) => boolean;
  _getRestaurantDetails: (restaurantNumber: string) => Promise<void>;

  // Paying it
  validateSubmitOrder: () => boolean;
  payCheck: () => Promise<PayResult>;
  getCreditCardTokenizationAttributes: (checksWholeAddress: boolean) => {
    merchantId: string | undefined;
    paymentCorrelationId: string | undefined;
    voskCheckId: string | null;
  };
  tokenizeCreditCardAndHandleErrors: () => Promise<void>;
  processTheProcessingError: (error?: unknown) => void;
  handleSessionExpiry: () => void;
  applyCoupon: () => Promise<void>;
  removeCoupon: () => Promise<void>;
  handleCouponErrors: (failure: unknown) => void;
  sendEmailReceiptRequest: () => Promise<void>;

  // Wallets
  onApplePayAuthorized: (approval?: { payment?: WalletResult | null }) => Promise<boolean>;
  onGooglePayAuthorized: (
    approved?: WalletResult | null,
    setsTimeFirst?: boolean,
  ) => Promise<{ transactionState: string }>;
  payPalSubmitOrder: (
    approval?: PayPalApproval["approval"] | null,
    deviceData?: string | null,
  ) => Promise<void>;
  applePayCancel: () => void;
  googlePayCancel: (status?: SheetStatus) => void;
  payPalCancel: (status?: SheetStatus) => void;
  applePayErrored: (status?: SheetStatus) => void;
  googlePayErrored: (status?: SheetStatus) => void;
  payPalErrored: (status?: SheetStatus) => void;
  decodeAuthError: (reason?: string) => string | undefined;

  // Analytics and navigation
  dispatchMobilePayScan: (scanType: "link" | "manual") => void;
  dispatchMobilePayComplete: () => void;
  dispatchMobilePayError: (errorCode: string, description?: string) => void;
  dispatchMobilePayCTAClick: (name: string) => void;
  _redirectToHome: () => void;
}
