import { action, computed, observable, observableRef } from "mobx";
import moment from "moment";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { persisted } from "vornix/core/persistence/persisted";
import { offeredClubs } from "vornix/features/reservations/form/offered-clubs";
import { BrandRules } from "vornix/foundation/brand-rules";
import { normalizePhoneNumber } from "vornix/foundation/phone";
import { listByState, stateOf, statesOf } from "./by-state";
import { pagesOf, RestDocumentsType } from "./pages";
import type { PrivateDiningModelInterface } from "./private-dining-model-interface";
import { RequestForm } from "./request-form";
import { timeSlots } from "./time-slots";

type RestaurantNumber = string | number | null | undefined;

/** Matches a restaurant by its number, which the server sends as a text or as a number. */
export const isNumbered =
  (number: RestaurantNumber) =>
  ({ restaurantNumber }: RestaurantRecord) =>
    String(restaurantNumber) === String(number);

/** The data of the `PrivateDining` store, such as the pages' texts and the guest's request. */
export class PrivateDiningModel extends RequestForm implements PrivateDiningModelInterface {
  @observableRef accessor appAttributes: AppAttributes | null | undefined;
  @observableRef accessor sessionDetails: SessionDetails | null | undefined;

  @action setAppAttributesData(attributes: AppAttributes | null | undefined) {
    this.appAttributes = attributes;
  }
  @action setSessionDetails(details: SessionDetails | null | undefined) {
    this.sessionDetails = details;
  }

  // Differences between brands

  get isGroupDiningSupported() {
    return Boolean(this.brandRules.isGroupDiningSupported());
  }
  get hideSecondarySignupSources() {
    return Boolean(this.brandRules.hideSecondarySignupSources());
  }
  get showInternationalPhoneOption() {
    return Boolean(this.brandRules.isInternationalPhoneOptionEnabledForPD());
  }
  get showPdBackground() {
    return Boolean(this.brandRules.showPdBackground());
  }
  /** The path under which the brand has its pages about private dining. */
  get privateDiningURLPath() {
    return this.brandRules.privateDiningURLPath() ?? "";
  }
  /** The numbers of the restaurants that take groups of 10 or more. */
  get restaurantsThatSupport10Guests() {
    return this.brandRules.restaurantsThatSupport10Guests() ?? [];
  }
  get doesSelectedRestaurantSupports10PartySize() {
    return this.isAmong(this.restaurantsThatSupport10Guests);
  }
  /** The numbers of the restaurants that show their rooms on additional pages. */
  get showAdditionalMenuForPD() {
    return this.brandRules.showAdditionalMenuForPD() ?? [];
  }
  get showAdditionalMenuForPDEnabled() {
    return this.isAmong(this.showAdditionalMenuForPD);
  }
  @computed get secondarySignupSources() {
    return offeredClubs(this.appAttributes?.configs?.["orderconf-secondary-signup"]);
  }

  @computed private get brandRules() {
    return new BrandRules(this.appAttributes?.currentConceptCode);
  }
  private isAmong(numbers: readonly string[]) {
    return numbers.includes(String(this.selectedRestDetails?.restaurantNumber));
  }

  // The restaurant of the request

  /** Includes the hours of the chosen day once these have loaded. */
  @persisted @observableRef accessor selectedRestDetails: RestaurantRecord | null | undefined;

  get restClosedDays() {
    return this.selectedRestDetails?.closedDays;
  }
  get formattedRestaurantNumber(): string {
    const [phone] = this.selectedRestDetails?.contactDetail?.phoneDetail ?? [];
    return normalizePhoneNumber(phone?.phoneNumber, "") ?? "";
  }
  get restDocuments() {
    return this.selectedRestDetails?.restDocuments;
  }
  get eventGuideLink() {
    return this.documentLink(RestDocumentsType.PrintBrochure);
  }
  get floorPlanDownloadLink() {
    return this.documentLink(RestDocumentsType.FloorPlan);
  }
  @computed get sampleMenus() {
    return this.restDocuments?.filter(({ docType }) => docType === RestDocumentsType.SampleMenu);
  }
  private documentLink(type: string) {
    return this.restDocuments?.find(({ docType }) => docType === type)?.docUrl ?? "";
  }

  // Possible days, times and purposes

  get privateDineDateInterval() {
    return this.appAttributes?.privateDineDateInterval;
  }
  get minPrivateDiningDate(): Date {
    return moment()
      .add(this.privateDineDateInterval || 0, "days")
      .toDate();
  }
  @computed get privateDiningTimeSlots(): string[] {
    if (!this.selectedDineInDate) return [];
    const weekday = moment(this.selectedDineInDate).format("dddd");
    const day = this.selectedRestDetails?.restaurantHours?.find(({ day }) => day === weekday);
    return timeSlots(day?.hoursInfo ?? [], {
      takesGroups: this.isGroupDiningSupported,
      step: this.appAttributes?.privateDineTimeInterval,
    });
  }
  get formattedSelectedDineInDate(): string {
    if (!this.selectedDineInDate) return "";
    const day = moment(this.selectedDineInDate);
    if (day.isSame(moment(), "day")) return `Today, ${day.format("MMM D")}`;
    if (day.isSame(moment().add(1, "day"), "day")) return `Tomorrow, ${day.format("MMM D")}`;
    return day.format("ddd, MMM D,  YYYY");
  }

  @computed get privateDinePurpose(): string[] {
    return this.appAttributes?.privateDinePurpose?.map(({ purpose }) => purpose) ?? [];
  }

  // Restaurants to choose from

  @observableRef accessor locationsList: RestaurantRecord[] = [];
  @observable accessor isLocationsListLoading = false;
  @observable accessor isChangeLocationModalOpen = false;
  /** The state whose restaurants the dialog lists, or "all". */
  @observable accessor selectedLocationState = "all";

  @computed get allPrivateDiningStates(): string[] {
    return statesOf(this.locationsList);
  }
  @computed get sortedPrivateDiningLocations() {
    return listByState(this.locationsList, this.selectedLocationState);
  }
  /**
   * Whether the chosen restaurant has private rooms. False until the list has loaded, but true if
   * no restaurant is chosen.
   */
  get isPDEnabledForSelectedRestaurant(): boolean {
    const number = this.selectedRestDetails?.restaurantNumber;
    return !number || this.locationsList.some(isNumbered(number));
  }
  async showSelctedStateByDefault(restaurantNumber: RestaurantNumber) {
    const restaurant = this.locationsList.find(isNumbered(restaurantNumber));
    if (restaurant) this.selectedLocationState = stateOf(restaurant);
  }

  // The pages

  /** The HTML texts of the page that was loaded last, by id. */
  @observableRef accessor pageContent: Record<string, string> | null | undefined;

  @action setPageContent(content: Record<string, string>) {
    this.pageContent = content;
  }
  @computed get privateDiningConfigs() {
    const setting = this.appAttributes?.configs?.privatedining;
    return pagesOf(setting, this.showAdditionalMenuForPDEnabled);
  }
  /** The tabs of the pages. The last page, the request form, has a button instead. */
  @computed get tabsItemList() {
    return this.privateDiningConfigs.slice(0, -1).map(({ pageName, pageType }) => ({
      label: pageName,
      path: `${this.privateDiningURLPath}/${pageType.toLowerCase().replace(/ /g, "-")}`,
    }));
  }
}
