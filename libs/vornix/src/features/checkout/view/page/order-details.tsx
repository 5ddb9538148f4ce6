import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { type ScrollView as NativeScrollView, Platform } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useKeyboardListeners } from "vornix/widgets/hooks/use-keyboard";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { ScrollTargets, useScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import { FullBottomButton } from "vornix/widgets/small/full-bottom-button";
import { CartDetailsSummary } from "../../payment/view/order/cart-details-summary";
import { OrderInfoBanner } from "../../payment/view/order/order-info-banner";
import { PickupDetails } from "../pickup-details/pickup-details";
import { PickupMethod } from "../pickup-method/pickup-method";
import { areDetailsComplete } from "./are-details-complete";
import { useShowMissingDetail } from "./use-show-missing-detail";

interface OrderDetailsProps {
  /** Opens the payment page. Called only once all details are complete. */
  moveToPayment: () => void;
}

/** The checkout's first page, with the details of the pickup or delivery. */
export const OrderDetails = observer(function OrderDetails({ moveToPayment }: OrderDetailsProps) {
  const { user } = useStore();
  const checkout = useCheckout();
  const scrollRef = useRef<NativeScrollView>(null);
  const targets = useScrollTargets(scrollRef);
  const [isTyping, setIsTyping] = useState(false);
  useKeyboardListeners({ handleKeyboardStateChange: setIsTyping });
  useShowMissingDetail(targets, scrollRef);
  useEffect(() => {
    checkout.dispatchCheckoutEvent();
  }, [checkout]);
  const proceed = () => {
    if (areDetailsComplete(checkout)) moveToPayment();
  };
  const showBag = (isShown: boolean) => () => {
    user.isOrderSummaryOpen = isShown;
  };
  return (
    <Box bg="mobileOrderDetailsBg" flex={1}>
      <Pressable accessibilityRole="summary" onPress={showBag(true)}>
        <OrderInfoBanner isBagStyle />
      </Pressable>
      <FormScrollView
        footer={isTyping && Platform.OS === "ios" ? null : <ProceedButton proceed={proceed} />}
        ref={scrollRef}
      >
        <ScrollTargets value={targets}>
          <PickupDetails />
          <Box bg="dividerBackgroundColor" height="8px" />
          <PickupMethod />
        </ScrollTargets>
      </FormScrollView>
      <CartDetailsSummary isOpen={user.isOrderSummaryOpen} onClose={showBag(false)} />
    </Box>
  );
});

const ProceedButton = ({ proceed }: { proceed: () => void }) => (
  <FullBottomButton
    boxProps={{ bg: "mobileOrderDetailsBg", pb: `${Math.max(useInsets().bottom, 15)}px` }}
    buttonAction={proceed}
    buttonLabel="Proceed to payment"
    fontSize={18}
    fontWeight={400}
  />
);
