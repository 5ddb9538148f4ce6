import { Box } from "vornix/ui/elements/box";
import { BrandImage } from "vornix/widgets/brand/brand-image";

/** A picture of the home screen, which the guest sees while the app starts. */
export const HomeScreenSkeleton = () => (
  <Box bg="homeScreenBackgroundColor" flex={1}>
    <BrandImage fileName="hero-image" height="70%" resizeMode="cover" width="100%" />
  </Box>
);
