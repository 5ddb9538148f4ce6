import { type Dispatch, type SetStateAction, useState } from "react";

/**
 * Whether an option of a dish shows its own choices. Only the guest opens it; it closes when the
 * option is deselected.
 */
export function useIsExpanded(
  isSelected: boolean,
  _properties?: unknown,
  _deselect?: () => void,
): [isExpanded: boolean, setIsExpanded: Dispatch<SetStateAction<boolean>>] {
  const [isExpanded, setIsExpanded] = useState(false);
  const [wasSelected, setWasSelected] = useState(isSelected);
  if (wasSelected !== isSelected) {
    setWasSelected(isSelected);
    if (wasSelected) setIsExpanded(false);
  }
  return [isExpanded, setIsExpanded];
}
