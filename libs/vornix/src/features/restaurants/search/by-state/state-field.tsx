import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { StateSelect, type StateSelectProps } from "./state-select";

interface StateFieldProps
  extends Pick<StateSelectProps, "isDisabled" | "onChange" | "stateNames" | "value"> {
  /** In the search itself, not in a picker. */
  isInSearch: boolean;
  /** Stands above the field. */
  children?: ReactNode;
}

/** The band with the choice of a state. */
export const StateField = ({ isInSearch, children, ...select }: StateFieldProps) => (
  <Box
    bg={isInSearch ? "allLocationsLsBg" : "allLocationsSelectBgMobile"}
    borderBottomWidth={1}
    borderColor={isInSearch ? "lsAllLocationsSelectBorder" : "allLocationsSelectBorderColor"}
    px={5}
    py={4}
  >
    {children}
    <Box variant="selectLocationDropDownBox">
      <StateSelect
        accessibilityLabel="Select State"
        borderColor="role.line"
        borderWidth={1}
        allStatesKey="label.locationsearch.dropdown.title"
        placeholder="Select State*"
        radiusSlot="locationDropdownRadius"
        {...select}
      />
    </Box>
  </Box>
);
