import moment from "moment";
import { useEffect, useRef } from "react";
import { useFormRestaurant } from "vornix/features/restaurants/use-form-restaurant";
import { inBackground } from "vornix/foundation/guards/in-background";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useReservation } from "../../use-reservation";

/** Parses the date in a link. Returns null for an invalid or past date. */
export function readDay(date: string | undefined) {
  const day = moment(date, "MM/DD/YYYY");
  return date && day.isValid() && !day.isBefore(moment(), "day") ? day.toDate() : null;
}

/**
 * Prepares a new reservation each time the screen gets the focus, unless a reservation is being
 * changed or `isHeld` is set. The component must be an observer.
 */
export function useNewReservation(reservationDate?: string, isHeld = false) {
  const reservation = useReservation();
  const isFocused = useIsFocusedHook();
  const orderedAt = useFormRestaurant();
  // Loading the restaurants waits for the order's first restaurant, so only a later change counts
  // here.
  const first = useRef(orderedAt);
  first.current ??= orderedAt;
  const movedTo = orderedAt === first.current ? null : orderedAt;
  // biome-ignore lint/correctness/useExhaustiveDependencies: also runs when the order moves to another restaurant
  useEffect(() => {
    if (!isFocused || isHeld || reservation.isEditReservation) return;
    reservation.validateDefaultValues();
    const day = readDay(reservationDate);
    if (day) reservation.reservationModel.reservationDateinTimestamp = day;
    inBackground(reservation.getAllReservationRestaurants());
  }, [isFocused, isHeld, movedTo, reservation, reservationDate]);
}
