import { useEffect, useRef, useState } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { debounce } from "vornix/foundation/timing";
import { useLatest } from "vornix/ui/elements/use-latest";
import type { MapHandle, Region } from "vornix/widgets/map/map-props";
import { placeOf } from "./place-of";
import { closeUp, getRegionForCoordinates, wholeCountry } from "./regions";

const MOVE = 500;

/** A map never comes to rest exactly where it was sent. */
const isNear = (seen: Region, wanted: Region) =>
  Math.abs(seen.latitude - wanted.latitude) < wanted.latitudeDelta / 10 &&
  Math.abs(seen.longitude - wanted.longitude) < wanted.longitudeDelta / 10;

/** All restaurants that have a position, around the first; null when none has. */
function frame(restaurants: readonly ListedRestaurant[]): Region | null {
  const places = restaurants.flatMap((restaurant) => placeOf(restaurant) ?? []);
  return places.length ? getRegionForCoordinates(places, true) : null;
}

/**
 * Keeps the map with its restaurants: it frames those that were found, and flies to the one that the
 * guest chooses in the list. `onMove` runs when it does either. An observer follows the choice.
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

  /** By way of the overview, so that the guest sees where the restaurant lies among the others. */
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
    /** What the map shows; nothing before it has come to rest once. */
    region,
    report(seen: Region) {
      region.current = seen;
      reportZoom(seen);
    },
    showOverview() {
      moves.start();
      map.current?.moveTo(initialRegion, 300);
    },
    /** For a tap on the map itself, where the restaurant is in sight already. */
    showCloseUp(index: number) {
      flownTo.current = index;
      const place = placeOf(restaurants[index]);
      moves.start();
      if (place) map.current?.moveTo(closeUp(place), MOVE);
    },
  };
}

/** Tells analytics once when the guest has zoomed. */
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
