import ApiServices from "vornix/api/api-services";
import type { Position } from "vornix/core/platform-util";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { handle } from "vornix/foundation/handle";
import { distanceBetweenCoordinates } from "vornix/foundation/location";
import { describePage, describeVisit } from "./visit-analytics";
import { faultsOf, isRefused, showRefusal } from "./visit-faults";
import type { WaitListVisibility } from "./wait-list-visibility";
import type { WaitListVisibilityModel } from "./wait-list-visibility-model";

const metresPerMile = 1609.34;

/**
 * A dialog that asks the guest to enable their location or to come closer, with its data for
 * analytics.
 */
interface Prompt {
  modal: [intent: string, content: string, name: string];
  page: string;
  visit: object;
  flag: "showLocationPermissionModal" | "showRetryLocationModal";
}

const permissionPrompt: Prompt = {
  modal: [
    "Show location Permisson Modal",
    "Asks user to enable location and try again",
    "LocationPermissionModal | Remote checkin",
  ],
  page: "waitlist enable location",
  visit: {
    locationEnabled: false,
    locationError: "asks user to enable location and try again",
  },
  flag: "showLocationPermissionModal",
};

const distancePrompt: Prompt = {
  modal: [
    "Retry in different location",
    "Asks user to come closer to restaurant and try checkin again",
    "RetryLocationModal | Remote checkin",
  ],
  page: "waitlist outside radius",
  visit: { locationRadius: "asks user to come closer to restaurant and try checkin again" },
  flag: "showRetryLocationModal",
};

export class CheckIn {
  /** Checks the guest in, but only near the restaurant. */
  readonly start = sharedRun(() => this.run());
  /** Checks the guest in, wherever the phone is. */
  readonly startAnywhere = sharedRun(() => this.send(this.attempts.start()));
  private readonly attempts = new LatestRequest();

  constructor(private readonly store: WaitListVisibility) {}

  /** Abandons a running check-in. */
  end() {
    this.attempts.start();
    this.start.forget();
    this.startAnywhere.forget();
    this.store.waitListVisibilityModel.isCheckinLoading = false;
  }

  private async run() {
    const { store } = this;
    const { waitListVisibilityModel: model, appMessages } = store;
    if (store.hasStatus("Arrived") || store.hasStatus("Cancelled")) return;
    const isCurrent = this.attempts.start();
    const position = await findGuest(store);
    if (!isCurrent() || store.isLeaving) return;
    if (!model.enableGeoFence) {
      appMessages.showError("Sorry", "Restaurant did not enable remote checkin currently");
    } else if (!position) {
      this.ask(permissionPrompt);
    } else if (!isNear(position, model)) {
      this.ask(distancePrompt);
    } else {
      await this.send(isCurrent);
    }
  }

  private ask({ modal, page, visit, flag }: Prompt) {
    const { store } = this;
    store.analyticsModel.dispatchDisplayModalEvent(...modal);
    describePage(store, page);
    describeVisit(store, visit);
    store.waitListVisibilityModel[flag] = true;
  }

  private async send(isCurrent: () => boolean) {
    const { store } = this;
    const { waitListVisibilityModel: model } = store;
    describePage(store, "waitlist check-in|remote check-in");
    model.isCheckinLoading = true;
    const [failure, response] = await handle(ApiServices.Waitlist.checkInVisit(store.visitKey));
    if (!isCurrent()) return;
    if (!response?.responseStatus || isRefused(response)) this.showFailure(failure);
    else await this.showCheckedIn(isCurrent);
    if (isCurrent()) model.isCheckinLoading = false;
  }

  private async showCheckedIn(isCurrent: () => boolean) {
    const { store } = this;
    const { waitListVisibilityModel: model, rootStore } = store;
    rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "remoteCheckIn", {});
    describeVisit(store, { status: "successfully remote checked in" });
    // Stores the status before the reload, which may be slow or fail.
    store.rememberStatus("Arrived");
    const { corporationID = "", locationNumber = "", visitID = "" } = model;
    await store.getWaitlistDataByVisitID(corporationID, locationNumber, visitID);
    if (!isCurrent()) return;
    store.route = "AUTO_CHECKIN_SUCCESS_WO_FWLV";
    model.showJoinWaitlistSuccessModal = true;
  }

  private showFailure(failure: unknown) {
    const { store } = this;
    const { response } = (failure ?? {}) as { response?: { status?: number } };
    store.route = "AUTO_CHECKIN_ERROR";
    describeVisit(store, {
      status: "got error while checking in",
      errorMessage: { status: String(response?.status ?? ""), data: faultsOf(failure) },
    });
    showRefusal(store.appMessages, "checkIn", failure);
  }
}

/**
 * Returns the guest's present position. In the app, it asks the phone itself, because
 * `obtainUserGeoCoordinates` does nothing if a position is known.
 */
async function findGuest({ rootStore, isApp }: WaitListVisibility): Promise<Position | null> {
  const { user, platformUtil } = rootStore;
  const options = [true, 120_000, 0] as const;
  if (isApp && user.currentUserLocation) {
    const [, position] = await handle(platformUtil.getCurrentGeoCoords(...options));
    return position ?? null;
  }
  const [failure] = await handle(user.obtainUserGeoCoordinates(...options));
  return failure ? null : user.currentUserLocation;
}

function isNear({ coords }: Position, model: WaitListVisibilityModel) {
  const restaurant = model.restaurantDetails?.contactDetail?.address?.coordinates;
  if (!restaurant) return false;
  const metres = distanceBetweenCoordinates(coords, restaurant) * metresPerMile;
  return metres < Number(model.geoFenceLocationRadius);
}
