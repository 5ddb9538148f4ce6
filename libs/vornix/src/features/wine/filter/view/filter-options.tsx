import { observer } from "mobx-react-lite";
import { memo, useCallback, useEffect, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { wineLabel } from "../../list/view/wine-label";
import { useWineList } from "../../use-wine";
import { optionsOf } from "./options-of";
import { RangeSlider } from "./range-slider";

/** The options of the open filter. */
export const WineFilterOptions = observer(function WineFilterOptions() {
  const { activeFilterName } = useWineList().wineListModel;
  if (activeFilterName === "PRICE") return <SliderFilter />;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: 24 }} flex={1} key={activeFilterName}>
      {activeFilterName === "Sort By" ? <SortFilter /> : <ListFilter />}
    </ScrollView>
  );
});

const ListFilter = observer(function ListFilter() {
  const { wineListModel: model } = useWineList();
  const { activeFilterName: name, currentFilters } = model;
  const options = optionsOf(currentFilters, name);
  const flip = useCallback((option: string) => model.onFilterControlPress(option), [model]);
  // If there is only one option, it shows as selected and can't be changed.
  const isFixed = options.length === 1;
  return options.map(({ filterOptionName, isChecked }) => (
    <CategoryOptionsListItem
      category={filterOptionName}
      isSelected={isFixed || isChecked}
      key={filterOptionName}
      onPress={isFixed ? undefined : flip}
    />
  ));
});

const sortOptions = ["Country", "Vintage", "Price", "Region", "Varietal", "Bottle Size"];

const SortFilter = observer(function SortFilter() {
  const { wineListModel: model } = useWineList();
  const sortBy = useCallback(
    (option: string) => {
      model.sortBy = option;
      model.sortWines();
    },
    [model],
  );
  return sortOptions.map((option) => (
    <CategoryOptionsListItem
      category={option}
      isSelected={option === model.sortBy}
      key={option}
      onPress={sortBy}
      role="radio"
    />
  ));
});

interface CategoryOptionsListItemProps {
  category: string;
  isSelected: boolean;
  onPress?: (category: string) => void;
  role?: "checkbox" | "radio";
}

const CategoryOptionsListItem = memo(function CategoryOptionsListItem(
  props: CategoryOptionsListItemProps,
) {
  const { category, isSelected, onPress, role = "checkbox" } = props;
  return (
    <Pressable
      accessibilityLabel={wineLabel(category)}
      aria-checked={isSelected}
      aria-disabled={!onPress}
      minHeight="48px"
      onPress={() => onPress?.(category)}
      px={4}
      role={role}
    >
      <HStack
        alignItems="center"
        borderBottomWidth={1}
        borderColor="wineListResultsListItemDividerColor"
        flex={1}
        py={2}
      >
        <Box ml="-6px" width="28px">
          {isSelected && <BrandIcon alt="" height={18} iconName="check-mark" width={18} />}
        </Box>
        <Text color="role.body" flex={1} fontSize={15} fontWeight={isSelected ? 600 : 400}>
          {wineLabel(category)}
        </Text>
      </HStack>
    </Pressable>
  );
});

const SliderFilter = observer(function SliderFilter() {
  const { wineListModel: model } = useWineList();
  const { MIN = 0, MAX = 0, MIN_LIMIT = 0, MAX_LIMIT = 0 } = model.currentFilters?.PRICE ?? {};
  const [range, setRange] = useState({ min: MIN, max: MAX });
  useEffect(() => setRange({ min: MIN, max: MAX }), [MIN, MAX]);
  return (
    <Box flex={1} px={4} py={6}>
      <Text color="role.muted" fontSize={13}>
        Selected Price Range
      </Text>
      <Text color="role.heading" fontSize={24} fontWeight={700} mb={4} mt={1}>
        {`$${range.min} - $${range.max}`}
      </Text>
      <RangeSlider
        limits={{ min: MIN_LIMIT, max: MAX_LIMIT }}
        onChange={setRange}
        onChangeEnd={(chosen) => model.onFilterControlPress(chosen)}
        value={range}
      />
    </Box>
  );
});
