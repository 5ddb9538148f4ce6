import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { BelowHeader } from "vornix/widgets/headers/web/below-header";
import { useCheckout } from "../use-checkout";
import { areDetailsComplete } from "../view/page/are-details-complete";
import { OrderDetails } from "../view/page/order-details";
import { PaymentPage } from "../view/page/payment-page";
import { forgetPaymentChoice } from "./forget-payment-choice";
import { StepBar } from "./step-bar";
import { useOutsideScripts } from "./use-outside-scripts";
import { useSiteCheckout } from "./use-site-checkout";

const steps = ["Order Details", "Payment"] as const;
const [details, payment] = steps.keys();

/** The site's way from the cart to the placed order. */
export const CheckoutPage = observer(function CheckoutPage() {
  const isReady = useSiteCheckout();
  const { checkout } = useStore();
  useOutsideScripts(checkout?.checkoutAttributes?.dfpJSURL, "isFraudProtectToGoEnabled");
  return isReady ? <Steps /> : null;
});

const Steps = observer(function Steps() {
  const checkout = useCheckout();
  const [current, setCurrent] = useState(details);
  const choose = (step: number) => {
    if (step === details || areDetailsComplete(checkout)) setCurrent(step);
  };
  return (
    <BelowHeader>
      <StepBar current={current} onChoose={choose} steps={steps} />
      {current === details ? (
        <OrderDetails moveToPayment={() => setCurrent(payment)} />
      ) : (
        <Payment showDetails={() => setCurrent(details)} />
      )}
    </BelowHeader>
  );
});

function Payment({ showDetails }: { showDetails: () => void }) {
  const root = useStore();
  useEffect(() => () => forgetPaymentChoice(root), [root]);
  return <PaymentPage showDetails={showDetails} />;
}
