import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { Condiment } from "./complimentary-items";

/** The group's own pages use these members. */
export interface OrderInstructionModelInterface {
  includeSilverware: boolean | null;
  quantity: number | null;
  noOfGuest: number | null;
  plates: boolean;
  heatingkit: boolean;
  bowls: boolean;
  cups: boolean;
  ice: boolean;
  isBreadIncluded: boolean | null;
  condimentsList: Condiment[];
  setAppAttributes: (attributes?: AppAttributes | null) => void;
  setSessionDetails: (details?: SessionDetails | null) => void;
  selectCondiment: (condiment: Condiment, isSelected: boolean) => void;
  readonly selectedCondiments: string;

  // The order
  readonly orderTypeValue: number | undefined;
  readonly isToGoOrder: boolean;
  readonly isToGoDeliveryOrder: boolean;
  readonly isFoodItem: boolean;
  readonly isSoupItem: boolean;
  readonly isBeverageItem: boolean;

  // Availability
  readonly isComplementaryItemsEnabled: boolean;
  readonly isComplementaryItemEnabledForToGoPickup: boolean;
  readonly showAllItems: boolean;
  readonly showHeatingKit: boolean;
  readonly isBreadSelectionEnabled: boolean;
  readonly isNoOfGuestsEnabled: boolean;
  readonly isSilverwareRequired: boolean;
  readonly isQuantityEnabled: boolean;
  readonly isQuantityVisible: boolean;
  readonly isSilverWareShown: boolean;
  readonly showSilverwareYesOptionFirst: boolean;
  readonly displayComplimentaryItemsBelow: boolean | undefined;
  readonly addExtraCheese: boolean;

  // Number of guests
  readonly cateringOrderPartysize: number | undefined;
  readonly guestCount: number | null;

  // State and setters
  showSpecialInstructions: boolean;
  driverInstructions: string;
  meetAtDoor: boolean;
  isBagFeeSelected: boolean | null;
  occasionInfo: { deliveryOccasionType: string }[] | undefined;
  occasionSelected: string | undefined;
  togoDeliveryQuote: DeliveryQuote | null | undefined;
  deliveryDropOffDateTime: string | number | null | undefined;
  order: CommerceOrder | null | undefined;
  showError: boolean;
  errorsYPosition: Record<string, number>;
  componentRef: unknown;
  setCheckoutAttributes: (attributes?: CheckoutAttributes | null) => void;
  setTogoDeliveryQuote: (quote?: DeliveryQuote | null) => void;
  setDeliveryDropOffDateTime: (time?: string | number | null) => void;
  setCartOrder: (order?: CommerceOrder | null) => void;
  setShowError: (isShown: boolean) => void;
  setErrorsYPosition: (key: string, position: number) => void;

  // Instructions and bag
  readonly displaySpecialInstructions: boolean;
  specialInstructions: string;
  readonly special_instruction_maxlength: number;
  readonly isTogoBagFeeEnabled: boolean;

  // The delivery
  readonly meetAtDoorLabel: "Meet at my door" | "Leave at my door";
  readonly extDeliveryScheduledEnabled: boolean;
  readonly timeEstimate: string | null;

  // Validity
  readonly errors: Partial<Record<"quantity" | "includeSilverware" | "noOfGuest", string>>;
  readonly isValid: boolean;
  handleInvalidModel: (isMobile?: boolean) => void;
}
