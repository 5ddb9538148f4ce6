import { action } from "mobx";
import type { PlaceFeature } from "vornix/api/services/location-service";
import { getLocationString } from "vornix/foundation/location";
import { streetOf } from "../../delivery-location";
import type { DeliveryModel } from "../../delivery-model";

export const suggestedPlaces = ({ addressSuggestions: found }: DeliveryModel): PlaceFeature[] =>
  found && "features" in found ? found.features : [];

/** Selects a suggested place as the delivery address. Another street or town clears its details. */
export const pickAddress = action((model: DeliveryModel, place: PlaceFeature) => {
  const street = streetOf(model.selectedUserLocation);
  model.locationSearchString = getLocationString(place);
  model.setSelectedUserLocationCoordinates(place.geometry.coordinates);
  model.setSelectedUserLocation(place);
  if (street && street !== streetOf(model.selectedUserLocation)) model.clearAddressDetails();
  model.suggestionsOpen = false;
  model.isAddressSelected = true;
});
