import type { ComponentProps } from "react";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { RestaurantInfo } from "../../page/info/restaurant-info";
import { ExploreLink } from "./explore-link";
import { StarSwitch } from "./favorite-toggle";
import { WideInfo } from "./wide-info";

interface StarredRestaurantProps
  extends Pick<ComponentProps<typeof RestaurantInfo>, "shareRestInfo"> {
  restaurantInfo?: RestaurantDetails | null;
  hideWaitlistSection?: boolean;
  isFav?: boolean;
  onFavoritePress?: () => void;
  allowFavoriteLocation?: boolean;
}

/**
 * The restaurant's picture, name and address for the group's own pages, which control the star
 * themselves.
 */
export function StarredRestaurant(props: StarredRestaurantProps) {
  const { restaurantInfo: restaurant, hideWaitlistSection = false } = props;
  const { isFav = false, onFavoritePress, allowFavoriteLocation = true } = props;
  const isNarrow = useIsNarrow();
  if (!restaurant) return null;
  const star =
    allowFavoriteLocation && onFavoritePress ? (
      <StarSwitch isFilled={isFav} name={restaurant.restaurantName} onPress={onFavoritePress} />
    ) : null;
  if (!isNarrow)
    return (
      <WideInfo hideWaitlistSection={hideWaitlistSection} restaurant={restaurant} star={star} />
    );
  return (
    <RestaurantInfo
      more={<ExploreLink />}
      restaurantInfo={restaurant}
      shareRestInfo={props.shareRestInfo}
      star={star}
    />
  );
}
