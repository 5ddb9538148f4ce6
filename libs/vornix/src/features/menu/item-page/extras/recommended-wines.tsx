import { useEffect, useState } from "react";
import type { Wine } from "vornix/api/types/wine-list-types";
import { useStore } from "vornix/core/use-store";
import { WineListItem } from "vornix/features/wine/list/view/wine-list-item";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { loadPairedWines, openWine } from "../../browse/cards/paired-wines";

/** The restaurant's wines that go with the dish. */
export function RecommendedWines({ winePairingIds }: { winePairingIds: string[] }) {
  const root = useStore();
  const [wines, setWines] = useState<Wine[]>([]);
  const pairing = winePairingIds[0];
  useEffect(() => {
    let isShown = true;
    handle(loadPairedWines(root, [pairing])).then(([, found]) => {
      if (isShown && found) setWines(found);
    });
    return () => {
      isShown = false;
    };
  }, [root, pairing]);
  if (!wines.length) return null;
  return (
    <Box py={4} space={3}>
      <HStack alignItems="center" justifyContent="space-between" px={5} space={3}>
        <Text fontSize="lg" role="heading" variant="title">
          Suggested Wine Pairings
        </Text>
        <Text color="recommendedWineColor" fontSize="xs">
          DINE IN ONLY
        </Text>
      </HStack>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <HStack px={5} space={3}>
          {wines.map((wine) => (
            <Box
              bg="menuItemCardBg"
              borderColor="menuItemCardBorder"
              borderWidth={1}
              key={wine.wineID}
              radiusValue={8}
              variant="borderRadiusValue"
              width="350px"
            >
              <WineListItem
                onViewDetailsPress={() => openWine(root, wine)}
                showViewDetails
                wine={wine}
              />
            </Box>
          ))}
        </HStack>
      </ScrollView>
    </Box>
  );
}
