import Svg, { Path } from "react-native-svg";

/** The few signs that the kit draws itself, as strokes on a field of 24 by 24. */
const paths = {
  check: "M5 12.5l4.5 4.5L19 7.5",
  minus: "M6 12h12",
  close: "M6 6l12 12M18 6L6 18",
  down: "M6 9.5l6 6 6-6",
} as const;

interface GlyphProps {
  name: keyof typeof paths;
  size: number;
  color: string;
  strokeWidth?: number;
}

export function Glyph({ name, size, color, strokeWidth = 2 }: GlyphProps) {
  return (
    <Svg
      fill="none"
      height={size}
      pointerEvents="none"
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={strokeWidth}
      viewBox="0 0 24 24"
      width={size}
    >
      <Path d={paths[name]} />
    </Svg>
  );
}
