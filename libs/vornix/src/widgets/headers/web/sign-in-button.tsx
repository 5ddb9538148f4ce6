import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";

interface SignInButtonProps {
  logIn: string;
  logOut: string;
  /** Replaces the default way to log out. */
  onLogOut?: () => Promise<unknown>;
  /** Replaces the default outlined style. */
  look?: PressableProps;
}

const outlined = {
  _pressed: { bg: "themeSectionSeparator" },
  _text: { color: "pageHeaderText", fontSize: { base: "2xs", sm: "md" }, fontWeight: 300 },
  bg: "transparent",
  borderColor: "pageHeaderText",
  borderRadius: 6,
  borderWidth: 1,
  variant: "outline",
} satisfies PressableProps;

/** A button in a page's header that logs the guest in or out. */
export const SignInButton = observer(function SignInButton(props: SignInButtonProps) {
  const { platformUtil, user } = useStore();
  const { logIn, logOut, look = outlined, onLogOut = () => user.logout() } = props;
  function press() {
    if (user.isLoggedIn) return inBackground(onLogOut());
    inBackground(user.doLogin());
    platformUtil.dispatchEvent("AnalyticsEvent", "DisplayModal", {
      modalIntent: "open login modal",
      modalContent: "Guest credentials",
      modalName: "Login-Modal",
    });
  }
  return (
    <Button {...look} onPress={press}>
      {user.isLoggedIn ? logOut : logIn}
    </Button>
  );
});
