import { observer } from "mobx-react-lite";
import { StateSelect } from "vornix/features/restaurants/search/by-state/state-select";
import { Box } from "vornix/ui/elements/box";
import { usePrivateDining } from "../use-private-dining";

/** The state whose restaurants are listed. */
export const Dropdown = observer(function Dropdown() {
  const { privateDiningModel: model } = usePrivateDining();
  return (
    <Box variant="privateDiningLocationDropdownBox">
      <Box variant="privateDiningLocationDropdownSelectBox">
        <StateSelect
          allStatesKey="label.preferredlocation.dropdown.title"
          isDisabled={model.isLocationsListLoading}
          onChange={(state) => {
            model.selectedLocationState = state;
          }}
          placeholder="All States"
          radiusSlot="privateDiningDropdownRadius"
          stateNames={model.allPrivateDiningStates}
          value={model.selectedLocationState}
        />
      </Box>
    </Box>
  );
});
