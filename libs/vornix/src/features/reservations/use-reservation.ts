import { useStore } from "vornix/core/use-store";
import type { Reservation } from "./reservation";

/** Returns the reservation store. Throws on a page without that store. */
export function useReservation(): Reservation {
  const { reservation } = useStore();
  if (!reservation) throw new Error("This widget needs the reservations' store");
  return reservation;
}
