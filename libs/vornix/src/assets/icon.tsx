import type { ComponentType } from "react";
import { Platform, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import Svg, { Path, type SvgProps } from "react-native-svg";

interface IconProps extends Omit<SvgProps, "style" | "fill"> {
  /** Its `color` is the colour of the drawing. */
  style?: StyleProp<TextStyle>;
  /** The colour of the drawing where the style has none. */
  fill?: string;
  /** What screen readers say of it. An icon without words is decoration, and they skip it. */
  alt?: string;
}
export type IconComponent = ComponentType<IconProps>;

interface IconLook {
  color: string;
  /** What stands out from that colour: the tick on a filled circle. */
  against: string;
  /** Square corners and ends. */
  sharp: boolean;
}

/** The first letter of a layer is its paint; a fixed colour stands there in full. */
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
 * iPhones read only what is `accessible`. Android reads every label, and leaves what is `accessible`
 * out of the name of the button around it. A browser's drawings have no such attribute.
 */
const onIPhone = Platform.OS === "ios" || undefined;

/** Draws an icon from its layers; `icon-drawings.ts` tells how they are written. */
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
