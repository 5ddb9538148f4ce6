import type { ComponentType } from "react";
import { Platform, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import Svg, { Path, type SvgProps } from "react-native-svg";

interface IconProps extends Omit<SvgProps, "style" | "fill"> {
  /** Its `color` sets the colour of the icon. */
  style?: StyleProp<TextStyle>;
  /** The colour of the icon if the style has none. */
  fill?: string;
  /** The label for screen readers. They skip icons without a label. */
  alt?: string;
}
export type IconComponent = ComponentType<IconProps>;

interface IconLook {
  color: string;
  /** The colour of details that contrast with `color`, such as the tick on a filled circle. */
  against: string;
  /** Whether corners and line ends are square. */
  sharp: boolean;
}

/** Returns the paint that the beginning of a layer describes. */
function paintOf(layer: string, color: string, against: string) {
  switch (layer[0]) {
    case "s":
      return { stroke: color };
    case "S":
      return { stroke: against };
    case "u":
      return { stroke: color, strokeWidth: 0.6 };
    case "f":
      return { fill: color };
    case "F":
      return { fill: against };
    case "t":
      return { fill: color, fillOpacity: 0.14 };
    default:
      return { fill: layer.slice(0, 7) };
  }
}

/**
 * On iOS, screen readers read only `accessible` elements. On Android, the attribute would remove the
 * icon's label from the name of the surrounding button.
 */
const onIPhone = Platform.OS === "ios" || undefined;

/** Draws an icon from its layers. `icon-drawings.ts` describes their format. */
function Drawing({
  drawing,
  look,
  style,
  fill,
  alt,
  ...props
}: IconProps & { drawing: string; look: IconLook }) {
  const { color = fill ?? look.color, ...placed } = StyleSheet.flatten(style) ?? {};
  const layers = drawing.split("|");
  const box = /^\d/.test(layers[0]) ? layers.shift() : "24 24";
  const label = props.accessibilityLabel ?? alt;
  return (
    <Svg
      viewBox={`0 0 ${box}`}
      fill="none"
      strokeWidth={1.75}
      strokeLinecap={look.sharp ? "square" : "round"}
      strokeLinejoin={look.sharp ? "miter" : "round"}
      {...(label ? { role: "img", accessible: onIPhone } : { "aria-hidden": true })}
      {...props}
      accessibilityLabel={label}
      style={placed as SvgProps["style"]}
    >
      {layers.map((layer) => (
        <Path
          key={layer}
          d={layer.slice(layer[0] === "#" ? 7 : 1)}
          {...paintOf(layer, color as string, look.against)}
        />
      ))}
    </Svg>
  );
}

export const createIcon =
  (drawing: string, look: IconLook): IconComponent =>
  (props) => <Drawing drawing={drawing} look={look} {...props} />;
