import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { useMobilePay } from "../../use-mobile-pay";

/** Asks for the receipt's email address. */
export const EmailReceipt = observer(function EmailReceipt() {
  const { emailReceiptModel: receipt, payment } = useMobilePay();
  const target = useScrollTarget("emailReceipt");
  if (!receipt.isEmailVisible) return null;
  const error = receipt.errors.emailId;
  const isShown = Boolean(error && (receipt.emailId || payment.formSubmitted));
  return (
    <Box ref={target}>
      <VStack px={4} py={5} space={1}>
        <Text role="heading" variant="emailReceiptText">
          {t("mobilepay.email.receipt.title.text", "Email Receipt")}
        </Text>
        <Text color="role.body" fontSize={14} lineHeight={20}>
          {t("mobilepay.email.receipt.subtitle.text", "We will email your receipt to you.")}
        </Text>
        <FloatingLabelInput
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          clearButtonMode="while-editing"
          fontSize={16}
          height="48px"
          isInvalid={isShown}
          isRequired
          keyboardType="email-address"
          label="Email*"
          maxLength={receipt.emailMaxLength}
          mt={2}
          onChangeText={(typed) => {
            receipt.emailId = typed.trim();
          }}
          px={0}
          returnKeyType="go"
          selectTextOnFocus
          showLabel={false}
          value={receipt.emailId ?? ""}
          variant="underlined"
        />
        {isShown && (
          <Text accessibilityLiveRegion="polite" color="role.error" fontSize={13} lineHeight={18}>
            {error}
          </Text>
        )}
      </VStack>
      <Divider bg="themeSectionSeparator" />
    </Box>
  );
});
