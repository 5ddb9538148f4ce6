import ApiServices from "vornix/api/api-services";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import type { Coordinates } from "vornix/foundation/location";
import type { Delivery } from "./delivery";
import { addressText, type DeliveryLocation } from "./delivery-location";

const suggest = ({ rootStore, isTogo }: Delivery, text: string) => {
  const code = rootStore.common.appAttributes?.concept?.conceptCode?.toUpperCase();
  return ApiServices.Location.getMapboxPlaceSuggestions(
    "",
    text,
    code,
    false,
    true,
    null,
    false,
    isTogo,
  );
};

/** Loads address suggestions and coordinates from the map service. */
export class PlaceFinder {
  private readonly searches = new LatestRequest();

  constructor(private readonly store: Delivery) {}

  /** Loads suggestions from the fourth character on, because the list opens only then. */
  async suggestFor(text: string) {
    const { deliveryModel } = this.store;
    const isNewest = this.searches.start();
    deliveryModel.setIsSearchResultLoading(true);
    if (text.length <= 3) return;
    const suggestions = await suggest(this.store, text);
    if (!isNewest()) return;
    deliveryModel.setAddressSuggestionsData(suggestions, text);
    deliveryModel.setIsSearchResultLoading(false);
  }

  /**
   * Resolves to the address's coordinates. If they can't be found, shows an error and resolves to
   * null.
   */
  async locate(address: DeliveryLocation): Promise<Coordinates | null> {
    const { deliveryModel, appMessages } = this.store;
    const known = deliveryModel.selectedUserLocationCoordinates;
    if (known) {
      const [latitude, longitude] = known.split(",").map(Number);
      return { latitude, longitude };
    }
    const found = await suggest(this.store, addressText(address));
    const place = "features" in found ? found.features[0] : undefined;
    if (!place) {
      appMessages.showError("We're Sorry", "We can't find the provided address");
      return null;
    }
    const [longitude, latitude] = place.geometry.coordinates;
    if (deliveryModel.selectedUserLocation === address) {
      deliveryModel.setSelectedUserLocationCoordinates(place.geometry.coordinates);
    }
    return { latitude, longitude };
  }
}
