import { Box, type BoxProps } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";

interface DialogLinesProps extends BoxProps {
  lines?: readonly (string | null | undefined)[] | null;
  textVariant?: VariantName;
}

/** The messages of a dialog, one below the other. */
export function DialogLines({ lines, textVariant, ...box }: DialogLinesProps) {
  const filled = lines?.filter(Boolean) ?? [];
  if (!filled.length) return null;
  return (
    <Box {...box}>
      {filled.map((line, index) => (
        // Two lines can have the same text, but their order never changes.
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no other key
        <Text key={index} color="themeTextColor" textAlign="center" variant={textVariant}>
          {line}
        </Text>
      ))}
    </Box>
  );
}
