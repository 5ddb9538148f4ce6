import { observer } from "mobx-react-lite";
import type { Checkout } from "vornix/features/checkout/checkout";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { withNonBreakingSpace } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { DetailsTile } from "./details-tile";

/** Reloads the free times, then opens the sheet to choose one. */
export async function openTimeSheet(checkout: Checkout) {
  await checkout.fetchTimes();
  checkout.timeModel.setTimeModalShown(true);
}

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
