import { Box, type BoxProps } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";

interface DialogLinesProps extends BoxProps {
  lines?: readonly (string | null | undefined)[] | null;
  textVariant?: VariantName;
}

export function DialogLines({ lines, textVariant, ...box }: DialogLinesProps) {
  const filled = lines?.filter(Boolean) ?? [];
  if (!filled.length) return null;
  return (
    <Box {...box}>
      {filled.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no other key
        <Text key={index} color="themeTextColor" textAlign="center" variant={textVariant}>
          {line}
        </Text>
      ))}
    </Box>
  );
}
