import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { Box } from "vornix/ui/elements/box";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { loadLater } from "vornix/widgets/layout/load-later";
import { useIsByState } from "../../search/use-is-by-state";

const LocationSearchByState = loadLater(
  async () => (await import("./location-search-by-state")).LocationSearchByState,
);
const LocationSearchMobile = loadLater(
  async () => (await import("./location-search-mobile")).LocationSearchMobile,
);
const LocationSearchDesktop = loadLater(
  async () => (await import("./location-search-desktop")).LocationSearchDesktop,
);

/** The site's page for finding a restaurant. */
export const LocationSearch = observer(function LocationSearch() {
  const { platformUtil } = useStore();
  const { height } = useWindowDimensions();
  const header = Number.parseInt(useHeaderHeight(), 10);
  const isNarrow = useIsNarrow();
  const isByState = useIsByState();
  useEffect(() => platformUtil.dispatchEvent("AnalyticsEvent", "PageView", {}), [platformUtil]);
  const OnMap = isNarrow ? LocationSearchMobile : LocationSearchDesktop;
  return (
    <>
      <Box bg="locationListBgColor" overflow="hidden" style={{ height: height - header }}>
        {isByState ? <LocationSearchByState /> : <OnMap />}
      </Box>
      {!isNarrow && <BrandFooter />}
    </>
  );
});
