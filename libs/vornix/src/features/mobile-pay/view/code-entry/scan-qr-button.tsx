import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { MobilePay } from "../../mobile-pay";
import { recordError } from "../../reports";
import { useMobilePay } from "../../use-mobile-pay";
import { codeInQR } from "./code-in-qr";

const unreadable = "Failed to read QR Code. Please re-try.";

async function openScannedCheck(store: MobilePay, text: string) {
  const code = codeInQR(text);
  if (!code) {
    store.rootStore.platformUtil.showAlert("QR Code", unreadable);
    recordError(store, "QR Code error", unreadable);
    return;
  }
  // Clear the error of the previous code.
  store.checkModel.errorMessage = "";
  store.checkModel.paymentCode = code;
  await store.loadCheck();
  store.dispatchMobilePayScan("link");
}

export interface ScanQRButtonProps {
  /** Opens the camera, which calls `onText` with the text of the scanned code. */
  scanCode: (onText: (text: string) => void) => void;
}

export function ScanQRButton({ scanCode }: ScanQRButtonProps) {
  const store = useMobilePay();
  return (
    <Pressable
      _pressed={{ opacity: 0.8 }}
      alignItems="center"
      bg="secondary.300"
      flexDirection="row"
      height="60px"
      justifyContent="center"
      onPress={() => scanCode((text) => void openScannedCheck(store, text))}
      radiusValue={8}
      space={3}
      variant="borderRadiusValue"
    >
      <BrandIcon
        fill="mobilePayBgColor"
        height={28}
        iconName="mobile-pay-qr-code-button-icon"
        width={28}
      />
      <Text color="mobilePayBgColor" fontSize={20}>
        Scan QR Code
      </Text>
    </Pressable>
  );
}
