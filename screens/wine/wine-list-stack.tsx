import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { WineFilter } from "vornix/features/wine/filter/view/wine-filter";
import { WineListPage } from "vornix/features/wine/list/view/wine-list-page";
import { withHeader } from "../../navigation/header-options";
import { readParam } from "../../navigation/route-params";
import type { RoutesOf } from "../../navigation/routes";
import type { Route } from "../../navigation/screen-params";
import { WineHeader } from "../frame/headers/wine-header";
import { RestaurantFinder } from "../restaurants/restaurant-finder";
import { WineDetailsScreen } from "./wine-details";

const Stack = createNativeStackNavigator<RoutesOf<"WineListStack">>();

const SelectLocation = () => <RestaurantFinder fromWine="WINELIST" />;

const WineListLocation = ({ route }: { route: Route<"WineListLocation"> }) => (
  <WineListPage showBottomCTA={readParam(route.params, "showBottomCTA", 0)} />
);

/** Gives each wine its own page, so that one wine can open another. */
function idOfWine({ params }: Route<"WineDetails">) {
  const wine = readParam(params, "wine", 0);
  return String(wine?.lockerWineID ?? wine?.wineID);
}

/** The screens for a restaurant's wine list and its wines. */
export const WineListStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      component={SelectLocation}
      name="WineListSelectLocation"
      options={withHeader(({ navigation }) => (
        <WineHeader navigation={navigation} showRightIcon title="SELECT A LOCATION" />
      ))}
    />
    <Stack.Screen
      component={WineListLocation}
      name="WineListLocation"
      options={withHeader(({ navigation }) => (
        <WineHeader navigation={navigation} showRightIcon title="WINE LIST" />
      ))}
    />
    <Stack.Screen component={WineFilter} name="WineFilter" />
    <Stack.Screen component={WineDetailsScreen} getId={idOfWine} name="WineDetails" />
  </Stack.Navigator>
);
