import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { getEnvProps } from "vornix/foundation/environment";
import { MoreHeader } from "../screens/frame/headers/more-header";
import { PastOrdersHeader } from "../screens/frame/headers/past-orders-header";
import { withHeader } from "./header-options";
import { MyAccountScreen } from "./my-account-screen";
import type { RoutesOf } from "./routes";
import { screens } from "./screens";

const Stack = createNativeStackNavigator<RoutesOf<"More">>();

const withMoreHeader = (heading: string, showRightIcon = true) =>
  withHeader(({ navigation }) => (
    <MoreHeader heading={heading} navigation={navigation} showRightIcon={showRightIcon} />
  ));

/** The More menu, and screens of the guest's account. */
export const MoreStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen component={screens.Profile} name="Profile" options={{ gestureEnabled: false }} />
    {getEnvProps().APP_KV_SERVICES_ENV === "development" && (
      <Stack.Screen component={screens.DefaultMores} name="DefaultMores" />
    )}
    <Stack.Screen
      component={MyAccountScreen}
      name="MyAccount"
      options={withHeader((place) => <MoreHeader heading="My Account" showRightIcon {...place} />)}
    />
    <Stack.Screen
      component={screens.Settings}
      name="Settings"
      options={withMoreHeader("Settings", false)}
    />
    <Stack.Screen
      component={screens.EditProfileInfo}
      name="EditProfileInfo"
      options={withMoreHeader("Edit Profile Information")}
    />
    <Stack.Screen
      component={screens.PaymentOptions}
      name="PaymentOptions"
      options={withMoreHeader("Payment Options")}
    />
    <Stack.Screen
      component={screens.OrderHistory}
      name="OrderHistory"
      options={withHeader(({ navigation }) => <PastOrdersHeader navigation={navigation} />)}
    />
    <Stack.Screen
      component={screens.DeleteAccount}
      name="DeleteAccount"
      options={withMoreHeader("Delete Account", false)}
    />
  </Stack.Navigator>
);
