import type { ReactNode } from "react";
import { View } from "react-native";
import Svg, { type SvgProps } from "react-native-svg";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { BoxProps } from "./create-box";
import { labelledPicture } from "./labelled-picture";

const kind = defineElement("Icon", "view", { baseStyle: { boxSize: 6, color: "gray.900" } });

export interface IconProps
  extends BoxProps,
    Pick<SvgProps, "strokeLinecap" | "strokeLinejoin" | "strokeWidth" | "viewBox"> {
  /** Shapes of react-native-svg. Those in "currentColor" take the icon's `color`. */
  children?: ReactNode;
}

/** An SVG icon. Hidden from screen readers unless it has an `accessibilityLabel`. */
export function Icon({ viewBox = "0 0 24 24", children, ...props }: IconProps) {
  const { native, style, colors } = useElement(kind, props);
  const { strokeLinecap, strokeLinejoin, strokeWidth } = props;
  // Without `collapsable: false`, phones may remove the view, and its label with it.
  const reading = props.accessibilityLabel
    ? { collapsable: false, ...labelledPicture }
    : { "aria-hidden": true };
  return (
    <View {...reading} {...native} style={style}>
      <Svg
        {...colors}
        strokeLinecap={strokeLinecap}
        strokeLinejoin={strokeLinejoin}
        strokeWidth={strokeWidth}
        viewBox={viewBox}
        height="100%"
        width="100%"
      >
        {children}
      </Svg>
    </View>
  );
}
