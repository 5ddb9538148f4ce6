/*
 * Keeps the input of the account forms, the view flags of the account screens and the app
 * attributes in one MobX model. Validation errors are computed from the form fields, and
 * brand-dependent answers from the attributes, so these have their fallback values until
 * `setAppAttributes()` is called. Setters run as actions. `resetValues()` prepares the forms for
 * new input and advances a counter that tells one opened form from the next.
 */
import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import type { MyAccountTabs } from "vornix/foundation/my-account";
import { normalizePhoneNumber } from "vornix/foundation/phone";
import { actionWrite } from "../action-write";
import { fieldErrors, hasErrors } from "../forms/field-errors";
import { persisted } from "../persistence/persisted";
import type { ActiveInputField } from "./active-input-field";
import { profileRules } from "./profile-rules";
import { sisterClubs } from "./sister-clubs";
import type { UserProfileModelInterface } from "./user-profile-model-interface";

/** The current step of a profile change. */
export interface ModalProgress {
  isEditing: boolean;
  isConfirming: boolean;
  isCompleted: boolean;
}

/**
 * Shared by all resets. Since `modalProgress` is compared by reference, resetting a model that is
 * already idle notifies no observer.
 */
const idle: ModalProgress = { isEditing: false, isConfirming: false, isCompleted: false };

/** The order that the guest has selected in the order history. */
export interface OrderHistoryDetails {
  orderNumber?: string;
  restaurantName?: string;
  submittedDate?: number;
}

/**
 * The fields that `resetValues()` empties. A new text field must be listed here, or its text,
 * perhaps a password, stays for the next form. The mobile number is listed by its stored field,
 * which bypasses the normalizing setter. `as const` keeps the literal names, so that the compiler
 * can check the assignment by name.
 */
const textFields = [
  "updatedUserFirstName",
  "userLastName",
  "_updatedUserMobileNumber",
  "newUserEmailAddress",
  "confirmNewUserEmailAddress",
  "userNewPassword",
  "userConfirmPassword",
  "resetPasswordEmailAddress",
  "resetPasswordNewPassword",
  "resetPasswordConfirmNewPassword",
  "userDobDay",
  "userDobMonth",
  "userDobYear",
] as const;

/** The forms and the view state of the account screens. */
export class UserProfileModel implements UserProfileModelInterface {
  @observable accessor updatedUserFirstName = "";
  @observable accessor userLastName = "";
  @observable accessor _updatedUserMobileNumber = "";
  @observable accessor newUserEmailAddress = "";
  @observable accessor confirmNewUserEmailAddress = "";
  /** Whether the guest wants new e-mail preferences for the new address. */
  @observable accessor subscrpTransferStatus = false;
  @observable accessor userNewPassword = "";
  @observable accessor userConfirmPassword = "";
  @observableRef accessor scheduledDOB: Date | null = null;
  @observable accessor userDobDay = "";
  @observable accessor userDobMonth = "";
  @observable accessor userDobYear = "";

  @observable accessor resetPasswordEmailAddress = "";
  @observable accessor resetPasswordNewPassword = "";
  @observable accessor resetPasswordConfirmNewPassword = "";

  /** Counts the calls of `resetValues()`, so that a late response can't clear the next form. */
  openedForms = 0;

  @observable accessor activeInputField: ActiveInputField | null = null;
  @observableRef accessor modalProgress = idle;
  /** The error message of a failed change. */
  @observable accessor inputErrorMsg: string | null = null;

  @observable accessor showAddCreditCardView = false;
  @observable accessor showEditCreditCardView = false;
  @observable accessor showAddGiftCardView = false;
  @observable accessor showEditGiftCardView = false;
  @observable accessor isChangeLocationModalOpen = false;
  @observable accessor showOrderHistoryDescriptionModal = false;
  @observableRef accessor orderHistoryDetails: OrderHistoryDetails | null = null;
  @observableRef accessor preferredRestaurantDetails: RestaurantRecord | null = null;
  @observable accessor activeReservations = 0;
  @observable accessor isEditingProfile = false;
  @observable accessor activeTab: MyAccountTabs | null = null;

  /** Set by a sign-in with a social account on the identity provider's page. */
  @observable accessor isSocialFlow = false;
  /** Set by a sign-in that has created an account. */
  @observable accessor showPreferredLocationSelectionAfterCreateAccount = false;

  /** "true" if the guest has entered a suite for the delivery address at the checkout. */
  @persisted @observable accessor _suiteSynced = "false";

  /**
   * Null until the attributes are set. The getters that read it use optional chaining, so they
   * work before that.
   */
  @observableRef accessor _appAttributes: AppAttributes | null = null;

  get updatedUserMobileNumber() {
    return this._updatedUserMobileNumber;
  }

  /**
   * Normalizes first and trims afterwards. With a text pattern, `replace` removes just the first
   * space: "1 2 3" would become "12 3". The trimmed result is stored, so it is also the previous
   * number that the normalizer gets at the next write.
   */
  @actionWrite set updatedUserMobileNumber(typed: string) {
    const number = normalizePhoneNumber(typed, this._updatedUserMobileNumber);
    this._updatedUserMobileNumber = this.trimPhoneNumber ? number.replace(" ", "") : number;
  }

  get isSuiteSynced() {
    return this._suiteSynced;
  }

  /**
   * Passes the model itself as the values, so the rules refer to its members by name. The result
   * is cached while it is observed and until a field that was read changes.
   */
  @computed get errors() {
    return fieldErrors(profileRules, this);
  }

  @computed get isValid() {
    return !hasErrors(this.errors);
  }

  /**
   * Ignores the case of the code, so "MQ" and "mq" both match. Without attributes the comparison
   * is with undefined, which gives false.
   */
  @computed get trimPhoneNumber() {
    return this._appAttributes?.concept?.conceptCode?.toLowerCase() === "mq";
  }

  /**
   * A setting of "general-mallow-logo," gives one club with the picture "mallow-club", because
   * empty names are dropped. A missing setting gives an empty list.
   */
  @computed get secondarySignupSources() {
    return sisterClubs(this._appAttributes?.configs?.["orderconf-secondary-signup"]);
  }

  /**
   * The setting is a text, and exactly "true" enables reservations. "TRUE" or a missing setting
   * gives false.
   */
  @computed get isReservationEnabledOnSite() {
    return this._appAttributes?.configs?.reservationEnabled === "true";
  }

  /**
   * Reads `currentConceptCode`, unlike `trimPhoneNumber`, which reads the code inside `concept`.
   */
  @computed get hideBGImageOnAccountScreens() {
    const brandRules = new BrandRules(this._appAttributes?.currentConceptCode);
    return Boolean(brandRules.hideBGImageOnAccountScreens());
  }

  @action setAppAttributes(attributes: AppAttributes) {
    this._appAttributes = attributes;
  }

  @action setScheduledDOB(date: Date | null) {
    this.scheduledDOB = date;
  }

  @action setActiveInputField(field: ActiveInputField) {
    this.activeInputField = field;
  }

  /**
   * Copies the three flags into a new object, so later changes to the caller's object don't reach
   * the model. Each call creates a new reference and therefore notifies observers, even if the
   * flags are the same.
   */
  @action setModalProgress({ isEditing, isConfirming, isCompleted }: ModalProgress) {
    this.modalProgress = { isEditing, isConfirming, isCompleted };
  }

  @action resetModals() {
    this.modalProgress = idle;
  }

  @action setInputErrorMsg(message: string | null) {
    this.inputErrorMsg = message;
  }

  @action setShowOrderHistoryDescriptionModal(show: boolean) {
    this.showOrderHistoryDescriptionModal = show;
  }

  @action setOrderHistoryDetails(order: OrderHistoryDetails | null) {
    this.orderHistoryDetails = order;
  }

  /**
   * Stores undefined as null, so readers have one value for "no restaurant".
   */
  @action setPreferredRestaurantDetails(restaurant?: RestaurantRecord | null) {
    this.preferredRestaurantDetails = restaurant ?? null;
  }

  @action setNumberOfActiveReservations(count: number) {
    this.activeReservations = count;
  }

  @action setIsEditingProfile(isEditing: boolean) {
    this.isEditingProfile = isEditing;
  }

  @action setActiveTab(tab: MyAccountTabs | null) {
    this.activeTab = tab;
  }

  /**
   * Stores the text as it is. `resetValues()` doesn't touch it, so the answer outlives the account
   * forms.
   */
  @action setSuiteSynced(synced: "true" | "false") {
    this._suiteSynced = synced;
  }

  /**
   * Code that waits for a response can remember `openedForms` and compare it later: if it was 3 at
   * the request and is 4 at the response, the form has been reset in between. Every call counts,
   * even if the fields were already empty.
   */
  @action resetValues() {
    this.openedForms += 1;
    for (const name of textFields) this[name] = "";
    this.subscrpTransferStatus = false;
    this.scheduledDOB = null;
    this.inputErrorMsg = null;
    this.showAddCreditCardView = false;
    this.showEditCreditCardView = false;
    this.showAddGiftCardView = false;
    this.showEditGiftCardView = false;
  }
}
