import type { ReactNode } from "react";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

interface ColumnsProps {
  /** The restaurant, the party size and the wait. */
  left: ReactNode;
  /** The contact data. */
  right: ReactNode;
}

const spaced = { py: 6, space: 6 } as const;

/** The two parts of a form: side by side in a wide window, else one below the other. */
export function Columns({ left, right }: ColumnsProps) {
  if (useIsNarrow()) {
    return (
      <VStack {...spaced}>
        {left}
        {right}
      </VStack>
    );
  }
  return (
    <HStack alignItems="flex-start" alignSelf="center" maxWidth="1080px" px={6} width="100%">
      <VStack flex={1} {...spaced}>
        {left}
      </VStack>
      <VStack flex={1} {...spaced}>
        {right}
      </VStack>
    </HStack>
  );
}
