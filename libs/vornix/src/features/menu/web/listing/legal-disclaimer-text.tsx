import { HStack } from "vornix/ui/elements/stack";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { BrandIcon, type BrandIconProps } from "vornix/widgets/small/brand-icon";
import { useMenuWidth } from "../../browse/cards/use-menu-width";

interface LegalDisclaimerTextProps {
  /** The notice as HTML. */
  disclaimertext: string;
  textProps: StyleRecord;
  iconProps: BrandIconProps;
}

/** The legal notice below the menu. */
export const LegalDisclaimerText = (props: LegalDisclaimerTextProps) => (
  <HStack alignItems="flex-start" space={2} width={{ ...useMenuWidth(), base: "95%" }}>
    <BrandIcon {...props.iconProps} />
    <HtmlComp baseStyle={{ flex: 1, ...props.textProps }} innerHtml={props.disclaimertext} />
  </HStack>
);
