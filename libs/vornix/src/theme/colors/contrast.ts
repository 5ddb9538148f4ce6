import { literalColor } from "vornix/ui/style/colors";
import type { Theme } from "vornix/ui/style/theme-types";

function luminance(hex: string) {
  const digits = hex.length === 4 ? hex.replace(/[^#]/g, "$&$&") : hex;
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const part = Number.parseInt(digits.slice(at, at + 2), 16) / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** Returns the contrast between a text and its background, from 1 to 21. */
export function contrast({ colors }: Pick<Theme, "colors">, text: unknown, ground: unknown) {
  const named: Record<string, string> = { white: "#FFFFFF", black: "#000000" };
  const [light, dark] = [text, ground]
    .map((color) => literalColor(colors, color) ?? "")
    .map((color) => luminance(named[color] ?? color))
    .sort((one, other) => other - one);
  return (light + 0.05) / (dark + 0.05);
}
