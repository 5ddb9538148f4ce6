import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SavedCreditCard, SavedGiftCard } from "vornix/api/types/payment-types";
import type { UserProfile } from "vornix/api/types/user-types";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import type { Messages } from "vornix/core/messages/messages";
import type { PayPalApproval } from "vornix/core/platform-util";
import type {
  FallbackReasonCode,
  OnlinePaymentTypes,
  PaymentFlow,
  PaymentMethods,
} from "vornix/foundation/payment-flow";
import type { CouponModel } from "../forms/coupon-model";
import type { GiftCardModel } from "../forms/gift-card-model";
import type { GratuityModel } from "../forms/gratuity-model";
import type { OrderPriceInfo } from "./amounts/order-amounts";
import type { GiftCardEntry } from "./cards/gift-card-entry";
import type { SavedCardEntry } from "./cards/saved-card-entry";
import type { PaymentPurpose } from "./gateway/purposes";
import type { CardPayment } from "./payloads/card-payments";
import type { AuthAndTipAmounts, NamedGiftCard } from "./payment-amounts";
import type { SaveMode } from "./profile/credit-cards";
import type { PayPalData, WalletResult } from "./wallets/wallet-results";

/** The group's own pages use these members. */
export interface PaymentInterface {
  readonly appMessages: Messages;

  // Forms
  readonly gratuityModel: GratuityModel;
  readonly creditCardInfo: CreditCardModel;
  readonly couponModel: CouponModel;
  giftCardInfo: GiftCardModel;

  // Settings
  flow: PaymentFlow | null;
  isCCPaymentDisabled: boolean;
  isPayPalEnabled: boolean;
  isApplePayEnabled: boolean;
  isGooglePayEnabled: boolean;
  isGiftCardPaymentEnabled: boolean;
  requestPhoneNumberFromAppleOrGooglePay: boolean;
  requestShippingFieldsFromAppleOrGooglePay: boolean;
  paymentCVVEnabled: boolean;
  savedGiftCardsLimit: number | null | undefined;

  // Prices, in dollars
  orderPriceInfo: OrderPriceInfo | null | undefined;
  subTotalWithoutItemDiscount: number | null | undefined;

  // How the guest pays
  activePaymentTab: PaymentMethods;
  applePayAuthorization: WalletResult | null;
  googlePayAuthorization: WalletResult | null;
  payPalData: PayPalData | null;

  // Progress and failures
  formSubmitted: boolean;
  ccFormSubmitted: boolean;
  applePayErrored: boolean;
  googlePayErrored: boolean;
  payPalErrored: boolean;
  fallbackReasonCode: FallbackReasonCode | "";
  orderSessionRSARetryCount: number;
  errorsYPosition: Record<string, number>;

  // Other state
  userProfile: UserProfile | null;

  allowedPaymentMethods: string;
  tippableAmount: number | null | undefined;
  readonly appAttributes: AppAttributes | undefined;
  readonly giftCardRecaptchaSiteKey: string | undefined;
  readonly isOrderSessionRSARetryCountExhausted: boolean;
  setErrorsYPosition: (key: string, position: number) => void;

  // Derived from the flow
  readonly isMobilePayFlowActive: boolean;
  readonly trackingIdWRTFlow: string | undefined;
  readonly gcEventWRTFlow: "ToGoGCBalance" | "MobilePayGCBalance" | "ProfileGCBalance";

  // Where and how much the guest pays
  readonly isPayAtRest: boolean;
  readonly gratuity: number;
  readonly orderAmount: number;
  readonly orderTotal: number;
  readonly amountPaid: number;
  readonly remainingOrderTotal: number;
  readonly orderTotalIncludingGratuity: number;
  readonly toPay: number;
  getAuthAndTipAmounts: (amount: number, tipShare: number) => AuthAndTipAmounts;

  // Gift cards
  readonly giftCards: GiftCardEntry[];
  setGiftCards: (cards?: SavedGiftCard[] | null) => void;
  addNewGiftCard: (isSavedCard?: boolean) => boolean;
  selectGiftCard: (card: NamedGiftCard, isSelected: boolean) => void;
  removeGiftCard: (card: NamedGiftCard) => void;
  deSelectGiftCards: () => void;
  readonly appliedGiftCards: GiftCardEntry[];
  readonly totalGCPaidAmount: number;
  readonly totalGCAuthAndTipAmounts: AuthAndTipAmounts;
  readonly remainingAuthAndTipAmounts: AuthAndTipAmounts;
  readonly isAnyGiftCardSelected: boolean;
  readonly selectedGCRemainingBal: number;
  readonly isSelectedGiftCardsSufficient: boolean;

  // Rules for gift cards
  readonly maximumGCAllowedPerOrder: number;
  readonly isMaxGCLimit: boolean;
  showMaxGCExceededPopup: () => void;
  readonly canAddGiftCard: boolean;
  readonly cardAlreadySaved: boolean;
  readonly isGiftCardPinFeatureEnable: boolean;

  // Saved cards
  readonly creditCards: SavedCardEntry[];
  setCreditCards: (cards?: SavedCreditCard[] | null) => void;
  selectCreditCard: (card: Pick<SavedCardEntry, "card">) => void;
  deSelectCreditCards: () => void;
  readonly selectedCreditCard: SavedCardEntry | null;
  readonly isSavedCreditCardSelected: boolean;
  setDefaultCreditCard: (cards?: SavedCreditCard[] | null) => void;

  // Other ways to pay online
  readonly onlinePaymentsOrder: OnlinePaymentTypes[];
  activeOtherOptionTab: OnlinePaymentTypes;
  readonly isSmartPaySelected: boolean;
  readonly isOnlinePaySelected: boolean;

  // Validation
  readonly isValid: boolean;
  handleInvalidModel: (appMessages: Messages, isMobile?: boolean) => void;

  // Requests to the wallets
  readonly applePayPaymentRequest: object;
  readonly googlePayPaymentRequest: object;
  readonly googlePayIsReadyToPayRequest: object;
  readonly payPalPaymentRequest: object;
  readonly applePayPaymentMerchantId: string;
  readonly googlePayPaymentMerchantId: string | undefined;
  readonly googlePayGatewayMerchantId: string | undefined;

  // Payments for the services
  readonly gcPaymentPayload: object;
  readonly payAtRestaurantPayload: object;
  readonly applePayPaymentPayload: object;
  readonly googlePayPaymentPayload: object;
  readonly payPalPaymentPayload: object;
  readonly payPalPaymentPayloadMP: object;
  readonly savedCCPaymentPayload: CardPayment | null;
  readonly formCCPaymentPayload: CardPayment;

  // Requests while the guest pays
  tokenizeCreditCardPayment: (
    merchantId: string | undefined,
    paymentCorrelationId: string | undefined,
    orderId: string,
    purpose: PaymentPurpose,
  ) => Promise<void>;
  validateSecurityCode: (
    paymentCorrelationId: string | undefined,
    orderId: string,
    purpose: PaymentPurpose,
    card: CardPayment,
    merchantId: string | undefined,
  ) => Promise<void>;
  tokenizePayPalRSA: (
    paymentCorrelationId: string | undefined,
    approval: PayPalApproval["approval"],
    deviceData: string | undefined,
    merchantId: string | undefined,
    purpose: PaymentPurpose,
  ) => Promise<void>;
  getApplePayMerchantSession: (validationAddress?: string) => Promise<unknown>;

  // Loading, saving and deleting cards
  fetchAndUpdatePaymentMethods: () => Promise<void>;
  fetchAndUpdateGiftCards: () => Promise<void>;
  getGiftCardBalance: () => Promise<void>;
  saveGiftCardToProfile: (isFromCheckout?: boolean) => Promise<void>;
  deleteGiftCard: () => Promise<void>;
  saveCreditCardToProfile: () => Promise<void>;
  updateCreditCardAndSaveToUserProfile: () => Promise<void>;
  deleteCreditCardFromUserProfile: (card: { cardIndex: number }) => Promise<void>;
  prepareSaveEditCreditCardPayload: (mode: SaveMode) => Promise<object>;
  prepareEditCreditCardValidationPayload: () => CardPayment;
  updateCityStateCountryFromZip: () => Promise<void>;
  resolveStateAndCountryFromZip: () => Promise<void>;

  // Formatting
  formatPrice: (amount: number) => string;
  showFormattedPrice: (price?: number | string | null) => string;
}
