import type { BoxProps } from "../elements/create-box";
import { createPressable, type PressableProps } from "../elements/create-pressable";
import { defineElement } from "../style/element-kind";
import { ItemList } from "./item-list";
import { Popover, PopoverPanel, type PopoverProps, usePopover } from "./popover";

const panelKind = defineElement("Menu", "view", {
  baseStyle: { bg: "white", flexShrink: 1, minW: "160px", py: 1, rounded: "md", shadow: 3 },
});

interface MenuProps extends BoxProps, Pick<PopoverProps, "trigger" | "placement"> {}

/** A menu of actions next to its trigger. Choosing one closes it. */
export function Menu({ trigger, placement = "bottom left", children, ...panel }: MenuProps) {
  return (
    <Popover offset={4} placement={placement} trigger={trigger}>
      <PopoverPanel kind={panelKind} {...panel}>
        <ItemList itemRole="menuitem" role="menu" takesFocus>
          {children}
        </ItemList>
      </PopoverPanel>
    </Popover>
  );
}

const Item = createPressable("MenuItem", {
  baseStyle: {
    justifyContent: "center",
    minH: "44px",
    px: 4,
    _disabled: { opacity: 0.5 },
    _focusVisible: { bg: "gray.100" },
    _hover: { bg: "gray.50" },
    _pressed: { bg: "gray.100" },
  },
});

export function MenuItem({ onPress, ...props }: PressableProps) {
  const { close } = usePopover();
  return (
    <Item
      role="menuitem"
      {...props}
      onPress={(event) => {
        close();
        onPress?.(event);
      }}
    />
  );
}
