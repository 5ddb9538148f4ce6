import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { Reservation } from "../../reservation";
import { useReservation } from "../../use-reservation";
import { ReservationsList } from "./reservations-list";
import { ReviewReservations } from "./review-reservations";

interface MyReservationsProps {
  /** Called by the button for a new reservation. Defaults to `turnToForm`. */
  onNewReservation?: () => void;
}

/** The guest's reservations. Guests who aren't signed in can get a list by e-mail. */
export const MyReservations = observer(function MyReservations(props: MyReservationsProps) {
  const reservation = useReservation();
  const { onNewReservation = () => turnToForm(reservation) } = props;
  const { isLoggedIn, userProfile } = useStore().user;
  // After a sign-in, the profile arrives last. The list needs its e-mail address.
  if (!isLoggedIn || !userProfile) return <ReviewReservations />;
  return <ReservationsList onNewReservation={onNewReservation} />;
});

export function turnToForm(reservation: Reservation) {
  const { isApp, reservationModel: model } = reservation;
  reservation.isEditReservation = false;
  if (!isApp) {
    model.tabReserveTable = true;
    return;
  }
  model.activeTabIndex = 0;
  inBackground(reservation.getAllReservationRestaurants());
}
