import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useScreenLock } from "vornix/widgets/hooks/use-screen-lock";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useReservation } from "../../use-reservation";
import { ConfirmationActions } from "./confirmation-actions";
import { ConfirmationDescription } from "./confirmation-description";
import { ConfirmationDetails } from "./confirmation-details";

/** The table that the guest has just booked or changed, as the restaurant has it. */
export const ReservationConfirmation = observer(function ReservationConfirmation() {
  const lock = useScreenLock();
  useFreshReservation();
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <ScrollView
        contentContainerStyle={{
          gap: 16,
          paddingBottom: 16,
          paddingHorizontal: 16,
          paddingTop: 48,
        }}
        flex={1}
        showsVerticalScrollIndicator={false}
      >
        <ConfirmationDescription />
        <ConfirmationDetails />
        <ConfirmationActions lock={lock} />
      </ScrollView>
      <BackToHomeButton lock={lock} />
    </Box>
  );
});

/** Each time the guest comes to see it. */
function useFreshReservation() {
  const reservation = useReservation();
  const isFocused = useIsFocusedHook();
  useEffect(() => {
    const { confirmationNumber } = reservation.reservationModel;
    if (!isFocused || !confirmationNumber) return;
    inBackground(reservation.handleReservationConfirmationUsingParams({ confirmationNumber }));
  }, [isFocused, reservation]);
}

interface BackToHomeButtonProps {
  lock: ReturnType<typeof useScreenLock>;
}

export function BackToHomeButton({ lock }: BackToHomeButtonProps) {
  const { platformUtil } = useStore();
  const reservation = useReservation();
  const { bottom } = useInsets();
  const goHome = () =>
    lock.once(() => {
      reservation.isEditReservation = false;
      platformUtil.navigateToRoute("/home");
    });
  return (
    <TrackComp dataLinkInfo="My Reservations CTA">
      <Pressable
        _pressed={{ opacity: 0.7 }}
        mb={`${Math.max(bottom, 16)}px`}
        mx={4}
        onPress={goHome}
        role="button"
        variant="reservationConfBackHomeBtn"
      >
        <Text color="secondary.300" fontSize={16} fontWeight={500} textTransform="uppercase">
          {t("reservation_cta_back_to_home", "BACK TO HOME")}
        </Text>
      </Pressable>
    </TrackComp>
  );
}
