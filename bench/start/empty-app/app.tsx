import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { AppRegistry, Text } from "react-native";

/** This minimal app has tabs inside a stack, like the real one. */
const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

const Home = () => <Text testID="first-tab">Home</Text>;
const Other = () => null;

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen component={Home} name="Home" />
    <Tab.Screen component={Other} name="Menu" />
    <Tab.Screen component={Other} name="Location" />
    <Tab.Screen component={Other} name="More" />
  </Tab.Navigator>
);

const App = () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen component={Tabs} name="AppStack" />
    </Stack.Navigator>
  </NavigationContainer>
);

AppRegistry.registerComponent("Empty", () => App);
AppRegistry.runApplication("Empty", { rootTag: document.getElementById("root") });
