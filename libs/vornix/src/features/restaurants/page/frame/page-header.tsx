import { observer } from "mobx-react-lite";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useFavorite } from "../../search/card/use-favorite";

interface PageHeaderProps {
  goBack?: () => void;
  restaurant?: RestaurantDetails | null;
}

/** The page's header. It has a star if the restaurant can be a favourite. */
export const PageHeader = ({ goBack, restaurant }: PageHeaderProps) => (
  <CustomMobileHeader
    fromMenu
    leftIcon={<BrandIcon alt="go back" height={28} iconName="arrow-left" width={28} />}
    onLeftIconPress={goBack}
    rightIcon={
      restaurant?.features?.allowFavoriteLocation ? (
        <Star key={restaurant.restaurantNumber} restaurant={restaurant} />
      ) : undefined
    }
    title={
      <Text color="restDetailsTitleColor" noOfLines={1} variant="headerTitle">
        Restaurant Details
      </Text>
    }
  />
);

const Star = observer(function Star({ restaurant }: { restaurant: RestaurantDetails }) {
  const { user } = useStore();
  const { atgRestaurantId, restaurantNumber } = restaurant;
  const { isFilled, press } = useFavorite({
    isFavourite: user.favoriteLocations.some((each) => each.atgRestaurantId === atgRestaurantId),
    restaurantId: atgRestaurantId,
    restaurantNumber,
  });
  return (
    <Pressable
      accessibilityLabel={`Favorite ${restaurant.restaurantName}`}
      alignItems="center"
      aria-checked={isFilled}
      boxSize="44px"
      justifyContent="center"
      mr={-2}
      // A signed-out guest's press only signs in, because the restaurant may already be a
      // favourite.
      onPress={() => (user.isLoggedIn ? press() : inBackground(user.doLogin()))}
      role="switch"
    >
      <BrandIcon
        fill="restDetailsTitleColor"
        height={22}
        iconName={isFilled ? "star-fill" : "star-outline"}
        width={22}
      />
    </Pressable>
  );
});
