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
  /** The guest has closed the list without a choice. */
  onLeave: () => void;
  placement: Placement;
  /** How much of the field's width the list takes. */
  share: number;
  /** The list's own style. */
  variant: VariantName;
}

/** A field whose options open in a list beside it. */
export function Dropdown(props: DropdownProps) {
  const { title, chosen, options, onSelect, onLeave, placement, share, variant, ...box } = props;
  const [isOpen, setIsOpen] = useState(false);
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
