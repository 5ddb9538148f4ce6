import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { IconButton } from "vornix/widgets/small/icon-button";
import { readTypedTip } from "./typed-tip";

interface CustomAmountProps {
  typed: string;
  setTyped: (typed: string) => void;
}

/**
 * The field for a custom tip. Its input is invisible, because the field shows dollars instead of
 * the typed text.
 */
export const CustomAmount = observer(function CustomAmount({ typed, setTyped }: CustomAmountProps) {
  const { gratuityModel: tip, isMobilePayFlowActive: isForCheck } = usePayment();
  const { common, user } = useStore();
  const isInFront = useIsFocusedHook();
  const [isFocused, setIsFocused] = useState(true);

  function type(text: string) {
    const amount = readTypedTip(text, {
      orderTypeValue: isForCheck ? null : user.sessionDetails?.orderContext?.orderTypeValue,
      deliveryThreshold: common.appAttributes?.configs?.extDeliveryMaxTipAmountThreshold,
    });
    if (amount === null) return;
    setTyped(text);
    tip.customAmount = amount;
  }
  function close() {
    setTyped("");
    runInAction(() => {
      tip.showCustomAmount = false;
      tip.customAmount = null;
    });
  }
  return (
    <HStack
      alignItems="center"
      bg="checkoutCardsBg"
      borderColor={isFocused ? "primary.100" : "background.100"}
      borderWidth={2}
      height="56px"
      pl={4}
      radiusValue={8}
      variant="borderRadiusValue"
    >
      <Box flex={1} height="100%" justifyContent="center">
        <Text aria-hidden color={typed ? "role.text" : "role.faint"} fontSize={20} lineHeight={26}>
          {`$ ${tip.customAmount || "0.00"}`}
        </Text>
        <Input
          accessibilityLabel={`$ ${tip.customAmount || "0.00"}`}
          autoFocus={isInFront}
          bottom={0}
          caretHidden
          keyboardType="decimal-pad"
          left={0}
          maxLength={5}
          onBlur={() => setIsFocused(false)}
          onChangeText={type}
          onFocus={() => setIsFocused(true)}
          opacity={0}
          position="absolute"
          returnKeyType="done"
          right={0}
          top={0}
          value={typed}
        />
      </Box>
      <IconButton
        boxSize="48px"
        iconName="close-icon-black"
        iconSize={16}
        label={t(
          "accessibility.button.checkout_gratuity_slider_custom_amount_close_button",
          "close",
        )}
        onPress={close}
      />
    </HStack>
  );
});
