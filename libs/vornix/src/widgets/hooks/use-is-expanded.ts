import { type Dispatch, type SetStateAction, useState } from "react";

/** A group of choices within an option. */
interface NestedGroup {
  required?: boolean;
  selected?: boolean;
}

/**
 * Whether an option of a dish shows its own choices. Selecting the option shows them if a required
 * choice is missing.
 */
export function useIsExpanded(
  isSelected: boolean,
  properties: readonly NestedGroup[] = [],
  _deselect?: () => void,
): [isExpanded: boolean, setIsExpanded: Dispatch<SetStateAction<boolean>>] {
  const [isExpanded, setIsExpanded] = useState(false);
  const [wasSelected, setWasSelected] = useState(isSelected);
  if (wasSelected !== isSelected) {
    setWasSelected(isSelected);
    const isMissing = properties.some(({ required, selected }) => required && !selected);
    if (!isSelected || isMissing) setIsExpanded(isSelected);
  }
  return [isExpanded, setIsExpanded];
}
