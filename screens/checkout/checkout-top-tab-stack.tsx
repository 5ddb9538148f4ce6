import { observer } from "mobx-react-lite";
import { CheckoutMissing } from "vornix/features/checkout/view/page/checkout-missing";
import { OrderDetailsSkeleton } from "vornix/features/checkout/view/page/checkout-skeleton";
import { useCheckoutStart } from "vornix/features/checkout/view/page/use-checkout-start";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Toptabs } from "./top-tabs";

/** From the cart to the placed order, beneath the checkout's header. */
export const CheckoutTopTabStack = observer(function CheckoutTopTabStack() {
  const { state, start } = useCheckoutStart();
  if (state === "ready") return <Toptabs />;
  if (state === "failed") return <CheckoutMissing onTryAgain={() => inBackground(start())} />;
  return <OrderDetailsSkeleton />;
});
