import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Reachable } from "vornix/ui/overlay/reachable";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import { useIsByState } from "../../search/use-is-by-state";

const LocationSearchByState = lazyComponent(
  async () => (await import("./location-search-by-state")).LocationSearchByState,
);
const LocationSearchMobile = lazyComponent(
  async () => (await import("./location-search-mobile")).LocationSearchMobile,
);
const LocationSearchDesktop = lazyComponent(
  async () => (await import("./location-search-desktop")).LocationSearchDesktop,
);

interface LocationSearchProps {
  /** Covers the page until it is ready. */
  waiting?: ReactNode;
}

/** The site's page to find a restaurant. */
export const LocationSearch = observer(function LocationSearch({ waiting }: LocationSearchProps) {
  const { platformUtil } = useStore();
  const { height } = useWindowDimensions();
  const header = Number.parseInt(useHeaderHeight(), 10);
  const isNarrow = useIsNarrow();
  const isByState = useIsByState();
  const hasSearched = useHasSearched();
  const { initialDimensionOfWebMap: map } = useMenuList().orderSettingsModel;
  const isThere = isByState ? hasSearched : map !== undefined;
  const isCovered = Boolean(waiting) && !isThere;
  useEffect(() => platformUtil.dispatchEvent("AnalyticsEvent", "PageView", {}), [platformUtil]);
  const OnMap = isNarrow ? LocationSearchMobile : LocationSearchDesktop;
  return (
    <>
      <Box bg="locationListBgColor" overflow="hidden" style={{ height: height - header }}>
        <Reachable isReachable={!isCovered} style={{ flex: 1 }}>
          {isByState ? <LocationSearchByState /> : <OnMap />}
        </Reachable>
        {isCovered && (
          <Box bg="locationListBgColor" bottom={0} left={0} position="absolute" right={0} top={0}>
            {waiting}
          </Box>
        )}
      </Box>
      {!isNarrow && <BrandFooter />}
    </>
  );
});

/** True if there are results, or if a search has run and none is running now. */
function useHasSearched() {
  const { isLocationsListLoading, restaurantSearchResults } = useMenuList().orderSettingsModel;
  const [hasBegun, setHasBegun] = useState(false);
  if (isLocationsListLoading && !hasBegun) setHasBegun(true);
  return Boolean(restaurantSearchResults?.length) || (hasBegun && !isLocationsListLoading);
}
