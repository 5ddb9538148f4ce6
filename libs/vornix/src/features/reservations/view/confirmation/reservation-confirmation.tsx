import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { TryAgain } from "vornix/widgets/small/try-again";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useReservation } from "../../use-reservation";
import { ConfirmationActions } from "./confirmation-actions";
import { ConfirmationDescription } from "./confirmation-description";
import { ConfirmationDetails } from "./confirmation-details";
import { useBookedTable } from "./use-booked-table";

/** The app's screen after a reservation was booked or changed. */
export const ReservationConfirmation = observer(function ReservationConfirmation() {
  const lock = useSubmitLock();
  const { number, isShown, hasFailed, load } = useBookedTable();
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
        {/* Hidden instead of unmounted, because analytics counts each mount of the description. */}
        <Box display={isShown ? "flex" : "none"} gap={4}>
          <ConfirmationDescription />
          <ConfirmationDetails />
        </Box>
        {isShown ? null : (
          <Box minH="360px">
            {hasFailed ? (
              <TryAgain
                onTryAgain={load}
                text="Unless it has been cancelled, it still stands."
                title="We can't show your reservation"
              />
            ) : (
              <LoadingSpinner />
            )}
          </Box>
        )}
        {/* The key closes an open dialog when another reservation is shown. */}
        <ConfirmationActions confirmationNumber={number} key={number} lock={lock} />
      </ScrollView>
      <BackToHomeButton lock={lock} />
    </Box>
  );
});

interface BackToHomeButtonProps {
  lock: ReturnType<typeof useSubmitLock>;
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
