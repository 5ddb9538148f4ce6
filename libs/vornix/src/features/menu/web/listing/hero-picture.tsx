import type { HeroMedia } from "vornix/api/types/app-attributes";
import { Box } from "vornix/ui/elements/box";
import { PlatformImage } from "vornix/widgets/media/platform-image";

/** One of the large pictures above the menu. */
export const HeroPicture = ({ url, imgAltText, width }: HeroMedia & { width: string }) => (
  <Box height={{ base: 40, md: 64 }} nativeID="scroll-image" width={width}>
    <PlatformImage
      alt={imgAltText ?? ""}
      imageUri={url}
      resizeMode="cover"
      style={{ height: "100%", width: "100%" }}
    />
  </Box>
);
