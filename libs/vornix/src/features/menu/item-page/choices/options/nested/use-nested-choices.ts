import { use, useState } from "react";
import { useIsExpanded } from "vornix/widgets/hooks/use-is-expanded";
import { findMissingChoice } from "../../../../item/missing-choice";
import type { OptionProps } from "../../choice-props";
import { ShowValidations } from "../../show-validations";

/** The expanded state of the groups within an option, and callbacks that change it. */
export function useNestedChoices({ selectedId, isSelected, properties, onSelect }: OptionProps) {
  const deselect = () => onSelect(selectedId, false);
  const [isExpanded, setIsExpanded] = useIsExpanded(isSelected, properties, deselect);
  const isRefused =
    use(ShowValidations) && isSelected && findMissingChoice(properties) !== undefined;
  const [wasRefused, setWasRefused] = useState(isRefused);
  if (wasRefused !== isRefused) {
    setWasRefused(isRefused);
    // Expand the groups, so that the missing choice is visible.
    if (isRefused) setIsExpanded(true);
  }
  const isComplete = properties.every(({ required, selected }) => selected || !required);
  return {
    isExpanded,
    isComplete,
    open: () => setIsExpanded(true),
    close: () => setIsExpanded(false),
    toggle: () => setIsExpanded((was) => !was),
    /** Collapses the groups, and deselects the option if one of them lacks a mandatory choice. */
    leave() {
      setIsExpanded(false);
      if (!isComplete) deselect();
    },
  };
}

export type NestedChoices = ReturnType<typeof useNestedChoices>;
