import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { OrDivider } from "vornix/widgets/small/or-divider";
import { useMobilePay } from "../../use-mobile-pay";
import type { MobilePayMoves } from "../moves";
import { PaymentCodeInput } from "./payment-code-input";
import { ScanQRButton } from "./scan-qr-button";

/** Where paying begins: the guest scans the code on their check or the table, or types it. */
export const PaymentCode = observer(function PaymentCode({ moves }: { moves: MobilePayMoves }) {
  const { analyticsModel, payment } = useMobilePay();
  useEffect(() => {
    analyticsModel.dispatchPageViewEvent("Mobile Pay | paymentCode", payment.flow);
  }, [analyticsModel, payment]);
  return (
    <Box bg="mobilePayBgColor" flex={1}>
      <FormScrollView>
        <ScanQRGuidelines />
        <VStack px={5} py={6}>
          {moves.scanCode && (
            <>
              <ScanQRButton scanCode={moves.scanCode} />
              <OrDivider inHowMobilePay />
            </>
          )}
          <PaymentCodeInput />
          <Pressable alignSelf="center" mt={5} onPress={moves.explain} p={3}>
            <Text variant="mpHowItWorksText">How it works?</Text>
          </Pressable>
        </VStack>
      </FormScrollView>
    </Box>
  );
});

const ScanQRGuidelines = () => (
  <VStack alignItems="center" bg="mobilePayGuidlineBgColor" px={4} py={5} space={4}>
    <Text color="role.body" fontSize={13} lineHeight={20} textAlign="center">
      {
        "Your QR code can be found on your check.\nIf you don’t have a check, please request one from your server."
      }
    </Text>
    <BrandImage
      alt=""
      fileName="mobile-pay-scan-guidelines"
      height="170px"
      resizeMode="contain"
      width="100%"
    />
  </VStack>
);
