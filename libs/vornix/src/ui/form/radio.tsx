/*
 * Builds a single-choice field. `RadioGroup` shares the current value and its handler through a
 * context; a `Radio` is checked if its own value equals the shared one, and reports its value when
 * chosen. No state is kept, so the mark moves once the caller passes the new `value`.
 */
import { createContext, use, useMemo } from "react";
import type { ViewProps } from "react-native";
import { ItemList } from "../overlay/item-list";
import { defineElement } from "../style/element-kind";
import { Choice, type ChoiceProps, choiceLook } from "./choice";
import { useFieldReading } from "./field-context";

const kind = defineElement("Radio", "view", choiceLook);

interface GroupValue {
  value: string | null | undefined;
  onChange: (value: string) => void;
}

const GroupContext = createContext<GroupValue | null>(null);

export function Radio(props: ChoiceProps & { value: string }) {
  const group = use(GroupContext);
  if (!group) throw new Error("A Radio belongs inside a RadioGroup.");
  return (
    <Choice
      {...props}
      isChecked={group.value === props.value}
      kind={kind}
      onChoose={() => group.onChange(props.value)}
      role="radio"
    />
  );
}

interface RadioGroupProps extends ViewProps, GroupValue {}

export function RadioGroup({ value, onChange, ...props }: RadioGroupProps) {
  const reading = useFieldReading();
  // Keeps the context value the same while both parts are, which spares the radios a render.
  const group = useMemo(() => ({ value, onChange }), [value, onChange]);
  return (
    <GroupContext value={group}>
      <ItemList itemRole="radio" role="radiogroup" {...reading} {...props} />
    </GroupContext>
  );
}
