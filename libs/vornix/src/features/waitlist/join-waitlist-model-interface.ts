import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import type {
  WaitlistEntry,
  WaitlistRestaurant,
  WaitTimeRow,
  WaitTimes,
} from "vornix/api/types/waitlist-types";

/** Members that the group's own pages use. */
export interface JoinWaitlistModelInterface {
  firstName: string;
  lastName: string;
  email: string;
  partySize: number | undefined;
  eclubOptin: boolean;

  waitListId: string;
  visitId: string;
  waitListPositionValue: number | undefined;
  lowQuote: string;
  highQuote: string;
  wineWhileYouWaitInfo: WaitlistRestaurant["promoInfo"];
  isEditWLConfirmation: boolean;

  restaurantDetail: WaitlistRestaurant | undefined;
  restaurantId: string;
  currentWaitlistRestNum: string | number;
  estimatedTime: WaitTimes["estimatedTime"];
  waitListTimeDetails: WaitTimeRow[] | undefined;
  pdfMenuUrl: string | null | undefined;

  isHowItWoksModalOpen: boolean;
  joinWaitlistFormContainerRef: unknown;
  scrollJoinWaitlistFormElement: number | undefined;
  joinWaitListFormSubmitCount: number;
  isCTALoading: boolean;

  phoneNumber: string;
  setWaitlistDetails: (entry: WaitlistEntry) => void;
  resetValues: () => void;
  setAppAttributes: (attributes?: AppAttributes | null) => void;
  setIsCTALoading: (isLoading: boolean) => void;
  setJoinWaitlistFormSubmitCount: (count: number) => void;
  setJoinWaitlistFormContainerRef: (element: unknown) => void;
  setScrollJoinWaitlistFormElement: (offset: number) => void;
  setIsWaitlisNumberOfGuestsChange: (hasChanged: boolean) => void;
  setIsWaitlisFormDataChange: (hasChanged: boolean) => void;
  readonly isWaitlistDataDirty: boolean;
  readonly errors: Partial<
    Record<"firstName" | "lastName" | "partySize" | "email" | "phoneNumber", string>
  >;
  readonly isValid: boolean;
  readonly isJWFormNotValid: boolean;

  readonly estimatedWaitTime: WaitTimeRow;
  readonly isWaitlistRestrictWait: boolean;
  readonly isWaitlistUnavailable: boolean;
  readonly isWaitlistNoWait: boolean;
  readonly overrideNoWaitForWL: boolean | undefined;
  readonly longerWaitTimeThreshold: number | undefined;
  readonly showWWYWBanner: boolean;
  readonly webAheadPromoMessage: string | undefined;

  readonly restaurantName: string;
  readonly address: RestaurantAddress | undefined;
  readonly phoneInfo: string | undefined;
  readonly minPartySize: number;
  readonly maxPartySize: number;
  readonly isOrderAheadEnabled: boolean | undefined;
  readonly showPDFMenu: boolean | undefined;
}
