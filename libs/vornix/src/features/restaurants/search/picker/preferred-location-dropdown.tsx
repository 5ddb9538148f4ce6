import { Box } from "vornix/ui/elements/box";
import { StateSelect } from "../by-state/state-select";

export interface PreferredLocationDropdownProps {
  allStatesList: readonly string[];
  /** "all" stands for all states. */
  selectedLocationState: string;
  handleSelectedLocationStateChange: (state: string) => void;
  isLocationsListLoading?: boolean;
}

/** The state whose restaurants the picker lists. */
export const PreferredLocationDropdown = (props: PreferredLocationDropdownProps) => (
  <Box variant="reservationLocationDropdownSelectBox">
    <StateSelect
      isDisabled={props.isLocationsListLoading}
      allStatesKey="reservation_text_location.all.states"
      onChange={props.handleSelectedLocationStateChange}
      placeholder="All States"
      radiusSlot="reservationDropdownRadius"
      stateNames={props.allStatesList}
      value={props.selectedLocationState}
    />
  </Box>
);
