import { LoginPopup } from "vornix/widgets/dialogs/login-popup";
import { LoginForm } from "./login-form";

/** Lets guests of the group's own pages sign in, over any of them. */
export const LoginDialog = () => (
  <LoginPopup>
    <LoginForm />
  </LoginPopup>
);
