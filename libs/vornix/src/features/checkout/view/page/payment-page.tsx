import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { inBackground } from "vornix/foundation/guards/in-background";
import { isSwitchedOn } from "vornix/foundation/switches";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { ScrollTargets, useScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { Gratuity } from "../../payment/view/gratuity/gratuity";
import { PaymentMethods } from "../../payment/view/methods/payment-methods";
import { CartDetailsSummary } from "../../payment/view/order/cart-details-summary";
import { PaymentButton } from "../../payment/view/pay/payment-button";
import { ToPayBottomSnackBar } from "../../payment/view/pay/to-pay-bottom-snack-bar";
import { paymentProblem } from "../../payment/view/payment-problem";
import { ImportantText } from "../../payment/view/summary/important-text";
import { OrderSummary } from "../../payment/view/summary/order-summary";
import { OrderTotal } from "../../payment/view/summary/order-total";
import { CheckLogin } from "../contact/check-login";
import { ContactDetails } from "../contact/contact-details";
import { useFailedAttempt } from "./use-failed-attempt";

interface PaymentPageProps {
  /** Opens the checkout's first page. */
  showDetails: () => void;
}

/** The checkout's second page, with the total, the payment methods and the contact details. */
export const PaymentPage = observer(function PaymentPage({ showDetails }: PaymentPageProps) {
  const { appAttributes } = useStore().common;
  const checkout = useCheckout();
  const payment = usePayment();
  const logIn = useLogIn();
  const scrollRef = useRef<NativeScrollView>(null);
  const targets = useScrollTargets(scrollRef);
  const [isBagOpen, setIsBagOpen] = useState(false);
  const [presses, setPresses] = useState(0);

  useEffect(() => {
    if (presses > 0) showProblem(checkout, targets);
  }, [checkout, presses, targets]);
  // A detail may be missing again, for example the phone number after another guest has signed in.
  useFailedAttempt(() => {
    if (!checkout.isOrderDetailsValid) showDetails();
  });
  const press = () => {
    payment.ccFormSubmitted = true;
    setPresses((count) => count + 1);
  };
  const hasCoupons =
    Boolean(appAttributes?.iscouponDisplayEnabled) &&
    isSwitchedOn(appAttributes?.configs?.isCheckoutCouponEnabled);
  return (
    <Box bg="mobilePaymentsScreenBg" flex={1}>
      <FormScrollView ref={scrollRef}>
        <ScrollTargets value={targets}>
          <OrderSummary
            onApplyCoupon={() => checkout.applyCoupon()}
            onRemoveCoupon={() => checkout.removeCoupon()}
            openOrderSummary={() => setIsBagOpen(true)}
            showCouponWidget={hasCoupons}
          />
          <Gratuity />
          <OrderTotal />
          <CheckLogin onLoginPress={() => inBackground(logIn())} />
          <PaymentMethods />
          <ContactDetails isPlaceOrderClicked={presses} />
          <ImportantText />
          <ToPayBottomSnackBar />
          <VStack pb={`${Math.max(useInsets().bottom, 15)}px`} pt={3} space={2}>
            <PaymentButton handleIsPlaceOrderClicked={press} hideBottomPadding />
            {checkout.orderInstructionModel.isToGoDeliveryOrder && <SwitchToPickup />}
          </VStack>
        </ScrollTargets>
      </FormScrollView>
      <CartDetailsSummary isOpen={isBagOpen} onClose={() => setIsBagOpen(false)} />
    </Box>
  );
});

type Targets = ReturnType<typeof useScrollTargets>;

/** Scrolls to the first invalid part of the page. */
function showProblem(checkout: ReturnType<typeof useCheckout>, targets: Targets) {
  const { payment, contactInfoModel: contact, ageConfirmModel: age } = checkout;
  const problem =
    paymentProblem(payment) ??
    (contact.isValid ? undefined : contactProblem(contact)) ??
    (age.isValid ? undefined : "ageConfirmation");
  if (problem) targets.scrollTo(problem);
}

function contactProblem(contact: ReturnType<typeof useCheckout>["contactInfoModel"]) {
  const isGivenByWallet = contact.isSmartPaySelected && !contact.isApplePaySelected;
  return isGivenByWallet || contact.isContactInfoValid ? "birthDate" : "contact";
}

const SwitchToPickup = () => {
  const checkout = useCheckout();
  return (
    <TrackComp dataLinkInfo="checkout|switch to pick up cta">
      <Pressable
        alignItems="center"
        justifyContent="center"
        minH="44px"
        onPress={() => inBackground(checkout.deliveryToPickupSwitch())}
        role="button"
      >
        <Text color="secondary.300" fontSize={14} fontWeight={500} underline>
          {t("label.checkout_togoDelivery_switch_to_pickup.ctaLabel", "SWITCH TO PICKUP")}
        </Text>
      </Pressable>
    </TrackComp>
  );
};
