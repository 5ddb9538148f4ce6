import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "../../hooks/use-is-narrow";
import { useLogIn } from "../../hooks/use-log-in";
import { BrandIcon } from "../../small/brand-icon";
import { LinkComp } from "../../tracking/link-comp";
import { BackControl } from "./back-control";
import { BrandHeaderLogo } from "./brand-header-logo";
import { HomeLink } from "./home-link";
import { PageBar } from "./page-bar";

interface JoinWaitlistHeaderProps {
  isPrivateDiningPage?: boolean;
}

export const JoinWaitlistHeader = observer(function JoinWaitlistHeader({
  isPrivateDiningPage = false,
}: JoinWaitlistHeaderProps) {
  const { platformUtil, styleCode } = useStore();
  const back = () => {
    // On the first private dining page, the arrow leaves private dining.
    const isFirst = isPrivateDiningPage && platformUtil.getLocationPathName().endsWith("/home");
    if (isPrivateDiningPage && !isFirst) {
      platformUtil.navigateToRoute(t("link.private_dining.go_to_home_url", "/private-dining/home"));
    } else if (isFirst) platformUtil.navigateToRoute("/home");
    else platformUtil.goBack();
  };
  return (
    <PageBar
      left={<BackControl onPress={back} />}
      right={<Guest isPrivateDiningPage={isPrivateDiningPage} />}
      variant={isPrivateDiningPage ? "pd_Header_Container" : "joinWaitlist_Header_Container"}
    >
      <HomeLink>
        <BrandHeaderLogo
          alt={styleCode?.toUpperCase()}
          height={{ base: "50px", lg: "57px" }}
          fill="pageHeaderLogo"
          iconName="brand-logo"
          width={{ base: "167px", lg: "190px" }}
        />
      </HomeLink>
    </PageBar>
  );
});

const Guest = observer(function Guest({ isPrivateDiningPage }: JoinWaitlistHeaderProps) {
  const { user } = useStore();
  const isNarrow = useIsNarrow();
  const logIn = useLogIn();
  if (!user.isLoggedIn) {
    return (
      <Button
        _text={{ color: "pageHeaderText" }}
        onPress={() => inBackground(logIn())}
        variant={isPrivateDiningPage ? "pd_Header_LoginButton" : "joinWaitlist_Header_LoginButton"}
      >
        {t("label.joinwaitlist.header.signin.btn", "Log In")}
      </Button>
    );
  }
  if (isNarrow) {
    const name = user.userProfile?.firstName ?? "";
    return (
      <AccountLink>
        <VStack alignItems="center" justifyContent="center" minHeight="44px" minWidth="44px">
          <BrandIcon
            alt="user-account"
            fill="pageHeaderText"
            height={24}
            iconName="jw-header-account"
            width={24}
          />
          <Text color="pageHeaderText" noOfLines={1} variant="joinWaitlist_Header_MyAcc_Mobile">
            {isPrivateDiningPage ? `Hi ${name}` : t("text.joinwaitlist.header.account", "Account")}
          </Text>
        </VStack>
      </AccountLink>
    );
  }
  return (
    <VStack alignItems="flex-end">
      <AccountLink>
        <Text color="pageHeaderText" variant="joinWaitlist_Header_MyAcc">
          {t("text.joinwaitlist.header.account", "My Account")}
        </Text>
      </AccountLink>
      <Pressable accessibilityRole="button" onPress={() => inBackground(user.logout())}>
        <Text color="pageHeaderText" variant="joinWaitlist_Header_Logout">
          {t("text.joinwaitlist.header.logout", "Log Out")}
        </Text>
      </Pressable>
    </VStack>
  );
});

const AccountLink = ({ children }: { children: ReactNode }) => (
  <LinkComp
    className="trackContent"
    dataLinkInfo="join waitlist | my account"
    href="/customer-service/account-profile"
  >
    {children}
  </LinkComp>
);
