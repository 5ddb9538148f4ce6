import { readNumber } from "./conversions";
import { formatWithCommaValue } from "./prices";

export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** Parses coordinates, which may be numbers or texts. */
export const readPoint = (point?: { latitude?: unknown; longitude?: unknown } | null) => ({
  latitude: readNumber(point?.latitude),
  longitude: readNumber(point?.longitude),
});

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Returns the great-circle distance in miles. */
export function distanceBetweenCoordinates(a: Coordinates, b: Coordinates): number {
  if (a.latitude === b.latitude && a.longitude === b.longitude) return 0;
  const [from, to] = [toRadians(a.latitude), toRadians(b.latitude)];
  const cosine =
    Math.sin(from) * Math.sin(to) +
    Math.cos(from) * Math.cos(to) * Math.cos(toRadians(a.longitude - b.longitude));
  const degrees = (Math.acos(Math.min(cosine, 1)) * 180) / Math.PI;
  const nauticalMilesPerDegree = 60;
  return degrees * nauticalMilesPerDegree * 1.1515;
}

/** The label of a restaurant's distance, where -1 means less than a mile. */
export function calculateDistance(miles: number | null | undefined): string {
  if (miles === -1) return "<1 mile";
  return miles ? `${formatWithCommaValue(String(miles))} miles` : "";
}

/** A search result of the map service. */
export interface Place {
  /** Such as "Orlando, Florida 32801, United States". */
  place_name: string;
  context?: { id: string; text: string; short_code?: string }[];
}

/** Returns a label such as "Orlando, FL 32801, United States". */
export function getLocationString({ place_name, context }: Place): string {
  const pieces = place_name.split(",");
  if (!context || pieces.length < 3) return place_name;
  const region = context.findLast(({ id, short_code }) => id.includes("region.") && short_code);
  if (!region?.short_code) return pieces[0];
  const [, code = ""] = region.short_code.split("-");
  const beforeLast = pieces.length - 2;
  return pieces
    .with(
      beforeLast,
      pieces[beforeLast].replace(` ${region.text}`, () => ` ${code}`),
    )
    .join(",");
}

export interface PlaceDetails {
  addressLine1: string;
  city: string;
  state: string;
  zipCode: string;
  country: string;
  stateCode: string;
  /** The country's code. */
  countyCode: string;
}

/** Returns the parts of a place's address, or an empty record if the map service sent none. */
export function getLocationObjectDetails(place: Place): Partial<PlaceDetails> {
  if (!place.context) return {};
  const details: PlaceDetails = {
    addressLine1: place.place_name.split(",")[0],
    city: "",
    state: "",
    zipCode: "",
    country: "",
    stateCode: "",
    countyCode: "",
  };
  for (const { id, text, short_code = "" } of place.context) {
    if (id.includes("place.")) details.city = text;
    if (id.includes("postcode.")) details.zipCode = text;
    if (id.includes("region.")) {
      const hyphen = short_code.indexOf("-");
      details.state = text;
      details.stateCode = short_code.slice(hyphen + 1);
      details.countyCode = short_code.slice(0, Math.max(hyphen, 0));
    }
    if (id.includes("country.")) {
      details.country = text;
      details.countyCode = text.includes("Canada") ? "CA" : "US";
    }
  }
  return details;
}

/** Converts "San José" to "san-jose". */
const toSlug = (text: string | null | undefined): string =>
  (text ?? "")
    .normalize("NFD")
    .replace(/[\u0300-\u036f'’]/g, "")
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");

/** The path of a restaurant's page on the web site. */
export function constructRestaurantDetailsUrl(restaurant: {
  state?: string | null;
  city?: string | null;
  name?: string | null;
  id?: string | number | null;
}): string {
  const { state, city, name, id } = restaurant;
  const slugs = [state, city, name].map(toSlug).filter(Boolean);
  return ["/locations", ...slugs, ...(id ? [encodeURIComponent(id)] : [])].join("/");
}

/** Returns the first five digits of a US zip code, and other postal codes unchanged. */
export function zipDeterminer(address: {
  zipCode?: string | number | null;
  country?: string | null;
}): string | undefined {
  const { zipCode, country } = address;
  if (!zipCode) return undefined;
  const code = String(zipCode);
  return country === "US" || country === "USA" ? code.slice(0, 5) : code;
}
