/*
 * Shows a small icon that opens a popover with an arrow, an optional title and an explanation. The
 * popover hands its trigger props to the icon's button, which connects the two. No open state is
 * kept here.
 */
import type { IconName } from "vornix/assets/icon-names";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import type { Placement } from "vornix/ui/overlay/place-popover";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { extraTouchArea } from "../layout/touch-area";
import { BrandIcon } from "../small/brand-icon";
import { KVSpacer } from "./kv-spacer";
import { KVText } from "./kv-text";
import type { TextRecord } from "./resource-text";

interface KVPopoverTooltipProps {
  bodyText: TextRecord;
  /**
   * Without it, the explanation stands alone, with no empty line in its place.
   */
  title?: TextRecord;
  placement?: Placement;
  /** The icon that opens the explanation. */
  iconOverride?: IconName;
  /** The icon's name for screen readers. */
  accessibility?: TextRecord;
}

/**
 * Used when the caller gives no name, so that the button is announced even though it holds only a
 * picture.
 */
const defaultName = { i18Key: "accessibility.popover.tooltip", defaultValue: "tooltip" };

export function KVPopoverTooltip(props: KVPopoverTooltipProps) {
  const { bodyText, title, placement = "bottom", iconOverride = "info-tooltip-icon" } = props;
  const { i18Key, defaultValue } = props.accessibility ?? defaultName;
  // Only "bottom right" shifts the popover, by 10; the other placements use 0. The trigger props
  // are spread last on the button, so they win over the label and the touch area. The icon's `alt`
  // is empty because the button already carries the name.
  return (
    <Popover
      crossOffset={placement === "bottom right" ? 10 : 0}
      hasArrow
      placement={placement}
      trigger={(trigger) => (
        <Pressable
          accessibilityLabel={t(i18Key, defaultValue)}
          {...extraTouchArea(14)}
          {...trigger}
        >
          <BrandIcon alt="" height={16} iconName={iconOverride} width={16} />
        </Pressable>
      )}
    >
      <PopoverContent
        bg={"surface.background.info"}
        maxW={{ base: 260, md: 200, lg: 310 }}
        pt={2}
        px={3}
        rounded="md"
      >
        <KVSpacer size="3xs" />
        {title && (
          <KVText.Tooltip i18nKey={title.i18Key} mb={1}>
            {title.defaultValue}
          </KVText.Tooltip>
        )}
        <KVText.Tooltip i18nKey={bodyText.i18Key}>{bodyText.defaultValue}</KVText.Tooltip>
        <KVSpacer />
      </PopoverContent>
    </Popover>
  );
}
