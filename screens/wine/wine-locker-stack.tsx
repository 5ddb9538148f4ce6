import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { knownOrderRestaurant } from "vornix/features/restaurants/restaurant-of-order";
import { LockerDetails } from "vornix/features/wine/browse/view/locker-details";
import { changeRestaurant } from "vornix/features/wine/change-restaurant";
import { WineGiftNotification, WineGiftThankYou } from "vornix/features/wine/gifts/view/gift-lists";
import { WineGiftAccepted } from "vornix/features/wine/gifts/view/wine-gift-accepted";
import { WineGiftDetails } from "vornix/features/wine/gifts/view/wine-gift-details";
import { WineLockerHistory } from "vornix/features/wine/history/view/wine-locker-history";
import { LocationSearchBar } from "vornix/features/wine/list/view/location-search-bar";
import { WineLockerConfirmation } from "vornix/features/wine/locker/view/wine-locker-confirmation";
import { WineLockerOnboarding } from "vornix/features/wine/onboarding/view/wine-locker-onboarding";
import { Box } from "vornix/ui/elements/box";
import { type HeaderPlace, withHeader } from "../../navigation/header-options";
import { openRoute } from "../../navigation/open-route";
import type { RoutesOf } from "../../navigation/routes";
import type { ScreenParams } from "../../navigation/screen-params";
import { WineHeader } from "../frame/headers/wine-header";
import { WineLockerTopTab } from "./wine-locker-top-tab";

const Stack = createNativeStackNavigator<RoutesOf<"WineLockerStack">>();

const withWineHeader = (title: string) =>
  withHeader(({ navigation }) => (
    <WineHeader navigation={navigation} showRightIcon title={title} />
  ));

interface Place<Name extends keyof ScreenParams> {
  route: { params: ScreenParams[Name] };
}

const Details = ({ route: { params } }: Place<"LockerDetails">) => (
  <LockerDetails locker={params.lockerDetails} />
);

const Confirmation = ({ route }: Place<"WineLockerConfirmation">) => (
  <WineLockerConfirmation {...route.params} />
);

const GiftDetails = ({ route }: Place<"WineGiftDetails">) => <WineGiftDetails {...route.params} />;
const GiftAccepted = ({ route }: Place<"WineGiftAccepted">) => (
  <WineGiftAccepted {...route.params} />
);

export const WineLockerStack = observer(function WineLockerStack() {
  const store = useStore();
  useEffect(() => {
    if (knownOrderRestaurant(store)) return;
    changeRestaurant(store, "WINELOCKER", true);
  }, [store]);
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        component={WineLockerTopTab}
        name="WineLockerLanding"
        options={withHeader(LandingHeader)}
      />
      <Stack.Screen component={WineLockerOnboarding} name="WineLockerOnboarding" />
      <Stack.Screen component={Confirmation} name="WineLockerConfirmation" />
      <Stack.Screen
        component={Details}
        name="LockerDetails"
        options={withWineHeader("LOCKER DETAILS")}
      />
      <Stack.Screen
        component={WineLockerHistory}
        name="LockerHistory"
        options={withWineHeader("WINE LOCKER HISTORY")}
      />
      <Stack.Screen
        component={WineGiftNotification}
        name="WineGiftNotification"
        options={withWineHeader("WINE GIFT NOTIFICATION")}
      />
      <Stack.Screen
        component={WineGiftThankYou}
        name="WineGiftThankYou"
        options={withWineHeader("WINE GIFT THANK YOU")}
      />
      <Stack.Screen
        component={GiftDetails}
        name="WineGiftDetails"
        options={withWineHeader("WINE GIFT")}
      />
      <Stack.Screen
        component={GiftAccepted}
        name="WineGiftAccepted"
        options={withWineHeader("WINE GIFT ACCEPTED")}
      />
    </Stack.Navigator>
  );
});

const LandingHeader = observer(function LandingHeader({ navigation }: HeaderPlace) {
  const store = useStore();
  const { isLoggedIn } = store.user;
  return (
    <Box bg="customMobileHeaderBG">
      <WineHeader
        navigation={navigation}
        onPress={() => openRoute(navigation, "More")}
        showRightIcon={isLoggedIn}
        title={isLoggedIn ? "WINE LOCKERS" : "WINE LOCKER"}
      />
      <Box pb={3} px={4}>
        <LocationSearchBar
          locationName={store.menuList?.orderSettingsModel.deliveryOrPickupLocationName}
          onChange={() => changeRestaurant(store, "WINELOCKER", true)}
        />
      </Box>
    </Box>
  );
});
