/*
 * Gallery scenes of the login popup, which takes no `isOpen` prop and is opened through the store
 * before it is drawn.
 */
import { runInAction } from "mobx";
import { Button } from "vornix/ui/elements/button";
import { Input } from "vornix/ui/form/input";
import { Stage } from "../../../../../gallery/stage";
import { LoginPopup } from "./login-popup";

/**
 * `allowDismiss` is set to the opposite of `isLoginEnforced`, so the enforced scene has the help
 * icon in place of the close icon.
 */
const Popup = ({ isLoginEnforced }: { isLoginEnforced: boolean }) => (
  <Stage
    isScreen
    prepare={({ user }) =>
      runInAction(() =>
        Object.assign(user.loginModal, {
          showLoginModal: true,
          allowDismiss: !isLoginEnforced,
          isLoginEnforced,
        }),
      )
    }
  >
    <LoginPopup>
      <Input mb={4} placeholder="E-mail" />
      <Button>LOG IN</Button>
    </LoginPopup>
  </Stage>
);

export const Offered = () => <Popup isLoginEnforced={false} />;
export const Enforced = () => <Popup isLoginEnforced />;
