import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useRef, useState } from "react";
import type { View } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { readPoint } from "vornix/foundation/location";
import { WEB_LOCATION_SEARCH_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { InteractiveMap } from "vornix/widgets/map/interactive-map";
import type { MapHandle, MapPin, Region } from "vornix/widgets/map/map-props";
import { searchOnMap } from "../../search/find-restaurants";
import { MapBluePin, MyLocationMarker } from "../../search/map/pins";
import { SearchThisArea } from "../../search/map/search-this-area";
import { useRestaurantPins } from "../../search/map/use-restaurant-pins";
import { useShownRestaurants } from "../../search/shown-restaurants";
import { middleOfCountry, zoomOfCountry } from "./country";
import { regionAtZoom, regionOfAll, regionOfSearchedArea, regionUpTo } from "./fit-restaurants";
import { useBrowserEvents } from "./use-browser-events";
import { createZoomReports } from "./zoom-reports";

export interface MapComponentProps {
  /** Always shows the "Search this area" button. */
  showSearchThisArea?: boolean;
}

const wheel = ["wheel"];

/** The interactive map of the restaurants. */
export const MapComponent = observer(function MapComponent(props: MapComponentProps) {
  const root = useStore();
  const menuList = useMenuList();
  const settings = menuList.orderSettingsModel;
  const isMoved =
    settings.isFromLocationSearchPage &&
    menuList.showSearchThisArea &&
    settings.locationSearchTab === WEB_LOCATION_SEARCH_TAB_NAMES.NEARBY;
  const isNarrow = useIsNarrow();
  const { map, initialRegion, seen } = useFitting(isMoved);
  const choose = useCallback(
    (index: number) => {
      settings.activeLocationListIndex = index;
    },
    [settings],
  );
  const pins = useRestaurantPins(useShownRestaurants(), choose);
  const ownPin = useOwnPin(pins.length > 0);
  const box = useRef<View>(null);
  const [zoom] = useState(() =>
    createZoomReports((name) => root.platformUtil.dispatchEvent("AnalyticsEvent", name, {})),
  );
  const offerSearch = () => {
    menuList.showSearchThisArea = true;
  };
  useBrowserEvents(box, wheel, () => {
    zoom.markWheel();
    offerSearch();
  });

  function searchHere() {
    if (!seen.current) return;
    settings.searchedLocationDetail = null;
    settings.showYouAreHere = false;
    searchOnMap(root, seen.current);
  }
  return (
    <Box ref={box} flex={1}>
      <InteractiveMap
        ref={map}
        initialRegion={initialRegion}
        onPan={offerSearch}
        onRegionChange={(region) => {
          seen.current = region;
          zoom.report(region);
        }}
        pins={ownPin ? [...pins, ownPin] : pins}
        styleAddress={menuList.mapStyle}
        zoomButtons={isNarrow ? undefined : `${root.styleCode?.toLowerCase()}-nav-contol-buttons`}
      />
      {(props.showSearchThisArea || isMoved) && (
        <HStack
          justifyContent="center"
          left={0}
          pointerEvents="box-none"
          position="absolute"
          right={0}
          top={3}
          variant="locationSearchSearchThisArea"
        >
          <SearchThisArea onPress={searchHere} />
        </HStack>
      )}
    </Box>
  );
});

/** Moves the map to show the listed restaurants and the selected one. */
function useFitting(isMoved: boolean) {
  const menuList = useMenuList();
  const { activeLocationListIndex: active, initialDimensionOfWebMap: size } =
    menuList.orderSettingsModel;
  const restaurants = useShownRestaurants();
  const isNarrow = useIsNarrow();
  const map = useRef<MapHandle>(null);
  const seen = useRef<Region>(undefined);
  const viewOf = () => ({ seen: seen.current, size, room: isNarrow ? 50 : 100 });
  const [initialRegion, setInitialRegion] = useState(() => {
    const { latitude, longitude } = readPoint(menuList.locationData?.coords);
    const known = latitude !== undefined && longitude !== undefined;
    const place = known ? { latitude, longitude } : middleOfCountry;
    return regionOfAll(restaurants, viewOf()) ?? regionAtZoom(place, zoomOfCountry(isNarrow), size);
  });
  const shownActive = useRef(active);
  const wasMoved = useRef(false);
  const latest = useLatest({ active, viewOf });

  useEffect(() => {
    shownActive.current = latest.current.active;
    const view = latest.current.viewOf();
    const isSameArea = wasMoved.current && seen.current;
    const region = isSameArea
      ? regionOfSearchedArea(restaurants, view)
      : regionOfAll(restaurants, view);
    menuList.showSearchThisArea = false;
    if (!region) return;
    setInitialRegion(region);
    map.current?.moveTo(region);
  }, [restaurants, menuList, latest]);

  useEffect(() => {
    wasMoved.current = isMoved;
    if (active === shownActive.current) return;
    shownActive.current = active;
    menuList.showSearchThisArea = false;
    const region = regionUpTo(active, restaurants, latest.current.viewOf());
    if (region) map.current?.moveTo(region);
  });
  return { map, initialRegion, seen };
}

/** Returns the pin for the searched place, or for the guest's position. */
function useOwnPin(hasRestaurants: boolean): MapPin | null {
  const { user } = useStore();
  const { locationData, orderSettingsModel: settings } = useMenuList();
  const isSearched =
    !settings.showYouAreHere && settings.isFromLocationSearchPage && hasRestaurants;
  const position = isSearched ? locationData : user.currentUserLocation;
  const { latitude, longitude } = readPoint(position?.coords);
  if (latitude === undefined || longitude === undefined) return null;
  const place = { latitude, longitude, order: 1000 };
  return isSearched
    ? { ...place, key: "place", anchor: "center", picture: <MapBluePin /> }
    : { ...place, key: "guest", picture: <MyLocationMarker /> };
}
