import { Path } from "react-native-svg";
import { Icon, type IconProps } from "../elements/icon";

/** The kit's own icons, as strokes in a view box of 24 by 24. */
const paths = {
  check: "M5 12.5l4.5 4.5L19 7.5",
  minus: "M6 12h12",
  close: "M6 6l12 12M18 6L6 18",
  down: "M6 9.5l6 6 6-6",
  up: "M6 14.5l6-6 6 6",
} as const;

interface GlyphProps extends Omit<IconProps, "children"> {
  name: keyof typeof paths;
}

export function Glyph({ name, ...props }: GlyphProps) {
  return (
    <Icon pointerEvents="none" {...props}>
      <Path
        d={paths[name]}
        fill="none"
        stroke="currentColor"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={2}
      />
    </Icon>
  );
}
