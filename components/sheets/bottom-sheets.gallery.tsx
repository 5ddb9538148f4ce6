import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { runInAction } from "mobx";
import { useEffect, useRef } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Root } from "vornix/core/root";
import { Text } from "vornix/ui/elements/text";
import { brand, Stage } from "../../gallery/stage";
import { BottomSheetWrapper } from "./bottom-sheet-wrapper";
import { EnterCVVBottomSheet } from "./enter-cvv-bottom-sheet";
import { RestaurantLocationBottomSheet } from "./restaurant-location-bottom-sheet";

const prepare = (store: Root) =>
  runInAction(() => {
    const mapBoxStaticAPI = `${location.origin}/${brand}/map/`;
    const attributes = { configs: { mapBoxStaticAPI, mapBoxAccessToken: "sandbox" } };
    store.common._appAttributes = attributes as unknown as AppAttributes;
  });

const Screen = ({ children }: { children: React.ReactNode }) => (
  <GestureHandlerRootView>
    <Stage isScreen prepare={prepare}>
      {children}
    </Stage>
  </GestureHandlerRootView>
);

export const InPlace = () => (
  <Screen>
    <Text m={4}>A map stands here</Text>
    <BottomSheetWrapper
      renderContent={<Text m={4}>Restaurants</Text>}
      searchTabs={<Text m={4}>Nearby | Favorites | Recent</Text>}
      snapPoints={[160, "60%"]}
    />
  </Screen>
);

function Opened() {
  const [present, close] = [useRef<() => void>(null), useRef<() => void>(null)];
  useEffect(() => present.current?.(), [present]);
  return <RestaurantLocationBottomSheet closeModalRef={close} presentModalRef={present} />;
}

export const Restaurant = () => (
  <Screen>
    <Opened />
  </Screen>
);

const Stack = createNativeStackNavigator();

export const SecurityCode = () => (
  <Screen>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen component={EnterCVVBottomSheet} name="EnterCVV" />
      </Stack.Navigator>
    </NavigationContainer>
  </Screen>
);
