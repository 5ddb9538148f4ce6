import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useKeyboardHeight } from "vornix/widgets/hooks/use-keyboard";
import { removePaddingIfKeyboardOpen } from "vornix/widgets/layout/screen-edges";
import { useReservation } from "../../use-reservation";

interface ReserveBarProps {
  onPress: () => void;
  isDisabled?: boolean;
  /** True if the app's tab bar is below this bar. */
  isInTabs?: boolean;
}

/** The bar with the reserve button, below the scrolling page. */
export const ReserveBar = observer(function ReserveBar(props: ReserveBarProps) {
  const { onPress, isDisabled, isInTabs } = props;
  const { isEditReservation, isReservationCtaDisabled, reservationModel } = useReservation();
  const insets = useInsets();
  const keyboard = useKeyboardHeight();
  const room = removePaddingIfKeyboardOpen(isInTabs ? 0 : insets.bottom, keyboard, 15);
  const label = isEditReservation
    ? t("reservation_cta_update.reservation", "UPDATE RESERVATION")
    : t("reservation_cta_reserve", "RESERVE");
  const isBusy = reservationModel.isReservationLoading;
  return (
    <Box bg="role.card" borderColor="reservationBorderColor" borderTopWidth={1} pt={3} px={4}>
      <Button
        _text={{ color: "white", fontSize: 18 }}
        accessibilityLabel={label}
        aria-busy={isBusy}
        bg="secondary.300"
        height="60px"
        isDisabled={isDisabled || isReservationCtaDisabled}
        mb={`${room}px`}
        onPress={isBusy ? undefined : onPress}
        py={0}
        radiusValue={8}
        variant="borderRadiusValue"
      >
        {isBusy ? <Spinner color="white" size="sm" /> : label}
      </Button>
    </Box>
  );
});
