import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useMobilePay } from "../../use-mobile-pay";

/** Shows the check's code, with a link for entering another one. */
export const CodeBand = observer(function CodeBand() {
  const store = useMobilePay();
  const { checkModel } = store;
  return (
    <HStack
      alignItems="center"
      bg="mobilePayCheckoutHeadingSectionBgColor"
      justifyContent="space-between"
      minH="70px"
      px={4}
      space={2}
    >
      <VStack>
        <Text color="role.body" fontSize={13} lineHeight={18}>
          Payment Code
        </Text>
        <Text color="role.heading" fontSize={16} fontWeight={500} lineHeight={22}>
          {checkModel.paymentCode || checkModel.order?.paymentCode}
        </Text>
      </VStack>
      <VStack alignItems="flex-end" flexShrink={1}>
        <Text color="role.body" fontSize={13} lineHeight={18}>
          Not your check?
        </Text>
        <Pressable hitSlop={12} onPress={() => void store.reset()} role="link">
          <Text color="secondary.300" fontSize={13} lineHeight={20} textAlign="right" underline>
            Re-enter Payment Code
          </Text>
        </Pressable>
      </VStack>
    </HStack>
  );
});
