import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { StateSelect } from "../by-state/state-select";

export interface PreferredLocationDropdownProps {
  allStatesList: readonly string[];
  /** "all" selects every state. */
  selectedLocationState: string;
  handleSelectedLocationStateChange: (state: string) => void;
  isLocationsListLoading?: boolean;
}

/** The select field for the state whose restaurants the picker lists. */
export function PreferredLocationDropdown(props: PreferredLocationDropdownProps) {
  const note = t("reservation_text_location.support.reservations", "");
  return (
    <Box variant="reservationLocationDropdownBox">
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
      {note ? (
        <Text color="primary.100" mt={2}>
          {note}
        </Text>
      ) : null}
    </Box>
  );
}
