import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

const Stack = createNativeStackNavigator<ParamListBase>();
const Tabs = createBottomTabNavigator<ParamListBase>();

const Later = ({ route }: { route: { name: string } }) => (
  <Center flex={1}>
    <Text>{route.name}</Text>
  </Center>
);

const BottomTabNavigator = () => (
  <Tabs.Navigator backBehavior="none" screenOptions={{ headerShown: false }}>
    {["Home", "MenuStack", "Location", "More"].map((name) => (
      <Tabs.Screen component={Later} key={name} name={name} />
    ))}
  </Tabs.Navigator>
);

/** The outermost navigator: the tabs, and every screen that stands over them. */
export const AppNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen component={BottomTabNavigator} name="AppStack" />
  </Stack.Navigator>
);
