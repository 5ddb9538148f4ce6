import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useReservation } from "../use-reservation";
import { ImageCarousel } from "./form/image-carousel";
import { ReserveBar } from "./form/reserve-bar";
import { ReserveScrollView } from "./form/reserve-scroll-view";
import { ReserveTableForm } from "./form/reserve-table-form";
import { useNewReservation } from "./form/use-new-reservation";
import { leaveBooking } from "./leave-booking";

interface ReserveTablePageProps {
  /** Of the reservation that a link wants to change. */
  confirmationNumber?: string;
  /** Each link counts once. */
  onLinkFollowed: () => void;
  reservationDate?: string;
}

/**
 * The form on a page of its own: here reservations are changed, and made by the guests of brands
 * without a page for both.
 */
export const ReserveTablePage = observer(function ReserveTablePage(props: ReserveTablePageProps) {
  useChange(props);
  useNewReservation(props.reservationDate);
  useFreshForm();
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <ReserveScrollView
        drawFooter={(reserve) => <ReserveBar onPress={reserve} />}
        top={<ImageCarousel />}
      >
        <ReserveTableForm />
      </ReserveScrollView>
    </Box>
  );
});

/**
 * A change begins with the page or with a link, and ends with the page, however that closes. Where a
 * screen above has taken the form meanwhile, the change begins anew at the return.
 */
function useChange({ confirmationNumber, onLinkFollowed }: ReserveTablePageProps) {
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const isFocused = useIsFocusedHook();
  function open(number: string) {
    model.confirmationNumber = "";
    inBackground(reservation.handleEditReservationLink({ confirmationNumber: number }));
  }
  useEffect(() => {
    if (reservation.isEditReservation) model.setDetailsClone();
    return () => {
      reservation.isEditReservation = false;
      reservation.changedNumber = undefined;
    };
  }, [reservation, model]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link is followed when it comes
  useEffect(() => {
    if (!confirmationNumber) return;
    onLinkFollowed();
    open(confirmationNumber);
  }, [confirmationNumber]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time the guest comes to the page
  useEffect(() => {
    const { changedNumber: own, isEditReservation } = reservation;
    if (!isFocused || confirmationNumber || !own) return;
    if (!isEditReservation || !model.holds(own)) open(own);
  }, [isFocused]);
}

function useFreshForm() {
  const reservation = useReservation();
  const isFocused = useIsFocusedHook();
  useEffect(() => {
    if (isFocused) leaveBooking(reservation);
  }, [isFocused, reservation]);
}
