import moment from "moment";
import type { ReservationForm } from "../form/reservation-form";

/* The day and the time of a table, as the services write them. */

type Table = Pick<ReservationForm, "reservationDateinTimestamp" | "reservationTime">;

/** "12/24/2026" */
export const bookedDay = ({ reservationDateinTimestamp }: Table) =>
  moment(reservationDateinTimestamp).format("MM/DD/YYYY");

/** "06:30 PM"; empty while no time is chosen. */
export const bookedTime = ({ reservationTime }: Table) =>
  reservationTime && moment.utc(reservationTime, "HH:mm:ss").format("hh:mm A");

/** The table's moment by the phone's clock. */
export const bookedMoment = (table: Table) =>
  moment(`${bookedDay(table)} ${table.reservationTime}`, "MM/DD/YYYY HH:mm:ss");
