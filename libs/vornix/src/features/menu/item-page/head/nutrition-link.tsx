import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { NutritionalInfoBottomSheet } from "./nutritional-info-bottom-sheet";

/** A button that opens a dish's nutrition facts. */
export const NutritionLink = observer(function NutritionLink({ name }: { name: string }) {
  const { menuListModel, orderSettingsModel } = useMenuList();
  const [isOpen, setIsOpen] = useState(false);
  if (!orderSettingsModel.currentRestaurantId || !menuListModel.showNutritionalInfo) return null;
  return (
    <>
      <TrackComp dataLinkInfo={`${name}|view nutritional info`}>
        <Pressable
          alignSelf="flex-start"
          justifyContent="center"
          minHeight="44px"
          onPress={() => setIsOpen(true)}
        >
          <Text color="infoLinkColor">View Nutritional Info</Text>
        </Pressable>
      </TrackComp>
      <NutritionalInfoBottomSheet isVisible={isOpen} name={name} onClose={() => setIsOpen(false)} />
    </>
  );
});
