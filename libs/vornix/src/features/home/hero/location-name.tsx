import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

const LazyRestaurantSheet = lazyDialog(
  async () => (await import("./restaurant-sheet")).RestaurantSheet,
);

/** The name of the order's restaurant. A press opens a sheet about the restaurant. */
export const LocationName = observer(function LocationName() {
  const name = useStore().menuList?.orderSettingsModel.currentRestaurant?.restaurantName;
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  if (!name) return null;
  function open() {
    setWasOpened(true);
    setIsOpen(true);
  }
  return (
    <Center bottom="8px" left={0} pointerEvents="box-none" position="absolute" right={0}>
      <TrackComp dataLinkInfo="Homescreen|locations icon">
        <Pressable
          accessibilityLabel={name}
          alignItems="center"
          bg="homescreenLocationTagBGColor"
          borderColor="homescreenLocationTagBorderColor"
          borderWidth={1}
          direction="row"
          height="44px"
          maxWidth="90%"
          onPress={open}
          px={4}
          role="button"
          rounded="full"
          space={2}
        >
          <BrandIcon height={19} iconName="location-pin-bold" width={19} />
          <Text color="homescreenLocationTextColor" flexShrink={1} fontSize={16} noOfLines={1}>
            {name}
          </Text>
          <BrandIcon
            fill="homescreenLocationTextColor"
            height={16}
            iconName="right-arrow-theme-contrast"
            width={16}
          />
        </Pressable>
      </TrackComp>
      {wasOpened && <LazyRestaurantSheet isOpen={isOpen} onClose={() => setIsOpen(false)} />}
    </Center>
  );
});
