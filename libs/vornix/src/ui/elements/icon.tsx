import type { ReactNode } from "react";
import Svg, { type SvgProps } from "react-native-svg";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";

const kind = defineElement("Icon", "view", { baseStyle: { boxSize: 6, color: "gray.900" } }, [
  ...["preserveAspectRatio", "strokeLinecap", "strokeLinejoin", "strokeWidth", "viewBox"],
]);

export interface IconProps extends KitProps, Omit<SvgProps, keyof KitProps | "children"> {
  /** The shapes of react-native-svg. Those in "currentColor" take the icon's `color`. */
  children?: ReactNode;
}

/** A drawing in the theme's colours. It is decoration unless it has an `accessibilityLabel`. */
export function Icon(props: IconProps) {
  const { native, style, colors } = useElement(kind, props);
  const reading = props.accessibilityLabel
    ? { accessible: true, role: "img" as const }
    : { accessible: false, "aria-hidden": true };
  return <Svg viewBox="0 0 24 24" {...reading} {...colors} {...native} style={style} />;
}
