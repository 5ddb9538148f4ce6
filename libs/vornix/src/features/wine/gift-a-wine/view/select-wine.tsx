import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { BottomBar } from "../../parts/bottom-bar";
import { WineButton } from "../../parts/wine-button";
import { useWineLocker } from "../../use-wine";
import { giftRows } from "./gift-rows";
import { StepTitle } from "./step-title";
import { WineSelectionItem } from "./wine-selection-item";

/** The step of a gift that asks for the wines. */
export const SelectWine = observer(function SelectWine({ proceed }: { proceed: () => void }) {
  const { wineLockerModel: model } = useWineLocker();
  const isEmpty = Object.keys(model.selectedWinesForGift).length === 0;
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }} flex={1}>
        <StepTitle text="Select The Wine You Want To Gift" />
        {giftRows(model).map((wine) => (
          <WineSelectionItem key={wine.lockerWineID} wine={wine} />
        ))}
        <Text color="themeGrey" fontSize={13} lineHeight={19} p={4}>
          Not seeing a wine you would like to gift in your locker at the moment? Please contact the
          restaurant to gift another wine.
        </Text>
      </ScrollView>
      <BottomBar>
        <WineButton flex={1} isDisabled={isEmpty} onPress={proceed} title="CONTINUE" />
      </BottomBar>
    </Box>
  );
});
