/*
 * Renders an icon and a text as one ghost button without padding, so that both are a single press
 * target. The link and press props go straight to the button, while the rest shape the content.
 */
import type { IconName } from "vornix/assets/icon-names";
import type { KitProps } from "vornix/ui/style/style-types";
import { BrandIcon } from "../small/brand-icon";
import { KVButton, type KVButtonProps } from "./kv-button";
import { KVContainer } from "./kv-container";
import { KVSpacer } from "./kv-spacer";
import { KVText } from "./kv-text";

interface KVCTAWithIconAndTextProps
  extends Pick<KVButtonProps, "dataLinkInfo" | "href" | "hrefAttrs" | "onPress"> {
  ctaName?: string;
  iconName: IconName;
  /**
   * Describes the icon, and also names the whole button when `ctaName` is missing or empty.
   */
  alt?: string;
  /** The text's width. */
  width?: KitProps["width"];
  direction?: "horizontal" | "vertical";
  /**
   * Replaces the button's hover background with a fully transparent one.
   */
  hideHoverEffect?: boolean;
}

export function KVCTAWithIconAndText(props: KVCTAWithIconAndTextProps) {
  const { ctaName, iconName, alt, width, direction, hideHoverEffect, ...press } = props;
  // A gap runs across the stacking direction: for "vertical", the spacer must be "horizontal",
  // which gives it a height instead of a width.
  return (
    <KVButton.Ghost
      {...press}
      {...(hideHoverEffect && { _hover: { bg: "rgba(0,0,0,0)" } })}
      accessibilityLabel={ctaName || alt}
      p={0}
      size="small"
    >
      <KVContainer direction={direction} halign="center" valign="center">
        <BrandIcon alt={alt} height={22} iconName={iconName} width={22} />
        <KVSpacer orientation={direction === "vertical" ? "horizontal" : "vertical"} size="xs" />
        <KVText.TextMDark textAlign="center" width={width}>
          {ctaName}
        </KVText.TextMDark>
      </KVContainer>
    </KVButton.Ghost>
  );
}
