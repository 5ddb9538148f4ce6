import type { ReactNode } from "react";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

interface ColumnsProps {
  left: ReactNode;
  right: ReactNode;
}

const spaced = { py: 6, space: 6 } as const;

/** Two parts of a page: side by side in wide windows, one below the other in narrow ones. */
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
