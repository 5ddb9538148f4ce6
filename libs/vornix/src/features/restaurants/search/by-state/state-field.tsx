import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { StateSelect, type StateSelectProps } from "./state-select";

interface StateFieldProps
  extends Pick<StateSelectProps, "isDisabled" | "onChange" | "stateNames" | "value"> {
  /** Uses the colours of the restaurant search. */
  isInSearch: boolean;
  /** Shown above the field. */
  children?: ReactNode;
}

/** The strip with the select field for a state. */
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
