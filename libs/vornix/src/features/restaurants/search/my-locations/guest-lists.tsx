import { observer } from "mobx-react-lite";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Text } from "vornix/ui/elements/text";
import { afterDineInQuestion } from "../before-waitlist";
import { BoxedCards, useIsBoxed } from "../card/boxed-cards";
import { RestaurantCard } from "../card/restaurant-card";
import { useRestaurantActions } from "../use-restaurant-actions";

interface RenderLocationsProps {
  restaurants: readonly ListedRestaurant[];
}

const RenderLocations = observer(function RenderLocations({ restaurants }: RenderLocationsProps) {
  const actions = useRestaurantActions(afterDineInQuestion);
  const isBoxed = useIsBoxed();
  const cards = restaurants.map((restaurant, index) => (
    <RestaurantCard
      key={restaurant.restaurantNumber}
      actions={actions}
      count={index + 1}
      isBoxed={isBoxed}
      restaurant={restaurant}
    />
  ));
  return isBoxed ? <BoxedCards>{cards}</BoxedCards> : cards;
});

const Heading = ({ children }: { children: string }) => (
  <Text
    color="locationOverlayMyLocationsTitles"
    pb={2}
    pt={6}
    px={5}
    role="heading"
    variant="recentLocationsText"
  >
    {children}
  </Text>
);

const Hint = ({ children }: { children: string }) => (
  <Box pb={3} px={5}>
    <Text color="noRecentLocationsTextColor" fontSize={16} fontWeight={300}>
      {children}
    </Text>
  </Box>
);

export const FavouriteLocations = observer(function FavouriteLocations() {
  const { favoriteRestaurants = [] } = useStore().restaurant ?? {};
  return (
    <>
      <Heading>{t("text.locationsearch.favouritelocations.header", "Favorite(s)")}</Heading>
      {favoriteRestaurants.length ? (
        <RenderLocations restaurants={favoriteRestaurants} />
      ) : (
        <>
          <Hint>
            {t(
              "text.locationsearch.favouritelocations.nofavoritelocationadded",
              "You have not added any favorite location yet. You can tap on the star icon to mark location as favorite.",
            )}
          </Hint>
          <Divider bg="role.line" mx={5} width="auto" />
        </>
      )}
    </>
  );
});

export const RecentLocations = observer(function RecentLocations() {
  const { restaurant, user } = useStore();
  const restaurants = restaurant?.recentRestaurants ?? [];
  const key = "text.locationsearch.recentlocations.easyaccess";
  return (
    <>
      <Heading>{t("text.locationsearch.recentlocations.header", "Recent Location(s)")}</Heading>
      {restaurants.length ? (
        <RenderLocations restaurants={restaurants} />
      ) : (
        <Hint>
          {t(
            user.isLoggedIn ? `${key}.loggedinuser` : key,
            "Your Recent Location(s) would show up here for easy access.",
          )}
        </Hint>
      )}
    </>
  );
});
