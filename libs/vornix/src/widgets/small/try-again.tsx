import type { ReactNode } from "react";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface TryAgainProps {
  /** Such as "We can't show your cart". */
  title: string;
  /** Such as "Your items are still in it. Please try again." */
  text: string;
  onTryAgain: () => void;
  /** Shown below the button. */
  children?: ReactNode;
}

/** An error message with a button that retries. */
export const TryAgain = ({ title, text, onTryAgain, children }: TryAgainProps) => (
  <Center flex={1} px={6} space={6}>
    <VStack alignItems="center" space={2}>
      <Text fontSize="2xl" role="heading" textAlign="center" variant="title">
        {title}
      </Text>
      <Text color="role.muted" textAlign="center">
        {text}
      </Text>
    </VStack>
    <Button alignSelf="stretch" onPress={() => onTryAgain()}>
      Try again
    </Button>
    {children}
  </Center>
);
