import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { LocationInfographic, LocationInfographicLogin } from "../empty/location-infographic";
import { LocationsList, type LocationsListProps } from "../list/locations-list";
import { useShownRestaurants } from "../shown-restaurants";

/** Loads the guest's restaurants when their tab opens, and after signing in or out. */
function useGuestRestaurants() {
  const { restaurant, user } = useStore();
  const { isLoggedIn } = user;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another guest has other restaurants
  useEffect(() => {
    void restaurant?.getUserLocations();
  }, [restaurant, isLoggedIn]);
}

export const RecentLocationsTab = observer(function RecentLocationsTab(props: LocationsListProps) {
  useGuestRestaurants();
  if (useShownRestaurants().length) return <LocationsList {...props} />;
  return (
    <LocationInfographic
      bodyData={t(
        "text.locationsearch.recent_locations.title",
        "Your Recent Location(s) would show up here for easy access.",
      )}
    />
  );
});

export const FavoriteLocationsTab = observer(function FavoriteLocationsTab(
  props: LocationsListProps,
) {
  const { user } = useStore();
  const logIn = useLogIn();
  const key = useIsPhoneApp() ? "favorite_locations.login" : "favorite_locations";
  const hasSome = useShownRestaurants().length > 0;
  useGuestRestaurants();
  if (!user.isLoggedIn) {
    return (
      <LocationInfographicLogin
        bodyData={t(
          `text.locationsearch.${key}.title`,
          "Your Favorite Location(s) would show up here for easy access.",
        )}
        buttonCloseToBody
        primaryButtonAction={() => void logIn()}
        primaryButtonText={t("label.locationsearch.login.cta", "LOGIN")}
      />
    );
  }
  if (hasSome) return <LocationsList {...props} />;
  return (
    <LocationInfographic
      bodyData={t(
        "text.locationsearch.favouritelocations.nofavoritelocationadded",
        "You have not added any favorite location yet. You can tap on the star icon to mark location as favorite.",
      )}
    />
  );
});
