import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { Gratuity } from "vornix/features/checkout/payment/view/gratuity/gratuity";
import { PaymentMethods } from "vornix/features/checkout/payment/view/methods/payment-methods";
import { PaymentButton } from "vornix/features/checkout/payment/view/pay/payment-button";
import { ToPayBottomSnackBar } from "vornix/features/checkout/payment/view/pay/to-pay-bottom-snack-bar";
import { paymentProblem } from "vornix/features/checkout/payment/view/payment-problem";
import { OrderSummary } from "vornix/features/checkout/payment/view/summary/order-summary";
import { OrderTotal } from "vornix/features/checkout/payment/view/summary/order-total";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { ScrollTargets, useScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import { useMobilePay } from "../../use-mobile-pay";
import { CodeBand } from "./code-band";
import { EmailReceipt } from "./email-receipt";

const pressNames: Partial<Record<OnlinePaymentTypes, string>> = {
  [OnlinePaymentTypes.APPLE_PAY]: "ApplePay",
  [OnlinePaymentTypes.GOOGLE_PAY]: "GooglePay",
  [OnlinePaymentTypes.PAYPAL]: "PayPal",
};

/** The payment page of a check: its amounts, tip, receipt and payment methods. */
export const MobilePayCheckout = observer(function MobilePayCheckout() {
  const store = useMobilePay();
  const { payment, analyticsModel, emailReceiptModel } = store;
  const { appAttributes } = useStore().common;
  const scrollRef = useRef<NativeScrollView>(null);
  const targets = useScrollTargets(scrollRef);
  const [presses, setPresses] = useState(0);

  useEffect(() => {
    analyticsModel.dispatchPageViewEvent("Mobile Pay | payment", payment.flow);
  }, [analyticsModel, payment]);
  // Scrolls after a press, once the fields have rendered their errors.
  useEffect(() => {
    if (presses === 0) return;
    const problem = paymentProblem(payment) ?? (emailReceiptModel.isValid ? null : "emailReceipt");
    if (problem) targets.scrollTo(problem);
  }, [presses, payment, emailReceiptModel, targets]);

  const press = () => {
    payment.ccFormSubmitted = true;
    setPresses((count) => count + 1);
    store.dispatchMobilePayCTAClick(pressNames[payment.activeOtherOptionTab] ?? "Pay");
  };
  const hasCoupons =
    Boolean(appAttributes?.iscouponDisplayEnabled) && store.couponCodeWidgetEnabled;
  return (
    <Box bg="mobilePaymentsScreenBg" flex={1}>
      <FormScrollView ref={scrollRef}>
        <ScrollTargets value={targets}>
          {store.isPrintedCheck && <CodeBand />}
          <OrderSummary
            couponCodeLabel={t("label.mobilepay.discount", "Discount")}
            hideInLineCouponError
            onApplyCoupon={() => void store.applyCoupon()}
            onRemoveCoupon={() => void store.removeCoupon()}
            showCouponWidget={hasCoupons}
          />
          <Gratuity />
          <OrderTotal />
          <Box bg="mpTotalBottomSectionBgColor" height="8px" />
          <EmailReceipt />
          <PaymentMethods />
          <ToPayBottomSnackBar />
          <Box pb={`${useInsets().bottom || 15}px`} pt={3}>
            <PaymentButton buttonLabel="Pay" handleIsPlaceOrderClicked={press} hideBottomPadding />
          </Box>
        </ScrollTargets>
      </FormScrollView>
    </Box>
  );
});
