import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import type { Color, KitProps } from "vornix/ui/style/style-types";

interface TooltipPopoverProps {
  popoverBody?: ReactNode;
  arrowColor?: Color;
  /** The arrow's position along the upper edge of the body. */
  alignArrowTip?: KitProps["alignSelf"];
  backdropColor?: Color;
  paddingFromTop?: KitProps["pt"];
}

/** A layer over its parent, with a body and an arrow that points up. */
export function TooltipPopover(props: TooltipPopoverProps) {
  const { popoverBody, arrowColor, alignArrowTip, backdropColor = "transparent" } = props;
  return (
    <Box
      alignItems="center"
      bg={backdropColor}
      bottom={0}
      left={0}
      pointerEvents="box-none"
      position="absolute"
      pt={props.paddingFromTop}
      right={0}
      top={0}
      zIndex={9999}
    >
      <Box pointerEvents="box-none">
        <Box
          alignSelf={alignArrowTip}
          bg={arrowColor}
          boxSize="16px"
          mb="-8px"
          mx={6}
          style={{ transform: [{ rotate: "45deg" }] }}
        />
        {popoverBody}
      </Box>
    </Box>
  );
}
