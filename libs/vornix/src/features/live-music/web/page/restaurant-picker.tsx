import { observer } from "mobx-react-lite";
import { useIsByState } from "vornix/features/restaurants/search/use-is-by-state";
import { RestaurantPicker as Picker } from "vornix/features/restaurants/web/picker/restaurant-picker";
import { useClearRestaurantParam } from "vornix/features/restaurants/web/use-clear-restaurant-param";
import { useLiveMusic } from "../use-live-music";

/** The dialog to select a restaurant with live music. It can't be closed until one is selected. */
export const RestaurantPicker = observer(function RestaurantPicker() {
  const { liveMusicModel: model, selectLocation } = useLiveMusic();
  const clearRestaurantParam = useClearRestaurantParam();
  const isChosen = Boolean(model.selectedRestaurantDetails);
  const isByState = useIsByState();
  return (
    <Picker
      allStatesList={model.allLiveMusicStates}
      disableCloseButton={!isChosen}
      handleSelectedLocationStateChange={(state) => {
        model.selectedLocationState = state;
      }}
      isLocationsListLoading={model.isLocationsListLoading}
      isModalOpen={model.isChangeLocationModalOpen}
      onModalClose={() => {
        if (isChosen) model.isChangeLocationModalOpen = false;
      }}
      onSelectLocation={(restaurant) => {
        void selectLocation(restaurant);
        clearRestaurantParam();
      }}
      selectedLocationState={model.selectedLocationState}
      showAllLocations={isByState}
      // The map shows the restaurants of all states.
      sortedLocations={
        isByState
          ? model.sortedLiveMusicLocations
          : [{ state: "all", restaurants: model.restaurantsList }]
      }
    />
  );
});
