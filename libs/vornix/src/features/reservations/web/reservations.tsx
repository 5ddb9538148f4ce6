import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Cover } from "vornix/features/private-dining/web/page-background";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { useTabFocus } from "vornix/widgets/hooks/use-tab-focus";
import { endChange } from "../look-up";
import { useReservation } from "../use-reservation";
import { CancelledDialog } from "../view/cancelled-dialog";
import { clearLastBooking } from "../view/clear-last-booking";
import { ImageCarousel } from "../view/form/image-carousel";
import { ReserveTableForm } from "../view/form/reserve-table-form";
import { readDay } from "../view/form/use-new-reservation";
import { StaticText } from "../view/guest/static-text";
import { LinkedCancellation } from "../view/linked-cancellation";
import { MyReservations, turnToForm } from "../view/mine/my-reservations";
import { ReservationTabs } from "./reservation-tabs";
import { ReserveBar } from "./reserve-bar";
import { deleteSavedForm, openForm } from "./saved-form";
import { usePageName } from "./use-page-name";

interface ReservationsProps {
  /** The number of the reservation to change or, if `action` is "cancel", to cancel. */
  confirmationNumber?: string;
  action?: string;
  /** In the format "MM/DD/YYYY". */
  reservationDate?: string;
  /** Preselected if the chosen time offers it. */
  seatingOption?: string;
  restaurantNumber?: string;
}

/**
 * The web page with the form and the guest's reservations. Links to change or cancel a reservation
 * open it too.
 */
export const Reservations = observer(function Reservations(props: ReservationsProps) {
  const { platformUtil } = useStore();
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const isNarrow = useIsNarrow();
  const [cancelled, setCancelled] = useState(
    props.action === "cancel" ? props.confirmationNumber : undefined,
  );
  useOpening(props);
  useReport(props);
  useTabFocus(() => inBackground(reservation.tables.selectTodayIfPast()));
  const isFormOpen = model.tabReserveTable;
  return (
    <Box bg="reservationBg" flex={1}>
      <Cover />
      <ImageCarousel />
      {reservation.isEditReservation ? null : <ReservationTabs />}
      <Box alignSelf="center" flex={1} maxWidth={{ md: "740px", lg: "860px" }} width="100%">
        {isFormOpen ? (
          <ReserveTableForm />
        ) : (
          <MyReservations
            onNewReservation={() => {
              platformUtil.removeUrlParam("tab");
              turnToForm(reservation);
            }}
          />
        )}
        {isFormOpen && isNarrow ? (
          <Box pb={6} px={4}>
            <StaticText />
          </Box>
        ) : null}
      </Box>
      {isFormOpen ? <ReserveBar /> : null}
      <LinkedCancellation
        confirmationNumber={cancelled}
        onEnd={() => setCancelled(undefined)}
        onKeep={() => platformUtil.goToURL("/reservations")}
      />
      <CancelledDialog />
    </Box>
  );
});

/** Prepares the form for a new reservation or a change, depending on the URL. */
function useOpening(props: ReservationsProps) {
  const { action, confirmationNumber, reservationDate, restaurantNumber, seatingOption } = props;
  const { platformUtil } = useStore();
  const reservation = useReservation();
  const { query } = useRouter();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once on mount
  useEffect(() => {
    const { reservationModel: model } = reservation;
    const report = (pageName: string) =>
      platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
    reservation.isEmailEditLink = query.email !== undefined;
    if (confirmationNumber && action !== "cancel") {
      model.tabReserveTable = true;
      inBackground(reservation.handleEditReservationLink({ confirmationNumber }));
      report("EditReservation");
      return () => endChange(reservation);
    }
    reservation.isEditReservation = false;
    clearLastBooking(reservation);
    if (confirmationNumber) return;
    const day = readDay(reservationDate);
    if (day) model.reservationDateinTimestamp = day;
    if (seatingOption) model.seatinOptionFromUrl = seatingOption;
    report("Reservation");
    const opening = openForm(reservation, restaurantNumber);
    inBackground(opening);
    return () => inBackground(opening.finally(() => deleteSavedForm(reservation)));
  }, []);
}

/** Sets the page's name for analytics. */
function useReport({ confirmationNumber }: ReservationsProps) {
  const { user } = useStore();
  const { isEmailEditLink, reservationModel } = useReservation();
  const { tabReserveTable: isFormOpen } = reservationModel;
  const name = usePageName();
  const change = isEmailEditLink ? "edit reservations-email" : "edit reservations";
  const pageName = name(
    !isFormOpen ? "my reservations" : confirmationNumber ? change : "reservations",
  );
  useEffect(() => {
    user.analyticsModel.setPageAnalyticsDetails({ pageName, pageType: pageName });
  }, [pageName, user]);
}
