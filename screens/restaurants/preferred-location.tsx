import { observer } from "mobx-react-lite";
import { useEffect, useMemo, useState } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { RestaurantsByState } from "vornix/features/restaurants/search/by-state/restaurants-by-state";
import { LocationAccessPrompt } from "vornix/features/restaurants/search/location-access-prompt";
import { useOpeningSearch } from "vornix/features/restaurants/search/opening-search";
import { PreferredLocationResults } from "vornix/features/restaurants/search/preferred/preferred-location-results";
import type { SelectionOptions } from "vornix/features/restaurants/search/use-select-restaurant";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { ModalHeader } from "vornix/widgets/dialogs/modal-header";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { IconButton } from "vornix/widgets/small/icon-button";
import { type Navigator, openRoute } from "../../navigation/open-route";
import type { RestaurantChoice } from "../../navigation/screen-params";
import { useBackButton } from "../frame/use-back-button";
import { MapWithList } from "./map-with-list";

interface PreferredLocationProps {
  navigation: Navigator;
  route: { params?: RestaurantChoice };
}

/** The choice of a restaurant, for the order or for the calling screen. */
export const PreferredLocation = observer(function PreferredLocation(
  props: PreferredLocationProps,
) {
  const { navigation, route } = props;
  const wanted = route.params ?? {};
  const menuList = useMenuList();
  const { menuListModel, orderSettingsModel: settings } = menuList;
  const { isPreferredLocationScreen } = wanted;
  const { once, goBack } = useSubmitLock();
  const choice = { ...wanted, navigateBack: goBack };

  const { restaurantId } = menuList;
  // The dish that the guest wanted to add before choosing a restaurant.
  const [isForDish] = useState(() => !restaurantId && menuList.pendingAction !== null);
  useEffect(() => {
    // The app may also choose the nearest restaurant itself, once it knows the guest's position.
    if (isForDish && restaurantId) goBack();
  }, [isForDish, restaurantId, goBack]);

  function giveUp() {
    if (settings.currentRestaurantId) return;
    menuList.pendingAction = null;
    if (menuListModel.isDefaultMenuSupported) settings.showRestaurantSearchModal = false;
  }
  function close() {
    giveUp();
    if (settings.currentRestaurantId || isPreferredLocationScreen) goBack();
    else openRoute(navigation, "Home");
  }
  useBackButton(() => {
    giveUp();
    goBack();
  });
  return (
    <Box bg="preferredLocationHeaderBg" flex={1}>
      <ModalHeader
        BackIcon={<CloseIcon onPress={() => once(close)} />}
        bgColor="preferredLocationHeaderBg"
        Title={<Title>{wanted.locationScreenHeaderTitle || "Select Location"}</Title>}
      />
      {settings.shouldShowLocationSearchByState ? (
        <RestaurantsByState
          displaySelectOnly
          isFromPreferredLocation={isPreferredLocationScreen}
          {...choice}
        />
      ) : (
        <OnMap {...choice} />
      )}
    </Box>
  );
});

const Title = ({ children }: { children: string }) => (
  <Center flex={1} minHeight="52px" pl="48px">
    <Text
      accessibilityLabel={children}
      color="role.onHeader"
      // Small enough for the longest titles.
      fontSize={17}
      noOfLines={2}
      role="heading"
      textAlign="center"
      variant="locationTitleHeader"
    >
      {children}
    </Text>
  </Center>
);

const CloseIcon = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    accessibilityHint="navigates to previous screen"
    boxSize="48px"
    iconColor="role.onHeader"
    iconName="preferred-location-close-icon"
    iconSize={20}
    label={t("accessibility.button.preferred_location_screen_header_close_button", "close screen")}
    onPress={onPress}
  />
);

/** Whether the map and its list show this restaurant. */
function fits({ features }: ListedRestaurant, wanted: RestaurantChoice, isChanging: boolean) {
  const { fromHeader, isPreferredLocationScreen, noFilteringByTogo } = wanted;
  if (isPreferredLocationScreen || fromHeader || !isChanging)
    return features?.locationDetailEnabled;
  if (!noFilteringByTogo) return features?.onlineTogoEnabled;
  return !wanted.filterByReservation || features?.reservationEnabled;
}

const OnMap = observer(function OnMap(
  wanted: RestaurantChoice & Pick<SelectionOptions, "navigateBack">,
) {
  const settings = useMenuList().orderSettingsModel;
  const { restaurantSearchResults: found = [] } = settings;
  const isChanging = Boolean(settings.resturantSelectedForChangeNumber);
  const { lat: latitude, long: longitude } = wanted.initialRestaurantCoord ?? {};
  useOpeningSearch({ latitude, longitude });
  useEffect(() => {
    settings.setLocationSearchTab(WEB_LOCATION_SEARCH_THREE_TAB_NAMES.NEARBY);
  }, [settings]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters remount the screen
  const restaurants = useMemo(
    () => found.filter((restaurant) => fits(restaurant, wanted, isChanging)),
    [settings.restaurantSearchResults, isChanging],
  );
  return (
    <Box flex={1}>
      <LocationAccessPrompt />
      <MapWithList
        bottomSheetHeight={200}
        list={(scrolling) => (
          <PreferredLocationResults
            {...wanted}
            isFromPreferredLocation={wanted.isPreferredLocationScreen}
            restaurants={restaurants}
            scrolling={scrolling}
          />
        )}
        restaurants={restaurants}
      />
    </Box>
  );
});
