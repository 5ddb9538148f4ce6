import { Box } from "vornix/ui/elements/box";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** The restaurant's picture, or an icon if it has none. */
export const RestaurantPicture = ({ url }: { url?: string }) => (
  <Box
    alignItems="center"
    bg="role.card"
    borderColor="role.card"
    borderWidth={3}
    boxSize="104px"
    justifyContent="center"
    overflow="hidden"
    radiusValue={12}
    shadow={3}
    variant="borderRadiusValue"
  >
    {url ? (
      <PlatformImage alt="" imageUri={url} resizeMode="cover" style={{ height: 98, width: 98 }} />
    ) : (
      <BrandIcon alt="" height={72} iconName="restaurant-display-icon" width={72} />
    )}
  </Box>
);
