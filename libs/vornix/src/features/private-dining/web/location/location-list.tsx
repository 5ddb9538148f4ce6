/*
 * Shows the model's grouped restaurants and decides where a choice leads. A section hands the
 * pressed restaurant to `choose`, which either leaves for a details page or passes the number to
 * the store. As an observer, the list redraws when the selected state or the loaded restaurants
 * change.
 */
import { observer } from "mobx-react-lite";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { constructRestaurantDetailsUrl } from "vornix/foundation/location";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { usePrivateDining } from "../use-private-dining";
import { StateSection } from "./state-section";

/** True for partners' restaurants. Selecting one of these opens its details page. */
const isOfPartner = ({ restaurantNumber }: RestaurantRecord) =>
  String(restaurantNumber).startsWith("93");

function detailsPath({ contactDetail, restaurantName, restaurantNumber }: RestaurantRecord) {
  // Without an address, state and city are passed on as undefined.
  const { stateCode: state, city } = contactDetail?.address ?? {};
  return constructRestaurantDetailsUrl({
    state,
    city,
    name: restaurantName,
    id: restaurantNumber,
  });
}

/** The list of restaurants with private rooms, by state. */
export const LocationList = observer(function LocationList() {
  const { platformUtil } = useStore();
  const store = usePrivateDining();
  const choose = (restaurant: RestaurantRecord) => {
    // A restaurant numbered 9301, for example, takes this way, whether its number is a text or
    // not.
    if (isOfPartner(restaurant)) platformUtil.redirectToURL(detailsPath(restaurant));
    else void store.selectLocation(restaurant.restaurantNumber);
  };
  return (
    <ScrollView flex={1}>
      {store.privateDiningModel.sortedPrivateDiningLocations.map((section) => (
        <StateSection key={section.stateName} {...section} choose={choose} />
      ))}
    </ScrollView>
  );
});
