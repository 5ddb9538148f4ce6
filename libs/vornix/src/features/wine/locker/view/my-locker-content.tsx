import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { LongList } from "vornix/widgets/scrollers/long-list";
import { useWineLocker } from "../../use-wine";
import { type BottleGroup, groupBottles } from "./group-bottles";
import { LockerRow } from "./locker-row";
import { LockerSummary } from "./locker-summary";
import { WineLockerCTAs } from "./wine-locker-ctas";

/** The guest's locker at the current restaurant, with its wines. */
export const MyLockerContent = observer(function MyLockerContent() {
  const { lockerWines } = useWineLocker().wineLockerModel.wineLockerDetails ?? {};
  const groups = useMemo(() => groupBottles(lockerWines), [lockerWines]);
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <LongList
        contentContainerStyle={{ paddingBottom: 24 }}
        data={groups}
        estimatedItemSize={94}
        keyExtractor={keyOf}
        ListHeaderComponent={Top}
        renderItem={drawRow}
        showsVerticalScrollIndicator={false}
      />
    </Box>
  );
});

const keyOf = ({ groupKey }: BottleGroup) => groupKey;
const drawRow = ({ item }: { item: BottleGroup }) => <LockerRow group={item} />;

const Top = () => (
  <>
    <LockerSummary />
    <WineLockerCTAs />
    <Box alignItems="center" pb={2} pt={6} px={4}>
      <Text color="role.heading" fontSize={20} fontWeight={700} role="heading" variant="title">
        Wines In Your Locker
      </Text>
    </Box>
  </>
);
