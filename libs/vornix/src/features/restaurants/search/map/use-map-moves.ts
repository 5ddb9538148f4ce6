import { useEffect, useRef, useState } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { debounce } from "vornix/foundation/timing";
import { useLatest } from "vornix/ui/elements/use-latest";
import type { MapHandle, Region } from "vornix/widgets/map/map-props";
import { placeOf } from "./place-of";
import { closeUp, getRegionForCoordinates, wholeCountry } from "./regions";

const MOVE = 500;

/** Compares with a tolerance, because a map may not stop exactly at its target. */
const isNear = (seen: Region, wanted: Region) =>
  Math.abs(seen.latitude - wanted.latitude) < wanted.latitudeDelta / 10 &&
  Math.abs(seen.longitude - wanted.longitude) < wanted.longitudeDelta / 10;

/**
 * Returns a region centred on the first restaurant. Others may lie outside. Null if none has
 * coordinates.
 */
function frame(restaurants: readonly ListedRestaurant[]): Region | null {
  const places = restaurants.flatMap((restaurant) => placeOf(restaurant) ?? []);
  return places.length ? getRegionForCoordinates(places, true) : null;
}

/**
 * Moves the map to show the listed restaurants and the selected one. The caller must be an
 * observer.
 */
export function useMapMoves(restaurants: readonly ListedRestaurant[], onMove: () => void) {
  const { activeLocationListIndex: activeIndex } = useMenuList().orderSettingsModel;
  const map = useRef<MapHandle>(null);
  const [initialRegion, setInitialRegion] = useState(() => frame(restaurants) ?? wholeCountry);
  const region = useRef<Region>(undefined);
  const flownTo = useRef(activeIndex);
  const [moves] = useState(() => new LatestRequest());
  const reportZoom = useZoomReports(restaurants.length > 0);
  const latest = useLatest({ activeIndex, onMove });

  useEffect(() => {
    const found = frame(restaurants);
    moves.start();
    flownTo.current = latest.current.activeIndex;
    latest.current.onMove();
    if (!found) return;
    setInitialRegion(found);
    map.current?.moveTo(found, 600);
  }, [restaurants, moves, latest]);

  useEffect(() => {
    if (activeIndex === flownTo.current) return;
    flownTo.current = activeIndex;
    latest.current.onMove();
    const place = placeOf(restaurants[activeIndex]);
    if (place) void flyTo(closeUp(place));
  });

  /** Moves the map back to all restaurants first, then to the target. */
  async function flyTo(target: Region) {
    const isNewest = moves.start();
    if (region.current && !isNear(region.current, initialRegion)) {
      map.current?.moveTo(initialRegion, MOVE);
      await new Promise((done) => setTimeout(done, MOVE));
      if (!isNewest()) return;
    }
    map.current?.moveTo(target, MOVE);
  }

  return {
    map,
    initialRegion,
    /** The region that the map shows. Undefined until the map first reports it. */
    region,
    report(seen: Region) {
      region.current = seen;
      reportZoom(seen);
    },
    showOverview() {
      moves.start();
      map.current?.moveTo(initialRegion, 300);
    },
    /** Moves the map straight to a restaurant. */
    showCloseUp(index: number) {
      flownTo.current = index;
      const place = placeOf(restaurants[index]);
      moves.start();
      if (place) map.current?.moveTo(closeUp(place), MOVE);
    },
  };
}

/** Reports zooming to analytics, once it has stopped. */
function useZoomReports(hasRestaurants: boolean) {
  const { platformUtil } = useStore();
  const kind = useLatest(hasRestaurants ? "Dynamic" : "Static");
  const [report] = useState(() => {
    let height: number | undefined;
    return debounce(({ latitudeDelta }: Region) => {
      const before = height;
      height = latitudeDelta;
      if (before === undefined || before === height) return;
      const direction = height < before ? "in" : "out";
      platformUtil.dispatchEvent("AnalyticsEvent", `${kind.current} map zoom ${direction}`, {});
    }, 500);
  });
  return report;
}
