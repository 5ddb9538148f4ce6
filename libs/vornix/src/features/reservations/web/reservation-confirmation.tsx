import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { useReservation } from "../use-reservation";
import { ConfirmationActions } from "../view/confirmation/confirmation-actions";
import { ConfirmationDescription } from "../view/confirmation/confirmation-description";
import { ConfirmationDetails } from "../view/confirmation/confirmation-details";
import { BackToHomeButton } from "../view/confirmation/reservation-confirmation";
import { useBookedTable } from "../view/confirmation/use-booked-table";
import { ShareButton } from "./share-button";

interface ReservationConfirmationProps {
  confirmationNumber?: string;
}

/** The web page with a reservation's confirmation. */
export const ReservationConfirmation = observer(function ReservationConfirmation({
  confirmationNumber,
}: ReservationConfirmationProps) {
  const { platformUtil } = useStore();
  const { restDetails } = useReservation().reservationModel;
  const lock = useSubmitLock();
  const isNarrow = useIsNarrow();
  useEffect(() => {
    const pageName = "reservations reservation-confirmation";
    platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
  }, [platformUtil]);
  const { isShown } = useBookedTable(confirmationNumber);
  if (!restDetails || !isShown) return <LoadingSpinner />;
  return (
    <Box bg="reservationBg" flex={1}>
      <Box
        alignSelf="center"
        maxWidth={{ md: "540px" }}
        pb={4}
        pt={12}
        px={4}
        space={4}
        width="100%"
      >
        <ConfirmationDescription />
        <ConfirmationDetails>{isNarrow ? null : <ShareButton />}</ConfirmationDetails>
        <ConfirmationActions lock={lock} />
        <BackToHomeButton lock={lock} />
      </Box>
      <BrandFooter />
    </Box>
  );
});
