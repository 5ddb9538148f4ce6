import { memo } from "react";
import { Add } from "vornix/api/types/wine-locker-types";
import { useStore } from "vornix/core/use-store";
import { toMoment } from "vornix/foundation/dates";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BottlePicture } from "../../parts/bottle-picture";
import { RowArrow } from "../../parts/row-arrow";
import type { BottleGroup } from "./group-bottles";

/** The row of a group of bottles in the guest's locker. */
export const LockerRow = memo(function LockerRow({ group }: { group: BottleGroup }) {
  const { platformUtil } = useStore();
  const { data: bottles } = group;
  const [wine] = bottles;
  const isPending = wine.addStatus === Add.Pending;
  const open = () =>
    platformUtil.navigateToRoute("/WineDetails", [
      { name: "wine", value: wine },
      { name: "showBottomCTA", value: isPending ? false : "gift" },
    ]);
  return (
    <Pressable
      accessibilityRole="button"
      borderBottomWidth={1}
      borderColor="lockerDivider"
      mx={4}
      onPress={open}
    >
      <HStack alignItems="center" py={3} space={3}>
        <BottlePicture imageUrl={wine.imageUrl} />
        <VStack flex={1} space={0.5}>
          {isPending && (
            <Text color="themeGrey" fontSize={12} fontStyle="italic">
              {wine.addStatus}
            </Text>
          )}
          <Text color="role.heading" fontSize={16} fontWeight={700}>
            {wine.name}
          </Text>
          <Text color="themeGrey" fontSize={13}>
            {`Purchased: ${toMoment(wine.createDate).format("MMM DD, YYYY")}`}
          </Text>
        </VStack>
        {bottles.length > 1 && <BottleCount count={bottles.length} />}
        <RowArrow />
      </HStack>
    </Pressable>
  );
});

export const BottleCount = ({ count }: { count: number }) => (
  <Box bg="themeSectionTextDark" px={2} py={0.5}>
    <Text color="white" fontSize={12}>
      {`${count} bottles`}
    </Text>
  </Box>
);
