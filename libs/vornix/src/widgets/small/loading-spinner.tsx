import { observer } from "mobx-react-lite";
import { useWindowDimensions } from "react-native";
import { extractNumberFromPixels } from "vornix/foundation/conversions";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { useHeaderHeight } from "../hooks/use-header-height";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";

/** A centred spinner. On web pages, its area is as high as the window below the header. */
export const LoadingSpinner = observer(function LoadingSpinner() {
  const isPhoneApp = useIsPhoneApp();
  const { height } = useWindowDimensions();
  const header = extractNumberFromPixels(useHeaderHeight());
  const size = isPhoneApp ? { flex: 1 } : { height: `${height - header}px` };
  return (
    <Center {...size}>
      <Spinner color="#808080" />
    </Center>
  );
});
