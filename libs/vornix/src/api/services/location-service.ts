import type { Place } from "vornix/foundation/location";
import { fillPath } from "../address";
import { type GeocodingResponse, placeRecords } from "./location/places";
import { fetchDistanceMatrix, mapServiceToken } from "./restaurant/distance-matrix";
import { Service, unchanged } from "./service";

interface Point {
  lat?: number;
  lng?: number;
}

/** A place that the map service suggests. Its coordinates begin with the longitude. */
export interface PlaceFeature extends Place {
  text?: string;
  center: [number, number];
  geometry: { coordinates: [number, number] };
}

export interface PlaceSuggestions {
  features: PlaceFeature[];
}

/** Suggestions of places for a text, and the distances of restaurants. */
export class LocationService extends Service {
  /** Resolves with an empty list if there are no suggestions, or if the call fails. */
  async getMapboxPlaceSuggestions(
    _sessionToken: unknown,
    searchText: string,
    conceptCode: string | undefined,
    isLocationGranted: boolean,
    isAddressOnly: boolean,
    proximity?: Point | null,
    withNeighborhoods?: boolean,
    isUSOnly = false,
  ): Promise<PlaceSuggestions | never[]> {
    if (!searchText) return [];
    const isCanadaOffered = !isUSOnly && (isLocationGranted || conceptCode === "PQ");
    const areas = withNeighborhoods ? "neighborhood,locality" : "region";
    return this.suggestions(searchText, {
      ...(proximity?.lng && proximity.lat && { proximity: `${proximity.lng},${proximity.lat}` }),
      country: isCanadaOffered ? "us,ca" : "us",
      types: isAddressOnly ? "address" : `place,postcode,address,${areas}`,
    }).catch(() => []);
  }

  /** Suggests places for a text. For "longitude,latitude", returns the places at that position. */
  async getMapboxPlaceSuggestionsUsingText(_sessionToken: unknown, searchText: string) {
    if (!searchText) throw new Error("Search Text is Mandatory.");
    return this.suggestions(searchText, { country: "US,CA,SV,KW,MX,AE,BR,PA,SA" });
  }

  private suggestions(text: string, query: Record<string, string>) {
    return this.call("GET MAPBOX_SEARCH_AUTOCOMPLETE", {
      address: (path) => fillPath(path, { address: text }),
      query: { ...query, access_token: mapServiceToken() },
      read: (body: PlaceSuggestions): PlaceSuggestions | never[] =>
        body.features?.length ? body : [],
      failure: unchanged,
    });
  }

  searchByZip(key: string, address: string) {
    return this.call("GET SEARCH_BY_ADDRESS", {
      query: { address, key },
      read: (body: GeocodingResponse) => placeRecords(body),
      failure: unchanged,
    });
  }

  async getPlaceSuggestions(
    key: string,
    searchText: string,
    location?: Point | null,
    radius?: number,
    origin?: Point | null,
  ) {
    if (!searchText) throw new Error("Search Text is Mandatory.");
    const pair = (point?: Point | null) => (point ? `${point.lat},${point.lng}` : undefined);
    return this.call("GET SEARCH_AUTOCOMPLETE", {
      query: { input: searchText, location: pair(location), origin: pair(origin), radius, key },
      read: ({ status, results }: { status?: string; results?: unknown[] }) =>
        status === "OK" && results ? results : [],
      failure: unchanged,
    });
  }

  /**
   * Resolves with the metres from the first point to each point, including itself: null for a point
   * without a route. Resolves with undefined if the map service fails.
   */
  async getRestaurantDistance(coordinates: string, approaches: string) {
    const matrix = await fetchDistanceMatrix(
      this.client.config,
      "MAPBOX_DISTANCE",
      coordinates,
      approaches,
    );
    return matrix?.distances?.[0];
  }
}
