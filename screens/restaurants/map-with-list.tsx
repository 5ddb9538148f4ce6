import type BottomSheet from "@gorhom/bottom-sheet";
import { useBottomSheetScrollableCreator } from "@gorhom/bottom-sheet";

import { observer } from "mobx-react-lite";
import { type ReactNode, useCallback, useEffect, useMemo, useRef } from "react";
import { Platform, type ScrollViewProps, StyleSheet, useWindowDimensions } from "react-native";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { LocationSearchThreeTabs } from "vornix/features/restaurants/search/box/location-search-three-tabs";
import { PlaceSearch } from "vornix/features/restaurants/search/box/place-search";
import { SearchBesideTabs } from "vornix/features/restaurants/search/box/search-beside-tabs";
import { NoRestaurants } from "vornix/features/restaurants/search/empty/no-restaurants";
import type { ListScrolling } from "vornix/features/restaurants/search/list/locations-list";
import {
  RestaurantsMap,
  type RestaurantsMapHandle,
} from "vornix/features/restaurants/search/map/restaurants-map";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BottomSheetWrapper } from "../../components/sheets/bottom-sheet-wrapper";

interface MapWithListProps {
  restaurants: readonly ListedRestaurant[];
  /** Renders the sheet's list. Pass the scrolling props on to it. */
  list: (scrolling: ListScrolling) => ReactNode;
  /** Adds the tabs of the restaurant search. */
  hasTabs?: boolean;
  /** The lower of the sheet's two heights, in points. */
  bottomSheetHeight?: number;
}

/** Returns the sheet's two heights, in points. */
export function getSnapPoints(screenHeight: number, bottomSheetHeight?: number): [number, number] {
  if (bottomSheetHeight) return [bottomSheetHeight, 2 * bottomSheetHeight];
  const isIOS = Platform.OS === "ios";
  return screenHeight > 844
    ? [screenHeight * (isIOS ? 0.26 : 0.3), screenHeight * 0.5]
    : [screenHeight * (isIOS ? 0.28 : 0.32), screenHeight * 0.55];
}

/** Extends the map behind the sheet's upper edge, in points. */
const OVERLAP = 24;

/** Shows restaurants on a map, and in a sheet that can be dragged over it. */
export const MapWithList = observer(function MapWithList(props: MapWithListProps) {
  const { restaurants, bottomSheetHeight, hasTabs, list } = props;
  const { height } = useWindowDimensions();
  const settings = useMenuList().orderSettingsModel;
  const sheet = useRef<BottomSheet>(null);
  const map = useRef<RestaurantsMapHandle>(null);
  const position = useRef(0);
  const hasRestaurants = restaurants.length > 0;
  const isNearby = settings.locationSearchTab === WEB_LOCATION_SEARCH_THREE_TAB_NAMES.NEARBY;
  const [low, high] = getSnapPoints(height, bottomSheetHeight);
  const snapPoints = useMemo(
    () => (hasRestaurants ? [low, high] : ["65%"]),
    [hasRestaurants, low, high],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet keeps its height by itself
  useEffect(() => {
    sheet.current?.snapToIndex(0);
  }, [hasRestaurants]);

  const tabs = useIsNarrow() ? (
    <LocationSearchThreeTabs />
  ) : (
    <SearchBesideTabs onOpen={() => hasRestaurants && sheet.current?.snapToIndex(1)} />
  );
  const title = hasRestaurants && <BottomSheetTitle title={settings.locationSearchLabel} />;
  return (
    <PlaceSearch hasTabs={hasTabs}>
      <Box flex={1} mb={`${low - OVERLAP}px`}>
        <RestaurantsMap
          ref={map}
          // Raises the sheet for the last two restaurants: the list can't scroll them to the top.
          onMarkerTap={(index) => restaurants.length - index <= 2 && sheet.current?.snapToIndex(1)}
          onPan={() => position.current > 0 && sheet.current?.snapToIndex(0)}
          restaurants={restaurants}
        />
      </Box>
      <BottomSheetWrapper
        ref={sheet}
        animateOnMount
        bottomInset={Platform.OS === "web" ? 0 : -8}
        enablePanDownToClose={false}
        onChange={(index) => {
          const isLowered = index <= 0 && position.current > 0;
          if (isLowered && hasRestaurants) map.current?.showOverview();
          position.current = index;
        }}
        onTapHandle={() => sheet.current?.snapToIndex(position.current > 0 ? 0 : 1)}
        renderContent={isNearby && !hasRestaurants ? <EmptyList /> : <SheetList list={list} />}
        searchTabs={hasTabs ? tabs : title}
        snapPoints={snapPoints}
        title={title}
      />
    </PlaceSearch>
  );
});

function SheetList({ list }: Pick<MapWithListProps, "list">) {
  const createScrollable = useBottomSheetScrollableCreator<ScrollViewProps>();
  const renderScrollComponent = useCallback(
    (props: ScrollViewProps) =>
      // The sheet uses only the first two styles of an array, so merge them.
      createScrollable({
        ...props,
        contentContainerStyle: StyleSheet.flatten(props.contentContainerStyle),
      }),
    [createScrollable],
  );
  return list({ renderScrollComponent, contentContainerStyle: { paddingBottom: 24 } });
}

const EmptyList = observer(function Nothing() {
  const { isLocationsListLoading, locationSearchLabel } = useMenuList().orderSettingsModel;
  return isLocationsListLoading ? (
    <Center py={10}>
      <Spinner accessibilityLabel="Loading locations lists" size="lg" />
    </Center>
  ) : (
    <NoRestaurants locationLabel={locationSearchLabel} restLength={0} />
  );
});

const BottomSheetTitle = ({ title }: { title: string }) => (
  <Text
    color="bottomSheetTitleColor"
    fontSize={16}
    fontWeight={600}
    noOfLines={2}
    pb={3}
    px={5}
    role="heading"
  >
    {title ? `Locations Near ${title}` : "Locations Nearby"}
  </Text>
);
