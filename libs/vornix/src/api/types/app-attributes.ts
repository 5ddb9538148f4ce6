/** A badge of menu items. */
export interface IndicatorRecord {
  indicatorCode: string;
  imageUrl?: string;
  longDescription?: string;
}

/** Settings that can close the app. */
interface CriticalMode {
  isActive?: boolean | string;
  message?: string;
  /** The web page on which guests can order meanwhile. */
  target?: string;
}

interface VersionRules {
  minVersion?: string;
  /** Versions that must be updated, separated by commas without spaces. */
  forceVersions?: string;
  notifyVersions?: string;
  updateMessage?: string;
  criticalMode?: CriticalMode;
}

/** A large picture above the menu of the web site. */
export interface HeroMedia {
  url: string;
  imgAltText?: string;
}

interface WalletConfig {
  allowedAuthMethods?: string[];
  allowedCardNetworks?: string[];
  paymentMerchantId?: string;
  gateway?: string;
  gatewayMerchantId?: string;
}

/** The services' settings for the brand. In `configs`, flags are texts such as "true". */
export interface AppAttributes {
  currentConceptCode: string;
  concept: { conceptCode: string; conceptCodeDesc: string };
  configs: Record<string, string | undefined> & {
    restaurant?: { radius?: number; resultsPerPage?: number };
  };
  indicatorsMap: Record<string, IndicatorRecord>;
  indicatorsMasterList?: IndicatorRecord[];
  mobileApp?: { ios?: VersionRules; android?: VersionRules; events?: unknown };
  productionURL?: string;

  appSystemAlertMessage?: string;
  appSystemAlertURL?: string;
  audioEyeURL?: string;
  heroMedia?: readonly HeroMedia[];
  mobileHeroMedia?: readonly HeroMedia[];

  futureDaysThreshold?: number;
  cateringDeliveryFutureDaysThreshold?: number;
  cateringDeliveryEnabled?: boolean;
  orderDescEnabled?: boolean;
  orderAheadOrderDescEnabled?: boolean;
  courseOptions?: Record<string, string>;
  condiments?: string[];
  deliveryOccasion?: { deliveryOccasionType: string }[];
  deliveryAddressTypes?: unknown;
  carTypeList?: unknown;
  carColorList?: unknown;
  iscouponDisplayEnabled?: boolean;

  applePayConfig?: WalletConfig;
  googlePayConfig?: WalletConfig;
  paymentFlagInfo?: {
    webApplePay?: boolean;
    webGooglePay?: boolean;
    applePayThresholdDays?: number;
    googlePayThresholdDays?: number;
    gcCheckBalanceWithPINEnable?: boolean;
  };
  paymentCorrelationId?: string;
  partialAVSmerchantID?: string;
  fullAVSmerchantID?: string;
  isDisplayGCPaymentOption?: boolean;
  SavedGiftCardMaxLimit?: number;

  isAppMobilePayEnabled?: boolean;
  isWebMobilePayEnabled?: boolean;
  isMobilePayForVIPGuestsEnabled?: boolean;
  isWebMobilePayLoginEnforced?: boolean;

  isWebaheadEnabled?: boolean;
  webAheadConfig?: {
    enableWebaheadPromo?: boolean;
    webAheadPromoMessage?: string;
    webaheadPromoHomeMessage?: string;
    /** The minutes that are shown for a long wait. */
    estimatedWaitTimeThreshold?: number;
  };
  enableGeoFencePushNotification?: boolean;
  dOBMandatoryonSignup?: boolean;

  enableReservationQuestions?: boolean;
  reservationDateInterval?: number;
  reservationDefaultTime?: string;
  reservationMinGuest?: number;
  reservationMaxGuest?: number;
  privateDineDateInterval?: number;
  privateDineTimeInterval?: number;
  privateDinePurpose?: { purpose: string }[];
}
