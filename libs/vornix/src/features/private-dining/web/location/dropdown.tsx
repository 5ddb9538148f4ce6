/*
 * Binds the state select to the shared model: the restaurants' states fill it, loading disables
 * it, and a choice is written straight to the model, which regroups the list.
 */
import { observer } from "mobx-react-lite";
import { usePrivateDining } from "../use-private-dining";
import { StateChoice } from "./choice-head";

/** The select field that filters the restaurants by state. */
export const Dropdown = observer(function Dropdown() {
  const { privateDiningModel: model } = usePrivateDining();
  return (
    <StateChoice
      isDisabled={model.isLocationsListLoading}
      onChange={(state) => {
        model.selectedLocationState = state;
      }}
      stateNames={model.allPrivateDiningStates}
      value={model.selectedLocationState}
    />
  );
});
