import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import { PlatformImage } from "vornix/widgets/media/platform-image";

interface RestaurantImageProps {
  largeImage?: NonNullable<RestaurantDetails["restaurantImage"]>["largeImage"];
}

export function RestaurantImage({ largeImage }: RestaurantImageProps) {
  if (!largeImage) return null;
  return (
    <Box py={6}>
      <PlatformImage
        alt={largeImage.imgAltText}
        imageUri={largeImage.url}
        resizeMode="cover"
        style={{ height: 321, width: "100%" }}
      />
    </Box>
  );
}
