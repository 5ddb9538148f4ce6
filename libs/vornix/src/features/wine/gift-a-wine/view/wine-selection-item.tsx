import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import type { HistoryRow as CountedWine } from "../../locker/wine-locker-model";
import { RowArrow } from "../../parts/row-arrow";
import { useWineLocker } from "../../use-wine";

/**
 * A wine of the guest's locker, with a checkbox to gift it and buttons for the number of bottles.
 */
export const WineSelectionItem = observer(({ wine }: { wine: CountedWine }) => {
  const { platformUtil } = useStore();
  const store = useWineLocker();
  const id = String(wine.lockerWineID);
  const chosen = store.wineLockerModel.selectedWinesForGift[id];
  const showWine = () =>
    platformUtil.navigateToRoute("/WineDetailsModal", [
      { name: "wine", value: wine },
      { name: "showBottomCTAs", value: false },
      { name: "showInfoOnly", value: true },
    ]);
  return (
    <Box
      bg={chosen ? "background.100" : undefined}
      borderBottomWidth={1}
      borderColor="lockerDivider"
      pl={4}
    >
      <HStack alignItems="center" py={3} space={3}>
        <Checkbox
          accessibilityLabel={wine.name}
          isChecked={Boolean(chosen)}
          onChange={(isTicked) =>
            isTicked ? store.addWineToGift(wine) : store.removeWineFromGift(id)
          }
          value={id}
        />
        {wine.imageUrl ? (
          <PlatformImage
            alt=""
            imageUri={wine.imageUrl}
            resizeMode="contain"
            style={{ height: 77, width: 32 }}
          />
        ) : (
          <BrandImage alt="" fileName="wine-sample-image" height="77px" width="32px" />
        )}
        <VStack flex={1} space={1}>
          <Text color="role.heading" fontSize={16} fontWeight={500}>
            {wine.name}
          </Text>
          <HStack alignItems="center" space={2}>
            <Text color="themeGrey" fontSize={13}>{`Available bottle: ${wine.quantity}`}</Text>
            {wine.bottleSize ? (
              <>
                <Box bg="lockerDivider" height="14px" width="1px" />
                <Text color="themeGrey" fontSize={13}>{`${wine.bottleSize} ml`}</Text>
              </>
            ) : null}
          </HStack>
        </VStack>
        <Pressable
          accessibilityLabel={`About ${wine.name}`}
          accessibilityRole="button"
          alignItems="center"
          boxSize="48px"
          justifyContent="center"
          onPress={showWine}
        >
          <RowArrow />
        </Pressable>
      </HStack>
      {chosen && (
        <HStack alignItems="center" justifyContent="flex-end" pb={2} pr={1}>
          <Text color="role.body" fontSize={14} mr={2}>
            Quantity
          </Text>
          <Step
            isDisabled={chosen.noOfBottles <= 1}
            name={`Fewer of ${wine.name}`}
            onPress={() => store.updateNoOfBottles(id, -1)}
            side="left"
          />
          <Text
            accessibilityLiveRegion="polite"
            color="role.heading"
            fontSize={16}
            fontWeight={700}
            minWidth="24px"
            textAlign="center"
          >
            {chosen.noOfBottles}
          </Text>
          <Step
            isDisabled={chosen.noOfBottles >= wine.quantity}
            name={`More of ${wine.name}`}
            onPress={() => store.updateNoOfBottles(id, 1)}
            side="right"
          />
        </HStack>
      )}
    </Box>
  );
});

interface StepProps {
  side: "left" | "right";
  name: string;
  isDisabled: boolean;
  onPress: () => void;
}

const Step = ({ side, name, isDisabled, onPress }: StepProps) => (
  <Pressable
    accessibilityLabel={name}
    accessibilityRole="button"
    alignItems="center"
    boxSize="44px"
    isDisabled={isDisabled}
    justifyContent="center"
    onPress={onPress}
  >
    <ArrowIcon
      direction={side}
      height={16}
      stroke={isDisabled ? "themeDisableButton" : "jwcArrowColor"}
      width={9}
    />
  </Pressable>
);
