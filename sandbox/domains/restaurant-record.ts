import type { Moment } from "moment-timezone";
import type { Call } from "../frame/call";
import { brands } from "../world/brands";
import { holidays, localTime, openHours, type Restaurant } from "../world/restaurants";
import { roomDocuments } from "./room-documents";

const hour = (time: string, later = 0) => {
  const [hours, minutes] = time.split(":").map(Number);
  const moved = (hours + later) % 24;
  const shown = String(moved % 12 || 12).padStart(2, "0");
  return `${shown}:${String(minutes).padStart(2, "0")} ${moved < 12 ? "AM" : "PM"}`;
};

const span = (hourCode: string, name: string, startTime: string, endTime: string) => ({
  hourCode,
  name,
  startTime,
  endTime,
  hasSpclHours: false,
});

/**
 * Returns the happy hours: from 3 PM, or from the opening if that is later, and again late in the
 * evening. Days count from 1 for Sunday.
 */
export function happyHours({ brand }: Restaurant) {
  const { opens, closes } = brands[brand];
  const afternoon = opens > "15:00" ? opens : "15:00";
  return [
    { ...span("HH", "Happy Hour", hour(afternoon), hour("18:00")), dayOfWeek: 2, endDayOfWeek: 6 },
    {
      ...span("LNHH", "Late Night Happy Hour", hour("21:00"), hour(closes)),
      dayOfWeek: 1,
      endDayOfWeek: 5,
    },
  ];
}

/** Returns the hours of the restaurant and its services on a day. */
function dayRecord(restaurant: Restaurant, day: Moment, now: number) {
  const open = openHours(restaurant, day, now);
  const weekday = { dayOfWeek: day.day() + 1, endDayOfWeek: day.day() + 1 };
  const record = {
    day: day.format("dddd"),
    isRestaurantClosed: !open,
    isReservationHoursOn: Boolean(open) && restaurant.takesReservations,
  };
  if (!open) {
    const isToday = day.isSame(localTime(restaurant, now), "day");
    const overrideMessage = "We're closed today for a private event. See you tomorrow!";
    const notice = { ...span("HOM_REST", "Holiday", "", ""), overrideMessage, ...weekday };
    return { ...record, hoursInfo: isToday && restaurant.is("closed today") ? [notice] : [] };
  }
  const { opens, closes } = open;
  const hours = [
    span("OP", "Restaurant", hour(opens), hour(closes)),
    ...(restaurant.hasWaitlist ? [span("WL", "Waitlist", hour("16:00"), hour(closes, -1))] : []),
    ...(restaurant.takesToGo ? [span("OTG", "Online To Go", hour(opens), hour(closes))] : []),
    ...happyHours(restaurant).filter(
      ({ dayOfWeek, endDayOfWeek }) =>
        dayOfWeek <= weekday.dayOfWeek && weekday.dayOfWeek <= endDayOfWeek,
    ),
    span("PD", "Private Dining", hour(opens), hour(closes, -1)),
    span("GD", "Group Dining", hour(opens), hour(closes, -1)),
  ];
  return { ...record, hoursInfo: hours.map((entry) => ({ ...entry, ...weekday })) };
}

type Week = ReturnType<typeof dayRecord>[];

/**
 * The hours computed last for each restaurant. Without this cache, each order's record would
 * compute them again.
 */
const lastWeeks = new WeakMap<Restaurant, { days: string; week: Week }>();

export function weekFrom(restaurant: Restaurant, first: Moment, now: number): Week {
  const days = `${localTime(restaurant, now).format("YYYY-MM-DD")} ${first.format("YYYY-MM-DD")}`;
  const last = lastWeeks.get(restaurant);
  if (last?.days === days) return last.week;
  const week = Array.from({ length: 7 }, (_, offset) =>
    dayRecord(restaurant, first.clone().add(offset, "days"), now),
  );
  lastWeeks.set(restaurant, { days, week });
  return week;
}

/** Returns a restaurant in the services' format. */
export function recordOf(call: Call, restaurant: Restaurant) {
  const { world, origin, site } = call;
  const now = world.clock.now();
  const { place, is, number, takesToGo, delivers, takesReservations, hasWaitlist } = restaurant;
  const brand = brands[restaurant.brand];
  const today = localTime(restaurant, now);
  const isOpenToday = Boolean(openHours(restaurant, today, now));
  const isComing = is("coming soon");
  return {
    restaurantNumber: number,
    atgRestaurantId: restaurant.id,
    corporationNumber: "7",
    restaurantName: place.name,
    restaurantDescription: brand.description,
    extendedRestDesc: `<p>You find us on ${place.street} in ${place.city}.</p><p>Come as you are: our team looks forward to you.</p>`,
    restaurantImage: {
      largeImage: { url: `${origin}/pictures/food/${brand.picture}.webp`, imgAltText: place.name },
    },
    restaurantLabel: isComing ? "<b>Coming soon</b>" : is("busy") ? "Newly renovated" : "",
    restaurantOpenDate: isComing ? today.clone().add(40, "days").format("YYYY-MM-DD") : null,
    restaurantHours: weekFrom(restaurant, today, now),
    closedDays: [
      ...holidays(today.year()),
      ...holidays(today.year() + 1),
      ...(is("closed today") ? [today.format("MM/DD/YYYY")] : []),
    ],
    contactDetail: {
      address: {
        street1: restaurant.street,
        street2: "",
        city: place.city,
        stateCode: place.state,
        stateName: place.stateName,
        zipCode: place.zip,
        country: place.country === "US" ? "USA" : "Canada",
        countryCode: place.country,
        coordinates: { latitude: place.latitude, longitude: place.longitude },
      },
      phoneDetail: [{ type: "Primary", phoneNumber: restaurant.phone }],
    },
    features: {
      allowFavoriteLocation: !is("franchise"),
      allowPreferredLocation: !is("franchise"),
      breadCountEnable: brand.name === "Pennafor",
      cateringDeliveryEnabled: takesToGo,
      curbSideTogoEnabled: takesToGo && !is("no curbside"),
      disableQualityStory: is("busy"),
      enableGeoFence: takesToGo,
      enableGeoFencePushNotification: takesToGo,
      externalDeliveryEnabled: delivers,
      franchiseLocation: is("franchise"),
      isComingSoon: isComing,
      isOrderOnlineButtonSticky: takesToGo,
      isPermanentlyClosed: is("closed for good"),
      isReservationButtonSticky: takesReservations,
      locationDetailEnabled: true,
      notifyGeoVicinityEnabled: takesToGo,
      onlineTogoEnabled: takesToGo,
      orderAheadEnabled: hasWaitlist && takesToGo,
      orderTrackingEnabled: takesToGo,
      payNowEnable: true,
      reservationEnabled: takesReservations,
      showCallToLocationMsg: is("franchise"),
      showEventCalendar: is("live music"),
      showHappyHour: !is("sodium warnings"),
      showMoreRestInfoInSearch: true,
      viewMenuEnabled: !isComing,
      waitListEnabled: hasWaitlist,
      waitListOn: hasWaitlist && isOpenToday && !is("waitlist closed"),
      waitlistCheckinEnabled: hasWaitlist,
      waitlistFullVisibilityEnabled: hasWaitlist,
    },
    actionButtonLinks: {
      restHireLink: `${site}/careers/${number}`,
      restStaticMenuLink: `${site}/menu-pdf/${number}`,
      thirdPartyToGoLink: is("outside to-go") ? `${site}/partner/to-go/${number}` : "",
      thirdPartyPDLink: "",
      thirdPartyWLLink: "",
      tmpReservationsLnkTxt: is("outside reservations") ? "Reserve with our partner" : "",
      tmpReservationsLnkURL: is("outside reservations") ? `${site}/partner/tables/${number}` : "",
    },
    amenities: amenities(restaurant),
    guestParkingInfo: is("no curbside") ? "Public garage next door" : "Free parking at the door",
    catDeliveryMaxOrderAmount: 1500,
    enableItemLevelInstruction: true,
    geoFenceLocationRadius: 150,
    notifyGeoVicinityThreshold: 30,
    numParkingSpots: is("no curbside") ? 0 : 12,
    restDocuments: [
      { docType: "PD_MENU", docUrl: `${site}/menu-pdf/${number}` },
      ...roomDocuments(call, restaurant),
    ],
  };
}

const amenities = ({ is, takesReservations }: Restaurant) =>
  [
    ["Bar", "A full bar with seats for everyone."],
    ["Patio", "Tables outside when the weather is fine."],
    ["Free Wi-Fi", "Ask your server for the password."],
    ["Wheelchair access", "Every room can be reached without a step."],
    ...(takesReservations ? [["Private rooms", "For 12 to 60 guests."]] : []),
    ...(is("live music") ? [["Live music", "Every Friday and Saturday evening."]] : []),
  ].map(([title, description]) => ({
    title,
    name: title,
    description,
    newAmenity: title === "Live music",
  }));
