import type { RestaurantRecord } from "../types/restaurant-types";
import { refuseErrors, Service } from "./service";

export class PrivateDiningService extends Service {
  requestPrivateDining(request: object) {
    return this.call("POST PRIVATE_DINING", {
      notIdempotent: true,
      body: request,
      read: acceptedBody,
    });
  }

  requestGroupDining(request: object) {
    return this.call("POST GROUP_DINING", {
      notIdempotent: true,
      body: request,
      read: acceptedBody,
    });
  }

  getPrivateDiningRestuarants() {
    return this.call("GET SEARCH_RESTAURANTS_FOR_PRIVATE_DINING", {
      read: (body: { restaurants: RestaurantRecord[] }) => body.restaurants,
    });
  }

  /** Loads texts of a page as HTML, by their ids. */
  fetchPageContent(contentIds: string[], restaurantNum: string | number) {
    return this.call("POST PRIVATE_DINING_CONTENT", {
      query: { restaurantNum },
      body: { contentIds },
      read: (body: { contentIds: Record<string, string> }) => ({ contentIds: body.contentIds }),
    });
  }

  /** Loads the restaurant with its hours from the given day ("MM-DD-YYYY") on. */
  fetchTimeSLotsForSelectedDate(restaurantNumber: string | number, rdpDate: string) {
    return this.call("GET RESTAURANT_DETAILS_WITH_RDP_DATE", {
      query: { restaurantNumber, rdpDate },
      read: (body: { restaurant: RestaurantRecord }) => body.restaurant,
    });
  }
}

function acceptedBody<Body extends { errors?: unknown } | null>(body: Body) {
  refuseErrors(body);
  return body;
}
