import { Box } from "vornix/ui/elements/box";
import { PlatformImage } from "vornix/widgets/media/platform-image";

interface BottlePictureProps {
  imageUrl?: string;
  height?: number;
  width?: number;
}

/** A bottle's picture. It has no alternative text, because the text beside it names the wine. */
export const BottlePicture = ({ imageUrl, height = 61, width = 25 }: BottlePictureProps) => (
  <Box bg="background.100" p="4px">
    <PlatformImage alt="" imageUri={imageUrl} resizeMode="contain" style={{ height, width }} />
  </Box>
);
