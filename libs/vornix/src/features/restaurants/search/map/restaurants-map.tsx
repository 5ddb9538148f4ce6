import { observer } from "mobx-react-lite";
import { type Ref, useImperativeHandle, useMemo, useState } from "react";
import { Keyboard } from "react-native";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { readPoint } from "vornix/foundation/location";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useLatest } from "vornix/ui/elements/use-latest";
import { InteractiveMap } from "vornix/widgets/map/interactive-map";
import type { MapPin, Region } from "vornix/widgets/map/map-props";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { findGuest, searchOnMap } from "../find-restaurants";
import { MapBluePin, MyLocationMarker } from "./pins";
import { closeUp } from "./regions";
import { SearchCurrentLocationIcon } from "./search-current-location-icon";
import { SearchThisArea } from "./search-this-area";
import { useMapMoves } from "./use-map-moves";
import { useRestaurantPins } from "./use-restaurant-pins";

export interface RestaurantsMapHandle {
  /** Shows all restaurants again, unless the guest has panned the map. */
  showOverview: () => void;
}

interface RestaurantsMapProps {
  ref?: Ref<RestaurantsMapHandle>;
  restaurants: readonly ListedRestaurant[];
  /** Called with the restaurant's index when its pin is tapped. */
  onMarkerTap?: (index: number) => void;
  onPan?: () => void;
}

/** A map of the restaurants, with the guest's position or the searched place. */
export const RestaurantsMap = observer(function RestaurantsMap(props: RestaurantsMapProps) {
  const { ref, restaurants, onPan } = props;
  const root = useStore();
  const menuList = useMenuList();
  const settings = menuList.orderSettingsModel;
  const [isMoved, setIsMoved] = useState(false);
  const { map, initialRegion, region, report, showCloseUp, showOverview } = useMapMoves(
    restaurants,
    () => setIsMoved(false),
  );
  useImperativeHandle(ref, () => ({
    showOverview() {
      if (!isMoved) showOverview();
    },
  }));
  const latest = useLatest({ ...props, showCloseUp });
  const tap = useMemo(
    () => (index: number) => {
      setIsMoved(false);
      settings.activeLocationListIndex = index;
      latest.current.showCloseUp(index);
      latest.current.onMarkerTap?.(index);
    },
    [latest, settings],
  );
  const pins = useRestaurantPins(restaurants, tap);
  const ownPin = useOwnPin((pin) => map.current?.moveTo(pin, 500));

  return (
    <Box flex={1}>
      <InteractiveMap
        ref={map}
        initialRegion={initialRegion}
        onPan={() => {
          setIsMoved(true);
          onPan?.();
        }}
        onPress={Keyboard.dismiss}
        onRegionChange={report}
        pins={ownPin ? [...pins, ownPin] : pins}
        styleAddress={menuList.mapStyle}
      />
      <HStack
        alignItems="center"
        justifyContent="space-between"
        left={3}
        pointerEvents="box-none"
        position="absolute"
        right={3}
        top={3}
      >
        <TrackComp dataLinkInfo="search current location | location search">
          <SearchCurrentLocationIcon onPress={() => void findGuest(root)} />
        </TrackComp>
        {isMoved && (
          <SearchThisArea
            onPress={() => {
              setIsMoved(false);
              if (region.current) searchOnMap(root, region.current);
            }}
          />
        )}
        <Box boxSize="48px" pointerEvents="none" />
      </HStack>
    </Box>
  );
});

/** Returns the pin for the guest's position, or for the searched place. */
function useOwnPin(moveTo: (region: Region) => void): MapPin | null {
  const { user } = useStore();
  const { locationData, orderSettingsModel: settings } = useMenuList();
  const own = settings.showUserCurrentLocation ? (user.currentUserLocation ?? locationData) : null;
  const { latitude, longitude } = readPoint((own ?? locationData)?.coords);
  if (latitude === undefined || longitude === undefined) return null;
  const place = { latitude, longitude, order: 1000 };
  if (!own) return { ...place, key: "place", anchor: "center", picture: <MapBluePin /> };
  return {
    ...place,
    key: "guest",
    label: "You are here",
    onPress: () => moveTo(closeUp({ latitude, longitude })),
    picture: <MyLocationMarker />,
  };
}
