import moment from "moment";
import type { ReservationForm } from "../form/reservation-form";

type Table = Pick<ReservationForm, "reservationDateinTimestamp" | "reservationTime">;

/** Returns the day, such as "12/24/2026". */
export const bookedDay = ({ reservationDateinTimestamp }: Table) =>
  moment(reservationDateinTimestamp).format("MM/DD/YYYY");

/** Returns the time, such as "06:30 PM", or an empty text while no time is chosen. */
export const bookedTime = ({ reservationTime }: Table) =>
  reservationTime && moment.utc(reservationTime, "HH:mm:ss").format("hh:mm A");

/** Returns the table's day and time, in the device's time zone. */
export const bookedMoment = (table: Table) =>
  moment(`${bookedDay(table)} ${table.reservationTime}`, "MM/DD/YYYY HH:mm:ss");
