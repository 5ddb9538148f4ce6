/*
 * Renders a string as small text in the muted colour. The other props are spread last, so callers
 * can override the size.
 */
import { Text, type TextProps } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";

interface MutedTextProps extends Omit<TextProps, "children"> {
  data: string;
  textColor?: Color;
}

export const MutedText = ({ data, textColor = "role.muted", ...text }: MutedTextProps) => (
  <Text color={textColor} fontSize="xs" {...text}>
    {data}
  </Text>
);
