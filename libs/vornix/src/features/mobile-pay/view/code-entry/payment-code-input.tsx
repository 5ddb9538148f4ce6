import { observer } from "mobx-react-lite";
import { handle } from "vornix/foundation/handle";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { MobilePay } from "../../mobile-pay";
import { useMobilePay } from "../../use-mobile-pay";
import { useDialogueCode } from "../use-dialogue-code";

async function submit(store: MobilePay) {
  await handle(store.rootStore.platformUtil.clearSessionStorage());
  await store.loadCheck();
  store.dispatchMobilePayScan("manual");
}

/** The code that is printed on the check, and what is wrong with the last one. */
export const PaymentCodeInput = observer(function PaymentCodeInput() {
  const store = useMobilePay();
  const { checkModel } = store;
  const dialogueCode = useDialogueCode();
  const isDisabled = !checkModel.isValid;
  return (
    <VStack mt={3} space={2}>
      <HStack alignItems="center" borderBottomWidth={1} borderColor="themeTextFieldBoundary">
        <FloatingLabelInput
          borderWidth={0}
          enterKeyHint="done"
          flex={1}
          fontSize={16}
          height="56px"
          isRequired
          keyboardType="number-pad"
          label="Payment Code*"
          maxLength={15}
          onChangeText={(typed) => {
            checkModel.paymentCode = typed;
          }}
          onFocus={() => {
            checkModel.errorMessage = null;
          }}
          onSubmitEditing={() => void submit(store)}
          placeholder="Enter the Payment Code*"
          px={0}
          returnKeyType="done"
          value={checkModel.paymentCode}
          variant="unstyled"
        />
        <Pressable
          accessibilityLabel="look up the check"
          alignItems="center"
          boxSize="44px"
          isDisabled={isDisabled}
          justifyContent="center"
          onPress={() => void submit(store)}
          opacity={isDisabled ? 0.5 : 1}
          role="button"
        >
          <BrandIcon
            fill="role.heading"
            height={24}
            iconName="mobile-secure-checkout-back"
            style={{ transform: [{ rotate: "180deg" }] }}
            width={24}
          />
        </Pressable>
      </HStack>
      {checkModel.errorMessage ? (
        <Text
          accessibilityLiveRegion="polite"
          color="themeErrorTextColor"
          fontSize={13}
          lineHeight={18}
        >
          {`${checkModel.errorMessage} Error Code - ${dialogueCode}`}
        </Text>
      ) : null}
    </VStack>
  );
});
