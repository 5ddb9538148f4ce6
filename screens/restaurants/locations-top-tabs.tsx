import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs";
import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { MyLocations } from "vornix/features/restaurants/search/my-locations/my-locations";
import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { topTabFrame, useTopTabLook } from "../frame/top-tab-look";
import { RestaurantFinder } from "./restaurant-finder";

const Tabs = createMaterialTopTabNavigator<ParamListBase>();

const TabLabel = ({ focused, children }: { focused: boolean; children: string }) => (
  <Text
    color={focused ? "locationTopTabColor" : "locationTabNavigationNotFocusedTabText"}
    fontSize={14}
    fontWeight={500}
    textTransform="uppercase"
  >
    {children}
  </Text>
);

interface TabProps {
  navigation: NavigationProp<ParamListBase>;
}

export const NearByLocations = () => <RestaurantFinder />;
export const MyLocationsTab = ({ navigation }: TabProps) => (
  <MyLocations openNearby={() => navigation.navigate("nearByLocations")} />
);

/** The tabs for finding restaurants, and for the guest's favourite and recent ones. */
export const LocationsTopTabsNavigation = observer(function LocationsTopTabsNavigation() {
  const { menuListModel, orderSettingsModel: settings } = useMenuList();
  const { isImageDisplayed, mobileAppLocationListShowsInternationalLocations } = menuListModel;
  const look = useTopTabLook("locationsTopTabsContainerColor", "locationTopTabColor");
  useEffect(() => {
    if (!mobileAppLocationListShowsInternationalLocations) return;
    // The waitlist can open these tabs above the app's own.
    const before = settings.appShouldShowInternationalLocations;
    settings.appShouldShowInternationalLocations = true;
    return () => {
      settings.appShouldShowInternationalLocations = before;
    };
  }, [settings, mobileAppLocationListShowsInternationalLocations]);

  return (
    <Tabs.Navigator
      screenOptions={{ ...look, lazy: true, tabBarLabel: TabLabel }}
      style={topTabFrame}
    >
      <Tabs.Screen
        component={NearByLocations}
        name="nearByLocations"
        options={{
          title: t(
            "text.locationsearch.find_locations_tab.title",
            isImageDisplayed ? "NEARBY LOCATIONS" : "FIND LOCATIONS",
          ),
        }}
      />
      <Tabs.Screen
        component={MyLocationsTab}
        name="myLocations"
        options={{
          title: t("text.locationsearch.my_locations_tab.title", "MY LOCATIONS"),
        }}
      />
    </Tabs.Navigator>
  );
});
