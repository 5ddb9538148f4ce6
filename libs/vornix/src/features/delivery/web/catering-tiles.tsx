/*
 * Provides the tile used for catering notes and a ready pair of tiles with the order deadline. It
 * reads no store, so it also works in the loading shell.
 */
import type { ReactNode } from "react";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Shows the latest time to order catering for the next day, beside a picture. */
export const LatestTime = () => (
  <HStack space={3}>
    <Tile>
      <BrandBackdrop fileName="delivery-img" />
    </Tile>
    <Tile bg="togoDeliveryImagesBg1">
      <BrandIcon alt="" height={48} iconName="delivery-truck" width={48} />
      <Text color="secondary.200" textAlign="center">
        Order before 5 PM for next day delivery.
      </Text>
    </Tile>
  </HStack>
);

/**
 * Tiles in one row share its width equally, and `overflow` clips a picture to the tile.
 * `LatestTime` may use this constant above its declaration, because it reads it only when it
 * renders.
 */
export const Tile = ({ bg, children }: { bg?: Color; children: ReactNode }) => (
  <VStack
    alignItems="center"
    bg={bg}
    flex={1}
    justifyContent="center"
    minH="144px"
    overflow="hidden"
    p={4}
    space={2}
  >
    {children}
  </VStack>
);
