import {
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
} from "@gorhom/bottom-sheet";
import { createContext, use } from "react";
import { Pressable, type PressableProps, View } from "react-native";
import { ReduceMotion, useReducedMotion } from "react-native-reanimated";
import { t } from "vornix/foundation/texts";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";

/** Returns the styles of a bottom sheet, with the brand's colours and corners. */
export function useSheetSurface() {
  const [backgroundColor, line] = useToken("colors", ["role.card", "role.line"]);
  const slot = useToken<StyleRecord>("components.ActionsheetContent.variants", "topRounded");
  const radius = slot?.borderTopRadius === 0 ? 0 : 16;
  const corners = { borderTopLeftRadius: radius, borderTopRightRadius: radius };
  return {
    backgroundStyle: { ...corners, backgroundColor, boxShadow: "0 -2px 10px rgba(0, 0, 0, 0.12)" },
    handleIndicatorStyle: { backgroundColor: line },
    /** For content that reaches up to the sheet's corners. */
    contentStyle: { ...corners, overflow: "hidden" } as const,
  };
}

const Ground = ({ style }: BottomSheetBackgroundProps) => <View style={style} />;

/**
 * Props that let screen readers read a sheet's content. By default, the whole sheet is one slider
 * for them.
 */
export const readableSheet = {
  accessibilityLabel: null,
  accessibilityRole: null,
  accessible: false,
  backgroundComponent: Ground,
} as const;

/**
 * With reduced motion, a dragged sheet would fall back when it is released. So its animation stays
 * on, but takes one millisecond.
 */
export const useSheetMotion = () => ({
  animationConfigs: useReducedMotion() ? { duration: 1 } : undefined,
  overrideReduceMotion: ReduceMotion.Never,
});

/**
 * Called when the handle is tapped. A context, because the sheet renders its handle without custom
 * props.
 */
export const HandleTapContext = createContext<PressableProps["onPress"]>(undefined);

/** The handle for dragging a sheet. */
export function TappableHandle(props: BottomSheetHandleProps) {
  const onTap = use(HandleTapContext);
  const { handleIndicatorStyle } = useSheetSurface();
  return (
    <Pressable
      accessibilityLabel={t("accessibility.button.bottom_sheet_handle", "Change the height")}
      accessibilityRole="button"
      accessible={onTap !== undefined}
      onPress={onTap}
      tabIndex={onTap ? 0 : -1}
    >
      <BottomSheetHandle
        {...props}
        accessibilityLabel={null}
        accessibilityRole={null}
        accessible={false}
        indicatorStyle={handleIndicatorStyle}
      />
    </Pressable>
  );
}
