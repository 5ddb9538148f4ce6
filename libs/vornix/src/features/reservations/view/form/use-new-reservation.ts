import moment from "moment";
import { useEffect, useRef } from "react";
import { inBackground } from "vornix/foundation/guards/in-background";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useFormRestaurant } from "../../../restaurants/use-form-restaurant";
import { useReservation } from "../../use-reservation";

/** The day that a link names, unless it is over. */
export function readDay(date: string | undefined) {
  const day = moment(date, "MM/DD/YYYY");
  return date && day.isValid() && !day.isBefore(moment(), "day") ? day.toDate() : null;
}

/**
 * Each time the guest comes to the form, it begins anew: for two, at the restaurant of their order.
 * Not while a reservation is being changed, nor while `isHeld`: a link has brought the guest for
 * another matter. The component around it must be an observer.
 */
export function useNewReservation(reservationDate?: string, isHeld = false) {
  const reservation = useReservation();
  const isFocused = useIsFocusedHook();
  const orderedAt = useFormRestaurant();
  // The form waits by itself for the order's first restaurant.
  const first = useRef(orderedAt);
  first.current ??= orderedAt;
  const movedTo = orderedAt === first.current ? null : orderedAt;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the order has moved to another restaurant
  useEffect(() => {
    if (!isFocused || isHeld || reservation.isEditReservation) return;
    reservation.validateDefaultValues();
    const day = readDay(reservationDate);
    if (day) reservation.reservationModel.reservationDateinTimestamp = day;
    inBackground(reservation.getAllReservationRestaurants());
  }, [isFocused, isHeld, movedTo, reservation, reservationDate]);
}
