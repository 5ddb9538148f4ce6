import { observer } from "mobx-react-lite";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useFavorite } from "../../search/card/use-favorite";

/** The star that adds the restaurant to the guest's favourites or removes it. */
export const FavoriteToggle = observer(function FavoriteToggle({
  restaurant,
}: {
  restaurant: RestaurantDetails;
}) {
  const { isFilled, press } = useFavorite({
    isFavourite: useStore().restaurant?.isRestaurantFavorite,
    restaurantId: restaurant.atgRestaurantId,
    restaurantNumber: restaurant.restaurantNumber,
  });
  if (!restaurant.features?.allowFavoriteLocation) return null;
  return (
    <StarSwitch isFilled={isFilled} name={restaurant.restaurantName} onPress={() => void press()} />
  );
});

interface StarSwitchProps {
  isFilled: boolean;
  /** The restaurant's name. */
  name: string;
  onPress: () => void;
}

export function StarSwitch({ isFilled, name, onPress }: StarSwitchProps) {
  const isNarrow = useIsNarrow();
  const label = isFilled
    ? t("label.restdetails.restinfo.managefavorites", "Manage Favorites")
    : t("label.restdetails.restinfo.addtofavorites", "Add to Favorites");
  const [full, empty]: IconName[] = isNarrow
    ? ["star-fill", "star-outline"]
    : ["rd-star-fill-web", "rd-star-empty-web"];
  return (
    <TrackComp dataLinkInfo="Add to favourites cta">
      <Pressable
        _pressed={{ opacity: 0.6 }}
        accessibilityLabel={`Favorite ${name}`}
        alignItems="center"
        alignSelf="flex-start"
        aria-checked={isFilled}
        direction="row"
        justifyContent="center"
        minHeight="44px"
        minWidth="44px"
        onPress={onPress}
        role="switch"
        {...(isNarrow && atCorner)}
      >
        <BrandIcon alt="" height={22} iconName={isFilled ? full : empty} width={22} />
        {isNarrow ? null : (
          <Text variant="restaurantDetails_RestInfo_AddToFavoritesText">{label}</Text>
        )}
      </Pressable>
    </TrackComp>
  );
}

/** The star's position in narrow windows. */
const atCorner = { position: "absolute", right: 4, top: "60px" } as const;
