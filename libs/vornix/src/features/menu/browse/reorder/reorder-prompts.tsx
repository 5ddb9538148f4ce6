import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TryAgain } from "vornix/widgets/small/try-again";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useMenuLink } from "../use-menu-link";

const Prompt = ({ children }: { children: ReactNode }) => (
  <Box alignItems="center" flex={1} justifyContent="center" px={8} py={10} space={5}>
    {children}
  </Box>
);

/** For guests who have not ordered yet: the way to the menu. */
export const EmptyScreen = observer(function EmptyScreen() {
  const menuList = useMenuList();
  const menuLink = useMenuLink("order takeout cta");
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
      <BrandIcon alt="refresh" height={50} iconName="reorder-refresh-primary" width={50} />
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

/** Without an account only the phone knows what the guest has ordered, and it knows of nothing. */
export function UnauthenticatedView() {
  const { user } = useStore();
  const logIn = useLogIn();
  const isNarrow = useIsNarrow();
  const isWideSite = !useIsPhoneApp() && !isNarrow;
  const signIn = (
    <TrackComp dataLinkInfo="reorder unauth | create account">
      <Button onPress={() => void logIn()} variant="exploreCreateAccountBtn" width="220px">
        {"LOG IN"}
      </Button>
    </TrackComp>
  );
  const createAccount = (
    <Button onPress={() => void user.doLogin(true)} variant="exploreMenuButton" width="220px">
      {"CREATE ACCOUNT"}
    </Button>
  );
  return (
    <Prompt>
      <BrandIcon alt="" height={50} iconName="reorder-refresh-primary" width={50} />
      <Text textAlign="center" variant="reorderNonLoggedInText">
        {"Quickly reorder items from your previous orders!"}
      </Text>
      <Text color="themeGrey" textAlign="center">
        {t(
          "text.reorder_login_or_create_account",
          "Login or create an account to start saving your orders for quick reorder.",
        )}
      </Text>
      {isWideSite ? (
        <HStack space={4}>
          {createAccount}
          {signIn}
        </HStack>
      ) : (
        <Box space={3}>
          {signIn}
          {createAccount}
        </Box>
      )}
    </Prompt>
  );
}
