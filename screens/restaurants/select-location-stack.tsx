import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { Platform } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { IconButton } from "vornix/widgets/small/icon-button";
import { LocationsTopTabsNavigation } from "./locations-top-tabs";
import { RestaurantFinder } from "./restaurant-finder";

const Body = observer(function Body({ hasTabs }: { hasTabs?: boolean }) {
  const { shouldShowLocationSearchByState } = useMenuList().orderSettingsModel;
  if (shouldShowLocationSearchByState) return <LocationsTopTabsNavigation />;
  return <RestaurantFinder hasTabs={hasTabs} />;
});

/** The tab for finding a restaurant. */
export const LocationTab = () => (
  <Box bg="locationsTopTabsContainerColor" flex={1} pt={`${useInsets().top}px`}>
    <Body hasTabs />
  </Box>
);

interface LocationChangeOverlayProps {
  navigation: { goBack(): void };
}

/** The restaurant search above the current screen. */
export function LocationChangeOverlay({ navigation }: LocationChangeOverlayProps) {
  const { menuListModel } = useMenuList();
  const { top } = useInsets();
  useEffect(
    () => () => {
      menuListModel.showRestStatusFlag = false;
    },
    [menuListModel],
  );
  return (
    <Box bg="routerNavigationHeaderColor" flex={1} pt={Platform.OS === "android" ? `${top}px` : 0}>
      <Center minHeight="52px">
        <Text color="role.onHeader" fontSize={20} role="heading" variant="locationTitleHeader">
          Select Location
        </Text>
        <IconButton
          iconColor="role.onHeader"
          iconName="overlay-header-close"
          iconSize={20}
          label="close screen"
          onPress={() => navigation.goBack()}
          position="absolute"
          right={2}
        />
      </Center>
      <Body />
    </Box>
  );
}
