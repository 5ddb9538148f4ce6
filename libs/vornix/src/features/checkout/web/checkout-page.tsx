import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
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
  useOutsideScripts();
  return isReady ? <Steps /> : null;
});

const Steps = observer(function Steps() {
  const checkout = useCheckout();
  const [current, setCurrent] = useState(details);
  const { height } = useWindowDimensions();
  const header = Number.parseInt(useHeaderHeight(), 10);
  const choose = (step: number) => {
    if (step === details || areDetailsComplete(checkout)) setCurrent(step);
  };
  return (
    <Box alignSelf="center" height={`${height - header}px`} maxW="800px" width="100%">
      <StepBar current={current} onChoose={choose} steps={steps} />
      {current === details ? (
        <OrderDetails moveToPayment={() => setCurrent(payment)} />
      ) : (
        <Payment showDetails={() => setCurrent(details)} />
      )}
    </Box>
  );
});

function Payment({ showDetails }: { showDetails: () => void }) {
  const root = useStore();
  useEffect(() => () => forgetPaymentChoice(root), [root]);
  return <PaymentPage showDetails={showDetails} />;
}
