import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Visit, VisitResponse } from "vornix/api/types/waitlist-types";
import { persisted } from "vornix/core/persistence/persisted";
import type { PlatformUtil } from "vornix/core/platform-util";
import { restaurantPath } from "vornix/features/restaurants/restaurant-path";
import { PlatformType } from "vornix/foundation/platform-type";
import { isSwitchedOn } from "vornix/foundation/switches";
import { share } from "vornix/widgets/layout/share";
import { waitlistRows } from "./full-waitlist";
import { mapLink, shareText } from "./share-texts";
import type { LocalVisitStatus } from "./visit-status";
import type { WaitListVisibilityModelInterface } from "./wait-list-visibility-model-interface";

/** The data and the state of the check-in screen. */
export class WaitListVisibilityModel implements WaitListVisibilityModelInterface {
  /** Stored, because the service may report a check-in or a cancellation late. */
  @persisted @observableRef accessor visitIdLocalStatus: LocalVisitStatus | null | undefined;

  @observable accessor token: string | undefined;
  @observable accessor corporationID: string | number | undefined;
  @observable accessor locationNumber: string | number | undefined;
  @observable accessor visitID: string | undefined;
  /** True once any visit has been loaded by its token. */
  @observable accessor isByVisitToken: boolean | null = null;
  @observable accessor isByVisitId: boolean | null = null;

  @observableRef accessor visitData: Visit | null = null;
  @observableRef accessor _fullWailist: VisitResponse["waitlist"];
  @observableRef accessor restaurantDetails: RestaurantDetails | undefined;
  @observableRef accessor appAttributes: AppAttributes | null | undefined;
  @observable accessor pdfMenuUrl: string | null | undefined = "";
  /** True if the guest is too far down the line to see it. */
  @observable accessor didUserPositionExceedsThreshold = false;

  @observable accessor isCheckinLoading = false;
  /** Heading and text of the view that shows why a visit can't be loaded. */
  @observable accessor wlErrorCode: string | undefined;
  @observable accessor wlErrorMessage: string | undefined;
  @observable accessor showLocationPermissionModal = false;
  @observable accessor showRetryLocationModal = false;
  @observable accessor showJoinWaitlistSuccessModal = false;
  @observable accessor showLeaveWaitlistModal = false;
  @observable accessor showHelpModal = false;

  constructor(readonly platformUtil: PlatformUtil) {}

  @action setVisitData(visit: Visit | null) {
    this.visitData = visit;
  }
  @action setFullWaitlist(waitlist: VisitResponse["waitlist"]) {
    this._fullWailist = waitlist;
  }
  @action setRestaurantDetails(restaurant?: RestaurantDetails) {
    this.restaurantDetails = restaurant;
  }
  @action setAppAttributes(attributes?: AppAttributes | null) {
    this.appAttributes = attributes;
  }

  @action forgetVisit() {
    this.token = undefined;
    this.corporationID = undefined;
    this.locationNumber = undefined;
    this.visitID = undefined;
    this.visitData = null;
    this._fullWailist = undefined;
    this.restaurantDetails = undefined;
    this.didUserPositionExceedsThreshold = false;
    this.isCheckinLoading = false;
    this.showLocationPermissionModal = false;
    this.showRetryLocationModal = false;
    this.showJoinWaitlistSuccessModal = false;
    this.showLeaveWaitlistModal = false;
  }

  @computed get fullWaitlist() {
    return waitlistRows(this._fullWailist, this.visitData);
  }
  get partySize() {
    return this.visitData?.partySize;
  }
  get maxWaitlistPostionThreshold() {
    return this.appAttributes?.configs.waitlist_position_threshold;
  }

  get isOrderAheadEnabled() {
    return Boolean(this.restaurantDetails?.features?.orderAheadEnabled);
  }
  get isRemoteCheckinEnabled() {
    return this.restaurantDetails?.features?.waitlistCheckinEnabled;
  }
  get isFullWLVisibilityEnabled() {
    return this.restaurantDetails?.features?.waitlistFullVisibilityEnabled;
  }
  get enableGeoFence() {
    const isOffered = Boolean(this.restaurantDetails?.features?.enableGeoFence);
    return isOffered && isSwitchedOn(this.appAttributes?.configs.enableGeoFence);
  }
  /** The radius in metres. */
  get geoFenceLocationRadius() {
    const usual = this.appAttributes?.configs.geoFenceLocationRadius;
    return this.restaurantDetails?.geoFenceLocationRadius || usual || 0;
  }

  get directionsLink() {
    return mapLink(this.isApp, this.restaurantDetails?.contactDetail?.address);
  }
  get shareBtnText() {
    return shareText(this.visitData, this.restaurantDetails);
  }

  /**
   * Returns the URL of the restaurant's page. On the site, `useCurrentPage` selects the URL of the
   * current page instead.
   */
  shareBtnURL(useCurrentPage?: boolean) {
    const path = restaurantPath(this.restaurantDetails);
    if (this.isApp) return `${this.platformUtil.getBaseDomainURL() ?? ""}${path}`;
    return useCurrentPage ? location.href : `${location.origin}${path}`;
  }

  shareRestInfo(useCurrentPage = false) {
    const title = this.restaurantDetails?.restaurantName ?? "";
    void share({ title, url: this.shareBtnURL(useCurrentPage), message: this.shareBtnText });
  }

  private get isApp() {
    return this.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }
}
