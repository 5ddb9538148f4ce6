import BottomSheet, { type BottomSheetProps, BottomSheetView } from "@gorhom/bottom-sheet";

import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, type Ref, use } from "react";
import type { PressableProps } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Box } from "vornix/ui/elements/box";
import {
  HandleTapContext,
  readableSheet,
  TappableHandle,
  useSheetMotion,
  useSheetSurface,
} from "./sheet-surface";

interface BottomSheetWrapperProps extends Omit<BottomSheetProps, "children"> {
  /** Lets the caller move the sheet. */
  ref?: Ref<BottomSheet>;
  title?: ReactNode;
  renderContent: ReactNode;
  /** Makes the sheet as tall as its content, and ignores `snapPoints`. */
  respectContentHeight?: boolean;
  onTapHandle?: PressableProps["onPress"];
  /**
   * Replaces the title, even when unset, except in the navigator that declares the route
   * `LocationChangeOverlay`. Ignored with `respectContentHeight`.
   */
  searchTabs?: ReactNode;
}

function useIsBesideLocationChange() {
  const routeNames = use(NavigationContext)?.getState()?.routeNames;
  return routeNames?.includes("LocationChangeOverlay") ?? false;
}

/** A sheet that is part of its screen, not an overlay. */
export function BottomSheetWrapper(props: BottomSheetWrapperProps) {
  const { title, renderContent, respectContentHeight, onTapHandle, searchTabs, ...sheet } = props;
  const { snapPoints, bottomInset = 0, ...rest } = sheet;
  const { backgroundStyle, contentStyle } = useSheetSurface();
  const isBesideLocationChange = useIsBesideLocationChange();
  const insets = use(SafeAreaInsetsContext);
  const look = {
    ...readableSheet,
    ...useSheetMotion(),
    backgroundStyle,
    handleComponent: TappableHandle,
    index: 0,
    ...rest,
  };
  const titleBox = title ? <Box width="100%">{title}</Box> : null;

  return (
    <HandleTapContext value={onTapHandle}>
      {respectContentHeight ? (
        <BottomSheet {...look} enableDynamicSizing>
          <BottomSheetView style={[contentStyle, { paddingBottom: insets?.bottom }]}>
            {titleBox}
            {renderContent}
          </BottomSheetView>
        </BottomSheet>
      ) : (
        <BottomSheet
          {...look}
          bottomInset={bottomInset}
          enableDynamicSizing={false}
          snapPoints={snapPoints}
        >
          {isBesideLocationChange ? titleBox : searchTabs}
          {renderContent}
        </BottomSheet>
      )}
    </HandleTapContext>
  );
}
