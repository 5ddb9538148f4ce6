import { observer } from "mobx-react-lite";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { ReservationBoxRefs } from "../form/form-parts";
import { useReservation } from "../use-reservation";

/** The reserve button. Sends the form, or scrolls to the first problem. */
export const ReserveNowBtn = observer(function ReserveNowBtn() {
  const reservation = useReservation();
  const { isEditReservation, isReservationCtaDisabled, reservationModel: model } = reservation;
  const isBusy = model.isReservationLoading;
  const label = isEditReservation
    ? t("reservation_cta_update.reservation", "UPDATE RESERVATION")
    : t("reservation_cta_reserve", "RESERVE");
  async function reserve() {
    const problem = await reservation.handleReservation();
    if (problem === null) return;
    const section = typeof problem === "string" ? problem : ReservationBoxRefs.PROFILE_CARD_REF;
    const element = model.reservationContainerRefs[section] as Element | null | undefined;
    element?.scrollIntoView?.({ behavior: "smooth", block: "center" });
  }
  return (
    <TrackComp dataLinkInfo={`${label} CTA`}>
      <Button
        _text={{ color: "white", fontSize: 18 }}
        accessibilityLabel={label}
        aria-busy={isBusy}
        bg="secondary.300"
        height={{ base: "60px", md: "52px" }}
        isDisabled={isReservationCtaDisabled}
        minWidth={{ md: "240px" }}
        onPress={() => isBusy || inBackground(reserve())}
        py={0}
        radiusValue={8}
        variant="borderRadiusValue"
      >
        {isBusy ? <Spinner color="white" size="sm" /> : label}
      </Button>
    </TrackComp>
  );
});
