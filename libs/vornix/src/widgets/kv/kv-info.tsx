/*
 * Shows a short text in a padded, rounded box. The border has the same colour as the fill, so it
 * adds to the size without a visible line.
 */
import { Box } from "vornix/ui/elements/box";
import { DesignToken } from "./design-token";
import { KVText } from "./kv-text";

const { DetailSection } = DesignToken.color;

interface KVInfoProps {
  children?: string;
  i18nKey?: string;
}

export function KVInfo({ children, i18nKey }: KVInfoProps) {
  return (
    <Box
      alignItems="center"
      bg={DetailSection}
      borderColor={DetailSection}
      borderWidth={1}
      px={4}
      py={3}
      rounded="md"
    >
      <KVText.Tooltip i18nKey={i18nKey}>{children}</KVText.Tooltip>
    </Box>
  );
}
