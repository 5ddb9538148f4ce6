import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { whenIdle } from "vornix/foundation/timing";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { AuthPage } from "./auth-page";
import { LoginPopupForm } from "./login-popup-form";
import type { SignInNavigation } from "./sign-in-navigation";
import { AuthOrDivider, SocialLogin, type SocialSignIn } from "./social-login";

interface LoginProps extends SignInNavigation {
  social: SocialSignIn;
  onForgotPassword: () => void;
  /** Called to show the phone's biometric prompt and sign in with the saved credentials. */
  onBiometricAuth: () => void;
}

export const Login = observer(function Login(props: LoginProps) {
  const { social, replace, onForgotPassword } = props;
  const lock = useSubmitLock();
  useBiometricAuth(props.onBiometricAuth);
  return (
    <AuthPage title={t("text.login.login_screen_header_text", "Log In")}>
      <SocialLogin lock={lock} replace={replace} social={social} />
      <AuthOrDivider />
      <LoginPopupForm
        createAccountNavigation={() => replace("CreateAccount")}
        lock={lock}
        onForgotPassword={onForgotPassword}
      />
    </AuthPage>
  );
});

/**
 * Opens the phone's biometric prompt when `promptBiometricAuth` is set. Waits until the app is idle,
 * so that the prompt doesn't interrupt the screen's opening animation.
 */
function useBiometricAuth(open: () => void) {
  const { platformUtil, user } = useStore();
  const { promptBiometricAuth } = user.loginModal;
  const latest = useLatest({ isLoggedIn: user.isLoggedIn, open });
  useEffect(() => {
    if (!promptBiometricAuth) return;
    return whenIdle(() => {
      const canReEnter = platformUtil.deviceAuth?.isEnrolled && user.savedCreds;
      if (canReEnter && !latest.current.isLoggedIn) latest.current.open();
    });
  }, [latest, platformUtil, promptBiometricAuth, user]);
}
