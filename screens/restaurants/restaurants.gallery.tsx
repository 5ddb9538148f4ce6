import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { RestaurantsStage } from "vornix/features/restaurants/search/testing/restaurants-stage";
import { PreferredLocation } from "./preferred-location";
import { LocationChangeOverlay } from "./select-location-stack";

const Stack = createNativeStackNavigator();
const home = { latitude: 28.52, longitude: -81.4 };

interface ScreenProps {
  // biome-ignore lint/suspicious/noExplicitAny: each screen declares its own route parameters
  component: ComponentType<any>;
  params?: object;
  isForWaitlist?: boolean;
}

/** Shows a screen in a stack, as in the app. */
const Screen = ({ component, params, isForWaitlist = false }: ScreenProps) => (
  <GestureHandlerRootView>
    <RestaurantsStage
      configs={{ mapBoxStaticAPI: `${location.origin}/map/streets/static/` }}
      isScreen
      prepare={({ menuList, user }) => {
        user.currentUserLocation = { coords: home };
        if (menuList) menuList.menuListModel.showRestStatusFlag = isForWaitlist;
      }}
    >
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen component={component} initialParams={params} name="LocationChangeOverlay" />
        </Stack.Navigator>
      </NavigationContainer>
    </RestaurantsStage>
  </GestureHandlerRootView>
);

export const ForOrder = () => (
  <Screen component={PreferredLocation} params={{ fromHeader: true }} />
);

export const PreferredRestaurant = () => (
  <Screen
    component={PreferredLocation}
    params={{
      isPreferredLocationScreen: true,
      locationScreenHeaderTitle: "Select Preferred Location",
    }}
  />
);

export const ForWaitlist = () => <Screen component={LocationChangeOverlay} isForWaitlist />;
