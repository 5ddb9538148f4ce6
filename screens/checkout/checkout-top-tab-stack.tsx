import { observer } from "mobx-react-lite";
import { OrderDetailsSkeleton } from "vornix/features/checkout/view/page/checkout-skeleton";
import { useCheckoutStart } from "vornix/features/checkout/view/page/use-checkout-start";
import { PickupTimeActionSheet } from "vornix/features/checkout/view/time-sheet/pickup-time-action-sheet";
import { inBackground } from "vornix/foundation/guards/in-background";
import { TryAgain } from "vornix/widgets/small/try-again";
import { Toptabs } from "./top-tabs";

/** The checkout's steps. Shows a skeleton while the checkout starts, and a retry if that fails. */
export const CheckoutTopTabStack = observer(function CheckoutTopTabStack() {
  const { state, start } = useCheckoutStart();
  if (state === "ready")
    return (
      <>
        <Toptabs />
        <PickupTimeActionSheet />
      </>
    );
  if (state === "starting") return <OrderDetailsSkeleton />;
  return (
    <TryAgain
      onTryAgain={() => inBackground(start())}
      text="Your order is still in your cart. Please try again."
      title="We can't open the checkout"
    />
  );
});
