import { BrandFooter } from "vornix/features/footer/brand-footer";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { NoLocationText } from "./no-location-section";
import { LocationLine } from "./pd-location-header";

/** The shell of a page about private dining. Renders without stores. */
export function LandingShell({ hasRestaurant }: { hasRestaurant: boolean }) {
  if (!useIsNarrow() || hasRestaurant) return <LoadingSpinner />;
  return (
    <Box flex={1}>
      <LocationLine />
      <NoLocationText isUnchosen />
      <BrandFooter />
    </Box>
  );
}
