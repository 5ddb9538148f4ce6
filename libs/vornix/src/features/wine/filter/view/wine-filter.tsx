import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { FilterControls } from "../../list/view/browse/filter-controls";
import { BottomBar } from "../../parts/bottom-bar";
import { WineButton } from "../../parts/wine-button";
import { useWineList } from "../../use-wine";
import { WineFilterOptions } from "./filter-options";

/** The screen that filters and sorts the wines of a category. */
export function WineFilter() {
  const { wineListModel: model } = useWineList();
  // The phone's back button and gesture also cancel the changes.
  useEffect(
    () => () => {
      model.currentFilters = model.filters;
    },
    [model],
  );
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <WineFilterHeader />
      <HStack flex={1}>
        <FilterCategories />
        <Box flex={1}>
          <WineFilterOptions />
        </Box>
      </HStack>
      <FilterBottomCTAs />
    </Box>
  );
}

const WineFilterHeader = observer(function WineFilterHeader() {
  const { wineListModel: model } = useWineList();
  return (
    <Box bg="customMobileHeaderBG">
      <CustomMobileHeader
        fromMenu
        title={
          <Text color="wineListHeaderTextColor" variant="headerTitle">
            FILTER
          </Text>
        }
      />
      {model.isFilteringActive && (
        <FilterControls fromFilterScreen onClearPress={() => model.clearFilters()} />
      )}
    </Box>
  );
});

/** Formats "REGION" as "Region", and "Sort By" as "Sort by". */
const labelOf = (name: string) => name.charAt(0) + name.slice(1).toLowerCase();

const FilterCategories = observer(function FilterCategories() {
  const { wineListModel: model } = useWineList();
  const shown = model.isFilteringActive
    ? model.wineResults
    : model.isSearchActive
      ? model.searchResults
      : model.currentWinesForFilters;
  return (
    <Box bg="wineFilterCategoriesBg" minWidth="120px">
      <ScrollView flex={1}>
        {model.filterCategories.map((name) => {
          const isActive = name === model.activeFilterName;
          return (
            <Pressable
              accessibilityRole="button"
              aria-selected={isActive}
              bg={isActive ? "primary.100" : undefined}
              borderBottomWidth={1}
              borderColor="wineListResultsListItemDividerColor"
              height="52px"
              justifyContent="center"
              key={name}
              onPress={() => {
                model.activeFilterName = name;
              }}
              px={4}
            >
              <Text color={isActive ? "white" : "role.body"} fontSize={15}>
                {labelOf(name)}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
      <Text color="role.muted" fontSize={13} px={4} py={4}>
        {`${shown.length} results`}
      </Text>
    </Box>
  );
});

function FilterBottomCTAs() {
  const { wineListModel: model } = useWineList();
  const { once, goBack } = useSubmitLock();
  const cancel = () => {
    model.currentFilters = model.filters;
    goBack();
  };
  const apply = () => {
    model.applyFilters();
    goBack();
  };
  return (
    <BottomBar>
      <WineButton flex={1} isOutlined onPress={() => once(cancel)} title="CANCEL" />
      <WineButton flex={1} onPress={() => once(apply)} title="APPLY" />
    </BottomBar>
  );
}
