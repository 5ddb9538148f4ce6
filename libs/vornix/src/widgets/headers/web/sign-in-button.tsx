import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Button } from "vornix/ui/elements/button";

interface SignInButtonProps {
  logIn: string;
  logOut: string;
  /** Signs out in another way than the common one. */
  onLogOut?: () => Promise<unknown>;
}

/** Signs the guest in or out from a page's header. */
export const SignInButton = observer(function SignInButton(props: SignInButtonProps) {
  const { platformUtil, user } = useStore();
  const { logIn, logOut, onLogOut = () => user.logout() } = props;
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
    <Button
      _pressed={{ bg: "themeSectionSeparator" }}
      _text={{ color: "pageHeaderText", fontSize: { base: "2xs", sm: "md" }, fontWeight: 300 }}
      bg="transparent"
      borderColor="pageHeaderText"
      borderRadius={6}
      borderWidth={1}
      onPress={press}
      variant="outline"
    >
      {user.isLoggedIn ? logOut : logIn}
    </Button>
  );
});
