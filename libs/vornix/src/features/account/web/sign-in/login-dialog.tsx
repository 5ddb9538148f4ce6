import { LoginPopup } from "vornix/widgets/dialogs/login-popup";
import { LoginForm } from "./login-form";

/** The login dialog of the group's own pages. */
export const LoginDialog = () => (
  <LoginPopup>
    <LoginForm />
  </LoginPopup>
);
