import { action } from "mobx";
import type { PlaceFeature } from "vornix/api/services/location-service";
import { getLocationString } from "vornix/foundation/location";
import type { DeliveryModel } from "../../delivery-model";

export const suggestedPlaces = ({ addressSuggestions: found }: DeliveryModel): PlaceFeature[] =>
  found && "features" in found ? found.features : [];

/** Selects a suggested place as the delivery address. Another street or town clears its details. */
export const pickAddress = action((model: DeliveryModel, place: PlaceFeature) => {
  const before = model.selectedUserLocation;
  model.locationSearchString = getLocationString(place);
  model.setSelectedUserLocationCoordinates(place.geometry.coordinates);
  model.setSelectedUserLocation(place);
  const { addressLine1, city } = model.selectedUserLocation ?? {};
  const isSame = before?.addressLine1 === addressLine1 && before?.city === city;
  if (before?.addressLine1 && !isSame) model.clearAddressDetails();
  model.suggestionsOpen = false;
  model.isAddressSelected = true;
});
