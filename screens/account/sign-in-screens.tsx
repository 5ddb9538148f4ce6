import { CheckYourMail } from "vornix/features/account/sign-in/check-your-mail";
import { ForgotPassword } from "vornix/features/account/sign-in/forgot-password";
import { ResetPassword } from "vornix/features/account/sign-in/reset-password";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";

/* The app's own sign-in. Guests sign in on the group's hosted page; only links lead here. */

interface Place {
  navigation: Navigator;
  route: { params?: object };
}

export const ForgotPasswordScreen = ({ navigation }: Place) => (
  <ForgotPassword onSent={() => openRoute(navigation, "CheckYourMail")} />
);

export const CheckYourMailScreen = CheckYourMail;

export const ResetPasswordScreen = ({ route: { params } }: Place) => (
  <ResetPassword
    fptoken={String(readParam(params, "fptoken", 1) ?? "")}
    uid={String(readParam(params, "uid", 0) ?? "")}
  />
);
