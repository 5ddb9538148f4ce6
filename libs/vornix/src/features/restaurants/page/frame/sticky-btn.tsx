import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { OrderButtonSection } from "../actions/order-button-section";
import { usePageModel } from "../page-record";
import { Reservation } from "../visit/reservation";

interface StickyBtnProps {
  onPress: () => unknown;
  disabled?: boolean;
  orderTogoDisabled: boolean;
}

/** The one thing that most guests want here, always in sight. */
export const StickyBtn = observer(function StickyBtn(props: StickyBtnProps) {
  const { orderTogoDisabled, ...button } = props;
  const model = usePageModel();
  const isNarrow = useIsMobile();
  if (!isNarrow) return null;
  if (model.isReservationButtonSticky && model.isReservationEnabled) {
    return (
      <Box px={4}>
        <Reservation />
      </Box>
    );
  }
  if (!model.isOrderOnlineButtonSticky) return null;
  const isHidden = model.hideDisabledOrderOnlineCTA && orderTogoDisabled;
  return (
    <Box px={4}>
      <OrderButtonSection hideCTA={isHidden} {...button} />
    </Box>
  );
});
