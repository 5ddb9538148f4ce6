import moment from "moment-timezone";
import { brands, type ConceptCode } from "./brands";
import { type Place, places, type Trait } from "./places";

/** The fixed data of a restaurant. What guests change is in `World`. */
export interface Restaurant {
  number: number;
  /** A second id. Some requests use it instead of the number. */
  id: string;
  brand: ConceptCode;
  place: Place;
  street: string;
  phone: string;
  is(trait: Trait): boolean;
  takesReservations: boolean;
  hasWaitlist: boolean;
  takesToGo: boolean;
  delivers: boolean;
}

const byBrand = new Map<ConceptCode, Restaurant[]>();

export function restaurantsOf(brand: ConceptCode): readonly Restaurant[] {
  let known = byBrand.get(brand);
  if (!known) {
    known = places
      .filter(({ country }) => country === "US" || brands[brand].name === "Pennafor")
      .map((place, index) => build(brand, place, index));
    byBrand.set(brand, known);
  }
  return known;
}

function build(brand: ConceptCode, place: Place, index: number): Restaurant {
  const { firstNumber, takesReservations } = brands[brand];
  const number = firstNumber + index;
  const is = (trait: Trait) => place.traits.includes(trait);
  const isOpen = !is("coming soon") && !is("closed for good");
  const reserves = isOpen && (takesReservations || is("reservations"));
  const takesToGo = isOpen && !is("no to-go") && !is("outside to-go");
  return {
    number,
    brand,
    place,
    is,
    takesToGo,
    id: `9${number}`,
    street: `${((number * 37) % 8900) + 100} ${place.street}`,
    phone: `${place.areaCode}555${lineOf(number)}`,
    takesReservations: reserves,
    hasWaitlist: isOpen && !is("no waitlist") && !reserves,
    delivers: takesToGo && !is("no delivery"),
  };
}

/**
 * Returns the last four digits of the phone number: 1001 for restaurant 1001, and 1101 for 11001.
 * They are unique because no brand has 100 restaurants.
 */
const lineOf = (number: number) =>
  number < 10_000 ? number : Math.floor(number / 1000) * 100 + (number % 100);

export const findRestaurant = (brand: ConceptCode, key: string | number | undefined) =>
  restaurantsOf(brand).find(
    ({ number, id }) => String(number) === String(key) || id === String(key),
  );

/** Converts a timestamp to the restaurant's time zone. */
export const localTime = ({ place }: Restaurant, now: number) => moment.tz(now, place.timeZone);

/** Times of day, as "HH:mm". */
interface OpenHours {
  opens: string;
  closes: string;
}

/** Returns a day's opening hours, or undefined if the restaurant is closed. */
export function openHours(
  restaurant: Restaurant,
  day: moment.Moment,
  now: number,
): OpenHours | undefined {
  const isToday = day.format("YYYY-MM-DD") === localTime(restaurant, now).format("YYYY-MM-DD");
  if (restaurant.is("closed today") && isToday) return;
  if (restaurant.is("coming soon") || restaurant.is("closed for good")) return;
  if (holidays(day.year()).includes(day.format("MM/DD/YYYY"))) return;
  const { opens, closes } = brands[restaurant.brand];
  return { opens, closes: day.day() >= 5 ? `${Number(closes.slice(0, 2)) + 1}:00` : closes };
}

/** Returns the days on which all restaurants are closed, as "MM/DD/YYYY". */
export function holidays(year: number) {
  const november = moment.utc([year, 10, 1]);
  const thanksgiving = november.add(((4 - november.day() + 7) % 7) + 21, "days");
  return [thanksgiving.format("MM/DD/YYYY"), `12/25/${year}`];
}

export function milesBetween(
  a: { latitude: number; longitude: number },
  b: { latitude: number; longitude: number },
) {
  const radians = Math.PI / 180;
  const chord =
    Math.sin(((b.latitude - a.latitude) * radians) / 2) ** 2 +
    Math.cos(a.latitude * radians) *
      Math.cos(b.latitude * radians) *
      Math.sin(((b.longitude - a.longitude) * radians) / 2) ** 2;
  return 2 * 3958.8 * Math.asin(Math.sqrt(chord));
}
