import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { BrowseLockers } from "vornix/features/wine/browse/view/browse-lockers";
import { useRestaurantWines } from "vornix/features/wine/list/view/use-restaurant-wines";
import { WineLockerLanding } from "vornix/features/wine/locker/view/wine-locker-landing";
import { Text } from "vornix/ui/elements/text";
import { topTabFrame, useTopTabLook } from "../frame/top-tab-look";

const Tabs = createMaterialTopTabNavigator<ParamListBase>();

const label = (text: string) => ({
  title: text,
  tabBarLabel: ({ focused }: { focused: boolean }) => (
    <Text
      color={focused ? "role.heading" : "role.muted"}
      fontSize={14}
      fontWeight={focused ? 500 : 400}
    >
      {text}
    </Text>
  ),
});

/**
 * The tabs for the guest's own locker, and for browsing the restaurant's lockers. Loads the wine
 * list, because the page of a gift shows details from it.
 */
export const WineLockerTopTab = observer(function WineLockerTopTab() {
  useRestaurantWines();
  const look = useTopTabLook("wineLockerTopTabBg", "wineLockerTabActiveBorderColor");
  return (
    <Tabs.Navigator
      backBehavior="none"
      initialRouteName="MyLocker"
      screenOptions={look}
      style={topTabFrame}
    >
      <Tabs.Screen
        component={WineLockerLanding}
        name="MyLocker"
        options={{ lazy: true, ...label("MY LOCKER") }}
      />
      <Tabs.Screen
        component={BrowseLockers}
        name="BrowseLockers"
        options={label("BROWSE LOCKERS")}
      />
    </Tabs.Navigator>
  );
});
