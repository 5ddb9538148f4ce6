import { observer } from "mobx-react-lite";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { useIsByState } from "../use-is-by-state";
import type { LocationListingItemProps } from "./card-props";
import { describe } from "./describe-restaurant";
import { LocationListingItem } from "./location-listing-item";
import { addressLine, addressLines } from "./restaurant-address";

export interface RestaurantCardProps
  extends Pick<
    LocationListingItemProps,
    "active" | "count" | "fromWine" | "isBoxed" | "isInternational" | "onHoursOpen" | "onSelect"
  > {
  restaurant: ListedRestaurant;
  onTap?: (restaurant: ListedRestaurant) => void;
  /** The card's press handlers. Memoise the object: a new one renders all cards again. */
  actions: RestaurantActions;
}

export interface RestaurantActions {
  openDetails(restaurant: ListedRestaurant): void;
  select(restaurant: ListedRestaurant): void;
  joinWaitlist(restaurant: ListedRestaurant): void;
}

/** Returns the card's props for the waitlist. */
function waitlistOf({ common, joinWaitlist, menuList }: Root): LocationListingItemProps {
  const { restaurantDetail, waitListId } = joinWaitlist?.joinWaitlistModel ?? {};
  return {
    doesSiteSupportsWaitlist: common.appAttributes?.isWebaheadEnabled,
    statusFlagsShown: menuList?.menuListModel.showRestStatusFlag,
    waitlistJoinedRestaurantId: waitListId ? restaurantDetail?.atgRestaurantId : undefined,
  };
}

/** Renders a restaurant's record as a card. */
export const RestaurantCard = observer(function RestaurantCard(props: RestaurantCardProps) {
  const { restaurant, onTap, actions, ...rest } = props;
  const root = useStore();
  const isByState = useIsByState();
  const [address, addressTwo] = isByState ? [addressLine(restaurant)] : addressLines(restaurant);
  return (
    <LocationListingItem
      {...describe(restaurant)}
      {...waitlistOf(root)}
      address={address}
      addressTwo={addressTwo}
      goToRestaurant={() => actions.openDetails(restaurant)}
      joinWaitlist={() => actions.joinWaitlist(restaurant)}
      onPhoneIconPress={() => callRestaurant(root, restaurant)}
      onRestaurantSelect={() => actions.select(restaurant)}
      onTap={() => onTap?.(restaurant)}
      {...rest}
    />
  );
});

export function callRestaurant({ platformUtil }: Root, restaurant: ListedRestaurant) {
  const { contactDetail, phoneNumber } = restaurant;
  const phone = contactDetail.phoneDetail?.[0]?.phoneNumber ?? phoneNumber;
  if (phone) void platformUtil.openLink(`tel:${phone}`);
}
