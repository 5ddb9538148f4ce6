import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { UserLoginPopUp } from "vornix/widgets/dialogs/user-login-popup";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { type Navigator, openRoute } from "../../../navigation/open-route";
import { readParam } from "../../../navigation/route-params";
import type { Route } from "../../../navigation/screen-params";
import { GuestBlock } from "./guest-block";
import { divider, menuRows } from "./menu-rows";
import { MoreLoginSection } from "./more-login-section";
import { MenuDivider, MoreMenuItem } from "./more-menu-item";
import { useLinkAction } from "./use-link-action";

interface MoreMenuProps {
  navigation: Navigator;
  route: Route<"Profile">;
}

const mobilePayForMembers = "MobilePay is only available to the logged-in user.";

/** The More menu, which opens the account, further features, and pages of the web site. */
export const MoreMenu = observer(function MoreMenu({ navigation, route }: MoreMenuProps) {
  const store = useStore();
  const { user, common } = store;
  const { bottom } = useInsets();
  const [isAskingToLogIn, setIsAskingToLogIn] = useState(false);
  const isFromWineScreen = Boolean(readParam(route.params, "fromWineScreen"));
  useLinkAction(route.params);

  const openMobilePay = () => {
    if (common.mobilePayLoginEnforced && !user.isLoggedIn) setIsAskingToLogIn(true);
    else openRoute(navigation, "MobilePay");
  };
  const logIn = () => {
    setIsAskingToLogIn(false);
    void user.doLogin();
  };
  const rows = menuRows({ store, navigation, isFromWineScreen, openMobilePay });
  return (
    <Box
      bg="profileScreenMainModalBackgroundColor"
      flex={1}
      // In its tab, the tab bar already covers the bottom inset.
      pb={isFromWineScreen ? `${bottom}px` : 0}
    >
      <Band onClose={isFromWineScreen ? () => navigation.goBack() : undefined} />
      <Box
        bg="profileScreenMainModalBackgroundColor"
        flex={1}
        mt="-24px"
        shadow={3}
        topRadiusValue={24}
        variant="borderRadiusValue"
      >
        {user.isLoggedIn && <GuestBlock onPress={() => openRoute(navigation, "MyAccount")} />}
        <ScrollView contentContainerStyle={{ paddingBottom: 16 }} flex={1} pt={2}>
          {rows.map((entry, index) =>
            entry === divider ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: dividers are all alike
              <MenuDivider key={index} />
            ) : (
              <MoreMenuItem
                iconName={entry.iconName}
                key={entry.title + entry.iconName}
                onClick={entry.open}
                title={entry.title}
              />
            ),
          )}
          <Text color="themeGrey" fontSize={12} mt={4} px={6}>
            {`Version # : ${store.applicationVersion}`}
          </Text>
        </ScrollView>
        {user.isLoggedIn ? null : <MoreLoginSection />}
      </Box>
      <UserLoginPopUp
        bodyData={mobilePayForMembers}
        isOpen={isAskingToLogIn}
        onClose={() => setIsAskingToLogIn(false)}
        primaryButtonAction={logIn}
      />
    </Box>
  );
});

/** The brand's colour behind its logo, and behind the status bar. */
const Band = observer(function Band({ onClose }: { onClose?: () => void }) {
  const { top } = useInsets();
  const brandName = useStore().common.appAttributes?.concept?.conceptCodeDesc;
  return (
    <Box
      alignItems="center"
      bg={{
        linearGradient: {
          colors: ["profileHeaderLinearGradientStartColor", "profileHeaderLinearGradientEndColor"],
          start: [0, 0],
          end: [0, 1],
        },
      }}
      pb="64px"
      pt={`${top + 16}px`}
    >
      <Box>
        <BrandIcon
          alt={brandName ?? "brand_image"}
          fill="role.onAccent"
          height={46}
          iconName="more-stack-brand-logo"
          width={154}
        />
      </Box>
      {onClose && (
        <Pressable
          accessibilityLabel="close"
          accessibilityRole="button"
          onPress={onClose}
          p="14px"
          position="absolute"
          right={1}
          top={`${top + 4}px`}
        >
          <BrandIcon fill="role.onAccent" height={16} iconName="close-icon-faded" width={16} />
        </Pressable>
      )}
    </Box>
  );
});
