import { type Ref, use, useEffect, useImperativeHandle, useState } from "react";
import { KitContext } from "vornix/ui/style/kit-context";
import { ValueDialog } from "./value-dialog";
import { Wheel, type WheelProps } from "./wheel";

/** Opens the dialog that stands for the wheel on Android. */
export interface ValuePickerHandle {
  focus: () => void;
  blur: () => void;
}

interface ValuePickerProps extends WheelProps {
  ref?: Ref<ValuePickerHandle>;
}

/**
 * Lets the guest choose one of many values as the phone is used to: by a wheel on iOS; by a dialog
 * on Android, where nothing shows until the caller puts the focus on the picker.
 */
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
