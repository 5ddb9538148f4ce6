import type { AppAttributes } from "vornix/api/types/app-attributes";

/** The group's own pages use these members. */
export interface DineInOrderModelInterface {
  specialInstructions: string | undefined;
  splOffer: boolean;
  isCheckoutPageLoading: boolean;
  isOrderSubmitting: boolean;
  isCartDetailsOpen: boolean;
  isSwitchFromDineInMessageVisible: boolean;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  setSplOffer: (isWanted: boolean) => void;
  setIsCartDetailsOpen: (isOpen: boolean) => void;
  setSwitchFromDineInMessageVisibility: (isVisible: boolean) => void;
  readonly orderAheadOrderDescEnabled: boolean | undefined;
  formatPriceBrandWise: (amount: number) => string;
  getFormattedPrice: (price?: number | string | null) => string | undefined;
}
