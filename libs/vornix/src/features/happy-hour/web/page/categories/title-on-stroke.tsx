import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import type { Responsive, VariantName } from "vornix/ui/style/style-types";
import { KVImage } from "vornix/widgets/kv/kv-image";

interface TitleOnStrokeProps {
  /** A "$" at the title's beginning has its own style. */
  title?: string;
  variant: VariantName;
  strokeHeight?: Responsive<string>;
}

/** A title on a picture of a brush stroke. */
export function TitleOnStroke(props: TitleOnStrokeProps) {
  const { title = "", variant, strokeHeight = { base: "32px", lg: "60px" } } = props;
  const hasSign = title.startsWith("$");
  const words = hasSign ? title.slice(1).trim() : title;
  if (!words) return null;
  return (
    <Box alignSelf="center" justifyContent="center" maxWidth="100%" minH={strokeHeight}>
      <KVImage
        alt=""
        fileName="water-stroke"
        height={strokeHeight}
        position="absolute"
        resizeMode="stretch"
        width="100%"
      />
      <Text aria-level={2} role="heading" variant={variant}>
        {hasSign ? <Text variant="hh_twoColumnItemTitlePrice">$</Text> : null}
        {words}
      </Text>
    </Box>
  );
}
