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

/** A change begins with the page or with a link, and ends with the page, however that closes. */
function useChange({ confirmationNumber, onLinkFollowed }: ReserveTablePageProps) {
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  useEffect(() => {
    if (reservation.isEditReservation) model.setDetailsClone();
    return () => {
      reservation.isEditReservation = false;
    };
  }, [reservation, model]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link is followed when it comes
  useEffect(() => {
    if (!confirmationNumber) return;
    onLinkFollowed();
    model.confirmationNumber = "";
    inBackground(reservation.handleEditReservationLink({ confirmationNumber }));
  }, [confirmationNumber]);
}

function useFreshForm() {
  const reservation = useReservation();
  const isFocused = useIsFocusedHook();
  useEffect(() => {
    if (isFocused) leaveBooking(reservation);
  }, [isFocused, reservation]);
}
