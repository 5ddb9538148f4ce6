import { observer } from "mobx-react-lite";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { OrderButtonSection } from "../actions/order-button-section";
import { usePageModel } from "../use-page-model";
import { Reservation } from "../visit/reservation";
import { PageBar } from "./page-bar";

interface StickyBtnProps {
  onPress: () => unknown;
  disabled?: boolean;
  orderTogoDisabled: boolean;

  // The group's own pages pass these two. They have no effect.
  hideWaitlistSection?: boolean;
  hideDisabledOrderOnlineCTA?: boolean;
}

/** The bar below the page, with the button for reservations or orders. */
export const StickyBtn = observer(function StickyBtn(props: StickyBtnProps) {
  const { onPress, disabled, orderTogoDisabled } = props;
  const model = usePageModel();
  const isNarrow = useIsNarrow();
  if (!isNarrow) return null;
  if (model.isReservingInBar) {
    return (
      <PageBar>
        <Reservation />
      </PageBar>
    );
  }
  if (!model.isOrderOnlineButtonSticky) return null;
  if (model.hideDisabledOrderOnlineCTA && orderTogoDisabled) return null;
  return (
    <PageBar>
      <OrderButtonSection disabled={disabled} onPress={onPress} />
    </PageBar>
  );
});
