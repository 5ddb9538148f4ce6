import { action, computed, observable, observableRef } from "mobx";
import type { UserProfile } from "vornix/api/types/user-types";
import { fieldErrors, hasErrors } from "vornix/core/forms/field-errors";
import { persisted, persistedDay } from "vornix/core/persistence/persisted";
import { digitsOf } from "vornix/foundation/digits";
import { normalizePhoneNumber } from "vornix/foundation/phone";
import { PrivateDiningRequestFormTabs } from "vornix/foundation/restaurant-constants";
import { brandMessageFor, contactRules, type EventField, eventRules } from "./request-rules";

type Text = string | undefined;
export type PhoneCountry = "US" | "INT";

/** The event's fields that show their errors. */
type TouchedFields = Partial<Record<EventField, boolean>>;

export const touched = (isTouched: boolean): TouchedFields => ({
  selectedDineInDate: isTouched,
  selectedDineInTime: isTouched,
  noOfGuests: isTouched,
  selectedPurpose: isTouched,
  selectedPartySize: isTouched,
});

export class RequestForm {
  // The event

  @persistedDay @observableRef accessor selectedDineInDate: Date | "" = "";
  /** Such as "6:30 PM". */
  @persisted @observable accessor selectedDineInTime = "";
  @persisted @observable accessor noOfGuests = "";
  /** Replaces `noOfGuests` in brands with group dining. */
  @persisted @observable accessor selectedPartySize = "";
  @persisted @observable accessor selectedPurpose = "";
  @persisted @observable accessor specialRequests: Text;
  @persisted @observable accessor splInstStatus = false;

  setSelectedDineInDate(day: Date | "") {
    this.selectedDineInDate = day;
  }
  setSelectedDineInTime(time: string) {
    this.selectedDineInTime = time;
  }
  setNoOfGuests(count: string) {
    this.noOfGuests = count;
  }
  setSelectedPartySize(count: string) {
    this.selectedPartySize = count;
  }
  setSelectedPurpose(purpose: string) {
    this.selectedPurpose = purpose;
  }
  setSpecialRequests(text: string) {
    this.specialRequests = text;
  }
  @action setSplInstStatus(isOn: boolean) {
    if (!isOn) this.specialRequests = "";
    this.splInstStatus = isOn;
  }

  // The guest

  @persisted @observable accessor firstName: Text = "";
  @persisted @observable accessor lastName: Text = "";
  @persisted @observable accessor email: Text = "";
  @persisted @observable accessor phone: Text = "";
  @persisted @observable accessor phoneCountryCode: PhoneCountry = "US";
  @persisted @observable accessor company: Text;
  @persisted @observable accessor zipCode = "";
  /** In the format "MM/DD/YYYY". */
  @persisted @observable accessor dob: Text;
  @persisted @observable accessor eclubOption = true;
  @persisted @observable accessor secondarySub = false;
  /** Other brands whose clubs the guest also joins. */
  @persisted @observableRef accessor secondarySubscriptions: string[] = [];
  @persisted @observable accessor isFirstTime = false;
  @persisted @observable accessor isFirstTimeAtLocation = false;

  setFirstName(name: string) {
    this.firstName = name;
  }
  setLastName(name: string) {
    this.lastName = name;
  }
  setEmail(address: string) {
    this.email = address;
  }
  setCompany(name: string) {
    this.company = name;
  }
  setZipCode(code: string) {
    this.zipCode = code;
  }
  /** Formats a US number. Keeps only the digits of an international one. */
  @action setPhone(typed: Text) {
    this.phone =
      this.phoneCountryCode === "US"
        ? normalizePhoneNumber(typed, this.phone ?? "")
        : typed && digitsOf(typed);
  }
  @action setPhoneCountryCode(country: PhoneCountry) {
    this.phoneCountryCode = country;
    this.phone = "";
  }

  /** Fills in the contact details of the guest's account. */
  @action setUserData(profile: UserProfile | null | undefined) {
    this.firstName = profile?.firstName;
    this.lastName = profile?.lastName;
    this.email = profile?.login;
    this.setPhone(profile?.defaultPhone?.phoneNumber);
  }

  // The steps

  @persisted @observable accessor requestFormActiveTab: PrivateDiningRequestFormTabs =
    PrivateDiningRequestFormTabs.EventDetails;
  @observableRef accessor isEventDetailsFormChanged = touched(false);
  @observable accessor isContactDetailsSubmitted = false;
  /** The elements of the current step's required fields, used to scroll to one with an error. */
  @observableRef accessor diningRequestFormInputRefs: Record<string, unknown> = {};
  @observable accessor showCancelPrivateDiningMessage = false;
  @observable accessor isPrivateDiningSubmiting = false;
  /** Set once the server has accepted a request. */
  @observable accessor showConfirmationPage = false;

  setRequestFormActiveTab(step: PrivateDiningRequestFormTabs) {
    this.requestFormActiveTab = step;
  }
  setIsEventDetailsFormChanged(fields: TouchedFields) {
    this.isEventDetailsFormChanged = fields;
  }
  markEventDetailsDirty(field: EventField, isTouched: boolean) {
    const fields = this.isEventDetailsFormChanged;
    this.isEventDetailsFormChanged = {
      ...fields,
      ...(field in fields && { [field]: isTouched }),
    };
  }
  setIsContactDetailsSubmitted(isSubmitted: boolean) {
    this.isContactDetailsSubmitted = isSubmitted;
  }
  setDiningRequestFormInputRefs(elements: Record<string, unknown>) {
    this.diningRequestFormInputRefs = elements;
  }
  setShowCancelPrivateDiningMessage(isShown: boolean) {
    this.showCancelPrivateDiningMessage = isShown;
  }
  setIsPrivateDiningSubmiting(isSubmitting: boolean) {
    this.isPrivateDiningSubmiting = isSubmitting;
  }
  setShowConfirmationPage(isShown: boolean) {
    this.showConfirmationPage = isShown;
  }

  // Validation

  @computed get eventDetailsErrors() {
    return fieldErrors(eventRules, this);
  }
  @computed get contactDetailsErrors() {
    return fieldErrors(contactRules, this);
  }
  get isEventDetailsValid() {
    return !hasErrors(this.eventDetailsErrors);
  }
  get isContactDetailsValid() {
    return !hasErrors(this.contactDetailsErrors);
  }
  /** Returns true if all steps before this one are valid. */
  canOpen(step: PrivateDiningRequestFormTabs): boolean {
    if (step === PrivateDiningRequestFormTabs.EventDetails) return true;
    const isContact = step === PrivateDiningRequestFormTabs.ContactDetails;
    return this.isEventDetailsValid && (isContact || this.isContactDetailsValid);
  }
  /** Returns the error message of a field, or an empty text if the field is valid. */
  getFormError(field: string): string {
    const errors: Partial<Record<string, string>> = {
      ...this.eventDetailsErrors,
      ...this.contactDetailsErrors,
    };
    const message = errors[field];
    return message ? brandMessageFor(field) || message : "";
  }
  getErrorMessagesFromAPI = brandMessageFor;
}
