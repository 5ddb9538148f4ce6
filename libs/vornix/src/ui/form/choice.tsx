import type { PressableProps } from "../elements/create-pressable";
import type { ElementKind } from "../style/element-kind";
import { State } from "../style/states";
import type { ComponentTheme } from "../style/theme-types";
import { ChoiceMark } from "./choice-mark";
import { type FieldState, useFieldState } from "./field-context";
import { PressRow } from "./press-row";

export interface ChoiceProps extends Omit<PressableProps, "onPress">, FieldState {
  value?: string;
}

/** The default styles of checkboxes and radio buttons, which themes can override. */
export const choiceLook: ComponentTheme = {
  defaultProps: { size: "md" },
  baseStyle: {
    alignItems: "center",
    direction: "row",
    gap: 2,
    _disabled: { opacity: 0.5 },
    _text: { flexShrink: 1 },
  },
};

interface ChoiceRowProps extends ChoiceProps {
  kind: ElementKind;
  role: "checkbox" | "radio";
  isChecked: boolean;
  onChoose: () => void;
}

/** The row of a checkbox or radio button: the mark and its label. */
export function Choice({ isChecked, onChoose, ...props }: ChoiceRowProps) {
  const { isDisabled, isInvalid, isReadOnly } = useFieldState(props);
  return (
    <PressRow
      hitSlop={12}
      {...props}
      aria-checked={isChecked}
      isDisabled={isDisabled}
      mark={({ colorScheme, size }) => (
        <ChoiceMark
          colorScheme={colorScheme}
          isChecked={isChecked}
          isInvalid={isInvalid}
          shape={props.role === "checkbox" ? "box" : "circle"}
          size={size}
        />
      )}
      onPress={() => {
        if (!isReadOnly) onChoose();
      }}
      states={(isChecked ? State.checked : 0) | (isInvalid ? State.invalid : 0)}
    />
  );
}
