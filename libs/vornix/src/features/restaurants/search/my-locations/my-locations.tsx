import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { LocationInfographicLogin } from "../empty/location-infographic";
import { FavouriteLocations, RecentLocations } from "./guest-lists";

interface MyLocationsProps {
  /** Opens the nearby restaurants, for signed-in guests without favourite or recent ones. */
  openNearby?: () => void;
}

/** The guest's favourite and recent restaurants. */
export const MyLocations = observer(function MyLocations({ openNearby }: MyLocationsProps) {
  const { restaurant, user } = useStore();
  const logIn = useLogIn();
  const { isLoggedIn } = user;
  useRefreshWhenSeen(() => void restaurant?.getUserLocations(), isLoggedIn);
  const hasRecent = Boolean(restaurant?.recentRestaurants.length);
  const hasFavorites = Boolean(restaurant?.favoriteRestaurants.length);
  if (openNearby && isLoggedIn && !hasRecent && !hasFavorites) {
    return (
      <LocationInfographicLogin
        bodyData="No Favorites and Recent Location to show"
        buttonCloseToBody
        primaryButtonAction={openNearby}
        primaryButtonText="VIEW NEARBY LOCATIONS"
      />
    );
  }
  if (!isLoggedIn && !hasRecent) {
    return (
      <LocationInfographicLogin
        bodyData={t(
          "text.locationsearch.login.title",
          "Your Favorite(s) and Recent Location(s) would show up here for easy access.",
        )}
        primaryButtonAction={() => void logIn()}
        primaryButtonText={t("label.locationsearch.login.cta", "LOG IN")}
      />
    );
  }
  return (
    <ScrollView bg="locationOverlayMyLocationsScrollView" flex={1}>
      {isLoggedIn ? <FavouriteLocations /> : <RedirectToLogin onLoginPress={() => void logIn()} />}
      <RecentLocations />
    </ScrollView>
  );
});

const logInInApp = "text.locationsearch.favouritelocations.logintoseefavoritelocations.prefix";

/** Asks the guest to sign in to see their favourites. */
const RedirectToLogin = ({ onLoginPress }: { onLoginPress: () => void }) => (
  <>
    <HStack alignItems="center" px={5} py={2}>
      <TrackComp dataLinkInfo="My Location Tab | Log In">
        <Pressable justifyContent="center" minHeight="44px" onPress={onLoginPress} role="link">
          <Text color="secondary.300" fontSize={18} fontWeight={700}>
            {t(useIsPhoneApp() ? logInInApp : "label.locationsearch.login.cta", "Log In")}
          </Text>
        </Pressable>
      </TrackComp>
      <Text color="themeGrey" flexShrink={1} fontSize={18} fontWeight={300} ml={1}>
        {t(
          "text.locationsearch.favouritelocations.logintoseefavoritelocations.suffix",
          "to see your favorite locations",
        )}
      </Text>
    </HStack>
    <Divider bg="role.line" mx={5} width="auto" />
  </>
);
