import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { LocationListingItemProps } from "./card-props";
import { useFavorite } from "./use-favorite";

type FavoriteStarProps = Pick<
  LocationListingItemProps,
  "restaurantId" | "restaurantNumber" | "isFavourite" | "name"
>;

/** The star that adds a restaurant to the guest's favourites or removes it. */
export const FavoriteStar = observer(function FavoriteStar({ name, ...props }: FavoriteStarProps) {
  const { isFilled, press } = useFavorite(props);
  return (
    <TrackComp dataLinkInfo="favorites | restaurant">
      <Pressable
        accessibilityLabel={t("accessibility.button.favorite_restaurant", `Favorite ${name}`, [
          name,
        ])}
        alignItems="center"
        aria-checked={isFilled}
        justifyContent="center"
        m="-14px"
        minHeight="44px"
        minWidth="44px"
        onPress={press}
        role="switch"
      >
        <BrandIcon height={16} iconName={isFilled ? "star-fill" : "star-outline"} width={16} />
      </Pressable>
    </TrackComp>
  );
});
