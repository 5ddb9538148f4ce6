import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { AuthHeader } from "../screens/frame/headers/auth-header";
import { withHeader } from "./header-options";
import type { RoutesOf } from "./routes";
import { screens } from "./screens";

const Stack = createNativeStackNavigator<RoutesOf<"AuthStack">>();

const withoutBack = withHeader(({ navigation }) => <AuthHeader navigation={navigation} />);
const withBack = (title?: string) =>
  withHeader(({ navigation }) => (
    <AuthHeader navigation={navigation} onBack={() => navigation.goBack()} title={title} />
  ));
const withBackToLogin = withHeader(({ navigation }) => (
  <AuthHeader navigation={navigation} onBack={() => navigation.replace("Login")} />
));

/**
 * Guests normally sign in on the identity provider's page instead. Links to reset a password still
 * open one of these screens.
 */
export const AuthStack = () => (
  <Stack.Navigator screenOptions={{ gestureEnabled: false, ...withBack() }}>
    <Stack.Screen component={screens.Login} name="Login" options={withoutBack} />
    <Stack.Screen component={screens.SocialLink} name="SocialLink" options={withBackToLogin} />
    <Stack.Screen component={screens.ForgotPassword} name="ForgotPassword" />
    <Stack.Screen component={screens.CreateAccount} name="CreateAccount" options={withoutBack} />
    <Stack.Screen
      component={screens.CreateAccountForAppleSignin}
      name="CreateAccountForAppleSignin"
    />
    <Stack.Screen component={screens.CheckYourMail} name="CheckYourMail" />
    <Stack.Screen component={screens.ResetPassword} name="ResetPassword" />
    <Stack.Screen
      component={screens.ConfirmPassword}
      name="ConfirmPassword"
      options={withBack("Change Password")}
    />
    <Stack.Screen
      component={screens["Auth.BiometricAuth"]}
      name="Auth.BiometricAuth"
      options={{ headerShown: false, presentation: "transparentModal" }}
    />
  </Stack.Navigator>
);
