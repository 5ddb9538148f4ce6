import { useEffect, useState } from "react";
import { inBackground } from "vornix/foundation/guards/in-background";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { endChange } from "../../look-up";
import { useReservation } from "../../use-reservation";

/**
 * Loads the reservation for the confirmation each time the screen gets the focus, because a link
 * may have replaced it in the shared model, and when a change ends only after the guest has gone
 * back. This is the reservation with the given number, or else the one that was booked or changed
 * last. The component must be an observer.
 */
export function useBookedTable(named?: string) {
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const isFocused = useIsFocusedHook();
  const [opened] = useState(model.confirmationNumber);
  const [hasFailed, setHasFailed] = useState(false);
  const { bookedAt, bookedNumber } = reservation;
  const number = named ?? bookedNumber ?? opened;

  async function ask(confirmationNumber: string) {
    setHasFailed(false);
    // End a change that was begun on a screen above this one.
    endChange(reservation);
    await reservation.handleReservationConfirmationUsingParams({ confirmationNumber });
    setHasFailed(model.isAwaited);
  }
  const load = () => {
    if (number) inBackground(ask(number));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs each time the screen gets the focus
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, number, bookedAt]);

  // A reservation that was just cancelled stays visible beneath the dialog.
  const { redirect } = model.showReservationCancelSuccessModal;
  const isJustCancelled = redirect && model.awaitedNumber !== number;
  return { number, isShown: !number || model.holds(number) || isJustCancelled, hasFailed, load };
}
