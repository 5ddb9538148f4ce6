/*
 * Joins a field that shows the current choice with a popover that lists the options. Both get the
 * same model and key, so the choice itself lives in the model, and only the open state and the
 * measured width are kept here. Choosing an option closes the popover.
 */
import { observer } from "mobx-react-lite";
import { type RefObject, useState } from "react";
import type { View } from "react-native";
import type { Placement } from "vornix/ui/overlay/place-popover";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { DesignToken } from "./design-token";
import { FieldFrame } from "./field-frame";
import { useFieldRef } from "./form-model";
import { OptionField } from "./option-field";
import { type KVOption, OptionList, type PickerProps } from "./option-list";

interface KVDropdownProps extends PickerProps {
  dropdownOptions: readonly KVOption[];
  title?: string;
  i18Key?: string;
  placement?: Placement;
}

/** A field whose options open in a popover. */
export const KVDropdown = observer(function KVDropdown(props: KVDropdownProps) {
  const { dropdownOptions, title = "", i18Key = "", placement, ...picker } = props;
  const { model, keyName } = picker;
  const [isOpen, setIsOpen] = useState(false);
  // The field's measured width, which the popover copies so that the list lines up with it. It is
  // 0 until the first layout, and follows later changes in size.
  const [width, setWidth] = useState(0);
  const register = useFieldRef(picker);
  // An element takes a single ref, but two users need this one: the popover as its anchor and the
  // form through `register`. The callback is new each time the trigger renders, so React calls it
  // again, first with null for the old one and then with the element.
  const attach = (anchor: RefObject<View | null>) => (field: View | null) => {
    anchor.current = field;
    register(field);
  };
  const close = () => setIsOpen(false);
  return (
    <FieldFrame error={model.errors?.[keyName]}>
      <Popover
        isOpen={isOpen}
        onClose={close}
        placement={placement}
        trigger={({ ref, ...trigger }) => (
          <OptionField
            {...trigger}
            keyName={keyName}
            model={model}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            onPress={() => setIsOpen(!isOpen)}
            ref={attach(ref)}
            title={{ i18Key, defaultValue: title }}
          />
        )}
      >
        <PopoverContent
          bg={DesignToken.color.WhiteFill}
          overflow="hidden"
          shadow={11}
          width={`${width}px`}
        >
          <OptionList
            {...picker}
            onChosen={close}
            options={dropdownOptions}
            rowStyle={{ borderBottomWidth: 1, borderColor: "light.175" }}
          />
        </PopoverContent>
      </Popover>
    </FieldFrame>
  );
});
