import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

/** The services couldn't be asked for the order. */
export const CheckoutMissing = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <Center bg="mobileOrderDetailsBg" flex={1} px={6} space={6}>
    <VStack alignItems="center" space={2}>
      <Text fontSize="2xl" role="heading" textAlign="center" variant="title">
        We can't open the checkout
      </Text>
      <Text color="role.muted" textAlign="center">
        Your order is still in your cart. Please try again.
      </Text>
    </VStack>
    <Button alignSelf="stretch" onPress={onTryAgain}>
      Try again
    </Button>
  </Center>
);
