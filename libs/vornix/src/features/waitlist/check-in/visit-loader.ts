import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Visit, VisitResponse } from "vornix/api/types/waitlist-types";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { placeOfGuest } from "./full-waitlist";
import { explainMissingVisit } from "./visit-faults";
import { followStatus } from "./visit-status";
import type { WaitListVisibility } from "./wait-list-visibility";

type Id = string | number;

interface VisitKeys {
  token?: string;
  corporationID?: Id;
  locationNumber?: Id;
  visitID: string;
  isByVisitToken?: true;
  isByVisitId?: true;
}

/** Loads visits and their restaurants. Outdated responses are ignored. */
export class VisitLoader {
  private readonly visits = new LatestRequest();
  private readonly restaurants = new LatestRequest();

  constructor(private readonly store: WaitListVisibility) {}

  byToken(token: string) {
    const { concept } = this.store;
    return this.load(
      ApiServices.Waitlist.getVisitByToken({ tokenId: token, concept }),
      ({ id, location }) => ({
        token,
        visitID: id,
        corporationID: location?.corporationID,
        locationNumber: location?.number,
        isByVisitToken: true,
      }),
    );
  }

  byIds(corporationID: Id, locationNumber: Id, visitID: string) {
    return this.load(
      ApiServices.Waitlist.getVisitByVisitID({
        concept: this.store.concept,
        corporationId: corporationID,
        locationNumber: Number.parseInt(String(locationNumber), 10),
        visitId: visitID,
      }),
      () => ({ corporationID, locationNumber, visitID, isByVisitId: true }),
    );
  }

  /** Ignores the pending responses. */
  drop() {
    this.visits.start();
    this.restaurants.start();
  }

  private async load(request: Promise<VisitResponse>, keysOf: (visit: Visit) => VisitKeys) {
    const { store } = this;
    const isNewest = this.visits.start();
    const [failure, response] = await handle(request);
    if (!isNewest()) return;
    if (failure) {
      explainMissingVisit(store.waitListVisibilityModel, failure);
      store.route = "GET_WAITLIST_DETAILS_ERROR";
    } else if (response.visit) {
      this.show(response.visit, response.waitlist, keysOf(response.visit));
    }
  }

  private show(visit: Visit, waitlist: VisitResponse["waitlist"], keys: VisitKeys) {
    const model = this.store.waitListVisibilityModel;
    runInAction(() => {
      Object.assign(model, keys);
      const known = followStatus(model.visitIdLocalStatus, keys.visitID, visit);
      model.visitIdLocalStatus = known;
      model.setVisitData({ ...visit, status: known.localStatus });
      model.setFullWaitlist(waitlist);
      this.store.checkIfUserPositionExceedsThreshold(placeOfGuest(model.fullWaitlist));
    });
  }

  async restaurant(restaurantNumber: Id) {
    const { waitListVisibilityModel: model, analyticsModel } = this.store;
    const isNewest = this.restaurants.start();
    const [, restaurant] = await handle(
      ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNumber),
    );
    if (!restaurant || !isNewest()) return;
    model.setRestaurantDetails(restaurant);
    if (restaurant.corporationNumber) model.corporationID = restaurant.corporationNumber;
    analyticsModel.setRestaurantDetailData(restaurant);
  }
}
