import { CheckYourMail } from "vornix/features/account/sign-in/check-your-mail";
import { ConfirmPassword } from "vornix/features/account/sign-in/confirm-password";
import { CreateAccount } from "vornix/features/account/sign-in/create-account";
import { CreateAccountForAppleSignin } from "vornix/features/account/sign-in/create-account-for-apple-signin";
import { ForgotPassword } from "vornix/features/account/sign-in/forgot-password";
import { Login } from "vornix/features/account/sign-in/log-in";
import { ResetPassword } from "vornix/features/account/sign-in/reset-password";
import type { SignInNavigation } from "vornix/features/account/sign-in/sign-in-navigation";
import { SocialLink } from "vornix/features/account/sign-in/social-link";
import type { SocialSignIn } from "vornix/features/account/sign-in/social-login";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";
import { device } from "../../platform/current-phone";
import { signInSocially } from "../../platform/identity/social-sign-in";

/*
 * Guests normally sign in on the identity provider's page instead. Links to reset a password still
 * open one of these screens.
 */

interface Place {
  navigation: Navigator & SignInNavigation;
}

const social: SocialSignIn = {
  networks: device.system.os === "ios" ? ["google", "apple", "facebook"] : ["google", "facebook"],
  signInAt: (network) => signInSocially(network, device),
};

export const LoginScreen = ({ navigation }: Place) => (
  <Login
    onBiometricAuth={() => openRoute(navigation, "Auth.BiometricAuth")}
    onForgotPassword={() => openRoute(navigation, "ForgotPassword")}
    replace={navigation.replace}
    social={social}
  />
);

export const SocialLinkScreen = ({ navigation, route }: Place & { route: Route<"SocialLink"> }) => (
  <SocialLink
    onForgotPassword={() => openRoute(navigation, "ForgotPassword")}
    socialAccountType={readParam(route.params, "socialAccountType", 0) ?? ""}
  />
);

export const CreateAccountScreen = ({ navigation }: Place) => (
  <CreateAccount replace={navigation.replace} social={social} />
);

export const CreateAccountForAppleSigninScreen = CreateAccountForAppleSignin;

export const ForgotPasswordScreen = ({ navigation }: Place) => (
  <ForgotPassword onSent={() => openRoute(navigation, "CheckYourMail")} />
);

export const CheckYourMailScreen = CheckYourMail;

export function ResetPasswordScreen({ route }: { route: Route<"ResetPassword"> }) {
  const token = readParam(route.params, "fptoken", 1) ?? "";
  const uid = readParam(route.params, "uid", 0) ?? "";
  return <ResetPassword fptoken={token} key={token} uid={uid} />;
}

export const ConfirmPasswordScreen = ConfirmPassword;
