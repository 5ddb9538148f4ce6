import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { addressLines } from "vornix/features/restaurants/search/card/restaurant-address";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const frame = {
  alignItems: "center",
  borderColor: "themeSectionSeparator",
  borderWidth: 1,
  direction: "row",
  minH: "56px",
  p: 4,
  rounded: 8,
  space: 3,
} as const;

const Pin = () => <BrandIcon alt="" height={24} iconName="location-pin-eclub" width={24} />;

export const PreferredLocation = observer(function PreferredLocation() {
  const { preferredLocationDetails: restaurant } = useStore().user.joinEclubModel;
  const openPicker = useOpenPicker();
  const note = t("text.eclub.join_eclub_preferred_location_bottom_label_text", "");
  return (
    <VStack space={2}>
      {restaurant ? (
        <HStack {...frame}>
          <Pin />
          <Box flex={1}>
            <Text color="role.muted" fontSize={12}>
              {"Preferred Location"}
            </Text>
            <Text variant="eclub_selected_restaurant_name">{restaurant.restaurantName}</Text>
            <Text color="role.body" fontSize={14} lineHeight={5}>
              {addressLines(restaurant).join("\n")}
            </Text>
          </Box>
          <Pressable
            accessibilityLabel="Change Preferred Location"
            onPress={openPicker}
            {...extraTouchArea(12)}
          >
            <Text variant="eclub_changeLocationCTAText">{"Change"}</Text>
          </Pressable>
        </HStack>
      ) : (
        <Pressable {...frame} onPress={openPicker}>
          <Pin />
          <Text variant="eclub_selected_restaurant_preferred">{"Select Preferred Location"}</Text>
        </Pressable>
      )}
      {note ? (
        <Text color="role.muted" fontSize={14}>
          {note}
        </Text>
      ) : null}
    </VStack>
  );
});

function useOpenPicker() {
  const { user } = useStore();
  const menuList = useMenuList();
  const { once } = useSubmitLock();
  const { zipCode } = user.joinEclubModel;
  return () =>
    once(async () => {
      if (zipCode) {
        await ignoreFailure(menuList.searchRestaurantsUsingText(zipCode));
        const { orderSettingsModel: settings } = menuList;
        runInAction(() => {
          settings.locationSearchLabel = zipCode;
          settings.locationSearchString = zipCode;
        });
      }
      user.userProfileModel.isChangeLocationModalOpen = true;
    });
}
