import { useStore } from "vornix/core/use-store";
import { CancelledDialog } from "vornix/features/reservations/view/cancelled-dialog";
import { MyReservations as List } from "vornix/features/reservations/view/mine/my-reservations";
import { ScrollView } from "vornix/ui/elements/scroll-view";

/** The guest's reservations on a separate screen. */
export function MyReservations() {
  const { platformUtil, reservation } = useStore();
  const reserve = () =>
    reservation?.reservationModel.showReservationsTopTabs
      ? reservation.navigateToReservations()
      : platformUtil.navigateToRoute("/ReserveTable");
  return (
    <ScrollView
      bg="mobileAppAuthBg"
      contentContainerStyle={{ flexGrow: 1 }}
      flex={1}
      keyboardShouldPersistTaps="handled"
    >
      <List onNewReservation={reserve} />
      <CancelledDialog />
    </ScrollView>
  );
}
