import type { Call } from "../frame/call";
import { Reply } from "../frame/http";
import type { Routes } from "../frame/router";
import { drawTile } from "../world/map/tiles";
import { type Place, places } from "../world/places";
import { milesBetween } from "../world/restaurants";
import { drawOverview } from "./map-overview";
import { drawMap } from "./map-picture";
import { mapStyle } from "./map-style";

const countryOf = ({ country }: Place) => (country === "US" ? "United States" : "Canada");

/** Returns a town, or an address in it, in the map service's format. */
function feature(place: Place, address?: { number: string; street: string }) {
  const town = `${place.city}, ${place.stateName} ${place.zip}, ${countryOf(place)}`;
  // Puts each address near the center of the town, always at the same spot.
  const shift = address ? (address.street.length * 37 + Number(address.number || 0)) % 60 : 0;
  const center = [place.longitude + shift / 4000, place.latitude - shift / 5000];
  const name = address ? `${address.number} ${address.street}`.trim() : place.city;
  return {
    id: `${address ? "address" : "place"}.${place.zip}`,
    type: "Feature",
    place_type: [address ? "address" : "place"],
    text: address?.street ?? place.city,
    address: address?.number,
    place_name: address ? `${name}, ${town}` : town,
    center,
    geometry: { type: "Point", coordinates: center },
    context: [
      { id: `postcode.${place.zip}`, text: place.zip },
      { id: `place.${place.city}`, text: place.city },
      {
        id: `region.${place.state}`,
        text: place.stateName,
        short_code: `${place.country}-${place.state}`,
      },
      { id: "country.1", text: countryOf(place), short_code: place.country.toLowerCase() },
    ],
  };
}

const readPoint = (text = "") => {
  const [longitude, latitude] = text.split(",").map(Number);
  return { longitude, latitude };
};

const nearest = (text: string) => {
  const point = readPoint(text);
  return [...places].sort((a, b) => milesBetween(point, a) - milesBetween(point, b));
};

/** Finds towns, and makes up addresses for texts such as "12 Main Street". */
function geocode({ params, query }: Call) {
  const text = (params.address ?? "").trim();
  if (/^-?[\d.]+,\s*-?[\d.]+$/.test(text)) return { features: [feature(nearest(text)[0])] };
  const countries = (query.country ?? "us,ca").toUpperCase().split(",");
  const known = (query.proximity ? nearest(query.proximity) : places).filter(({ country }) =>
    countries.includes(country),
  );
  const [, number, rest] = /^(\d+)\s+(.+)$/.exec(text) ?? [];
  const [street, town] = (rest ?? text).split(",").map((part) => part.trim());
  const matches = (wanted: string) =>
    known.filter(({ city, stateName, state, zip }) =>
      [city, stateName, `${city} ${state}`, `${city}, ${state}`, zip].some((name) =>
        name.toLowerCase().startsWith(wanted.toLowerCase()),
      ),
    );
  if (!number && query.types !== "address") {
    return { features: matches(text).map((place) => feature(place)) };
  }
  const inTowns = town ? matches(town) : known;
  const name = /\b(st|street|ave|avenue|road|rd|drive|lane|way|blvd)\b/i.test(street)
    ? street
    : `${street} Street`;
  const title = name.replace(/\b[a-z]/g, (letter) => letter.toUpperCase());
  return {
    features: inTowns
      .slice(0, 5)
      .map((place) => feature(place, { number: number ?? "", street: title })),
  };
}

/** Returns made-up distances by road in meters, and times in seconds. */
function matrix({ params }: Call) {
  const [origin, ...targets] = params.coordinates.split(";").map(readPoint);
  const miles = [0, ...targets.map((target) => milesBetween(origin, target) * 1.25)];
  return {
    code: "Ok",
    distances: [miles.map((distance) => Math.round(distance * 1609.344))],
    durations: [miles.map((distance) => Math.round(distance * 120))],
  };
}

/** A second map service, which has its own response format. */
function googlePlaces({ query }: Call) {
  const found = places.filter(({ zip, city }) =>
    (query.address ?? query.input ?? "").toLowerCase().match(new RegExp(`${zip}|${city}`, "i")),
  );
  return {
    status: found.length ? "OK" : "ZERO_RESULTS",
    results: found.map((place) => ({
      place_id: place.zip,
      formatted_address: `${place.city}, ${place.state} ${place.zip}, USA`,
      types: ["postal_code"],
      geometry: { location: { lat: place.latitude, lng: place.longitude } },
      address_components: [
        { short_name: place.city, types: ["locality"] },
        { short_name: place.state, types: ["administrative_area_level_1"] },
        { short_name: place.zip, types: ["postal_code"] },
        { short_name: place.country, types: ["country"] },
      ],
    })),
  };
}

/** True if the picture shows one place. Overviews begin with coordinates, or contain `auto`. */
const isCloseUp = (view: string) => !/^(-?[\d.]+,){2}|\/auto\//.test(view);

/** Replaces the map services that the app calls. */
export const mapRoutes: Routes = {
  "GET MAPBOX_SEARCH_AUTOCOMPLETE": geocode,
  "GET MAPBOX_DISTANCE": matrix,
  "GET MAPBOX_DISTANCE_AND_DURATION": matrix,
  "GET SEARCH_BY_ADDRESS": googlePlaces,
  "GET SEARCH_AUTOCOMPLETE": googlePlaces,
  "GET /map/streets": ({ origin }) => mapStyle(origin),
  "GET /map/streets/tiles/{tile...}": ({ params }) =>
    new Reply(200, drawTile(params.tile), { "content-type": "application/x-protobuf" }),
  "GET /map/streets/static/{view...}": ({ params }) =>
    new Reply(200, (isCloseUp(params.view) ? drawMap : drawOverview)(params.view), {
      "content-type": "image/svg+xml",
    }),
  "GET /map/{view...}": ({ params }) =>
    new Reply(200, drawMap(params.view), { "content-type": "image/svg+xml" }),
};
