import type { AxiosResponse } from "axios";
import type { DeliveryAddress, DeliveryQuery } from "../types/delivery-types";
import type { CommerceOrder } from "../types/order-types";
import type {
  DeliveryRestaurants,
  ListedRestaurant,
  PDFMenuConfig,
  RestaurantRecord,
  Targeter,
} from "../types/restaurant-types";
import { DistanceService } from "./restaurant/distance-service";
import { localEstimates } from "./restaurant/driving-distances";
import {
  pdfMenuURL,
  restaurantDetails,
  restaurantList,
  waitlistStatus,
} from "./restaurant/restaurant-records";
import {
  anyBody,
  asLocationTimeError,
  content,
  type Manner,
  retryOnTimeout,
  type Token,
  unchanged,
  unreadable,
} from "./service";

interface LocationChange {
  validateCartItems: boolean;
  asapSelected?: boolean;
  restaurantNum?: string | number;
  orderId?: string | null;
  orderType: number;
}

interface SearchQuery {
  latitude?: number;
  longitude?: number;
  resultsPerPage?: number;
  radius?: number;
}

interface RestaurantsResponse {
  restaurants?: RestaurantRecord[];
}

/** Finds restaurants, and sets the order's restaurant and address. */
export class RestaurantService extends DistanceService {
  getRestaurantDetailsByNumber(restaurantNumber: string | number, manner?: Manner) {
    return this.call("GET RESTAURANT_DETAILS", {
      ...manner,
      query: { restaurantNumber },
      read: ({ restaurant }: { restaurant: RestaurantRecord }) => {
        if (!restaurant.restaurantNumber) throw unreadable();
        return restaurantDetails(restaurant);
      },
    });
  }

  /**
   * The language in the address changes the endpoint's id. Without it, the long list would be
   * cached.
   */
  getAllRestaurants() {
    return this.call("GET SEARCH_RESTAURANT", {
      address: (path) => `${path}?locale=${encodeURIComponent(this.client.locale)}`,
      read: ({ restaurants }: RestaurantsResponse, { status }) => {
        if (!restaurants) return null;
        return status === 200 ? restaurantList(restaurants) : restaurants;
      },
    });
  }

  searchRestaurants(
    latitude?: number,
    longitude?: number,
    resultsPerPage?: number,
    radius?: number,
  ) {
    return this.call("GET SEARCH_RESTAURANT", {
      locale: true,
      query: { latitude, longitude, resultsPerPage, radius },
      read: foundRestaurants,
    });
  }

  /** Loads restaurants by their numbers, joined by commas. */
  async getRestaurantByNumbers(restaurantNums?: string | null): Promise<ListedRestaurant[]> {
    if (!restaurantNums) return [];
    return this.call("GET LIST_LOCATIONS", { query: { restaurantNums }, read: foundRestaurants });
  }

  getRestaurantWaitlistStatus = waitlistStatus;

  /** Resolves with null if the restaurant has no PDF menu, or if the call fails. */
  getRestaurantPDFMenuURL(restaurantNumber?: string | number | null) {
    return this.call("GET RESTAURANT_PDF_CONF", {
      read: ({ pdfMenuConfig }: { pdfMenuConfig: PDFMenuConfig }) =>
        pdfMenuURL(pdfMenuConfig, restaurantNumber),
    }).catch(() => null);
  }

  getTargetersForCurrentRestaurant(
    targeterPath?: string,
    restNumber?: string | number,
    conceptCode?: string,
    channel?: string,
  ) {
    return this.call("GET GET_TARGETERS", {
      query: { targeterPath, restNumber, conceptCode, channel },
      read: (body: { successresponse?: { targeter?: Targeter } }) => body.successresponse,
      failure: unchanged,
    });
  }

  // Restaurant, delivery and curbside pickup

  updateLocation(location: LocationChange, token?: Token) {
    return this.call("PUT UPDATE_LOCATION", {
      headers: retryOnTimeout,
      token,
      body: location,
      read: content<{ order?: CommerceOrder }>,
      failure: asLocationTimeError,
    });
  }

  /** Whether curbside pickup is available for the order. */
  checkLotsideAvailable(orderId: string, token?: Token) {
    return this.call("GET CHECK_LOTSIDE_AVAIL", {
      locale: true,
      query: { orderId },
      headers: retryOnTimeout,
      token,
      read: (body: { curbSideAvailable?: boolean }) => body.curbSideAvailable,
    });
  }

  setDeliveryAddress(address: DeliveryAddress, token?: Token) {
    return this.call("PUT SET_DELIVERY_ADDRESS", {
      headers: retryOnTimeout,
      token,
      body: address,
      read: anyBody<DeliveryAddressResponse | null>,
      failure: unchanged,
    });
  }

  setDeliveryTime(
    deliveryDate: string,
    deliveryTime: string,
    partySize: number,
    deliveryRestDuration: number | undefined,
    deliveryRestDistance: string | undefined,
    orderId?: string | null,
    token?: Token,
  ) {
    return this.call("PUT SET_DELIVERY_TIME", {
      headers: retryOnTimeout,
      token,
      body: {
        deliveryDate,
        deliveryTime,
        ...(partySize > 0 && { partySize }),
        deliveryRestDuration,
        deliveryRestDistance,
        orderId,
      },
      read: (body: { status?: unknown }) => body.status,
      failure: unchanged,
    });
  }

  /**
   * Finds the restaurants that deliver to an address. Unless `isToGo` is set, also finds restaurants
   * for pickup.
   */
  async getDeliveryRestaurants(
    query: DeliveryQuery,
    search: SearchQuery,
    isToGo?: boolean,
  ): Promise<DeliveryRestaurants> {
    const { latitude, longitude } = query;
    const headers = retryOnTimeout;
    const read = ({ restaurants }: RestaurantsResponse) => {
      const found = restaurants ?? [];
      const estimates = localEstimates({ latitude, longitude }, found);
      return found.map((restaurant): ListedRestaurant => {
        const { distance: miles, duration } = estimates[restaurant.restaurantNumber] ?? {};
        return { ...restaurant, miles, duration };
      });
    };
    const [deliveryLocations, pickUpLocations] = await Promise.all(
      isToGo
        ? [
            this.call("GET GET_EXTERNAL_DELIVERY_RESTAURANTS", {
              query: { latitude, longitude },
              headers,
              read,
            }),
            [],
          ]
        : [
            this.call("GET GET_DELIVERY_RESTAURANTS", { query: { ...query }, headers, read }),
            this.call("GET SEARCH_RESTAURANT", {
              query: { ...search },
              read: ({ restaurants }: RestaurantsResponse) =>
                (restaurants ?? []) as ListedRestaurant[],
            }),
          ],
    );
    return {
      deliveryLocations,
      deliveryResultsCount: deliveryLocations.length,
      pickUpLocations,
      pickUpResultsCount: pickUpLocations.length,
    };
  }
}

const foundRestaurants = (body: RestaurantsResponse, { status }: AxiosResponse) => {
  const restaurants = body.restaurants ?? [];
  const timeAtResponse = Date.now();
  const found = status === 200 ? restaurantList(restaurants) : restaurants;
  return found.map((restaurant) => ({ ...restaurant, timeAtResponse }) as ListedRestaurant);
};

export interface DeliveryAddressResponse {
  status?: string;
  orderId?: string;
  errorResponse?: unknown;
}
