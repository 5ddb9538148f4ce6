/*
 * Describes the state of the account screens as its users see it: writable form fields and view
 * flags, derived values that are read-only, and setters. It takes two types from the model that
 * implements it, while the model imports this interface. Both imports are type-only, so no cycle
 * exists at run time.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { MyAccountTabs } from "vornix/foundation/my-account";
import type { ActiveInputField } from "./active-input-field";
import type { SisterClub } from "./sister-clubs";
import type { ModalProgress, OrderHistoryDetails } from "./user-profile-model";

/** The group's own pages use these members. */
export interface UserProfileModelInterface {
  updatedUserFirstName: string;
  userLastName: string;
  newUserEmailAddress: string;
  confirmNewUserEmailAddress: string;
  subscrpTransferStatus: boolean;
  userNewPassword: string;
  userConfirmPassword: string;
  /**
   * The date and the three birthday texts below are separate state. Setting one doesn't update the
   * others.
   */
  scheduledDOB: Date | null;
  userDobDay: string;
  userDobMonth: string;
  userDobYear: string;
  resetPasswordEmailAddress: string;
  resetPasswordNewPassword: string;
  resetPasswordConfirmNewPassword: string;
  activeInputField: ActiveInputField | null;
  modalProgress: ModalProgress;
  inputErrorMsg: string | null;
  showAddCreditCardView: boolean;
  showEditCreditCardView: boolean;
  showAddGiftCardView: boolean;
  showEditGiftCardView: boolean;
  isChangeLocationModalOpen: boolean;
  showOrderHistoryDescriptionModal: boolean;
  orderHistoryDetails: OrderHistoryDetails | null;
  preferredRestaurantDetails: RestaurantRecord | null;
  activeReservations: number;
  isEditingProfile: boolean;
  activeTab: MyAccountTabs | null;
  isSocialFlow: boolean;
  showPreferredLocationSelectionAfterCreateAccount: boolean;
  updatedUserMobileNumber: string;
  /**
   * A text, not a boolean. Compare it with "true", because the text "false" is truthy in a
   * condition.
   */
  readonly isSuiteSynced: string;
  /**
   * The keys are the public names of the fields, so the mobile number appears without the
   * underscore of its stored field.
   */
  readonly errors: Partial<
    Record<
      | "newUserEmailAddress"
      | "updatedUserFirstName"
      | "userLastName"
      | "userNewPassword"
      | "resetPasswordEmailAddress"
      | "resetPasswordNewPassword"
      | "updatedUserMobileNumber"
      | "confirmNewUserEmailAddress"
      | "userConfirmPassword"
      | "resetPasswordConfirmNewPassword",
      string
    >
  >;
  /**
   * One flag for the fields of all these forms together, not one for each form.
   */
  readonly isValid: boolean;
  /**
   * Affects later writes of `updatedUserMobileNumber`; a number that is already stored stays
   * unchanged.
   */
  readonly trimPhoneNumber: boolean;
  readonly secondarySignupSources: SisterClub[];
  readonly isReservationEnabledOnSite: boolean;
  readonly hideBGImageOnAccountScreens: boolean;
  setAppAttributes: (attributes: AppAttributes) => void;
  setScheduledDOB: (date: Date | null) => void;
  setActiveInputField: (field: ActiveInputField) => void;
  setModalProgress: (progress: ModalProgress) => void;
  resetModals: () => void;
  setInputErrorMsg: (message: string | null) => void;
  setShowOrderHistoryDescriptionModal: (show: boolean) => void;
  setOrderHistoryDetails: (order: OrderHistoryDetails | null) => void;
  /**
   * Leaving out the argument has the same effect as null: it clears the restaurant.
   */
  setPreferredRestaurantDetails: (restaurant?: RestaurantRecord | null) => void;
  setNumberOfActiveReservations: (count: number) => void;
  setIsEditingProfile: (isEditing: boolean) => void;
  setActiveTab: (tab: MyAccountTabs | null) => void;
  setSuiteSynced: (synced: "true" | "false") => void;
  /**
   * Clears the forms, but leaves the modal progress, the active tab and the selected order alone.
   */
  resetValues: () => void;
}
