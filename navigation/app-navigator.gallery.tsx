import { NavigationContainer } from "@react-navigation/native";
import { Stage } from "../gallery/stage";
import { AppNavigator } from "./app-navigator";

export const Tabs = () => (
  <Stage isScreen>
    <NavigationContainer>
      <AppNavigator />
    </NavigationContainer>
  </Stage>
);
