import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { OrDivider } from "vornix/widgets/small/or-divider";
import { PaymentCodeInput } from "./payment-code-input";
import { ScanQRButton, type ScanQRButtonProps } from "./scan-qr-button";

/** The app's ways to enter a code: scan it or type it. */
export const ScanOrType = ({ scanCode }: ScanQRButtonProps) => (
  <>
    <ScanQRGuidelines />
    <VStack mb={5} pt={6} px={5}>
      <ScanQRButton scanCode={scanCode} />
      <OrDivider inHowMobilePay />
      <PaymentCodeInput />
    </VStack>
  </>
);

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
