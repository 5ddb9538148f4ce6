import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useMobilePay } from "../../use-mobile-pay";
import { CodeError, CodeField, submitCode } from "./code-field";

/** The field for the code that is printed on the check, with its button and error. */
export const PaymentCodeInput = observer(function PaymentCodeInput() {
  const store = useMobilePay();
  const isDisabled = !store.checkModel.isValid;
  return (
    <VStack mt={3} space={2}>
      <HStack alignItems="center" borderBottomWidth={1} borderColor="themeTextFieldBoundary">
        <CodeField flex={1} />
        <Pressable
          accessibilityLabel="look up the check"
          alignItems="center"
          boxSize="44px"
          isDisabled={isDisabled}
          justifyContent="center"
          onPress={() => void submitCode(store)}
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
      <CodeError />
    </VStack>
  );
});
