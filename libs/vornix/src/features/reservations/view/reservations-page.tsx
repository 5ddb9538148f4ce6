import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useReservation } from "../use-reservation";
import { CancelledDialog } from "./cancelled-dialog";
import { clearLastBooking } from "./clear-last-booking";
import { ImageCarousel } from "./form/image-carousel";
import { ReserveBar } from "./form/reserve-bar";
import { ReserveScrollView } from "./form/reserve-scroll-view";
import { ReserveTableForm } from "./form/reserve-table-form";
import { useNewReservation } from "./form/use-new-reservation";
import { LinkedCancellation } from "./linked-cancellation";
import { MyReservations } from "./mine/my-reservations";
import { ReservationTabs } from "./reservation-tabs";
import { ReservationsHeader } from "./reservations-header";

interface ReservationsPageProps {
  /**
   * The tab to open each time the screen gets the focus: 0 for the form, 1 for the guest's
   * reservations.
   */
  tabIndex?: number;
  /** In the format "MM/DD/YYYY". */
  reservationDate?: string;
  /** The number of the reservation that a link asks to cancel. */
  cancelledNumber?: string;
  /** True while a link redirects to another screen. The form is not prepared then. */
  isRedirecting?: boolean;
  onCancellationEnd: (confirmationNumber?: string) => void;
  /** True if the page is a tab of the app. It then renders its own header. */
  isInTabs: boolean;
}

/** The app's page with two tabs: the form for a new reservation, and the guest's reservations. */
export const ReservationsPage = observer(function ReservationsPage(props: ReservationsPageProps) {
  const { tabIndex = 0, reservationDate, cancelledNumber, onCancellationEnd, isInTabs } = props;
  const { wineLocker } = useStore();
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const { top } = useInsets();
  useOpenTab(tabIndex);
  const isCancelling = Boolean(cancelledNumber) || model.showReservationCancelSuccessModal.reload;
  useNewReservation(reservationDate, isCancelling || props.isRedirecting);

  const isFormOpen = !model.activeTabIndex;
  // Hide the form while the model holds another screen's reservation.
  const isTaken = reservation.isEditReservation || Boolean(model.confirmationNumber);
  const hasForm = !isTaken || Boolean(cancelledNumber);
  const mustCall = Boolean(model.restAvailableSlotsError && wineLocker?.haveGuestDesignations());
  return (
    <Box bg="customMobileHeaderBG" flex={1} pt={isInTabs ? `${top}px` : 0}>
      <Box bg="mobileAppAuthBg" flex={1}>
        <ReserveScrollView
          drawFooter={(reserve) =>
            isFormOpen ? (
              <ReserveBar isDisabled={!hasForm || mustCall} isInTabs={isInTabs} onPress={reserve} />
            ) : null
          }
          tabs={<ReservationTabs />}
          top={
            <>
              {isInTabs ? <ReservationsHeader /> : null}
              <ImageCarousel />
            </>
          }
        >
          {isFormOpen ? hasForm && <ReserveTableForm /> : <MyReservations />}
        </ReserveScrollView>
      </Box>
      <LinkedCancellation confirmationNumber={cancelledNumber} onEnd={onCancellationEnd} />
      <CancelledDialog />
    </Box>
  );
});

function useOpenTab(tabIndex: number) {
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const isFocused = useIsFocusedHook();
  const { activeTabIndex } = model;
  useEffect(() => {
    if (isFocused) model.activeTabIndex = tabIndex;
  }, [isFocused, model, tabIndex]);
  useEffect(() => {
    if (isFocused && !activeTabIndex) clearLastBooking(reservation);
  }, [activeTabIndex, isFocused, reservation]);
}
