import type { ReactNode } from "react";
import type { Root } from "vornix/core/root";
import { Stage } from "../../../../../../gallery/stage";
import { CheckYourMail } from "./check-your-mail";
import { CreateAccount } from "./create-account";
import { CreateAccountForAppleSignin } from "./create-account-for-apple-signin";
import { ForgotPassword } from "./forgot-password";
import { Login } from "./log-in";
import { SocialLink } from "./social-link";
import type { SocialSignIn } from "./social-login";

/* The app's login screens. Guests normally sign in on the identity provider's page instead. */

const nothing = () => {};
const social: SocialSignIn = {
  networks: ["google", "apple", "facebook"],
  signInAt: async () => null,
};

const Page = ({ children, prepare }: { children: ReactNode; prepare?: (root: Root) => void }) => (
  <Stage isScreen prepare={prepare}>
    {children}
  </Stage>
);

export const LogIn = () => (
  <Page>
    <Login onBiometricAuth={nothing} onForgotPassword={nothing} replace={nothing} social={social} />
  </Page>
);

export const Link = () => (
  <Page
    prepare={({ user }) => {
      user.loginModal.email = "leo@example.com";
    }}
  >
    <SocialLink onForgotPassword={nothing} socialAccountType="Google" />
  </Page>
);

export const Forgotten = () => (
  <Page>
    <ForgotPassword onSent={nothing} />
  </Page>
);

export const Mail = () => (
  <Page>
    <CheckYourMail />
  </Page>
);

const fillIn = ({ user }: Root) => {
  const { signUpModel: form } = user;
  form.firstName = "Mia";
  form.email = "mia@example.com";
  form.restaurantDetails = {
    restaurantName: "Orlando Lake Avenue",
    restaurantAddressLineOne: "120 Lake Avenue",
    restaurantCity: "Orlando",
    restaurantState: "FL",
    restaurantZipCode: "328011234",
    restaurantCountry: "US",
    restaurantId: "r1001",
    restaurantNum: "1001",
  };
};

export const SignUp = () => (
  <Page prepare={fillIn}>
    <CreateAccount replace={nothing} social={social} />
  </Page>
);

export const AppleSignUp = () => (
  <Page prepare={fillIn}>
    <CreateAccountForAppleSignin />
  </Page>
);
