/*
 * Draws a grid of pressable texts, of which the one equal to the field's value is shown as
 * selected. `useBoundField` supplies the value and the error, and a press goes back through
 * `change`, which writes to the model. `observer` lets the chips follow the observable fields that
 * are read during the render.
 */
import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { DesignToken } from "../design-token";
import { FieldFrame } from "../field-frame";
import { KVContainer } from "../kv-container";
import { KVText } from "../kv-text";
import { type FieldProps, useBoundField } from "./use-bound-field";

interface ChipSetProps extends Omit<FieldProps, "i18nKey" | "isRequired"> {
  /**
   * Each text is the label, the React key and the stored value at once, so the texts must be
   * distinct.
   */
  chips: readonly string[];
}

/** Lets the guest choose one of the texts. Pressing the selected text deselects it. */
export const ChipSet = observer(function ChipSet({ chips, ...field }: ChipSetProps) {
  const { register, value, error, label, change } = useBoundField(field);
  return (
    <FieldFrame accessibilityLabel={label} error={error} isCompact ref={register} role="group">
      <KVContainer.Grid colSpan={{ base: 2, md: 4 }} size="small">
        {chips.map((chip) => {
          // With the chips "Bar" and "Pool" and the value "Pool", only the second is chosen. A
          // null or missing value is read as "".
          const isChosen = chip === value;
          const Label = isChosen ? KVText.Tooltip : KVText.TextMDark;
          return (
            <Pressable
              key={chip}
              alignItems="center"
              aria-selected={isChosen}
              bg={isChosen ? DesignToken.color.OptionTileSelected : "secondary.150"}
              flex={1}
              justifyContent="center"
              minH="44px"
              onPress={() => change(isChosen ? "" : chip)}
              p={2}
              rounded="md"
            >
              <Label textAlign="center">{chip}</Label>
            </Pressable>
          );
        })}
      </KVContainer.Grid>
    </FieldFrame>
  );
});
