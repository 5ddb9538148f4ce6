import { use, useState } from "react";
import { useIsExpanded } from "vornix/widgets/hooks/use-is-expanded";
import { findMissingChoice } from "../../../../item/missing-choice";
import type { OptionProps } from "../../choice-props";
import { IsRefused } from "../../is-refused";

/** Whether an option shows the choices within it, and what becomes of it when the guest leaves them. */
export function useNestedChoices({ selectedId, isSelected, properties, onSelect }: OptionProps) {
  const deselect = () => onSelect(selectedId, false);
  const [isExpanded, setIsExpanded] = useIsExpanded(isSelected, properties, deselect);
  const isRefused = use(IsRefused) && isSelected && findMissingChoice(properties) !== undefined;
  const [wasRefused, setWasRefused] = useState(isRefused);
  if (wasRefused !== isRefused) {
    setWasRefused(isRefused);
    // What the dish still lacks would be out of sight.
    if (isRefused) setIsExpanded(true);
  }
  const isComplete = properties.every(({ required, selected }) => selected || !required);
  return {
    isExpanded,
    isComplete,
    open: () => setIsExpanded(true),
    close: () => setIsExpanded(false),
    toggle: () => setIsExpanded((was) => !was),
    /** An option for which a choice is still missing can't be had, so it goes as well. */
    leave() {
      setIsExpanded(false);
      if (!isComplete) deselect();
    },
  };
}

export type NestedChoices = ReturnType<typeof useNestedChoices>;
