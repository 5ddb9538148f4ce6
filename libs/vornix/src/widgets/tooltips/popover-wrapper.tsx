import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { Placement } from "vornix/ui/overlay/place-popover";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import type { Color, KitProps } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { extraTouchArea } from "../layout/touch-area";

interface PopoverWrapperProps {
  placement?: Placement;
  /** Opens the popover when pressed. */
  triggerElement: ReactNode;
  /** Only strings get the colour `popoverTextColor`. */
  popoverContent: ReactNode;
  popoverBackgroundColor?: Color;
  /** The default is the popover's background colour. */
  popoverArrowColor?: Color;
  popoverTextColor?: Color;
  showArrow?: boolean;
  maxW?: KitProps["maxW"];
}

export function PopoverWrapper(props: PopoverWrapperProps) {
  const { placement, triggerElement, popoverContent, showArrow = false, maxW = "260px" } = props;
  const { popoverBackgroundColor = "menuListTooltipBg", popoverTextColor = "tooltipTextColor" } =
    props;
  const arrowColor = useToken("colors", props.popoverArrowColor ?? popoverBackgroundColor);
  return (
    <Popover
      arrowColor={arrowColor}
      hasArrow={showArrow}
      offset={4}
      placement={placement}
      trigger={(trigger) => (
        <Pressable
          accessibilityLabel={t("accessibility.popover.tooltip", "tooltip")}
          {...extraTouchArea(12)}
          {...trigger}
        >
          {triggerElement}
        </Pressable>
      )}
    >
      <PopoverContent
        bg={popoverBackgroundColor}
        maxW={maxW}
        px={3}
        py={2}
        radiusValue={6}
        variant="popoverRadius"
      >
        {typeof popoverContent === "string" ? (
          <Text color={popoverTextColor} fontSize={13} lineHeight={18}>
            {popoverContent}
          </Text>
        ) : (
          popoverContent
        )}
      </PopoverContent>
    </Popover>
  );
}
