/*
 * Wraps the platform's switch in a view, with colours and size from the theme and its name and
 * state from a surrounding `FormControl`. It is controlled: `onChange` reports the wanted state,
 * and `isChecked` has to follow for the switch to stay there.
 */
import type { Ref } from "react";
import { Switch as NativeSwitch, View } from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";
import { type FieldState, useFieldReading, useFieldState } from "./field-context";

const kind = defineElement("Switch", "view", {
  defaultProps: {
    offTrackColor: "gray.400",
    onTrackColor: "primary.100",
    size: "md",
    thumbColor: "white",
  },
});

/**
 * Sizes that aren't listed, such as the default "md", get a scale of 1.
 */
const scales: Partial<Record<string, number>> = { sm: 0.75, lg: 1.25 };

interface SwitchProps extends KitProps, FieldState {
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  accessibilityLabel?: string;
  testID?: string;
  ref?: Ref<View>;
}

/** React Native's switch, in the theme's colours. */
export function Switch({ isChecked, onChange, ...props }: SwitchProps) {
  const { isDisabled, isReadOnly } = useFieldState(props);
  const reading = useFieldReading();
  const { native, style, colors, props: all } = useElement(kind, { ...props, isDisabled });
  // The ref is typed for a view, so it goes to the outer one along with the style; the other
  // native props go to the switch.
  const { ref, ...rest } = native as { ref?: Ref<View> };
  const scale = scales[String(all.size)] ?? 1;
  // In the browser, a switch that is on takes its thumb's colour from another prop.
  const previewColors = { activeThumbColor: colors.thumbColor };
  // Read-only also disables the switch, but isn't passed to the theme as disabled. Scaling is a
  // transform, so it changes the drawn size and not the space that the layout reserves.
  return (
    <View ref={ref} style={style}>
      <NativeSwitch
        {...previewColors}
        {...reading}
        {...rest}
        disabled={isDisabled || isReadOnly}
        ios_backgroundColor={colors.offTrackColor}
        onValueChange={onChange}
        style={{ transform: [{ scale }] }}
        thumbColor={colors.thumbColor}
        trackColor={{ true: colors.onTrackColor, false: colors.offTrackColor }}
        value={isChecked}
      />
    </View>
  );
}
