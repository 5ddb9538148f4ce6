import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Button } from "vornix/ui/elements/button";

interface SignInButtonProps {
  logIn: string;
  logOut: string;
}

/** Signs the guest in or out from a page's header. */
export const SignInButton = observer(function SignInButton({ logIn, logOut }: SignInButtonProps) {
  const { platformUtil, user } = useStore();
  function press() {
    if (user.isLoggedIn) return inBackground(user.logout());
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
