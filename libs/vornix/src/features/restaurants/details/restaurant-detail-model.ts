import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails, Targeter } from "vornix/api/types/restaurant-types";
import type { UserProfile } from "vornix/api/types/user-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import { isClosedForHoliday } from "vornix/foundation/holidays";
import {
  ACTION_BUTTON_TYPES,
  WAITLIST_STATUS_TYPES,
  type WaitlistStatusType,
} from "vornix/foundation/restaurant-constants";
import { isSwitchedOn } from "vornix/foundation/switches";
import { t } from "vornix/foundation/texts";
import { happyHourPath } from "../happy-hour-path";
import { amenitiesOf } from "./amenities";
import type { RestaurantDetailModelInterface } from "./restaurant-detail-model-interface";

const { AVAILABLE, UNAVAILABLE, NOT_AVAILABLE_FOR_THIS_LOCATION, RESERVATION_ENABLED } =
  WAITLIST_STATUS_TYPES;

const defaultButtons: string[] = [
  ACTION_BUTTON_TYPES.VIEW_MENU_BTN,
  ACTION_BUTTON_TYPES.ORDER_AHEAD_BTN,
  ACTION_BUTTON_TYPES.APPLY_NOW_BTN,
  ACTION_BUTTON_TYPES.HAPPY_HOUR_BTN,
  ACTION_BUTTON_TYPES.PRIVATE_DINING_BTN,
  ACTION_BUTTON_TYPES.LIVE_MUSIC_BTN,
];

/** The data of a restaurant's page. */
export class RestaurantDetailModel implements RestaurantDetailModelInterface {
  @observableRef accessor selectedRestaurantInLocation: RestaurantDetails | null = null;
  @observableRef accessor appAttributes: AppAttributes | null = null;
  @observableRef accessor userProfile: UserProfile | null = null;
  /** The advertisements for the restaurant. */
  @observableRef accessor targeters: Targeter | null = null;
  @observable accessor areTargetersAwaited = false;

  @action setAppAttributes(attributes: AppAttributes | null) {
    this.appAttributes = attributes;
  }

  @action setUserProfile(profile: UserProfile | null) {
    this.userProfile = profile;
  }

  @action setTargeters(response?: { targeter?: Targeter }) {
    this.targeters = response?.targeter ?? null;
  }

  private get features() {
    return this.selectedRestaurantInLocation?.features ?? {};
  }

  private get configs() {
    return this.appAttributes?.configs ?? {};
  }

  // The restaurant and its hours

  @computed get restaurantAmenities() {
    return amenitiesOf(this.selectedRestaurantInLocation);
  }

  @computed get restaurantStatusMessage() {
    const { startTime, endTime } = this.selectedRestaurantInLocation?.operationalHours ?? {};
    if (!startTime || !endTime) return "";
    return t("text.locationsearch.status.opentill", `Open today ${startTime} to ${endTime}`, {
      starttime: startTime,
      endtime: endTime,
    });
  }

  /** The notice for today. It may contain HTML. */
  @computed get holidayMessage() {
    const today = this.selectedRestaurantInLocation?.restaurantHours?.[0];
    const notice = today?.hoursInfo?.find(({ hourCode }) => hourCode === "HOM_REST");
    return notice?.overrideMessage ?? "";
  }

  isRestaurantClosed = isClosedForHoliday;

  get restOpensinFuture() {
    return Boolean(this.features.isComingSoon);
  }
  get isPermanentlyClosed() {
    return this.features.isPermanentlyClosed;
  }
  get showOrderAhead() {
    return Boolean(this.features.orderAheadEnabled);
  }
  get showHappyHour() {
    return this.features.showHappyHour;
  }
  get showEventCalendar() {
    return this.features.showEventCalendar;
  }

  // Waitlist and reservations

  @computed get waitlistAvailabilityStatus(): WaitlistStatusType {
    const { reservationEnabled, waitListEnabled, waitListOn } = this.features;
    if (reservationEnabled) return RESERVATION_ENABLED;
    if (!waitListEnabled) return NOT_AVAILABLE_FOR_THIS_LOCATION;
    return waitListOn ? AVAILABLE : UNAVAILABLE;
  }

  waitlistAndReservationAvailabilityDescription(): string {
    switch (this.waitlistAvailabilityStatus) {
      case RESERVATION_ENABLED:
        return t("text.restdetails.waitlist.reservation", "");
      case AVAILABLE:
        return t(
          "text.restdetails.waitlist.available",
          "We’ll save your place in line to shorten the wait at the following location.",
        );
      case UNAVAILABLE:
        return this.waitlistHoursText;
      default:
        return "";
    }
  }

  private get waitlistHoursText() {
    const { startTime, endTime } = this.selectedRestaurantInLocation?.waitlistHours ?? {};
    if (!startTime || !endTime) return "";
    const prefix = t(
      "text.restdetails.waitlist.unavailable.prefix",
      "Waitlist is only available only between",
    );
    const separator = t("text.restdetails.waitlist.unavailable.seperator", "to");
    return [prefix, startTime, separator, endTime].join(" ");
  }

  get hideWaitlistSection() {
    return !this.features.waitListEnabled && !this.features.reservationEnabled;
  }
  get isWaitlistSectionButtonDisabled() {
    return !this.features.waitListOn;
  }
  get isReservationEnabled() {
    return Boolean(this.features.reservationEnabled);
  }
  siteReservationEnabled() {
    return isSwitchedOn(this.configs.reservationEnabled);
  }

  /** True if the restaurant has a temporary link for reservations. */
  externalReservationTempLink() {
    const links = this.selectedRestaurantInLocation?.actionButtonLinks;
    return Boolean(links?.tmpReservationsLnkTxt && links.tmpReservationsLnkURL);
  }

  // Buttons and links

  /** The ids of the buttons, which are also the text keys of their labels. */
  @computed get actionButtonsOrder() {
    const ids = this.configs.actionButtonsOrder?.split(",").map((id) => id.trim());
    return ids ?? defaultButtons;
  }

  /** If the order button is set to be sticky too, this is true only if reservations are enabled. */
  get isReservationButtonSticky() {
    const { isReservationButtonSticky, isOrderOnlineButtonSticky, reservationEnabled } =
      this.features;
    const areBothSticky = isReservationButtonSticky && isOrderOnlineButtonSticky;
    return Boolean(areBothSticky ? reservationEnabled : isReservationButtonSticky);
  }
  get isReservingInBar() {
    return this.isReservationButtonSticky && this.isReservationEnabled;
  }
  get isOrderOnlineButtonSticky() {
    return Boolean(this.features.isOrderOnlineButtonSticky);
  }

  @computed get happyHourLinkForRD() {
    const path = happyHourPath(this.selectedRestaurantInLocation);
    if (!path) return "/happy-hour";
    const link = `/happy-hour/${path.join("/")}`;
    return t("label.restdetails.actionbuttons.happyhoururl", link, path);
  }

  get liveMusicLink() {
    return t("label.restdetails.actionbuttons.livemusicurl", "/live-music");
  }
  get privateDiningHome() {
    return this.configs.privateDiningHome;
  }
  get productionURL() {
    return this.appAttributes?.productionURL;
  }

  // Settings of the brand

  get hideDisabledOrderOnlineCTA() {
    return isSwitchedOn(this.configs.hideDisabledOrderOnlineCTA);
  }
  get isHappyHourEnabled() {
    return isSwitchedOn(this.configs.isHappyHourEnabled);
  }
  get isLiveMusicEnabled() {
    return isSwitchedOn(this.configs.isLiveMusicEnabled);
  }
  get showPrivateDining() {
    return isSwitchedOn(this.configs.showPrivateDining);
  }
  get displayBrandImageInRestDetails() {
    return isSwitchedOn(this.configs.displayBrandImageInRestDetails);
  }
  get hideAmenityDescription() {
    return isSwitchedOn(this.configs.hideDescriptionForAmenities);
  }
  @computed get hideAmenitiesList() {
    return this.configs.hideAmenitiesList?.split(",") ?? [];
  }
  get showExploreRestDetailsCTA() {
    const brandRules = new BrandRules(this.appAttributes?.currentConceptCode);
    return Boolean(brandRules.showExploreRestDetailsCTA());
  }
}
