import { toMoment } from "vornix/foundation/dates";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { ChosenWine } from "../../locker/wine-locker-model";
import { BottlePicture } from "../../parts/bottle-picture";

interface GiftedWineProps {
  wine: ChosenWine;
  /** The bottle's size, such as "750 ml". */
  size?: string;
  hasDivider: boolean;
}

/** The row of a wine in a gift. */
export const GiftedWine = ({ wine, size, hasDivider }: GiftedWineProps) => (
  <HStack
    alignItems="center"
    borderColor="lockerDivider"
    borderTopWidth={hasDivider ? 1 : 0}
    py={3}
    space={3}
  >
    <BottlePicture height={51} imageUrl={wine.imageUrl} />
    <VStack flex={1} space={1}>
      <HStack justifyContent="space-between" space={3}>
        <Text color="role.heading" flexShrink={1} fontSize={15} fontWeight={700}>
          {wine.name}
        </Text>
        <Text color="role.heading" fontSize={15}>
          {wine.noOfBottles}
        </Text>
      </HStack>
      <HStack justifyContent="space-between" space={3}>
        <Text color="themeGrey" fontSize={13}>
          {`Purchased: ${toMoment(wine.createDate).format("DD/MM/YYYY")}`}
        </Text>
        <Text color="themeGrey" fontSize={13}>
          {size}
        </Text>
      </HStack>
    </VStack>
  </HStack>
);
