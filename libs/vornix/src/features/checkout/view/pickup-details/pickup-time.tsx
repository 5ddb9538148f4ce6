import { observer } from "mobx-react-lite";
import type { Checkout } from "vornix/features/checkout/checkout";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { keepHour } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { DetailsTile } from "./details-tile";

/** The sheet opens with the times that are free now. */
export async function chooseTime(checkout: Checkout) {
  await checkout.fetchTimes();
  checkout.timeModel.setTimeModalShown(true);
}

/** When the order is picked up; a press opens the choice of another time. */
export const PickupTime = observer(function PickupTime() {
  const checkout = useCheckout();
  const { formState, timeModel } = checkout;
  return (
    <DetailsTile
      iconName="pickup-time-clock-themed"
      isMissing={formState.submitCount > 0 && !timeModel.isValid}
      onPress={() => inBackground(chooseTime(checkout))}
      title="Pickup Time"
      value={keepHour(timeModel.displayDate ?? "")}
    />
  );
});
