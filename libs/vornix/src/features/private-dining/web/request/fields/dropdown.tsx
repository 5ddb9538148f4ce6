/*
 * Pairs a press box with a popover list for choosing one string. A press on the box opens the
 * list, a choice closes it and reports the option, and a close without a choice is reported
 * separately. The caller owns the chosen value; only the open state and the measured width live
 * here.
 */
import { type ReactNode, useState } from "react";
import type { Placement } from "vornix/ui/overlay/place-popover";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import type { VariantName } from "vornix/ui/style/style-types";
import { Options } from "./options";
import { PressBox } from "./press-box";

interface DropdownProps {
  title: string;
  placeholder: string;
  icon?: ReactNode;
  chosen: string;
  options: readonly string[];
  errorMessage: string;
  onSelect: (option: string) => void;
  /** Called when the guest closes the list without a choice. */
  onLeave: () => void;
  placement: Placement;
  /** The list's width as a fraction of the field's. */
  share: number;
  /** The list's variant in the theme. */
  variant: VariantName;
}

export function Dropdown(props: DropdownProps) {
  // `box` keeps the placeholder, the icon and the error message, which go to the press box
  // unchanged.
  const { title, chosen, options, onSelect, onLeave, placement, share, variant, ...box } = props;
  const [isOpen, setIsOpen] = useState(false);
  // Measured from the box's layout, as the list's width depends on it: a 300 wide field with a
  // share of 0.5 gives "150px".
  const [width, setWidth] = useState(0);
  return (
    <Popover
      isOpen={isOpen}
      offset={4}
      onClose={() => {
        setIsOpen(false);
        onLeave();
      }}
      placement={placement}
      trigger={({ ref }) => (
        <PressBox
          {...box}
          isOpen={isOpen}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          onPress={() => setIsOpen(true)}
          ref={ref}
          title={title}
          value={chosen}
        />
      )}
    >
      <PopoverContent accessibilityLabel={title} variant={variant} width={`${width * share}px`}>
        <Options
          chosen={chosen}
          onChoose={(option) => {
            setIsOpen(false);
            onSelect(option);
          }}
          options={options}
        />
      </PopoverContent>
    </Popover>
  );
}
