import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

/** The order has items, but they couldn't be loaded: the cart isn't empty. */
export const CartIsMissing = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <Center flex={1} px={6} space={6}>
    <VStack alignItems="center" space={2}>
      <Text fontSize="2xl" role="heading" textAlign="center" variant="title">
        We can't show your cart
      </Text>
      <Text color="role.muted" textAlign="center">
        Your items are still in it. Please try again.
      </Text>
    </VStack>
    <Button alignSelf="stretch" onPress={onTryAgain}>
      Try again
    </Button>
  </Center>
);
