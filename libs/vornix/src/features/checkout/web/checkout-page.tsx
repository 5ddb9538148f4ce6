import { observer } from "mobx-react-lite";
import { useEffect, useLayoutEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { BelowHeader } from "vornix/widgets/headers/web/below-header";
import { useRouter } from "vornix/widgets/hooks/use-router";
import type { Checkout } from "../checkout";
import { useCheckout } from "../use-checkout";
import { areDetailsComplete } from "../view/page/are-details-complete";
import { OrderDetails } from "../view/page/order-details";
import { PaymentPage } from "../view/page/payment-page";
import { placeOf } from "../view/page/use-own-order";
import { forgetPaymentChoice } from "./forget-payment-choice";
import { PickupTimeActionSheet } from "./pickup-time-action-sheet";
import { StepBar } from "./step-bar";
import { useOutsideScripts } from "./use-outside-scripts";
import { useSiteCheckout } from "./use-site-checkout";

const steps = ["Order Details", "Payment"] as const;
const [details, payment] = steps.keys();

/** The site's checkout, with one step for the order's details and one for the payment. */
export const CheckoutPage = observer(function CheckoutPage() {
  const isReady = useSiteCheckout();
  const { checkout } = useStore();
  useOutsideScripts(checkout?.checkoutAttributes?.dfpJSURL, "isFraudProtectToGoEnabled");
  return isReady ? <Steps /> : null;
});

const Steps = observer(function Steps() {
  const checkout = useCheckout();
  const [current, show] = useStep();
  const choose = (step: number) => {
    if (step === details || areDetailsComplete(checkout)) show(step);
  };
  return (
    <BelowHeader>
      <StepBar current={current} onChoose={choose} steps={steps} />
      {current === details ? (
        <OrderDetails moveToPayment={() => show(payment)} />
      ) : (
        <Payment showDetails={() => show(details)} />
      )}
      <PickupTimeActionSheet />
    </BelowHeader>
  );
});

const paths = ["/commerce/checkout", "/commerce/checkout?step=payment"];

/** Where the order goes. The payment step doesn't show it. */
function shownPlace({ locationModel, rootStore }: Checkout) {
  const { knownStreet, deliveryAddressTwo: suite } = locationModel;
  return [placeOf(rootStore), knownStreet, suite].join();
}

/** The payment step has its own URL, so that the browser's back button returns to the details. */
function useStep() {
  const checkout = useCheckout();
  const { push, query, replace } = useRouter();
  const current = query.step === "payment" ? payment : details;
  useLayoutEffect(() => {
    const { isOrderDetailsValid, locationModel } = checkout;
    if (current === details) {
      return () => {
        locationModel.shownPlace = shownPlace(checkout);
      };
    }
    // After a reload, a detail may be missing again, or the order may have moved in another tab.
    const hasMoved = locationModel.shownPlace && locationModel.shownPlace !== shownPlace(checkout);
    if (hasMoved || !isOrderDetailsValid) replace(paths[details]);
  }, [checkout, current, replace]);
  const show = (step: number) => step !== current && push(paths[step]);
  return [current, show] as const;
}

function Payment({ showDetails }: { showDetails: () => void }) {
  const root = useStore();
  useEffect(() => () => forgetPaymentChoice(root), [root]);
  return <PaymentPage showDetails={showDetails} />;
}
