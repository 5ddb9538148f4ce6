import { useEffect, useRef, useState } from "react";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { Logger } from "vornix/foundation/logger";
import { Box } from "vornix/ui/elements/box";
import type { ScreenParams } from "../../navigation/screen-params";
import { CodeCamera } from "../../platform/camera/code-camera";
import { CameraAccessDenied, type ScannerNavigation } from "./camera-access-denied";
import { fitPreview } from "./preview-shape";
import { ScanFrame } from "./scan-frame";

interface QRScannerProps {
  navigation: ScannerNavigation;
  route: { params?: ScreenParams["QRScanner"] };
}

/** Scans one QR code and passes it to the screen that opened the scanner. */
export function QRScanner({ navigation, route }: QRScannerProps) {
  const { platformUtil } = useStore();
  const window = useWindowDimensions();
  const [isAllowed, setIsAllowed] = useState<boolean>();
  const [shape, setShape] = useState({ ratio: "4:3", margin: 0 });
  const isShapeChosen = useRef(false);
  const isStopped = useRef(false);

  useEffect(() => {
    platformUtil.requestCameraPermission().then(setIsAllowed, () => setIsAllowed(false));
  }, [platformUtil]);

  function chooseShape(ratios: string[]) {
    if (isShapeChosen.current || platformUtil.platformDetails().os === "iOS") return;
    isShapeChosen.current = true;
    setShape((current) => fitPreview(ratios, window.width, window.height) ?? current);
  }
  async function scan(text: string) {
    if (!text || isStopped.current) return;
    isStopped.current = true;
    try {
      await route.params?.onDataCapture?.(text);
      navigation.goBack();
    } catch (failure) {
      // The scanner stays open. The header's back arrow closes it.
      Logger.log(failure);
    }
  }

  if (isAllowed === undefined) return <Box flex={1} />;
  if (!isAllowed) return <CameraAccessDenied navigation={navigation} />;
  return (
    <Box bg="black" flex={1}>
      <Box flex={1} my={`${shape.margin}px`}>
        <CodeCamera onReady={chooseShape} onScan={scan} ratio={shape.ratio} />
      </Box>
      <ScanFrame />
    </Box>
  );
}
