/*
 * Shows a small icon that triggers a popover with an arrow and a text below it. The text's look
 * comes from the caller's variant, while the bubble's color is looked up in the theme.
 */
import type { IconName } from "vornix/assets/icon-names";
import { Text } from "vornix/ui/elements/text";
import type { Color, StyleRecord, VariantName } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";

interface ExplanationProps {
  iconName: IconName;
  /** The text's variant in the theme. */
  variant: VariantName;
  children: string;
}

/** An icon that opens an explanation. */
export function Explanation({ iconName, variant, children }: ExplanationProps) {
  const slot = "pd_request_contactDetails_dopTooltip";
  // `PopoverWrapper` takes the background as a prop, so the color is read out of the theme's
  // variant here.
  const bubble = useToken<StyleRecord>("components.PopoverContent.variants", slot);
  return (
    <PopoverWrapper
      placement="bottom"
      popoverBackgroundColor={bubble?.bg as Color}
      popoverContent={<Text variant={variant}>{children}</Text>}
      showArrow
      triggerElement={<BrandIcon alt="" height={20} iconName={iconName} width={20} />}
    />
  );
}
