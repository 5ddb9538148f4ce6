import { type Ref, use, useEffect, useImperativeHandle, useState } from "react";
import { KitContext } from "vornix/ui/style/kit-context";
import { ValueDialog } from "./value-dialog";
import { Wheel, type WheelProps } from "./wheel";

/** Opens and closes the dialog that Android shows instead of a wheel. */
export interface ValuePickerHandle {
  focus: () => void;
  blur: () => void;
}

interface ValuePickerProps extends WheelProps {
  ref?: Ref<ValuePickerHandle>;
}

/** Shows the values in a dialog on Android, otherwise on a wheel. `focus()` opens the dialog. */
export function ValuePicker({ ref, ...props }: ValuePickerProps) {
  const hasDialog = use(KitContext).setting.platform === "android";
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState(props.value);
  useEffect(() => setChosen(props.value), [props.value]);
  useImperativeHandle(
    ref,
    () => ({ focus: () => setIsOpen(true), blur: () => setIsOpen(false) }),
    [],
  );

  if (!hasDialog) return <Wheel {...props} />;
  return (
    <ValueDialog
      {...props}
      isOpen={isOpen}
      onChange={(value) => {
        setIsOpen(false);
        setChosen(value);
        if (value !== chosen) props.onChange(value);
      }}
      onClose={() => setIsOpen(false)}
      value={chosen}
    />
  );
}
