import type { GetQuoteUIError, UIError } from "vornix/api/errors/ui-error";
import type { Token } from "vornix/api/services/service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import type { AgeConfirmModel } from "vornix/core/account/age-confirm-model";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { Messages } from "vornix/core/messages/messages";
import type { PayPalApproval } from "vornix/core/platform-util";
import type { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import type { UnavailableItemsModel } from "vornix/features/cart/items/unavailable-items-model";
import type { TimeModel } from "vornix/features/cart/times/time-model";
import type { FETCH_TIME_TYPE } from "vornix/features/ordering/fetch-time-type";
import type { DateValue } from "vornix/foundation/dates";
import type { DELIVERY_TIME_UPDATED_USER_DECISION } from "vornix/foundation/delivery-dialogs";
import type { FallbackReasonCode, PickupMethod } from "vornix/foundation/payment-flow";
import type { ContactInfoModel } from "./forms/contact-info-model";
import type { LocationModel } from "./forms/location-model";
import type { OrderInstructionModel } from "./forms/order-instruction-model";
import type { PickupInfoModel } from "./forms/pickup-info-model";
import type { PickupMethodModel } from "./forms/pickup-method-model";
import type { Payment } from "./payment/payment";
import type { WalletResult } from "./payment/wallets/wallet-results";
import type { SubmitResult } from "./submission/submit-result";
import type { GooglePayOutcome } from "./submission/wallet-approvals";
import type { SheetStatus } from "./submission/wallet-failures";

/** The group's own pages use these members. */
export interface CheckoutInterface {
  appMessages: Messages;
  readonly analyticsModel: AnalyticsModel;
  payment: Payment;

  // Forms
  readonly orderInstructionModel: OrderInstructionModel;
  readonly pickupInfoModel: PickupInfoModel;
  readonly pickupMethodModel: PickupMethodModel;
  readonly contactInfoModel: ContactInfoModel;
  readonly locationModel: LocationModel;
  readonly breadSticksModel: BreadSticksModel;
  readonly ageConfirmModel: AgeConfirmModel;
  readonly timeModel: TimeModel;
  readonly unavailableItemsModel: UnavailableItemsModel;

  // The order
  cartOrder: CommerceOrder | null;
  appAttributes: AppAttributes | null | undefined;
  checkoutAttributes: CheckoutAttributes | null;
  formState: { submitCount: number; _isQuoteValid: boolean; _isQuoteUpdated: boolean };

  readonly checkExpirationThreshold: number;

  _processAppAttributes: (attributes?: AppAttributes | null) => void;
  _processSessionDetails: (session?: SessionDetails | null) => void;
  _processUserProfile: (isLoggedIn: boolean, profile?: UserProfile | null) => void;
  _processPickupMethod: (method?: PickupMethod) => void;
  _processCartResponse: (order?: CommerceOrder | null) => Promise<void>;
  applyBagFee: () => Promise<void>;
  removeBagFee: () => Promise<void>;
  _validateIsCheckExpired: () => boolean;
  _showSessionExpire: () => void;
  _redirectToCartPage: () => void;

  // Payment
  determinePaymentMethods: () => void;
  _setDefaultTipAndGratuityValues: () => void;
  applyCoupon: () => Promise<void>;
  removeCoupon: () => Promise<void>;

  // Time, pickup and delivery
  fetchTimes: (
    isRealTime?: boolean,
    date?: DateValue,
    reason?: FETCH_TIME_TYPE,
    triesNextDay?: boolean,
  ) => Promise<boolean>;
  setNewPickupTime: (ignoresAsap?: boolean, time?: number) => Promise<boolean>;
  _handleOrderPickupTimeError: (error: UIError, token: Token) => void;
  lotSideApiHandler: () => Promise<void>;
  handleCurbsideAvailability: (atCar: boolean, inRestaurant: boolean, notifies: boolean) => void;
  _createQuote: (time: DateValue) => Promise<DELIVERY_TIME_UPDATED_USER_DECISION | null>;
  _handleCreateQuote: () => Promise<DELIVERY_TIME_UPDATED_USER_DECISION | null>;
  _handleCreateQuoteError: (error: GetQuoteUIError) => null;
  deliveryToPickupSwitch: (opensMenu?: boolean, byAddress?: boolean) => Promise<void>;
  updateDeliveryCookieAndRedirectToMenu: () => Promise<void>;

  // Validation
  readonly isValid: boolean;
  readonly isOrderDetailsValid: boolean;
  validateOrderDetails: () => boolean;
  validateSubmitOrder: () => boolean;

  // Placing the order
  submitOrder: (isRepeated?: boolean) => Promise<SubmitResult>;
  parseSubmitOrderAPIErrors: (error: UIError) => Promise<SubmitResult>;
  processTheProcessingError: (error?: unknown) => SubmitResult;
  capacityErrorHandle: () => Promise<void>;
  cancelCapacityError: () => void;
  resubmitOrderFromCapacityError: () => Promise<void>;
  getCreditCardTokenizationAttributes: (checksWholeAddress: boolean) => {
    merchantId: string | undefined;
    paymentCorrelationId: string | undefined;
    orderId: string;
  };
  tokenizeCreditCardAndHandleErrors: () => Promise<void>;
  analyticsFailedSubmitOrderEvent: () => void;

  // Wallets
  onApplePayAuthorized: (
    approval?: { payment?: WalletResult | null },
    setsTimeFirst?: boolean,
  ) => Promise<boolean>;
  onGooglePayAuthorized: (
    approved?: WalletResult | null,
    setsTimeFirst?: boolean,
  ) => Promise<GooglePayOutcome>;
  payPalSubmitOrder: (
    approval?: PayPalApproval["approval"] | null,
    deviceData?: string | null,
  ) => Promise<void>;
  applePayCancel: () => Promise<void>;
  googlePayCancel: (unused?: SheetStatus) => Promise<void>;
  payPalCancel: (status?: SheetStatus) => Promise<void>;
  applePayErrored: (status?: SheetStatus) => Promise<void>;
  googlePayErrored: (status?: SheetStatus) => Promise<void>;
  payPalErrored: (status?: SheetStatus) => Promise<void>;
  showSmartPayErrorMessage: (
    walletName: string,
    fallbackReason: FallbackReasonCode,
    reason?: string,
  ) => Promise<void>;
  isSmartPayFailure: (faultCode?: string) => boolean;
  decodeAuthError: (reason?: string) => string | undefined;

  // After the checkout
  cleanupAfterCheckoutSucess: () => Promise<void>;
  analyticsEclubCheck: () => void;
  createGeoFence: (
    checkReference: string | undefined,
    orderId: string,
    email?: string,
  ) => Promise<void>;
  redirectToConfirmationPage: (orderId: string) => undefined;
  redirectToEmptyCartPage: () => Promise<void>;
  dispatchCheckoutEvent: () => void;
  rateUserVisit: (feedback: object) => Promise<unknown>;
  saveOrderDataInLocalStorage: (id: string, emailId: string, orderTime: number) => Promise<void>;
}
