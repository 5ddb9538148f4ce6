import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const size = { base: 32, md: 48 };

/** Two of the brand's drawings, in the upper corners of the parent element. */
export function BackgroundIconLayout() {
  const width = useIsNarrow() ? "mobile" : "desktop";
  return (["left", "right"] as const).map((side) => (
    <Box key={side} position="absolute" top={0} {...{ [side]: 0 }}>
      <BrandIcon
        alt=""
        height={size}
        iconName={`liveMusic-bg-icon-${side}-${width}`}
        width={size}
      />
    </Box>
  ));
}
