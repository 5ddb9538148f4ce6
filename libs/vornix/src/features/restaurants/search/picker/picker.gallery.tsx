import { useState } from "react";
import { groupByState, groupsOf } from "../../order-settings/state-groups";
import { RestaurantsStage, restaurants } from "../testing/restaurants-stage";
import { PreferredLocationWeb } from "./preferred-location-web";

const groups = groupByState(restaurants, "International Locations");

export function Picker() {
  const [state, setState] = useState("all");
  return (
    <RestaurantsStage isScreen>
      <PreferredLocationWeb
        allStatesList={groups.map((group) => group.state)}
        handleSelectedLocationStateChange={setState}
        isModalOpen
        onModalClose={() => {}}
        onSelectLocation={() => {}}
        selectedLocationState={state}
        showAllLocations
        sortedLocations={groupsOf(groups, state)}
      />
    </RestaurantsStage>
  );
}
