import type { ParamListBase } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import type { ShownWine } from "vornix/features/wine/details/view/shown-wine";
import { WineFilter } from "vornix/features/wine/filter/view/wine-filter";
import type { BottomCTA } from "vornix/features/wine/list/view/wine-list-item";
import { WineListPage } from "vornix/features/wine/list/view/wine-list-page";
import { withHeader } from "../../navigation/header-options";
import { readParam } from "../../navigation/route-params";
import { WineHeader } from "../frame/headers/wine-header";
import { RestaurantFinder } from "../restaurants/restaurant-finder";
import { WineDetailsScreen } from "./wine-details";

const Stack = createNativeStackNavigator<ParamListBase>();

const SelectLocation = () => <RestaurantFinder fromWine="WINELIST" />;

const WineListLocation = ({ route }: { route: { params?: object } }) => (
  <WineListPage showBottomCTA={readParam(route.params, "showBottomCTA", 0) as BottomCTA} />
);

/** Gives each wine its own page, so that one wine can open another. */
function idOfWine({ params }: { params?: object }) {
  const wine = readParam(params, "wine", 0) as ShownWine | undefined;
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
