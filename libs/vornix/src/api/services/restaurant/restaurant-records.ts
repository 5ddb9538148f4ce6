import moment from "moment";
import { type Coordinates, readPoint, zipDeterminer } from "vornix/foundation/location";
import { formatPhoneNumber } from "vornix/foundation/phone";
import type {
  AddressSummary,
  HoursInfo,
  ListedRestaurant,
  PDFMenuConfig,
  RestaurantAddress,
  RestaurantDetails,
  RestaurantRecord,
  TimeSpan,
} from "../../types/restaurant-types";

/*
 * Converts the servers' restaurants: `restaurantList` for lists, `restaurantDetails` for a single
 * one.
 */

export const restaurantList = (restaurants: RestaurantRecord[]): ListedRestaurant[] =>
  restaurants.map((restaurant) => ({
    ...withReadableContact(restaurant),
    isClosedToday: restaurant.restaurantHours?.[0]?.isRestaurantClosed,
    currentDayOPHours: hoursToday(restaurant, "OP"),
    currentDayWLHours: hoursToday(restaurant, "WL"),
    hasSpecialHours: Boolean(
      restaurant.restaurantHours?.some((day) => day.hoursInfo?.some((hours) => hours.hasSpclHours)),
    ),
  }));

export function restaurantDetails(record: RestaurantRecord): RestaurantDetails {
  const restaurant = withReadableContact(record);
  return {
    ...restaurant,
    restaurantNumber: String(restaurant.restaurantNumber),
    address: addressSummary(restaurant.contactDetail.address),
    operationalHours: timesOf(hoursToday(restaurant, "OP")),
    waitlistHours: timesOf(hoursToday(restaurant, "WL")),
  };
}

/** Despite its name, `countyCode` contains the country's code. */
export const addressSummary = (address: RestaurantAddress = {}): AddressSummary => ({
  stateCode: address.stateCode,
  city: address.city,
  country: address.country || null,
  countyCode: address.countryCode || null,
  state: address.stateCode || null,
  address1: address.street1 || null,
  address2: address.street2 || null,
  countryName: address.country,
  zipCode: address.zipCode,
});

/** Formats the phone number, zip code and opening date. Makes sure that there is an address. */
function withReadableContact(restaurant: RestaurantRecord) {
  const { contactDetail, restaurantOpenDate } = restaurant;
  const { address, phoneDetail } = contactDetail ?? {};
  const phone = phoneDetail?.[0]?.phoneNumber;
  return {
    ...restaurant,
    contactDetail: {
      ...contactDetail,
      address: {
        ...address,
        zipCode: zipDeterminer(address ?? {}) ?? null,
        coordinates: address?.coordinates && (readPoint(address.coordinates) as Coordinates),
      },
    },
    phoneNumber: formatPhoneNumber(phone),
    unFormattedPhoneNumber: phone,
    restaurantOpenDate: openingDay(restaurantOpenDate),
  };
}

/** Turns "2024-03-05" into "March 05". */
function openingDay(text?: string | null) {
  const date = moment(text ?? "", "YYYY-MM-DD");
  return date.isValid() ? date.format("MMMM DD") : null;
}

const hoursToday = ({ restaurantHours }: RestaurantRecord, code: string) =>
  restaurantHours?.[0]?.hoursInfo?.find(({ hourCode }) => hourCode === code);

const timesOf = (hours?: HoursInfo): TimeSpan => ({
  startTime: hours?.startTime || null,
  endTime: hours?.endTime || null,
});

/** Don't change these texts, because the group's own pages may compare them. */
export function waitlistStatus({ features, isClosedToday }: ListedRestaurant) {
  if (features?.waitListOn) return isClosedToday ? "Waitlist Closed." : "Wait Time Unavailable";
  return features?.waitListEnabled ? "Waitlist Closed" : "Waitlist Not Supported";
}

export function pdfMenuURL(config: PDFMenuConfig, restaurantNumber?: string | number | null) {
  const { locationEnabled, restMenuConfig, isSingleMenu, multiMenuLandingPage, staticURL } = config;
  const number = String(restaurantNumber ?? "");
  if (!restMenuConfig || !locationEnabled?.includes(Number.parseInt(number, 10))) return null;
  if (!isSingleMenu) return `${multiMenuLandingPage}${number}`;
  const menu = restMenuConfig.find(({ locationNum }) => String(locationNum) === number);
  return menu ? `${staticURL}${menu.fileName}` : null;
}
