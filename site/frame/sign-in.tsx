import { useStore } from "vornix/core/use-store";
import { LoginPopupForm } from "vornix/features/account/sign-in/login-popup-form";
import { LoginPopup } from "vornix/widgets/dialogs/login-popup";
import { useScreenLock } from "vornix/widgets/hooks/use-screen-lock";

/** Signs in over any page. */
export function SignIn() {
  const { user } = useStore();
  const lock = useScreenLock();
  return (
    <LoginPopup>
      <LoginPopupForm lock={lock} onForgotPassword={() => void user.doLogin()} />
    </LoginPopup>
  );
}
