import { Box } from "vornix/ui/elements/box";
import { BrandImage } from "vornix/widgets/brand/brand-image";

export const BreadPicture = () => (
  <Box variant="breadSticksBannerImageBox">
    <BrandImage
      alt=""
      fileName="breadstick-tilted"
      resizeMode="contain"
      variant="breadSticksBannerImage"
    />
  </Box>
);
