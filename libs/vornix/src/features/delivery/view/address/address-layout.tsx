import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Stack, VStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ScrollContainerWithTexture } from "../scroll-container-with-texture";

interface AddressLayoutProps {
  /** The fields. */
  children: ReactNode;
  /** What speaks for a delivery. */
  aside: ReactNode;
  /** The ways on: at the foot of narrow windows, else below the fields. */
  buttons: ReactNode;
  /** The brand's texture as ground, in place of a plain one. */
  hasTexture?: boolean;
}

/** The page on which guests say where their order is to go. */
export function AddressLayout({ children, aside, buttons, hasTexture }: AddressLayoutProps) {
  const isNarrow = useIsNarrow();
  return (
    <Box flex={1}>
      <ScrollContainerWithTexture showBackgroundWhite={!hasTexture}>
        <Stack direction={{ base: "column", lg: "row" }} p={4} pt={{ base: 1, lg: 4 }} space={6}>
          <VStack flex={{ lg: 1 }} space={3} zIndex={1}>
            {children}
            {!isNarrow && buttons}
          </VStack>
          <Box flex={{ lg: 1 }}>{aside}</Box>
        </Stack>
      </ScrollContainerWithTexture>
      {isNarrow && buttons}
    </Box>
  );
}
