import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type {
  WaitlistEntry,
  WaitlistRestaurant,
  WaitTimeRow,
  WaitTimes,
} from "vornix/api/types/waitlist-types";
import {
  emailAddress,
  mandatory,
  personName,
  phoneNumber,
} from "vornix/core/account/account-rules";
import { actionWrite } from "vornix/core/action-write";
import { fieldErrors, hasErrors } from "vornix/core/forms/field-errors";
import { persisted, persistedUnderscored } from "vornix/core/persistence/persisted";
import type { PlatformUtil } from "vornix/core/platform-util";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { BrandRules } from "vornix/foundation/brand-rules";
import { normalizePhoneNumber } from "vornix/foundation/phone";
import { WAITLIST_STATUS_TYPES } from "vornix/foundation/restaurant-constants";
import { number, object, string } from "yup";
import type { JoinWaitlistModelInterface } from "./join-waitlist-model-interface";

const rules = () =>
  object({
    firstName: personName(),
    lastName: string().required(mandatory),
    email: emailAddress().required(mandatory),
    partySize: number().required(mandatory).moreThan(0, "Please Enter your Party-size"),
    phoneNumber: phoneNumber().required(mandatory),
  });

/**
 * The form to join a waitlist, and the guest's entry. If `waitListId` is set, the guest has an
 * entry.
 */
export class JoinWaitlistModel implements JoinWaitlistModelInterface {
  @persistedUnderscored @observable accessor firstName = "";
  @persistedUnderscored @observable accessor lastName = "";
  @persistedUnderscored @observable accessor email = "";
  @persisted @observable accessor _phoneNumber = "";
  @persisted @observable accessor isOfAccount = false;
  @observable accessor partySize: number | undefined = 0;
  @observable accessor eclubOptin = true;

  @observable accessor waitListId = "";
  @observable accessor visitId = "";
  /**
   * The contact data of an entry whose account isn't signed in. It is sent with changes, but never
   * shown.
   */
  @observableRef accessor hiddenContact: WaitlistEntry["userDetail"];
  @observable accessor waitListPositionValue: number | undefined;
  /** The estimated wait, from `lowQuote` to `highQuote` minutes. */
  @observable accessor lowQuote = "";
  @observable accessor highQuote = "";
  /** The restaurant's promotion for waiting guests. */
  @observableRef accessor wineWhileYouWaitInfo: WaitlistRestaurant["promoInfo"];
  /** Set when the guest changes the entry. */
  @observable accessor isEditWLConfirmation = false;

  @observableRef accessor restaurantDetail: WaitlistRestaurant | undefined;
  @observable accessor restaurantId = "";
  /**
   * The number of the order's restaurant. `useCloseWithoutEntry` sets it if `restaurantDetail` is
   * unset.
   */
  @observable accessor currentWaitlistRestNum: string | number = "";
  @observableRef accessor estimatedTime: WaitTimes["estimatedTime"];
  @observableRef accessor waitListTimeDetails: WaitTimeRow[] | undefined = [];
  @observable accessor pdfMenuUrl: string | null | undefined = "";
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  @observable accessor isHowItWoksModalOpen = false;
  @observableRef accessor joinWaitlistFormContainerRef: unknown;
  /** The contact form's vertical position, for scrolling to the form. */
  @observable accessor scrollJoinWaitlistFormElement: number | undefined;
  /** Above zero, empty fields of the contact form show their errors too. */
  @observable accessor joinWaitListFormSubmitCount = 0;
  /** True while a request to join or to change the entry is running. */
  @observable accessor isCTALoading = false;
  @observable accessor _isWaitlistNumberOfGuestsChange = true;
  @observable accessor _isWaitlistFormDataChange = true;

  constructor(readonly platformUtil: PlatformUtil) {}

  get phoneNumber() {
    return this._phoneNumber;
  }

  @actionWrite set phoneNumber(typed: string) {
    this._phoneNumber = normalizePhoneNumber(typed, this._phoneNumber);
  }

  /** Copies an entry's records from a response, except for missing ones. */
  @action setWaitlistDetails({ restaurantDetail, userDetail, waitListDetail }: WaitlistEntry) {
    if (restaurantDetail) this.restaurantDetail = restaurantDetail;
    if (userDetail) {
      this.firstName = userDetail.firstName;
      this.lastName = userDetail.lastName;
      this.email = userDetail.email;
      this._phoneNumber = userDetail.phoneNumber;
    }
    if (waitListDetail) {
      this.partySize = waitListDetail.partySize;
      this.waitListPositionValue = waitListDetail.waitListPositionValue;
      this.lowQuote = String(waitListDetail.lowQuote ?? "");
      this.highQuote = String(waitListDetail.highQuote ?? "");
    }
  }

  /** Clears the form, but not `waitListId`. */
  @action resetValues() {
    this.firstName = "";
    this.lastName = "";
    this.email = "";
    this._phoneNumber = "";
    this.partySize = undefined;
    this.waitListPositionValue = undefined;
    this.hiddenContact = undefined;
    this.eclubOptin = true;
    this.pdfMenuUrl = undefined;
  }

  @action setAppAttributes(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }
  @action setIsCTALoading(isLoading: boolean) {
    this.isCTALoading = isLoading;
  }
  @action setJoinWaitlistFormSubmitCount(count: number) {
    this.joinWaitListFormSubmitCount = count;
  }
  @action setJoinWaitlistFormContainerRef(element: unknown) {
    this.joinWaitlistFormContainerRef = element;
  }
  @action setScrollJoinWaitlistFormElement(offset: number) {
    this.scrollJoinWaitlistFormElement = offset;
  }
  @action setIsWaitlisNumberOfGuestsChange(hasChanged: boolean) {
    this._isWaitlistNumberOfGuestsChange = hasChanged;
  }
  @action setIsWaitlisFormDataChange(hasChanged: boolean) {
    this._isWaitlistFormDataChange = hasChanged;
  }

  get isWaitlistDataDirty() {
    return this._isWaitlistNumberOfGuestsChange || this._isWaitlistFormDataChange;
  }

  @computed get errors() {
    return fieldErrors(rules, this);
  }
  get isValid() {
    return !hasErrors(this.errors);
  }
  /** True if the contact form has errors. The party size doesn't count. */
  get isJWFormNotValid() {
    if (this.hiddenContact) return false;
    const { partySize: _, ...contactErrors } = this.errors;
    return hasErrors(contactErrors);
  }

  @computed get estimatedWaitTime(): WaitTimeRow {
    const { partySize } = this;
    const row = partySize && this.waitListTimeDetails?.find((each) => each.partySize === partySize);
    const { UNAVAILABLE } = WAITLIST_STATUS_TYPES;
    const unknown = { lowQuote: 0, highQuote: 0, waitTimeStatus: UNAVAILABLE };
    return row || { ...unknown, partySize: partySize ?? 0 };
  }

  get isWaitlistRestrictWait() {
    return this.estimatedWaitTime.waitTimeStatus === WAITLIST_STATUS_TYPES.RESTRICT_WAIT;
  }
  get isWaitlistUnavailable() {
    return this.estimatedWaitTime.waitTimeStatus === WAITLIST_STATUS_TYPES.UNAVAILABLE;
  }
  get isWaitlistNoWait() {
    return this.estimatedWaitTime.waitTimeStatus === WAITLIST_STATUS_TYPES.NO_WAIT;
  }
  get overrideNoWaitForWL() {
    return this.restaurantDetail?.overrideNoWaitTime;
  }
  get longerWaitTimeThreshold() {
    return this._appAttributes?.webAheadConfig?.estimatedWaitTimeThreshold;
  }

  get showWWYWBanner() {
    const { enableWebaheadPromo, webAheadPromoThreshold } = this.restaurantDetail?.promoInfo ?? {};
    if (!enableWebaheadPromo || webAheadPromoThreshold == null) return false;
    return Number(this.estimatedWaitTime.highQuote) >= webAheadPromoThreshold;
  }
  get webAheadPromoMessage() {
    return this.restaurantDetail?.promoInfo?.webAheadPromoMessage;
  }

  get restaurantName() {
    return this.restaurantDetail?.restaurantName ?? "";
  }
  get address() {
    return this.restaurantDetail?.contactDetail?.address;
  }
  get phoneInfo() {
    const phone = phoneOfType(this.restaurantDetail?.contactDetail?.phoneDetail, "Primary");
    return normalizePhoneNumber(phone?.phoneNumber, "");
  }
  get minPartySize() {
    return this.restaurantDetail?.partySizeInfo?.restMinPartySize || 1;
  }
  get maxPartySize() {
    return this.restaurantDetail?.partySizeInfo?.restMaxPartySize || 1;
  }
  get isOrderAheadEnabled() {
    return this.restaurantDetail?.orderAheadEnabled;
  }
  get showPDFMenu() {
    return new BrandRules(this._appAttributes?.currentConceptCode).showPDFMenu();
  }
}
