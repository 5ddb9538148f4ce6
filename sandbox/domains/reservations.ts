import moment, { type Moment } from "moment-timezone";
import { bodyOf, type Call } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";
import { findRestaurant, localTime, openHours, type Restaurant } from "../world/restaurants";
import type { Booking } from "../world/tables";
import { recordOf } from "./restaurant-record";
import { search, unknownRestaurant } from "./restaurants";

/** Minutes between two reservation times. */
const INTERVAL = 30;

/** Guests can't reserve two tables within this many hours. */
const HOURS = 2.5;

const MOST_GUESTS = 12;

const refused = (code: string, message: string) => apiFailure(400, code, message);

function seatingHours(call: Call, restaurant: Restaurant, day: Moment) {
  const hours = openHours(restaurant, day, call.world.clock.now());
  if (!hours) return;
  const end = moment(hours.closes, "HH:mm").subtract(90, "minutes").format("HH:mm");
  return { startTime: hours.opens, endTime: end, interval: INTERVAL };
}

const readDay = (restaurant: Restaurant, date = "") =>
  moment.tz(date, "MM/DD/YYYY", restaurant.place.timeZone);

/**
 * True if a table is free. Between 7 and 8 PM, busy restaurants have none, and large parties get
 * none.
 */
function isFree(call: Call, restaurant: Restaurant, time: Moment, partySize: number) {
  const booked = [...call.world.bookings.values()].filter(
    ({ restaurant: number, at, cancelled }) =>
      !cancelled && number === restaurant.number && Math.abs(at - time.valueOf()) < 3_600_000,
  ).length;
  const isWanted = time.hour() === 19 && (restaurant.is("busy") || partySize > 6);
  return booked < 4 && !isWanted && time.valueOf() > call.world.clock.now();
}

/** Returns the free times within two hours of the requested time. */
function availableSlots(call: Call) {
  const { restaurantNum, reservationDate, reservationTime, partySize } = call.query;
  const restaurant = findRestaurant(call.session.brand, restaurantNum);
  if (!restaurant) return unknownRestaurant();
  const day = readDay(restaurant, reservationDate);
  const hours = seatingHours(call, restaurant, day);
  if (!hours || Number(partySize) > MOST_GUESTS) {
    return { statusCode: 204, statusMessage: "There are no tables for this party on that day." };
  }
  const at = (time: string) => {
    const { hours: hour, minutes } = moment(time, ["hh:mm A", "HH:mm:ss", "HH:mm"]).toObject();
    return day.clone().set({ hour, minute: minutes });
  };
  const wished = at(reservationTime ?? hours.startTime);
  const slots: Moment[] = [];
  for (const time = at(hours.startTime); time <= at(hours.endTime); time.add(INTERVAL, "minutes")) {
    const isNear = Math.abs(time.diff(wished, "minutes")) <= 120;
    if (isNear && isFree(call, restaurant, time, Number(partySize))) slots.push(time.clone());
  }
  return {
    availableSlots: slots.map((time) => ({
      time: time.format("HH:mm:ss"),
      seatingTypes: time.hour() < 18 ? ["STANDARD", "PATIO"] : ["STANDARD"],
    })),
  };
}

interface ReservationRequest {
  confirmationNumber: string;
  restaurantNum: string;
  userDetail: { firstName: string; lastName: string; phone: string; email: string };
  timeSlot: { reservationDate: string; reservationTime: string };
  partySize: number;
  seatingType: string;
  eventInfo: Record<string, unknown>;
}

/** Creates a reservation, or changes the given one. */
function book(call: Call, known?: Booking) {
  const { world } = call;
  const { reservationInfo } = bodyOf<{ reservationInfo: ReservationRequest }>(call);
  const restaurant = findRestaurant(call.session.brand, reservationInfo?.restaurantNum);
  if (!reservationInfo || !restaurant) return unknownRestaurant();
  const { timeSlot, userDetail, partySize, seatingType, eventInfo } = reservationInfo;
  const text = `${timeSlot.reservationDate} ${timeSlot.reservationTime}`;
  const at = moment.tz(text, "MM/DD/YYYY hh:mm A", restaurant.place.timeZone);
  const email = userDetail.email.toLowerCase();
  const hasTable = [...world.bookings.values()].some(
    (booking) =>
      booking !== known &&
      !booking.cancelled &&
      booking.visitor.email === email &&
      Math.abs(booking.at - at.valueOf()) < HOURS * 3_600_000,
  );
  if (hasTable)
    return refused("RES402", `You already have a table within ${HOURS} hours of this time.`);
  if (at.valueOf() !== known?.at && !isFree(call, restaurant, at, partySize)) {
    return refused("RES401", "This table has just been taken.");
  }
  const booking: Booking = {
    confirmationNumber: known?.confirmationNumber ?? `R${world.nextId()}`,
    restaurant: restaurant.number,
    at: at.valueOf(),
    partySize,
    seatingType,
    eventInfo,
    visitor: {
      firstName: userDetail.firstName,
      lastName: userDetail.lastName,
      phoneNumber: userDetail.phone,
      email,
    },
  };
  world.bookings.set(booking.confirmationNumber, booking);
  sendLinks(call, booking, restaurant);
  return { confirmationNumber: booking.confirmationNumber, statusCode: 200 };
}

/** Mails the guest links for changing and cancelling the reservation. */
function sendLinks(
  { world }: Call,
  { confirmationNumber, visitor }: Booking,
  { place }: Restaurant,
) {
  const link = `/reservations?confirmationNumber=${confirmationNumber}`;
  const table = `Your table at ${place.name} is reserved.`;
  world.mails.push(
    { to: visitor.email, subject: `${table} Change it here.`, link },
    { to: visitor.email, subject: `${table} Cancel it here.`, link: `${link}&action=cancel` },
  );
}

function reservationRecord(call: Call, booking: Booking) {
  const restaurant = findRestaurant(call.session.brand, booking.restaurant);
  if (!restaurant) return [];
  const time = localTime(restaurant, booking.at);
  const { firstName, lastName, phoneNumber: phone, email } = booking.visitor;
  return {
    confirmationNumber: booking.confirmationNumber,
    restaurantDetail: recordOf(call, restaurant),
    details: {
      date: time.format("YYYY-MM-DD"),
      time: time.format("hh:mm A"),
      partySize: booking.partySize,
    },
    seatingType: booking.seatingType,
    userDetail: { firstName, lastName, phone, email },
    eventInfo: booking.eventInfo,
  };
}

const findBooking = (call: Call, number: string | undefined) => {
  const booking = call.world.bookings.get(number ?? "");
  return booking?.cancelled ? undefined : booking;
};

const unknownBooking = () => refused("RES404", "We can't find this reservation.");

export const reservationRoutes: Routes = {
  "GET RESERVATION_RESTAURANTS": (call) => ({
    restaurants: search(call, ({ takesReservations }) => takesReservations),
  }),
  "GET RESERVATION_RESTAURANT_TIMESLOTS": (call) => {
    const restaurant = findRestaurant(call.session.brand, call.query.restaurantNum);
    if (!restaurant) return unknownRestaurant();
    const hours = seatingHours(call, restaurant, readDay(restaurant, call.query.requestDate));
    return hours
      ? { restaurantTimeslot: hours }
      : { statusCode: 204, statusMessage: "The restaurant is closed on that day." };
  },
  "GET RESERVATION_AVAILABLE_TIMESLOTS": availableSlots,

  "POST RESERVATIONS": (call) => book(call),
  "PUT RESERVATIONS": (call) => {
    const { reservationInfo } = bodyOf<{ reservationInfo: ReservationRequest }>(call);
    const booking = findBooking(call, reservationInfo?.confirmationNumber);
    return booking ? book(call, booking) : unknownBooking();
  },
  "DELETE RESERVATIONS": (call) => {
    const booking = findBooking(call, call.query.confirmationNumber);
    if (!booking) return unknownBooking();
    booking.cancelled = true;
    return { statusCode: 200, statusMessage: "Success" };
  },
  "POST GET_RESERVATIONS": (call) => {
    const { email, confirmationNumber } = bodyOf<{ email: string; confirmationNumber: string }>(
      call,
    );
    const now = call.world.clock.now();
    const found = [...call.world.bookings.values()]
      .filter(({ cancelled }) => !cancelled)
      .filter((booking) =>
        confirmationNumber
          ? booking.confirmationNumber === confirmationNumber
          : booking.visitor.email === email?.toLowerCase(),
      )
      .sort((a, b) => a.at - b.at);
    const records = (bookings: Booking[]) =>
      bookings.flatMap((booking) => reservationRecord(call, booking));
    return {
      activeReservations: records(found.filter(({ at }) => at >= now)),
      pastReservations: records(found.filter(({ at }) => at < now)),
    };
  },
  "POST RESERVATION_NOTIFICATION": (call) => {
    const { guestEmailAddresses = "" } = bodyOf<{ guestEmailAddresses: string }>(call);
    call.world.mails.push({ to: guestEmailAddresses, subject: "Your reservations" });
    return { statusCode: 200, statusMessage: "Success" };
  },
};
