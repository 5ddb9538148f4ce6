import type { ReactNode } from "react";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

/** A panel on the pages about gifts. */
export const Card = ({ children }: { children: ReactNode }) => (
  <VStack bg="background.100" p={4} space={3}>
    {children}
  </VStack>
);

interface WordsProps {
  text?: string | number | null;
}

export const CardTitle = ({ text }: WordsProps) => (
  <Text color="giftSummaryScreenPrimaryTextColor" fontSize={15} fontWeight={700}>
    {text}
  </Text>
);

export const CardLine = ({ text }: WordsProps) => (
  <Text color="role.body" flexShrink={1} fontSize={15}>
    {text}
  </Text>
);
