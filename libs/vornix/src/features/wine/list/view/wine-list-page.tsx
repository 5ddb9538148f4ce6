import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { Animated } from "react-native";
import { useStore } from "vornix/core/use-store";
import { knownOrderRestaurant } from "vornix/features/restaurants/restaurant-of-order";
import { debounce } from "vornix/foundation/timing";
import { Box } from "vornix/ui/elements/box";
import { TryAgain } from "vornix/widgets/small/try-again";
import { changeRestaurant } from "../../change-restaurant";
import { useWineList } from "../../use-wine";
import type { Category } from "../group-wines";
import { AlphabetsList } from "./browse/alphabets-list";
import { DisplayWines } from "./browse/display-wines";
import { FilterControls } from "./browse/filter-controls";
import { ScrollingNavigation } from "./browse/scrolling-navigation";
import { SortControls } from "./browse/sort-controls";
import { LocationSearchBar } from "./location-search-bar";
import { useRestaurantWines } from "./use-restaurant-wines";
import type { BottomCTA } from "./wine-list-item";
import { WineListSkeleton } from "./wine-list-skeleton";
import { WineSearchBar } from "./wine-search-bar";

interface WineListPageProps {
  /** The button on a wine's page, if the page is opened from this list. */
  showBottomCTA?: BottomCTA;
}

/** The wine list of the current restaurant, with categories, filters and a search. */
export const WineListPage = observer(function WineListPage(props: WineListPageProps) {
  const { user, wineList } = useStore();
  useEffect(() => user.analyticsModel.dispatchViewWineListEvent(), [user]);
  // Clears the search and the sorting when the guest leaves.
  useEffect(() => () => void wineList?.reset(), [wineList]);
  const { isHere, hasFailed, load } = useRestaurantWines();
  if (hasFailed) {
    return (
      <Box bg="wineListLocationScrollViewBgColor" flex={1}>
        <TryAgain
          onTryAgain={load}
          text="Please check your connection and try again."
          title="We can't show the wine list"
        />
      </Box>
    );
  }
  return wineList && isHere ? <Wines {...props} /> : <WineListSkeleton />;
});

const Wines = observer(function Wines({ showBottomCTA }: WineListPageProps) {
  const store = useStore();
  const { wineListModel: model } = useWineList();
  const [scrollY] = useState(() => new Animated.Value(0));
  const [search] = useState(() => debounce(() => model.filterWines(), 500));
  const choose = useCallback(
    (category: Category) => {
      model.activeCategory = category;
    },
    [model],
  );
  function type(text: string) {
    model.loading = text.length > 2;
    model.searchText = text;
    search();
  }
  function openFilter() {
    model.setupFiltersObject();
    store.platformUtil.navigateToRoute("WineFilter");
  }
  return (
    <Box bg="wineListLocationScrollViewBgColor" flex={1}>
      <LocationBand scrollY={scrollY} />
      {!model.isSearchActive && (
        <ScrollingNavigation activeItem={model.activeCategory} onItemPress={choose} />
      )}
      <WineSearchBar
        onChangeText={type}
        onFilterPress={openFilter}
        placeholder="Search by Name, Region, Varietal or Vintage"
        value={model.searchText}
      />
      {model.isFilteringActive && (
        <FilterControls onClearPress={() => model.processActiveCategoryChange()} />
      )}
      {model.sortBy && <SortControls />}
      {model.displayWines ? (
        <DisplayWines scrollY={scrollY} showBottomCTA={showBottomCTA} />
      ) : (
        <AlphabetsList scrollY={scrollY} />
      )}
    </Box>
  );
});

/** The bar with the restaurant. It collapses while the guest scrolls down. */
const LocationBand = observer(({ scrollY }: { scrollY: Animated.Value }) => {
  const store = useStore();
  const [height] = useState(() =>
    scrollY.interpolate({ inputRange: [0, 200], outputRange: [60, 0], extrapolate: "clamp" }),
  );
  return (
    <Animated.View style={{ height, overflow: "hidden" }}>
      <Box bg="customMobileHeaderBG" height="60px" px={4} py="8px">
        <LocationSearchBar
          locationName={knownOrderRestaurant(store)?.restaurantName}
          onChange={() => changeRestaurant(store, "WINELIST")}
        />
      </Box>
    </Animated.View>
  );
});
