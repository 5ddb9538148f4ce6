/*
 * Joins a `PressLine` to a popover and holds the state that says whether the panel is open. The
 * caller supplies the content as a function, which receives `close`, so that a choice in the panel
 * can end it.
 */
import { type ReactNode, useState } from "react";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import type { KitProps } from "vornix/ui/style/style-types";
import { PressLine } from "./press-line";

interface PopoverFieldProps {
  label: string;
  value?: string;
  icon: ReactNode;
  panelStyle?: KitProps;
  /** Returns the panel's content. `close` closes the panel. */
  children: (close: () => void) => ReactNode;
}

/**
 * The trigger's props are spread first, so the `onPress` set here wins. `panelStyle` comes last
 * and can replace the width of 335.
 */
export function PopoverField({ label, value, icon, panelStyle, children }: PopoverFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <Popover
      isOpen={isOpen}
      offset={4}
      onClose={close}
      placement="bottom right"
      trigger={(trigger) => (
        <PressLine
          {...trigger}
          borderColor="light.175"
          icon={icon}
          label={label}
          onPress={() => setIsOpen(!isOpen)}
          value={value}
        />
      )}
    >
      <PopoverContent accessibilityLabel={label} overflow="hidden" width={335} {...panelStyle}>
        {children(close)}
      </PopoverContent>
    </Popover>
  );
}
