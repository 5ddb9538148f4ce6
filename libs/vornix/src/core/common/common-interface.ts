import type { GetQuoteUIError } from "vornix/api/errors/ui-error";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type {
  DELIVERY_TIME_UPDATED_USER_DECISION,
  TOGO_DELIVERY_ERROR_POP_UP_TYPE,
} from "vornix/foundation/delivery-dialogs";
import type { MapModel } from "./map-model";
import type { MobileAccordionModel } from "./mobile-accordion-model";
import type { OTAModel } from "./ota-model";

/** The group's own pages use these members. */
export interface CommonInterface {
  timeAtAppActive: number | null;
  globalBannerHeight: number;
  readonly accordionModel: MobileAccordionModel;
  readonly mapModel: MapModel;
  readonly otaModel: OTAModel | null;
  kvLayoutRef: unknown;
  readonly appAttributes: AppAttributes | undefined;
  readonly mobilePayLoginEnforced: boolean;
  orderID: string | null | undefined;
  readonly sessionIDExpirationThreshold: number;
  readonly showPrivateDining: boolean;
  readonly isLoginDisabled: boolean;
  readonly isGlobalBannerMessageAvailableInRB: boolean;
  readonly isCareersLinkAvailableInRB: boolean;
  readonly isWelcomeBannerMessageAvailableInRB: boolean;
  readonly shouldShowGlobalBanner: boolean | null;
  readonly freeDeliveryCoupons: string[];
  getIsFreeDeliveryApplicable: (couponCode: string) => boolean;
  readonly mapPinColors: { mapPin: string; myLocationPin: string; containerBg: string } | undefined;
  readonly showCommonLoginButtonUI: boolean;
  readonly headerLocationLinkText: "FIND RESTAURANT" | "CHANGE LOCATION";
  getCurbsideTokenIdentifier: () => string;
  readonly deliveryErrorPopUp: TOGO_DELIVERY_ERROR_POP_UP_TYPE;
  trackSession: () => Promise<void>;
  showDeliveryErrorPopUp: (kind: TOGO_DELIVERY_ERROR_POP_UP_TYPE | null) => void;
  setUserChoiceForDeliveryTimeUpdate: (choice: DELIVERY_TIME_UPDATED_USER_DECISION) => void;
  waitForUserChoiceTOGODeliveryTimeChange: () => Promise<DELIVERY_TIME_UPDATED_USER_DECISION | null>;
  processCreateGetQuoteError: (error: GetQuoteUIError) => void;
  redirectToMyReservations: () => void;
  setGlobalBannerHeight: (height: number) => void;
  setkvLayoutRef: (ref: unknown) => void;
  print: () => void;
}
