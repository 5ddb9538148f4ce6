import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { AllItems } from "./all-items";
import { NoOfGuests } from "./no-of-guests";
import { Panel } from "./panel";
import { RequireSilverware } from "./require-silverware";
import { TogoBag } from "./togo-bag";

/** The questions about free items, the number of guests and a bag. */
export const SilverWare = observer(function SilverWare() {
  const { orderInstructionModel: order } = useCheckout();
  const { orderAndPickupStep } = useStore().common.accordionModel.model;
  const place = useScrollTarget("includeSilverware");
  const isToGo = order.isToGoOrder || order.isToGoDeliveryOrder;
  const isEmpty =
    !order.isNoOfGuestsEnabled && !isToGo && !order.showAllItems && !order.isTogoBagFeeEnabled;
  if (!order.isComplementaryItemsEnabled || isEmpty) return null;
  const isMissing = orderAndPickupStep.isSubmitted && order.errors.includeSilverware;
  return (
    <Panel
      ref={place}
      {...(isMissing ? { borderColor: "secondary.300", borderWidth: 1, radiusValue: 0 } : null)}
    >
      <NoOfGuests show={order.isNoOfGuestsEnabled} />
      <RequireSilverware show={isToGo} />
      <AllItems show={order.showAllItems} />
      {order.isTogoBagFeeEnabled && <TogoBag />}
    </Panel>
  );
});
