import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { endChange } from "../look-up";
import { useReservation } from "../use-reservation";
import { clearLastBooking } from "./clear-last-booking";
import { ImageCarousel } from "./form/image-carousel";
import { ReserveBar } from "./form/reserve-bar";
import { ReserveScrollView } from "./form/reserve-scroll-view";
import { ReserveTableForm } from "./form/reserve-table-form";
import { useNewReservation } from "./form/use-new-reservation";

interface ReserveTablePageProps {
  /** The number of the reservation that a link opens for a change. */
  confirmationNumber?: string;
  /** Called as soon as the link has been read, so that it isn't followed again. */
  onLinkFollowed: () => void;
  reservationDate?: string;
}

/** The app's page with only the form, for new reservations and for changes. */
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
 * Loads the reservation that a link opens for a change. If another screen has used the form
 * meanwhile, the reservation loads again when the page gets the focus. The change ends when the
 * page unmounts.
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
    return () => endChange(reservation);
  }, [reservation, model]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only for a new link
  useEffect(() => {
    if (!confirmationNumber) return;
    onLinkFollowed();
    open(confirmationNumber);
  }, [confirmationNumber]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs each time the page gets the focus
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
    if (isFocused) clearLastBooking(reservation);
  }, [isFocused, reservation]);
}
