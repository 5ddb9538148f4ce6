import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { Wine } from "vornix/api/types/wine-list-types";
import { useStore } from "vornix/core/use-store";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { hasWineList, loadPairedWines, openWine } from "./paired-wines";

interface SuggestedWinesListProps {
  winePairingIds: string[];
}

/** A button that loads and lists the wines that go with a dish. */
export const SuggestedWinesList = observer(function SuggestedWinesList({
  winePairingIds,
}: SuggestedWinesListProps) {
  const root = useStore();
  const [wines, setWines] = useState<Wine[]>();
  const [isLoading, setIsLoading] = useState(false);
  if (!hasWineList(root)) return null;

  async function load() {
    setIsLoading(true);
    const [failure, found] = await handle(loadPairedWines(root, winePairingIds));
    setIsLoading(false);
    if (found) setWines(found);
    if (!failure) return;
    const title = ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG;
    root.appMessages.showError(title, "Couldn't fetch Suggested Wines", null, {
      okBtnText: "Okay",
    });
  }

  const isOpen = Boolean(wines?.length);
  return (
    <Box>
      <Pressable
        alignItems="center"
        aria-expanded={isOpen}
        direction="row"
        isDisabled={isLoading || Boolean(wines)}
        minHeight="44px"
        onPress={load}
        space={2}
      >
        <BrandIcon alt="Suggested Wines" height={20} iconName="suggested-wine" width={20} />
        <Text color={isOpen ? "suggestedWineOpenTextColor" : "primary.100"} underline={!isOpen}>
          Suggested Wine Pairings
        </Text>
      </Pressable>
      {wines?.map((wine) => (
        <Pressable key={wine.wineID} minHeight="44px" onPress={() => openWine(root, wine)}>
          <HStack alignItems="center" flex={1} justifyContent="space-between" space={3}>
            <Text color="themeGrey" flexShrink={1} fontStyle="italic" noOfLines={1}>
              {wine.name}
            </Text>
            <ArrowIcon direction="right" height={12} stroke="themeGrey" width={7} />
          </HStack>
        </Pressable>
      ))}
    </Box>
  );
});
