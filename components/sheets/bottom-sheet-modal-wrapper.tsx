import BottomSheet, { type BottomSheetProps, BottomSheetView } from "@gorhom/bottom-sheet";
import { type ReactNode, type RefObject, use, useEffect, useRef, useState } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Box } from "vornix/ui/elements/box";
import { Backdrop } from "vornix/ui/overlay/backdrop";
import { Overlay } from "vornix/ui/overlay/overlay";
import type { Color } from "vornix/ui/style/style-types";
import { readableSheet, TappableHandle, useSheetMotion, useSheetSurface } from "./sheet-surface";

type Operation = RefObject<(() => void) | null | undefined>;

export interface BottomSheetModalWrapperProps extends Omit<BottomSheetProps, "children"> {
  title?: ReactNode;
  renderContent: ReactNode;
  /** Makes the sheet as tall as its content, and ignores `snapPoints`. */
  respectContentHeight?: boolean;
  /** The sheet sets these refs to the functions that open and close it. */
  presentModalRef: Operation;
  closeModalRef: Operation;
  backdropColor?: Color;
  /** The sheet's accessible name. */
  sheetName?: string;
}

export function BottomSheetModalWrapper(props: BottomSheetModalWrapperProps) {
  const { title, renderContent, respectContentHeight, backdropColor, sheetName, ...others } = props;
  const { presentModalRef, closeModalRef, snapPoints, index = 0, ...sheet } = others;
  const [isPresented, setIsPresented] = useState(false);
  const shown = useRef<BottomSheet>(null);
  const { backgroundStyle, contentStyle } = useSheetSurface();
  const motion = useSheetMotion();
  const insets = use(SafeAreaInsetsContext);
  const close = () => shown.current?.close();

  useEffect(() => {
    presentModalRef.current = () => setIsPresented(true);
    closeModalRef.current = () => shown.current?.close();
  }, [presentModalRef, closeModalRef]);

  const stops = respectContentHeight
    ? { enableDynamicSizing: true }
    : { enableDynamicSizing: false, index, snapPoints };
  const content = (
    <Box accessibilityLabel={sheetName} aria-modal flexShrink={1} role="dialog" tabIndex={-1}>
      <Box width="100%">{title}</Box>
      {renderContent}
    </Box>
  );
  return (
    <Overlay isOpen={isPresented} onBack={close}>
      <Backdrop color={backdropColor} onPress={respectContentHeight ? close : undefined} />
      <BottomSheet
        {...readableSheet}
        {...motion}
        backgroundStyle={backgroundStyle}
        enablePanDownToClose
        handleComponent={TappableHandle}
        {...sheet}
        {...stops}
        onClose={() => {
          setIsPresented(false);
          sheet.onClose?.();
        }}
        ref={shown}
      >
        {respectContentHeight ? (
          <BottomSheetView style={[contentStyle, { paddingBottom: insets?.bottom }]}>
            {content}
          </BottomSheetView>
        ) : (
          content
        )}
      </BottomSheet>
    </Overlay>
  );
}
