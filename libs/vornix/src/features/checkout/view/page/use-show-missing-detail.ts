import type { RefObject } from "react";
import type { ScrollView } from "react-native";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import type { useScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import type { Checkout } from "../../checkout";
import { useFailedAttempt } from "./use-failed-attempt";

/** Returns the scroll target of an invalid detail. Undefined means the top of the page. */
function missingDetail({ orderInstructionModel, pickupInfoModel, timeModel }: Checkout) {
  const packing = orderInstructionModel.errors;
  const pickup = pickupInfoModel.errors;
  if (!timeModel.isValid) return undefined;
  if (packing.noOfGuest) return "noOfGuest";
  if (packing.includeSilverware) return "includeSilverware";
  if (pickup.pickupPerson) return "pickupPerson";
  if (pickup.pickupPersonMobile) return "pickupPersonMobile";
  if (pickup.vehicleType || pickup.vehicleColor) return "vehicle";
  return pickup.curbSideMobile ? "curbSideMobile" : "phoneNumber";
}

/** After a failed validation, scrolls to an invalid detail. */
export function useShowMissingDetail(
  targets: ReturnType<typeof useScrollTargets>,
  scrollRef: RefObject<ScrollView | null>,
) {
  const checkout = useCheckout();
  useFailedAttempt(() => {
    if (checkout.isOrderDetailsValid) return;
    const name = missingDetail(checkout);
    if (!name || !targets.scrollTo(name)) scrollRef.current?.scrollTo({ y: 0, animated: true });
    checkout.orderInstructionModel.setShowError(false);
  });
}
