import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import type { Color, KitProps } from "vornix/ui/style/style-types";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

interface CustomTooltipWrapperProps {
  children?: ReactNode;
  label?: string;
  width?: KitProps["width"];
  /** The distance between the widget and its bubble in narrow windows. */
  needOffset?: number;
  bg?: Color;
  color?: Color;
}

/** Shows a tooltip for its children. */
export const CustomTooltipWrapper = observer(function CustomTooltipWrapper(
  props: CustomTooltipWrapperProps,
) {
  const { children, label = "", width, needOffset = 0 } = props;
  const { bg = "menuListTooltipBg", color = "tooltipTextColor" } = props;
  const [isOpen, setIsOpen] = useState(false);
  const isNarrow = useIsNarrow();
  const toggle = () => setIsOpen((wasOpen) => !wasOpen);

  if (!isNarrow) {
    return (
      <Tooltip
        _text={{ color, fontWeight: "400" }}
        bg={bg}
        hasArrow
        label={label}
        openDelay={100}
        width={width}
      >
        {children}
      </Tooltip>
    );
  }
  return (
    <Popover
      hasArrow
      isOpen={isOpen}
      offset={needOffset}
      onClose={toggle}
      trigger={(trigger) => (
        <Pressable {...trigger} onPress={toggle} variant="ghost">
          {children}
        </Pressable>
      )}
    >
      <PopoverContent bg={bg} p={2} radiusValue={5} variant="popoverRadius" width={width}>
        <Text color={color} fontSize="xs">
          {label}
        </Text>
      </PopoverContent>
    </Popover>
  );
});
