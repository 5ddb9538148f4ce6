import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { AuthFooterText } from "vornix/widgets/small/auth-footer-text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { AuthButton } from "./auth-button";
import { FailureBox } from "./auth-page";

/** Asks the guest to open the link in the mail that resets their password. */
export const CheckYourMail = observer(function CheckYourMail() {
  const { platformUtil, user } = useStore();
  const { once } = useSubmitLock();
  const [result, setResult] = useState<{ failure?: string }>();

  async function resend() {
    const [refusal] = await handle(user.resetPasswordRequest());
    setResult({ failure: refusal?.message });
  }
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: "center", padding: 20 }}>
        {result?.failure && <FailureBox text={result.failure} />}
        {result && !result.failure && (
          <Text accessibilityLiveRegion="polite" color="role.text" mb={4} textAlign="center">
            Resent to e-mail successfully
          </Text>
        )}
        <VStack alignItems="center" mb={10} space={2}>
          <BrandIcon alt="" height={146} iconName="mobile-check-mail" width={146} />
          <Text
            accessibilityRole="header"
            color="mobileAuthHeaderText"
            lineHeight={32}
            mt={4}
            textAlign="center"
            variant="mobileAuthHeaderText"
          >
            Check your email
          </Text>
          <Text
            color="mobileForgotPasswordHeding"
            fontSize={16}
            fontWeight={300}
            lineHeight={24}
            textAlign="center"
          >
            We have sent instructions to your email to reset your password.
          </Text>
        </VStack>
        <AuthButton
          label="Done"
          onPress={() => once(() => platformUtil.navigateToRoute("/home"))}
        />
        <Box mt={6}>
          <AuthFooterText
            activeText="Resend"
            onPress={() => once(resend)}
            passiveText="Didn’t receive the mail?"
          />
        </Box>
      </ScrollView>
    </Box>
  );
});
