import type { ReactNode } from "react";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface TrackingIsMissingProps {
  onTryAgain: () => void;
  /** Tells when the order is asked for again by itself. */
  children: ReactNode;
}

/** Nobody can say how far the order is, which doesn't mean that it isn't cooked. */
export const TrackingIsMissing = ({ onTryAgain, children }: TrackingIsMissingProps) => (
  <Center flex={1} px={6} space={6}>
    <VStack alignItems="center" space={2}>
      <Text fontSize="2xl" role="heading" textAlign="center" variant="title">
        We can't show your order
      </Text>
      <Text color="role.muted" textAlign="center">
        The restaurant has it all the same. Please try again.
      </Text>
    </VStack>
    <Button alignSelf="stretch" onPress={onTryAgain}>
      Try again
    </Button>
    {children}
  </Center>
);
