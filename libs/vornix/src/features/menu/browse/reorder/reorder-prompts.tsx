import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TryAgain } from "vornix/widgets/small/try-again";
import { useMenuLink } from "../use-menu-link";
import { Prompt, SignInPrompt } from "./sign-in-prompt";

/** Replaces the list of past orders with a spinner, an error, or a link to the menu. */
export const EmptyScreen = observer(function EmptyScreen() {
  const menuList = useMenuList();
  const menuLink = useMenuLink("order takeout cta");
  const isPhoneApp = useIsPhoneApp();
  if (menuList.isOrderHistoryLoading) {
    return (
      <Prompt>
        <Spinner color="primary.100" size="lg" />
      </Prompt>
    );
  }
  if (menuList.areOrdersUnknown) {
    return (
      <TryAgain
        onTryAgain={() => void menuList._processUserProfile(true)}
        text="Nothing is lost. Please try again."
        title="We can't show your orders"
      />
    );
  }
  return (
    <Prompt>
      {isPhoneApp ? (
        <BrandIcon alt="refresh" height={50} iconName="reorder-refresh-primary" width={50} />
      ) : (
        <BrandIcon alt="" fill="refreshIconColor" height={48} iconName="refresh-icon" width={48} />
      )}
      <Text textAlign="center" variant="empty_screen_description">
        {t("order_history_no_previous_order_text", "You don’t have any previous orders.")}
      </Text>
      <Button {...menuLink} variant="orderHistory_emptyScreenCTA_button" width="200px">
        <Text color="white" variant="empty_screen_order_togo_btn_text">
          {t("label.restdetails.actionbuttons.orderfromhere", "ORDER TO GO")}
        </Text>
      </Button>
    </Prompt>
  );
});

/** Asks signed-out guests to sign in, to see their past orders. */
export function UnauthenticatedView() {
  const { user } = useStore();
  const logIn = useLogIn();
  return <SignInPrompt createAccount={() => void user.doLogin(true)} logIn={() => void logIn()} />;
}
