import { Box } from "vornix/ui/elements/box";
import { PlatformImage } from "vornix/widgets/media/platform-image";

interface BottlePictureProps {
  imageUrl?: string;
  height?: number;
  width?: number;
}

/** A bottle's picture without an alternative text. Show the wine's name beside it. */
export const BottlePicture = ({ imageUrl, height = 61, width = 25 }: BottlePictureProps) => (
  <Box bg="background.100" p="4px">
    <PlatformImage alt="" imageUri={imageUrl} resizeMode="contain" style={{ height, width }} />
  </Box>
);
