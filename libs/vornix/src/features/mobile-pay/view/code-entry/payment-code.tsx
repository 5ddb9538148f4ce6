import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { useMobilePay } from "../../use-mobile-pay";
import type { MobilePayMoves } from "../moves";

interface PaymentCodeProps extends Pick<MobilePayMoves, "explain"> {
  /** The widgets for entering the code. */
  children: ReactNode;
}

/** The page for entering the code of a check. */
export const PaymentCode = observer(function PaymentCode({ children, explain }: PaymentCodeProps) {
  const { analyticsModel, payment } = useMobilePay();
  useEffect(() => {
    analyticsModel.dispatchPageViewEvent("Mobile Pay | paymentCode", payment.flow);
  }, [analyticsModel, payment]);
  return (
    <Box bg="mobilePayBgColor" flex={1}>
      <FormScrollView>
        {children}
        <Pressable alignSelf="center" mb={6} onPress={explain} p={3} role="link">
          <Text variant="mpHowItWorksText">How it works?</Text>
        </Pressable>
      </FormScrollView>
    </Box>
  );
});
