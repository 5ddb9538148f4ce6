import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { useReservation } from "../../use-reservation";
import { AdditionalDetails } from "../guest/additional-details";
import { ReservationModal } from "../reservation-modal";
import { ReservationDetails } from "../table/reservation-details";

const notice = "text.reservations.reservation_modal";

/** The whole form for booking a table or changing a reservation. */
export const ReserveTableForm = observer(function ReserveTableForm() {
  const { common } = useStore();
  const reservation = useReservation();
  useEffect(
    () => () => {
      reservation.isReserveClicked = 0;
    },
    [reservation],
  );
  const isNuvamar = common.appAttributes?.currentConceptCode?.toUpperCase() === "NQ";
  const hasCover = isNuvamar && reservation.isApp;
  return (
    <Box>
      {hasCover ? <BrandBackdrop fileName="cover-bg-img" /> : null}
      <VStack pb={8} space={6}>
        <ReservationDetails />
        <AdditionalDetails />
      </VStack>
      <ReservationModal
        bodyText={t(
          notice,
          "Please note: Reservations pertain to indoor seating only. Deck seating is not able to be reserved.",
        )}
        keyExists={hasText(notice)}
      />
    </Box>
  );
});
