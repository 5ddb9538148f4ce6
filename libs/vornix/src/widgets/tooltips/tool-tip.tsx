import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import type { Color, StyleRecord } from "vornix/ui/style/style-types";
import { extraTouchArea } from "../layout/touch-area";

interface ToolTipProps {
  children?: ReactNode;
  content?: ReactNode;
  /** The popover's height in points. */
  height?: number;
  toolTipBackground?: Color;
  containerStyles?: StyleRecord;
}

/** Opens a popover when its children are pressed. */
export function ToolTip(props: ToolTipProps) {
  const { children, content, height = 100, toolTipBackground, containerStyles } = props;
  return (
    <Popover
      trigger={(trigger) => (
        <Pressable
          accessibilityLabel={t("accessibility.popover.tooltip", "tooltip")}
          {...extraTouchArea(12)}
          {...trigger}
        >
          {children}
        </Pressable>
      )}
    >
      <PopoverContent
        bg={toolTipBackground}
        height={`${height}px`}
        p={2}
        width="180px"
        {...containerStyles}
      >
        {content}
      </PopoverContent>
    </Popover>
  );
}
