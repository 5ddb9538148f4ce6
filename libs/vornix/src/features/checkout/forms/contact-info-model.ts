import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { UserProfile } from "vornix/api/types/user-types";
import { actionWrite } from "vornix/core/action-write";
import { fieldErrors } from "vornix/core/forms/field-errors";
import type { Messages } from "vornix/core/messages/messages";
import { persisted, persistedUnderscored } from "vornix/core/persistence/persisted";
import type { PlatformUtil } from "vornix/core/platform-util";
import { toInteger } from "vornix/foundation/conversions";
import { getMaxDobDate } from "vornix/foundation/dates";
import { MONTHS } from "vornix/foundation/months";
import { formatPhoneNumber, normalizePhoneNumber } from "vornix/foundation/phone";
import { PlatformType } from "vornix/foundation/platform-type";
import { isSwitchedOn } from "vornix/foundation/switches";
import { isEmailValid, isPhoneNumberValid } from "vornix/foundation/validation";
import { object, string } from "yup";
import { birthDays, birthMonths, birthYears } from "./birth-dates";
import type { ContactInfoModelInterface } from "./contact-info-model-interface";
import { reportMissingDetails, showMissingDetails } from "./missing-details";
import { onlyWhile } from "./only-while";

const phone = () =>
  string()
    .required("Please enter phone number")
    .test(
      "phone",
      "Phone number is not valid",
      (text) => text === undefined || isPhoneNumberValid(text),
    );

const rules = () =>
  object({
    fName: string().required("Please enter first name"),
    lName: string().required("Please enter last name").min(2, "Must be minimum 2 characters"),
    emailId: string()
      .required("Please enter email")
      .email("Please enter valid email")
      // `email()` accepts "ana@example", which has no top-level domain.
      .test("site", "Please enter valid email", (text) => !text || isEmailValid(text)),
    phoneNumber: onlyWhile("phoneNumberVisible", phone()),
    eclubeDate: onlyWhile("isDOBErrorValid", string().required("Please select date")),
    eclubeMonth: onlyWhile("isDOBErrorValid", string().required("Please select month")),
    eclubeYear: onlyWhile("isDOBErrorValid", string().required("Please select year")),
  });

/**
 * The guest's contact details, and their choice to join the eClub. The device stores the contact
 * details for the next order.
 */
export class ContactInfoModel implements ContactInfoModelInterface {
  @persistedUnderscored @observable accessor fName: string | undefined;
  @persistedUnderscored @observable accessor lName: string | undefined;
  @persistedUnderscored @observable accessor emailId: string | undefined;
  @persisted @observable accessor _phoneNumber: string | undefined;
  @persisted @observable accessor isOfAccount = false;
  /** False for curbside pickup, which has its own phone field. */
  @observable accessor phoneNumberVisible: boolean | undefined;

  @observable accessor splOffer = true;
  @observable accessor eclubeDate = "";
  /** From "1" to "12", or empty. */
  @observable accessor eclubeMonth = "";
  @observable accessor eclubeYear = "";

  /** True if the guest pays with PayPal, Google Pay or Apple Pay. */
  @observable accessor isSmartPaySelected = false;
  @observable accessor isApplePaySelected = false;

  @observable accessor showFormError = false;
  @observable accessor showPhoneErrorForExternalDelivery = false;
  /** The vertical positions of fields. Only the group's own pages use this. */
  @observable accessor errorsYPosition: Record<string, number> = {};
  /** The elements to scroll to on a web page. */
  componentRef: unknown;
  phoneNumberRef: unknown;

  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  constructor(readonly platformUtil: PlatformUtil) {}

  @action setAppAttributes(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  @action setErrorsYPosition(key: string, position: number) {
    this.errorsYPosition[key] = position;
  }

  get phoneNumber() {
    return this._phoneNumber;
  }

  @actionWrite set phoneNumber(typed: string | undefined) {
    this._phoneNumber = normalizePhoneNumber(typed, this._phoneNumber ?? "");
  }

  @action fillIn({ firstName, lastName, login, defaultPhone }: UserProfile) {
    this.isOfAccount = true;
    this.fName = firstName;
    this.lName = lastName;
    this.emailId = login;
    this.phoneNumber = formatPhoneNumber(defaultPhone?.phoneNumber);
  }

  private get configs() {
    return this._appAttributes?.configs;
  }

  get firstNameMaxLength() {
    return Number(this.configs?.checkout_name_maxlength || 32);
  }

  get emailMaxLength() {
    return Number(this.configs?.email_maxlength || 40);
  }

  // Validity

  @computed get errors() {
    return fieldErrors(rules, this);
  }

  get isFirstNameValid() {
    return Boolean(this.fName);
  }

  get isLastNameValid() {
    return (this.lName?.length ?? 0) >= 2;
  }

  get isEmailValid() {
    return isEmailValid(this.emailId) && !this.errors.emailId;
  }

  get isPhoneValid() {
    return !this.phoneNumberVisible || isPhoneNumberValid(this.phoneNumber);
  }

  @computed get isContactInfoValid() {
    return this.isFirstNameValid && this.isLastNameValid && this.isEmailValid && this.isPhoneValid;
  }

  /** PayPal and Google Pay provide the contact details. */
  @computed get isValid() {
    const isContactGiven = this.isSmartPaySelected && !this.isApplePaySelected;
    const isBirthdayFine = !this.isDOBErrorValid || this.isDOBValid;
    return (isContactGiven || this.isContactInfoValid) && isBirthdayFine;
  }

  handleInvalidModel(appMessages: Messages, isMobile = false) {
    const { isPhoneValid, platformUtil } = this;
    const element = isPhoneValid ? this.componentRef : this.phoneNumberRef;
    const offset = isPhoneValid ? (isMobile ? 30 : 0) : 80;
    showMissingDetails(appMessages, "checkout.contactInfoModel.contactInfoInvalid", () => {
      void platformUtil.scrollToElement(element, offset);
    });
    const intent = "Error modal for contact details missing";
    reportMissingDetails(platformUtil, intent, "ContactInfo-Error-Modal");
  }

  // The eClub

  get enableSpecialOffers() {
    return isSwitchedOn(this.configs?.onlineorder_enable_crm_precheck);
  }

  get showDOBFields() {
    return Boolean(this._appAttributes?.dOBMandatoryonSignup);
  }

  get isDOBMandatory() {
    return this.showDOBFields;
  }

  get isDateValid() {
    return this.eclubeDate !== "";
  }

  get isMonthValid() {
    return this.eclubeMonth !== "";
  }

  get isYearValid() {
    return this.eclubeYear !== "";
  }

  get isDOBValid() {
    return this.isDateValid && this.isMonthValid && this.isYearValid;
  }

  /** If true, all parts of the birthday are required. */
  @computed get isDOBErrorValid() {
    const isAsked = this.enableSpecialOffers && this.splOffer && this.isDOBMandatory;
    return isAsked && (this.isDateValid || this.isMonthValid || this.isYearValid);
  }

  get maxDobYear() {
    return getMaxDobDate().year;
  }

  get maxDobMonth() {
    return getMaxDobDate().month + 1;
  }

  get maxDobDate() {
    return getMaxDobDate().date;
  }

  get generateYears() {
    const { startYear, endYear } = this.configs ?? {};
    return birthYears(toInteger(startYear, Number.NaN), toInteger(endYear, Number.NaN));
  }

  /** The names of the months to choose from. */
  get generatedMonths(): string[] {
    const isApp = this.platformUtil.PLATFORM_TYPE === PlatformType.APP;
    return birthMonths(Number(this.eclubeYear)).map((month) => {
      const { code, fullName } = MONTHS[month - 1];
      return isApp ? code : fullName;
    });
  }

  get calendarDays() {
    if (!this.isMonthValid || !this.isYearValid) return [];
    return birthDays(Number(this.eclubeYear), Number(this.eclubeMonth));
  }

  /** Clears the day if it isn't offered for the chosen month and year. */
  @action validateEclubDate() {
    if (!this.calendarDays.includes(Number(this.eclubeDate))) this.eclubeDate = "";
  }
}
