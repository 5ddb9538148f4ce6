import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";

/** The group's own pages use these members. */
export interface CurbsideModelInterface {
  checkSummary: CheckSummary | null | undefined;
  restaurant: RestaurantDetails | null | undefined;
  appAttributes: AppAttributes | null | undefined;
  curbsideToken: string | null;
  orderSummary: LastOrder | null | undefined;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  updateOrderStatus: (orderStatus: string) => void;
  resetModel: () => void;

  // The order
  readonly orderStatus: string | undefined;
  readonly tokenId: string | undefined;
  readonly voskOrderID: string | undefined;
  readonly orderID: string | null;
  readonly id: string | null;
  readonly orderType: "online" | "offline";
  readonly totalAmount: string;

  // Check-in
  readonly checkInThresholdTime: number;
  readonly isCheckInAvailable: boolean;
  readonly showCurbsideBanner: boolean;
  readonly checkInURL: string;

  // The restaurant
  readonly maxParkingSpotNumber: number | undefined;
  readonly isNumParkingSpotsAvailable: boolean;
  readonly zipCodeFormatted: string | number | null | undefined;
  readonly isOrderTrackingEnabled: boolean;

  // The brand
  readonly brandName: string | undefined;
  readonly vehicleTypes: unknown;
  readonly vehicleColors: unknown;
  readonly maxCharacterLimitForDesc: number;
  readonly eClubUrl: string | undefined;
  readonly curbsideSurveyUrl: string | undefined;
  readonly isEclubAvailable: boolean;
  readonly isSurveyAvailable: boolean;
  readonly isPromoRichTextAvailable: boolean;
  readonly curbsideTransaction: object;

  // The check-in page
  vehicleType: string | undefined;
  vehicleColor: string | undefined;
  inputMode: "SIGNAGEINPUT" | "DESCRIPTIONINPUT";
  checkInSource: CurbsideCheckinSource | undefined;
  geoFenceEntryTimestamp: string | null;
  vehicleOffCanvasShown: boolean;
  restaurantOffCanvasShown: boolean;
  showModal: boolean;
  parkingSignInputFieldRef: { current: unknown };
  setCheckSummaryData: (check: CheckSummary) => void;
  setRestaurantData: (restaurant: RestaurantDetails) => void;
  setGeoFenceEntryTimestamp: string | null;
  parkingSpotValue: string | number | null | undefined;
  parkingDescription: string | null | undefined;
  readonly parkingSpotNumberVisible: boolean;
  readonly isParkingSpotAvailable: string | number | null | undefined;
  readonly isParkingDescriptionAvailable: string | null | undefined;
  readonly vehicleSVG: string;
  setVehicleDetails: () => void;
  isVehicleDataValid: () => boolean;
  isCheckinDataValid: () => boolean;
}
