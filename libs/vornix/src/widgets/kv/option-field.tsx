/*
 * Shows the option that the model holds for a field, as a line that can be pressed. The option's
 * label becomes the line's value, and so part of its accessible name, while `OptionLabel` draws
 * the visible choice. With no option, the line shows the title instead.
 */
import type { ComponentProps } from "react";
import { Box } from "vornix/ui/elements/box";
import { BrandIcon } from "../small/brand-icon";
import { DesignToken } from "./design-token";
import { type BoundToField, readField } from "./form-model";
import { type KVOption, OptionLabel } from "./option-list";
import { PressLine } from "./press-line";
import { renderText, type TextRecord } from "./resource-text";

interface OptionFieldProps
  extends BoundToField,
    Omit<ComponentProps<typeof PressLine>, "icon" | "label" | "value" | "children"> {
  title: TextRecord;
}

/** A field that shows the chosen option. */
export function OptionField({ title, model, keyName, ...line }: OptionFieldProps) {
  const option = readField<KVOption | null | undefined>({ model, keyName });
  // The arrow follows the `aria-expanded` that the caller passes on, so the field needs no state
  // of its own.
  const rotate = line["aria-expanded"] ? "180deg" : "0deg";
  return (
    <PressLine
      borderColor={DesignToken.color.lineStroke}
      icon={
        <Box style={{ transform: [{ rotate }] }}>
          <BrandIcon alt="" height={24} iconName="drop-down-icon" width={24} />
        </Box>
      }
      label={String(renderText(title.defaultValue, title.i18Key))}
      value={option?.label}
      {...line}
    >
      {option && <OptionLabel option={option} />}
    </PressLine>
  );
}
