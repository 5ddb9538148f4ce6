import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { invisible } from "vornix/widgets/layout/invisible";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

export const Prompt = ({ children }: { children: ReactNode }) => (
  <Box alignItems="center" flex={1} justifyContent="center" px={8} py={10} space={5}>
    {children}
  </Box>
);

interface SignInPromptProps {
  /** Without this callback, both buttons are invisible. */
  logIn?: () => void;
  createAccount?: () => void;
}

/** Asks the guest to sign in or create an account, to see past orders. */
export function SignInPrompt({ logIn, createAccount }: SignInPromptProps) {
  const isNarrow = useIsNarrow();
  const isWideSite = !useIsPhoneApp() && !isNarrow;
  const signIn = (
    <TrackComp dataLinkInfo="reorder unauth | create account">
      <Button onPress={logIn} variant="exploreCreateAccountBtn" width="220px">
        {"LOG IN"}
      </Button>
    </TrackComp>
  );
  const create = (
    <Button onPress={createAccount} variant="exploreMenuButton" width="220px">
      {"CREATE ACCOUNT"}
    </Button>
  );
  const room = logIn ? undefined : invisible;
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
        <HStack space={4} style={room}>
          {create}
          {signIn}
        </HStack>
      ) : (
        <Box space={3} style={room}>
          {signIn}
          {create}
        </Box>
      )}
    </Prompt>
  );
}
