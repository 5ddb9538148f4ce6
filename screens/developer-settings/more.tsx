import type { ParamListBase } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { withHeader } from "../../navigation/header-options";
import { MoreHeader } from "../frame/headers/more-header";
import { MoreMenu } from "../frame/more-menu/more-menu";
import { NetworkLog } from "./network-log";
import { Options } from "./options";

const Stack = createNativeStackNavigator<ParamListBase>();

const withTitle = (title: string) =>
  withHeader(({ navigation }) => <MoreHeader heading={title} navigation={navigation} />);

/** The developer settings. */
export const More = () => (
  <Stack.Navigator>
    <Stack.Screen
      component={Options}
      name="App.Home.More.Options"
      options={withTitle("Dev Settings")}
    />
    <Stack.Screen component={NetworkLog} name="NetworkLogger" options={withTitle("Network Log")} />
    <Stack.Screen component={MoreMenu} name="Profile" options={{ headerShown: false }} />
  </Stack.Navigator>
);
