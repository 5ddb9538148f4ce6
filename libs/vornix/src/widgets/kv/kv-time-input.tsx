/*
 * Shows a form field whose popover offers the model's time slots as a radio group. The current
 * time comes from the model through `readField`. A press on a slot stores that slot with
 * `writeField` and then closes the panel, so the component keeps no copy of the choice.
 */
import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { ItemList } from "vornix/ui/overlay/item-list";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { BrandIcon } from "../small/brand-icon";
import { type KVFormModel, readField, writeField } from "./form-model";
import { PopoverField } from "./popover-field";

interface KVTimeInputProps {
  /** `timeSlots` contains the times to choose from. */
  model: KVFormModel & { readonly timeSlots?: readonly string[] };
  /** The name of the model's field. */
  name: string;
  label: string;
}

const highlighted = { bg: "primary.100", _text: { color: "light.200" } } as const;

export const KVTimeInput = observer(function KVTimeInput({ model, name, label }: KVTimeInputProps) {
  // Shared by the read and the write below, so that both address the same field of the model.
  const field = { model, keyName: name };
  const caption = useToken<StyleRecord>("components.Text.variants", "caption");
  // Read in the observer's own render, so that MobX can track it. The function that draws the
  // slots runs later, while `PopoverField` renders.
  const time = readField<string | null | undefined>(field);
  return (
    <PopoverField
      icon={<BrandIcon alt="" height={24} iconName="clock-icon" width={24} />}
      label={label}
      panelStyle={{ bg: "light.200", height: "329px", shadow: 5 }}
      value={time ?? undefined}
    >
      {(close) => (
        <ItemList itemRole="radio" role="radiogroup" takesFocus>
          {model.timeSlots?.map((slot) => (
            <Pressable
              key={slot}
              _focusVisible={highlighted}
              _hover={highlighted}
              _pressed={highlighted}
              _text={{ ...caption, color: "light.75" }}
              aria-checked={slot === time}
              justifyContent="center"
              minH="44px"
              onPress={() => {
                // The slot's text itself is the stored value: "18:30" is checked afterwards only
                // because the model holds exactly "18:30".
                writeField(field, slot);
                close();
              }}
              px={4}
              role="radio"
            >
              {slot}
            </Pressable>
          ))}
        </ItemList>
      )}
    </PopoverField>
  );
});
