/*
 * Shows the current sort order from the wine list model as a button. A press doesn't sort anything
 * itself: it prepares the model's filters and then opens the filter screen.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useWineList } from "../../../use-wine";

/** Shows how the wines are sorted, and opens the filter screen to change that. */
export const SortControls = observer(function SortControls() {
  const { platformUtil } = useStore();
  const { wineListModel: model } = useWineList();
  // The model is set up before navigating, so that the filter screen opens with its filters ready
  // and "Sort By" as the active one.
  function open() {
    model.setupFiltersObject();
    model.activeFilterName = "Sort By";
    platformUtil.navigateToRoute("WineFilter");
  }
  return (
    <Pressable
      accessibilityLabel={`Sort by ${model.sortBy}`}
      accessibilityRole="button"
      height="44px"
      justifyContent="center"
      onPress={open}
      px={4}
    >
      <HStack alignItems="center" space={2}>
        <Text color="winelistSortControlsLabelTextColor" fontSize={13} fontWeight={600}>
          Sort by
        </Text>
        <Text color="wineListSortControlSortValueTextColor" fontSize={13}>
          {model.sortBy}
        </Text>
        <BrandIcon alt="" height={12} iconName="right-arrow-short" width={12} />
      </HStack>
    </Pressable>
  );
});
