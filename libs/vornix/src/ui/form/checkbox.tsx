import { createContext, type ReactNode, use, useMemo } from "react";
import { defineElement } from "../style/element-kind";
import { Choice, type ChoiceProps, choiceLook } from "./choice";

const kind = defineElement("Checkbox", "view", choiceLook);

interface GroupValue {
  values: readonly string[];
  onChange: (values: string[]) => void;
}

const GroupContext = createContext<GroupValue | null>(null);

export interface CheckboxProps extends ChoiceProps {
  isChecked?: boolean;
  onChange?: (isChecked: boolean) => void;
}

/** A single checkbox, or one of several in a `CheckboxGroup`. */
export function Checkbox({ isChecked = false, onChange, ...props }: CheckboxProps) {
  const group = use(GroupContext);
  const { value = "" } = props;
  const isTicked = group ? group.values.includes(value) : isChecked;

  function toggle() {
    onChange?.(!isTicked);
    if (!group) return;
    const others = group.values.filter((other) => other !== value);
    group.onChange(isTicked ? others : [...others, value]);
  }
  return <Choice {...props} isChecked={isTicked} kind={kind} onChoose={toggle} role="checkbox" />;
}

interface CheckboxGroupProps {
  value: readonly string[];
  onChange: (value: string[]) => void;
  children: ReactNode;
}

/** A group of checkboxes whose value is the list of the checked ones. */
export function CheckboxGroup({ value, onChange, children }: CheckboxGroupProps) {
  const group = useMemo(() => ({ values: value, onChange }), [value, onChange]);
  return <GroupContext value={group}>{children}</GroupContext>;
}
