import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { ReservationsList } from "./reservations-list";
import { ReviewReservations } from "./review-reservations";

interface MyReservationsProps {
  /** Leads to an empty form. */
  onNewReservation: () => void;
}

/** What the guest has booked. Without an account, the list comes by e-mail. */
export const MyReservations = observer(function MyReservations(props: MyReservationsProps) {
  return useStore().user.isLoggedIn ? <ReservationsList {...props} /> : <ReviewReservations />;
});
