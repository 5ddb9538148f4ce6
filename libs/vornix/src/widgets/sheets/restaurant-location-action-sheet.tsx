import { observer } from "mobx-react-lite";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { directionsLink } from "vornix/foundation/directions-link";
import { Logger } from "vornix/foundation/logger";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { Map as StaticMap } from "../media/map";
import { useMapSettings } from "../media/use-map-settings";
import { ActionSheetWrapper } from "./action-sheet-wrapper";
import { DirectionsButton } from "./directions-button";
import { type RestaurantOverrides, restaurantPlace } from "./restaurant-place";
import { SheetTitle } from "./sheet-title";

interface SheetNavigation {
  navigate(name: string, params?: object, options?: { pop: boolean }): void;
}

interface RestaurantLocationActionSheetProps extends RestaurantOverrides {
  isOpen: boolean;
  onClose: () => void;
  /** Defaults to the selected restaurant. */
  restaurant?: RestaurantDetails | null;
  /** Needed to open the restaurant's details and to change the location. */
  navigation?: SheetNavigation;
}

const upperCase = { textTransform: "uppercase" } as const;

export const RestaurantLocationActionSheet = observer(function RestaurantLocationActionSheet(
  props: RestaurantLocationActionSheetProps,
) {
  const { menuList, platformUtil } = useStore();
  const isPhoneApp = useIsPhoneApp();
  const mapSettings = useMapSettings();
  const { currentRestaurant, deliveryOrPickupLocationName } = menuList?.orderSettingsModel ?? {};
  const { isOpen, onClose, navigation, restaurant = currentRestaurant } = props;
  const place = restaurantPlace(restaurant, deliveryOrPickupLocationName, props);
  const hasDetails = navigation && restaurant?.features?.locationDetailEnabled;

  function leaveFor(route: string, params?: object) {
    try {
      navigation?.navigate(route, params, { pop: true });
      onClose();
    } catch (failure) {
      Logger.log(failure);
    }
  }
  function showDetails() {
    leaveFor("RestaurantDetails", { restaurantNumber: restaurant?.restaurantNumber });
  }
  function changeLocation() {
    const isTab = !menuList?.menuListModel?.bottomTabsContainReservations;
    leaveFor(isTab ? "Location" : "LocationsTopTabScreen");
  }
  function showDirections() {
    if (isPhoneApp) platformUtil.openLink(directionsLink(platformUtil.platformDetails().os, place));
    else platformUtil.navigate(String(place.latitude), place.longitude);
  }

  const details = (
    <>
      <SheetTitle fontSize={18}>{place.name}</SheetTitle>
      <Text color="restuarantLocationBottomSheetLocationText">{place.address}</Text>
      {place.phone ? (
        <Text color="restuarantLocationBottomSheetLocationText">{place.phone}</Text>
      ) : null}
    </>
  );
  const content = (
    <ScrollView alwaysBounceVertical={false} bounces={false} flexGrow={0} flexShrink={1}>
      <Box height="180px">
        <StaticMap
          {...mapSettings}
          height={150}
          latitude={place.latitude}
          longitude={place.longitude}
          zoom={15}
        />
      </Box>
      <Box p={5} space={4}>
        {hasDetails ? (
          <Pressable onPress={showDetails} space={1}>
            {details}
          </Pressable>
        ) : (
          <Box space={1}>{details}</Box>
        )}
        {place.hours ? (
          <>
            <Divider />
            <Box space={1}>
              <Text fontSize={16}>Today's Hours</Text>
              <Text color="restuarantLocationBottomSheetLocationText">{place.hours}</Text>
            </Box>
          </>
        ) : null}
        <Box mt={2} space={3}>
          <DirectionsButton onPress={showDirections}>Get Directions</DirectionsButton>
          {navigation && (
            <Button
              _text={{ ...upperCase, color: "secondary.300" }}
              borderColor="secondary.300"
              borderWidth={1}
              bg="transparent"
              onPress={changeLocation}
              radiusValue={8}
              variant="borderRadiusValue"
            >
              Change location
            </Button>
          )}
        </Box>
      </Box>
    </ScrollView>
  );
  return (
    <ActionSheetWrapper
      closeIconStyles={{ position: "absolute", right: 4, top: 4 }}
      contentProps={{ px: 0, py: 0 }}
      isOpen={isOpen}
      onClose={onClose}
      renderContent={content}
      showCloseIcon
    />
  );
});
