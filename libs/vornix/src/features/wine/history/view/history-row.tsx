import { observer } from "mobx-react-lite";
import { Add } from "vornix/api/types/wine-locker-types";
import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BottleCount } from "../../locker/view/locker-row";
import type { HistoryRow as Row } from "../../locker/wine-locker-model";
import { BottlePicture } from "../../parts/bottle-picture";
import { RowArrow } from "../../parts/row-arrow";
import { shortDate } from "../../parts/short-date";
import { useWineLocker } from "../../use-wine";

const hint = "indicates how many bottles of this wine are currently are in your Wine Locker";

/** A wine in the locker's history. */
export const HistoryRow = observer(function HistoryRow({ wine }: { wine: Row }) {
  const { appMessages, platformUtil } = useStore();
  const { lockerHistoryActiveTab } = useWineLocker().wineLockerModel;
  const open = () =>
    platformUtil.navigateToRoute("/WineDetails", [
      { name: "wine", value: wine },
      { name: "showBottomCTA", value: "add" },
    ]);
  return (
    <Pressable
      accessible={false}
      borderBottomWidth={1}
      borderColor="lockerDivider"
      mx={4}
      onPress={open}
    >
      <HStack alignItems="center" py={3} space={3}>
        <BottlePicture imageUrl={wine.imageUrl} />
        <VStack flex={1} space={0.5}>
          {wine.addStatus === Add.Pending && (
            <Text color="themeGrey" fontSize={12} fontStyle="italic">
              {wine.addStatus}
            </Text>
          )}
          <Text color="role.heading" fontSize={16} fontWeight={700}>
            {[wine.name, wine.vintage].filter(Boolean).join(" ")}
          </Text>
          {wine.varietalName ? (
            <Text color="themeGrey" fontSize={13}>
              {wine.varietalName}
            </Text>
          ) : null}
          {lockerHistoryActiveTab === "PURCHASED" && (
            <Text color="themeSectionTextDark" fontSize={13}>
              {`Last Purchased on ${shortDate(wine.createDate)}`}
            </Text>
          )}
        </VStack>
        {wine.quantity > 1 && (
          <Pressable
            accessibilityRole="button"
            height="44px"
            justifyContent="center"
            onPress={() => appMessages.showError("", hint)}
          >
            <BottleCount count={wine.quantity} />
          </Pressable>
        )}
        <RowArrow />
      </HStack>
    </Pressable>
  );
});
