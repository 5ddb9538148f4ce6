import { NavigationContainer } from "@react-navigation/native";
import { FrameStage } from "../screens/frame/testing/frame-stage";
import { AppNavigator } from "./app-navigator";

const App = ({ isSignedIn }: { isSignedIn?: boolean }) => (
  <FrameStage isSignedIn={isSignedIn}>
    <NavigationContainer>
      <AppNavigator />
    </NavigationContainer>
  </FrameStage>
);

export const Tabs = () => <App />;
export const SignedIn = () => <App isSignedIn />;
