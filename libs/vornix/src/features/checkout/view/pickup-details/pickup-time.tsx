import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { withNonBreakingSpace } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { openTimeSheet } from "../time-sheet/time-sheet";
import { DetailsTile } from "./details-tile";

/** The order's pickup time. Pressing it opens the choice of another time. */
export const PickupTime = observer(function PickupTime() {
  const checkout = useCheckout();
  const { formState, timeModel } = checkout;
  return (
    <DetailsTile
      iconName="pickup-time-clock-themed"
      isMissing={formState.submitCount > 0 && !timeModel.isValid}
      onPress={() => inBackground(openTimeSheet(checkout))}
      title="Pickup Time"
      value={withNonBreakingSpace(timeModel.displayDate ?? "")}
    />
  );
});
