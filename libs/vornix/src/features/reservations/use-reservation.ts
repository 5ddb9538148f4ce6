import { useStore } from "vornix/core/use-store";
import type { Reservation } from "./reservation";

/** Tables at restaurants, for widgets that only show once their store stands. */
export function useReservation(): Reservation {
  const { reservation } = useStore();
  if (!reservation) throw new Error("This widget needs the reservations' store");
  return reservation;
}
