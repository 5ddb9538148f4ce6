import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Messages } from "vornix/core/messages/messages";

/** The group's own pages use these members. */
export interface PickupInfoModelInterface {
  pickupPerson: string | undefined;
  vehicleType: string | undefined;
  vehicleColor: string | undefined;
  deliveryDriverInfo: string | undefined;
  lotSidePickupAvailable: boolean;
  inRestaurantPickupAvailable: boolean;
  isPickupEligible: boolean;
  isCurbsidePickupSelected: boolean;
  isCurbsideNotificationEnabled: boolean;
  componentRef: unknown;
  setAppAttributes: (attributes?: AppAttributes | null) => void;
  isPickingOrder: boolean;
  pickupPersonMobile: string | undefined;
  curbSideMobile: string | undefined;
  readonly driver_instruction_max_length: number;
  readonly errors: Partial<
    Record<
      "vehicleType" | "pickupPerson" | "vehicleColor" | "curbSideMobile" | "pickupPersonMobile",
      string
    >
  >;
  readonly isValid: boolean;
  handleInvalidModel: (appMessages: Messages, isMobile?: boolean) => void;
}
