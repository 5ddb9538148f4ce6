import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useAskForBiometrics } from "../hooks/use-ask-for-biometrics";
import { BrandIcon } from "../small/brand-icon";
import { CustomMobileHeader } from "./custom-mobile-header";

interface JoinWaitlistHeaderProps {
  navigation: { goBack(): void };
  heading: string;
}

const Account = () => (
  <Center>
    <BrandIcon alt="user-account" height={24} iconName="jw-header-account" width={24} />
    <Text color="reserveTableHeaderRightButtonText" fontSize={12}>
      {t("text.joinwaitlist.header.account", "Account")}
    </Text>
  </Center>
);

const SignIn = () => (
  <Box
    bg="white"
    borderColor="secondary.300"
    borderWidth={1}
    px={3}
    py={1.5}
    radiusValue={6}
    variant="borderRadiusValue"
  >
    <Text color="secondary.300" fontSize={14} fontWeight={400} noOfLines={1}>
      {t("label.joinwaitlist.header.signin.btn", "Login")}
    </Text>
  </Box>
);

/** The phone app's header above the waitlist form. */
export const JoinWaitlistHeader = observer(function JoinWaitlistHeader({
  navigation,
  heading,
}: JoinWaitlistHeaderProps) {
  const { user, platformUtil } = useStore();
  const askForBiometrics = useAskForBiometrics({});

  const openAccount = () =>
    platformUtil.navigateToRoute("MyAccount", { NavigatedFrom: "JoinWaitlist" });
  const signIn = async () => {
    await user.doLogin();
    if (await user.shouldAskBiometrics()) await askForBiometrics();
  };
  return (
    <CustomMobileHeader
      fromMenu
      leftIcon={
        <BrandIcon
          alt={t("accessibility.button.join_waitlist_header_back_button", "go back")}
          height={28}
          iconName="arrow-left"
          width={28}
        />
      }
      onLeftIconPress={() => navigation.goBack()}
      onRightIconPress={user.isLoggedIn ? openAccount : signIn}
      rightIcon={user.isLoggedIn ? <Account /> : <SignIn />}
      shadow={1}
      title={
        <Text _ios={{ mt: 1 }} color="moreHeaderTitleTextColor" noOfLines={2} variant="headerTitle">
          {heading}
        </Text>
      }
    />
  );
});
