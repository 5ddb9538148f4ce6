import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { IconButton } from "vornix/widgets/small/icon-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { savedAddress } from "./saved-address";

/** The guest's recent restaurants. */
export const MyLocations = observer(function MyLocations() {
  const menuList = useMenuList();
  const { savedResturants: saved } = menuList.orderSettingsModel;
  return (
    <Box flex={1}>
      <HStack alignItems="center" px={2} py={2} space={2}>
        <TrackComp dataLinkInfo="my locations | show my locations">
          <IconButton
            iconName="back-arrow-black"
            iconSize={20}
            label={t("accessibility.button.page_header_back", "Go back")}
            onPress={() => menuList.orderSettingsModel.setShowMyLocations(false)}
          />
        </TrackComp>
        <Text fontSize={18} fontWeight={600} role="heading">
          My Locations
        </Text>
      </HStack>
      <Divider bg="themeSectionSeparator" />
      {saved.length ? (
        <ScrollView flex={1}>
          <Text fontWeight={600} px={5} py={4} role="heading">
            Recent Locations
          </Text>
          {saved.map((restaurant) => (
            <MyLocationItem
              key={restaurant.restaurantId}
              address={savedAddress(restaurant)}
              isOnlineTogoSupported={restaurant.isOnlineTogoSupported}
              name={restaurant.restaurantName}
              onRestaurantSelect={() =>
                inBackground(menuList.selectRestaurant(restaurant.restaurantNumber))
              }
            />
          ))}
        </ScrollView>
      ) : (
        <NoRestaurants />
      )}
    </Box>
  );
});

const NoRestaurants = () => (
  <Center px={8} py={10} space={4}>
    <BrandIcon alt="" height={50} iconName="no-location" width={50} />
    <Text textAlign="center">You don't have any recent locations.</Text>
  </Center>
);

interface MyLocationItemProps {
  name: string;
  address: string;
  onRestaurantSelect: () => void;
  isOnlineTogoSupported?: boolean;
}

export function MyLocationItem(props: MyLocationItemProps) {
  const { name, address, onRestaurantSelect, isOnlineTogoSupported = true } = props;
  const label = isOnlineTogoSupported ? "ORDER ONLINE" : "VIEW MENU";
  return (
    <HStack
      alignItems="center"
      borderBottomWidth={1}
      borderColor="themeSectionSeparator"
      px={5}
      py={3}
      space={3}
    >
      <Box flex={1}>
        <Text fontWeight={500}>{name}</Text>
        <Text fontSize="sm">{address}</Text>
        {!isOnlineTogoSupported && (
          <Text color="primary.100" fontSize="sm">
            {t(
              "text.location_search_restaurant_togo_off",
              "Please call the restaurant to place an order.",
            )}
          </Text>
        )}
      </Box>
      <TrackComp dataLinkInfo={`desktop my location | ${label.toLowerCase()}`}>
        <Button accessibilityLabel={`${label} ${name}`} onPress={onRestaurantSelect} size="sm">
          {label}
        </Button>
      </TrackComp>
    </HStack>
  );
}
