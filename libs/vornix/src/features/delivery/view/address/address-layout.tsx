import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Stack, VStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ScrollContainerWithTexture } from "../scroll-container-with-texture";

interface AddressLayoutProps {
  children: ReactNode;
  /** Information about the delivery, such as its terms. */
  aside: ReactNode;
  /** Shown at the bottom of narrow windows, else below the fields. */
  buttons: ReactNode;
  /** Uses the brand's texture as background, instead of a plain one. */
  hasTexture?: boolean;
}

/** The layout of the page for entering the delivery address. */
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
